import { isUnanswered } from '@/core/network/APIResponse';
import { PaymentManager } from './PaymentManager';

/** Whether a payment was made, on the payment service's word. Without an answer it may have been. */
export const mayBePaid = (payment_ref: string): Promise<boolean> =>
  PaymentManager.default.fetchPaymentChannel({ payment_ref }).then(({ paid }) => !!paid, isUnanswered);
