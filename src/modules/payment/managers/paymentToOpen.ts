import { isUnanswered } from '@/core/network/APIResponse';
import { rootStore } from '@/core/rootStore';
import { PaymentManager } from './PaymentManager';

/**
 * Whether a payment was made, on the payment service's word; on the bank's as long as the service may still hear of it.
 * Fails without an answer.
 */
async function wasPaid(payment_ref: string): Promise<boolean> {
  if (rootStore().PaymentUIStore.mayHearOf(payment_ref)) return true;
  try {
    return !!(await PaymentManager.default.fetchPaymentChannel({ payment_ref })).paid;
  } catch (failure) {
    if (isUnanswered(failure)) throw failure;
    return false;
  }
}

/** A product's service may hear late of a payment, and ask for the same money again: then the one before is shown. */
export async function paymentToOpen(reference: string, before: string | undefined): Promise<string> {
  return before && before !== reference && (await wasPaid(before)) ? before : reference;
}
