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

/** Makes the booking, once the summary sheet is gone. Gives the reply if it holds a payment reference. */
export async function preconfirm(body: object, referencePath: string, failLabel: string) {
  await sheetPause();
  const reply = new Fields((await whileBusy(() => ActivitiesQuery().preBooking(body))).data);
  const paymentReference = reply.text(referencePath);
  if (paymentReference) return { paymentReference, reply };
  showOutcome(failLabel, false);
  return undefined;
}
