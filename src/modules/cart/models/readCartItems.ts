import { ActivitiesCartItem } from './ActivitiesCartItem';
import { CartItem } from './CartItem';
import { PRODUCTS } from './PRODUCTS';

const isEntry = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && Object.keys(value).length > 0;

const isActivitiesItem = (entry: object) => ['activityId', 'packageId', 'showTime'].every((name) => name in entry);

/** A reply holds a list of entries, or one. Entries do not name their product: what is no activity counts as a flight. */
export const readCartItems = (reply: unknown): readonly CartItem[] =>
  (Array.isArray(reply) ? reply : [reply])
    .filter(isEntry)
    .map((entry) => (isActivitiesItem(entry) ? new ActivitiesCartItem(entry) : new CartItem(PRODUCTS.Flight, entry)));
