import { PaymentChannelManager } from '../managers/PaymentChannelManager';
import type { PaymentHandOver, PaymentParams } from '../routes';
import type { PaymentStatus } from '../stores/PaymentUIStore';

/** What the success screen is told of a paid payment. */
export const successParams = (
  paid: Extract<PaymentStatus, { status: true }>,
  { mail, steps, successScreen, onMyBooking }: Omit<PaymentHandOver, 'payment_ref'> = {},
): PaymentParams['PaymentSuccessful'] => ({
  price: paid.amount,
  currency: paid.currency,
  bookingID: paid.bookingID,
  transactionRef: paid.orderRef,
  transactionDateTime: paid.payment_date,
  paymentType: PaymentChannelManager.getIconTypePayment(paid.key, paid.card_type),
  mailReceipt: mail,
  steps,
  successScreen,
  onMyBooking,
});
