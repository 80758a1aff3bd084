import { ProductAlerts } from '@/core/ProductAlerts';

export const ActivitiesAlertManager = new ProductAlerts('ActivitiesRootStore');
