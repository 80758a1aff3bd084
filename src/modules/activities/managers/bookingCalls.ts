import { t } from '@/core/locale/Translations';
import { Fields } from '@/core/network/Fields';
import { rootStore } from '@/core/rootStore';
import { whileBusy } from '@/core/state/whileBusy';
import { sheetPause } from '@/modules/checkout/managers/sheetPause';
import { ActivitiesQuery } from '../api/ActivitiesQuery';
import type { PriceBreakdown } from '../models/booking/PriceBreakdown';
import { bookedPrices } from './bookedPrices';

export const showOutcome = (label: string, success: boolean): void =>
  void rootStore().StickyStore.show({ message: t(label), success });

/** Empty when the service gave none. */
export async function fetchOrderRef(body: object): Promise<string> {
  const reply = new Fields((await ActivitiesQuery().getOrderRef(body)).data);
  return reply.text('orderRef') || reply.text('order_ref');
}

/**
 * Makes the booking, once the summary sheet is gone, and reads its prices, if they are not those `shown`. Without `booked` it
 * has failed, and says so; it may have been made all the same when the service `isUnanswered`.
 */
export async function preconfirm(body: object, shown: PriceBreakdown, referencePath: string, failLabel: string) {
  await sheetPause();
  const made = await whileBusy(async () => {
    const { data, isUnanswered = false } = await ActivitiesQuery().preBooking(body);
    const reply = new Fields(data);
    const paymentReference = reply.text(referencePath);
    if (!paymentReference) return { isUnanswered };
    const holderLastName = new Fields(body).text('bookingHolder.surname');
    const total = reply.optionalNumber('finalPrice');
    const prices = await bookedPrices({ payment_ref: paymentReference, holderLastName, total }, shown);
    return { isUnanswered, booked: { paymentReference, prices } };
  });
  if (!made.booked) showOutcome(failLabel, false);
  return made;
}
