import { isUnanswered } from '@/core/network/APIResponse';
import { PaymentManager } from './PaymentManager';

/** Whether a payment was made, on the payment service's word. Fails without an answer. */
export async function wasPaid(payment_ref: string): Promise<boolean> {
  try {
    return !!(await PaymentManager.default.fetchPaymentChannel({ payment_ref })).paid;
  } catch (failure) {
    if (isUnanswered(failure)) throw failure;
    return false;
  }
}
