import { settings } from '@/core/settings';
import type { ModelBooking } from './ModelBooking';

const MINUTES_TO_PAY = '15';

/** Asks for the payment of a booking that was saved before. */
export const paymentRecord = ({ bookingHeader }: ModelBooking, langCode: string) => ({
  amount: String(bookingHeader.netPrice),
  orderRef: bookingHeader.orderIdRef,
  timeExpire: MINUTES_TO_PAY,
  langCode,
  redirectURL: settings.hotelPaymentRedirectUrl,
  secureHash: bookingHeader.secureHash,
});
export type PaymentRecord = ReturnType<typeof paymentRecord>;
