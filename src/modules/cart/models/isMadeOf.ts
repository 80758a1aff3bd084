import { Fields } from '@/core/network/Fields';
import { rowKey } from '@/modules/activities/models/booking/BookedItem';
import { PaxAmount } from '@/modules/activities/models/PaxAmount';
import { isActivitiesCartItem } from './ActivitiesCartItem';
import type { CartItem } from './CartItem';

const contentOf = (show: readonly string[], rows: readonly PaxAmount[]) =>
  [...show, ...rows.map(rowKey).sort()].join('\n');

/** Whether an entry is for the show and the visitors of the body with which something is added to the cart. */
export function isMadeOf(item: CartItem, body: object): boolean {
  if (!isActivitiesCartItem(item)) return false;
  const { serviceDate, packageId, showTime, visitors } = item.booked;
  const held = contentOf(
    [serviceDate, packageId, showTime],
    visitors.map(({ row }) => row),
  );
  const sent = new Fields(body);
  const show = [sent.text('serviceDate'), sent.text('activity.packageId'), sent.text('activity.showTime')];
  const rows = sent.records('activity.paxes').map((pax) => new PaxAmount(pax.value('paxAmount')));
  return held === contentOf(show, rows);
}
