import { inSatang } from '@/core/locale/moneyText';
import type { PaymentMainParams } from '../routes';
import type { PaymentUIStore } from '../stores/PaymentUIStore';

/** What the amount box shows. */
export interface BookingAmounts {
  readonly bookingID?: string;
  readonly currency: string;
  /** What is paid through the shown channel. */
  readonly amount: number;
  /** The booking's price, or the part of it that is paid. */
  readonly totalAmount: number;
  readonly isInstalment?: boolean;
  /** What the channel asks for on top. */
  readonly processingFee: number;
  readonly point?: string;
  readonly delPrice?: string;
}

/** The amounts of the chosen channel, or of the first while none is chosen. */
export function bookingAmounts(
  { paymentChannels, indexMethodPayment, PaymentCounterPayUIStore: counters }: PaymentUIStore,
  { totalAmount = 0, isInstalment, point, delPrice }: PaymentMainParams,
): BookingAmounts {
  const { channels, order } = paymentChannels;
  const channel = channels[Math.max(indexMethodPayment, 0)];
  // A payment whose time was over before it opened has no channels; its price is still the booking's.
  const counter = channel?.key === 'COUNTER_PAYMENT' ? counters.provider : undefined;
  const amount = (counter ?? channel)?.amount ?? totalAmount;
  const fee = totalAmount > 0 ? inSatang(amount) - inSatang(totalAmount) : 0;
  return {
    bookingID: order?.ref2,
    currency: channel?.currency ?? '',
    amount,
    totalAmount,
    isInstalment,
    processingFee: Math.max(fee, 0) / 100,
    point,
    delPrice,
  };
}
