import { inSatang } from '@/core/locale/moneyText';
import { PaymentManager } from '@/modules/payment/managers/PaymentManager';
import { ActivitiesQuery } from '../api/ActivitiesQuery';
import { ActivityBooking } from '../models/booking/ActivityBooking';
import type { PriceBreakdown } from '../models/booking/PriceBreakdown';

interface Made {
  readonly payment_ref: string;
  readonly holderLastName: string;
  /** The total, where the reply to the booking tells it. */
  readonly total?: number;
}

/**
 * The amounts of what has just been booked. They are not always those `shown`: the sign-in may have ended elsewhere, or an
 * earlier try, whose answer was lost, has booked with other discounts. How another total comes about stands in the booking's
 * own record, and what a cart costs in the payment's order alone.
 */
export async function bookedPrices(made: Made, shown: PriceBreakdown): Promise<PriceBreakdown> {
  const isAsShown = (total: number) => inSatang(total) === inSatang(shown.total);
  const { payment_ref, holderLastName, total } = made;
  if (total !== undefined && isAsShown(total)) return shown;
  const payment = await PaymentManager.default.fetchPaymentChannel({ payment_ref }).catch(() => undefined);
  const booked = total ?? (payment?.order.amount || shown.total);
  if (isAsShown(booked)) return shown;
  const { data } = await ActivitiesQuery().retrieve({ bookingId: payment?.order.ref2, holderLastName });
  return ActivityBooking.from(data)?.prices ?? { ...shown, total: booked };
}
