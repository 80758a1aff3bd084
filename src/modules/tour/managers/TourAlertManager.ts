import { ProductAlerts } from '@/core/ProductAlerts';

export const TourAlertManager = new ProductAlerts('TourRootStore');
