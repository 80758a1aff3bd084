/*
 * Runs three steps that must keep their order: the lines are updated, the cart is checked out, and
 * the rate keys from that reply go into the request for a reference. A failed update or an empty
 * checkout ends it early, and what the service has already done is not taken back.
 */
import { APIManager } from '@/core/network/APIManager';
import { Fields } from '@/core/network/Fields';
import { fetchOrderRef } from '@/modules/activities/managers/bookingCalls';
import { done } from '@/platform/settle';
import { CheckoutCartActivities, ModifyCartActivities } from '../api/cartRequests';
import { activityEntry, type OrderLine, type RateKeys } from '../models/cartBodies';
import { CartManager } from './CartManager';
import { sendToCart } from './sendToCart';

export interface CartOrder {
  readonly orderRef: string;
  /**
   * Filed under each line's `key`, not under the service's item id.
   */
  readonly rateKeys: RateKeys;
}

/** Makes one order of the lines: names their visitors, checks the cart out, asks for a reference. None if a step fails. */
export async function getRefId(lines: readonly OrderLine[]): Promise<CartOrder | undefined> {
  const cartId = await CartManager.default.currentCartId();
  // The updates go out side by side, and a single one without success stops the order before the
  // checkout.
  const update = ({ itemId, paxes }: OrderLine) =>
    done(() => APIManager.fetch(new ModifyCartActivities({ cartId, itemId, attributes: { enabled: '1', paxes } })));
  if (!(await Promise.all(lines.map(update))).every(Boolean)) return undefined;

  const checkout = await sendToCart(new CheckoutCartActivities({ cartId }));
  const entries = new Fields(checkout?.data).records('activities');
  // A failed checkout ends here as well, since `checkout` is then undefined and yields no entries.
  if (entries.length === 0) return undefined;
  // The line's id is a number and the entry's is read as text, hence `String`. A line without a
  // matching entry gets an empty key.
  const rateKeyOf = (itemId: number) =>
    entries.find((entry) => entry.text('cartItemId') === String(itemId))?.text('activityDetail.rateKey') ?? '';
  const rateKeys = Object.fromEntries(lines.map(({ key, itemId }) => [key, rateKeyOf(itemId)]));

  const orderRef = await fetchOrderRef({ activities: lines.map((line) => activityEntry(line, rateKeys)) });
  return orderRef ? { orderRef, rateKeys } : undefined;
}
