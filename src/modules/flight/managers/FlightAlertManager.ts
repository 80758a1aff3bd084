import { ProductAlerts } from '@/core/ProductAlerts';

export const FlightAlertManager = new ProductAlerts('FlightRootStore');
