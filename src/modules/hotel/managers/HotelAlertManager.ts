import { ProductAlerts } from '@/core/ProductAlerts';

export const HotelAlertManager = new ProductAlerts('HotelRootStore');
