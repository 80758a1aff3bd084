import { t } from '@/core/locale/Translations';
import { Fields } from '@/core/network/Fields';
import { rootStore } from '@/core/rootStore';
import { whileBusy } from '@/core/state/whileBusy';
import { sheetPause } from '@/modules/checkout/managers/sheetPause';
import { ActivitiesQuery } from '../../api/ActivitiesQuery';

export const showOutcome = (label: string, success: boolean): void =>
  void rootStore().StickyStore.show({ message: t(label), success });

/** Empty when the service gave none. */
export async function fetchOrderRef(body: object): Promise<string> {
  const reply = new Fields((await ActivitiesQuery().getOrderRef(body)).data);
  return reply.text('orderRef') || reply.text('order_ref');
}

/**
 * Makes the booking, once the summary sheet is gone. Without a payment reference it has failed, and says so; it may have
 * been made all the same when the service `isUnanswered`.
 */
export async function preconfirm(body: object, referencePath: string, failLabel: string) {
  await sheetPause();
  const { data, isUnanswered = false } = await whileBusy(() => ActivitiesQuery().preBooking(body));
  const reply = new Fields(data);
  const paymentReference = reply.text(referencePath);
  if (!paymentReference) showOutcome(failLabel, false);
  return { paymentReference, reply, isUnanswered };
}
