import { ProductAlerts } from '@/core/ProductAlerts';

export const CarAlertManager = new ProductAlerts('CarRootStore');
