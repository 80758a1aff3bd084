/*
 * Keeps a cart of activities for each device and serves the routes that list, add, change, remove
 * and check out its items. An entry is a line (a show time with its visitors) plus a flag that
 * says whether it is chosen for checkout. Adding and changing take the same path: find the show
 * time, build a line from the visitors, check the places, and only then store it, so a refused
 * request leaves the cart as it was. Checkout books nothing and empties nothing; it returns the
 * rate keys of the chosen entries.
 */
import { durationOf, imageRecords, questionRecords } from '../activities/activityRecords.ts';
import { ACTIVITIES } from '../activities/activitySearch.ts';
import { checkPlaces, lineOf, type Pax, personOf } from '../activities/booking/lines.ts';
import { type Amounts, priceRows, targetMarkets } from '../activities/prices.ts';
import { findByRateKey, findShowTime } from '../activities/showTimes.ts';
import { say } from '../language/say.ts';
import { Refusal } from '../reply.ts';
import type { Service } from '../services.ts';
import type { World } from '../world.ts';
import { type Cart, cartOf, deviceOf, type Entry } from './carts.ts';

/**
 * Everything is optional because the body comes from outside; missing parts are passed on as
 * undefined to the functions that look them up.
 */
interface Add {
  readonly serviceDate?: string;
  readonly activity?: { readonly packageId?: string; readonly showTime?: string; readonly paxes?: readonly Pax[] };
}
/**
 * `attributes` replaces the visitors and the flag together, so a request has to send both, even to
 * change one.
 */
interface Modify {
  readonly cartId?: string;
  readonly itemId?: number;
  readonly attributes?: { readonly enabled?: string; readonly paxes?: readonly Pax[] };
}

/**
 * The totals add up the price rows stored with the visitors, while the rows shown for each visitor
 * are made anew in the language of this request. The two are matched by `paxId`.
 */
function entryRecord(world: World, cart: Cart, id: number, { show, visitors, enabled }: Entry, lang: unknown) {
  const { pack, day, time } = show;
  const { activity } = pack;
  const rows = priceRows(pack, day, lang);
  // Sums one kind of price over the visitors, so it is 0 without visitors.
  const total = (price: keyof Amounts) => visitors.reduce((sum, { row }) => sum + row[price], 0);
  return {
    id,
    cartId: cart.id,
    enabled,
    activityId: activity.id,
    packageId: pack.id,
    showTime: time,
    serviceDate: day,
    totalPaxAmount: {
      sellingDashPrice: total('sellingDashPrice'),
      sellingNotLoginPrice: total('sellingNotLoginPrice'),
      sellingLoginPrice: total('sellingLoginPrice'),
    },
    paxes: visitors.map(({ person, row }) => ({
      ...personOf(person),
      paxAmount: {
        ...rows.find(({ amountDetails }) => amountDetails.paxId === row.amountDetails.paxId),
        targetMarkets: targetMarkets(pack),
      },
    })),
    detail: {
      activityName: say(activity.name, lang),
      title: say(pack.name, lang),
      startDate: day,
      duration: durationOf(pack),
      images: imageRecords(world, activity),
      cancellationPolicy: { freeCancellation: { type: activity.cancellation } },
      extraDatas: questionRecords(pack, lang),
    },
  };
}

/**
 * The ids in the map are numbers, while a query string brings text, so "3" has to become 3 before
 * the lookup. Missing or unreadable ids become NaN, which is never stored, and are refused.
 */
function entryOf({ entries }: Cart, itemId: unknown): Entry {
  const entry = entries.get(Number(itemId));
  if (!entry) throw new Refusal('CART_ITEM', 'There is no such item', 404);
  return entry;
}

/** The cart of the activities service. Its replies have no envelope. */
export const cart: Service = (app, world) => {
  const { carts } = world.activities;

  // A device without a cart gets an empty list here, whereas changing, removing and checking out
  // refuse with a 404.
  app.get(`${ACTIVITIES}/cart`, async (request) => {
    const held = carts.get(deviceOf(request));
    return held
      ? [...held.entries].map(([id, entry]) => entryRecord(world, held, id, entry, request.headers.lang))
      : [];
  });

  app.post<{ Body: Add }>(`${ACTIVITIES}/cart/add`, async (request) => {
    const { serviceDate, activity } = request.body ?? {};
    const line = lineOf(findShowTime(activity?.packageId, serviceDate, activity?.showTime), activity?.paxes);
    // Comes before the cart is made, so a refused first item doesn't leave an empty cart behind.
    checkPlaces(world, [line]);
    const held = carts.get(deviceOf(request)) ?? { id: crypto.randomUUID(), entries: new Map(), lastId: 0 };
    const entry: Entry = { ...line, enabled: '0' };
    carts.set(deviceOf(request), held);
    // The counter goes up before it is used, so the first item gets 1. It never goes down: after
    // item 2 is removed, the next one is still 3.
    held.entries.set(++held.lastId, entry);
    return entryRecord(world, held, held.lastId, entry, request.headers.lang);
  });

  app.put<{ Body: Modify }>(`${ACTIVITIES}/cart/modify`, async (request) => {
    const { cartId, itemId, attributes } = request.body ?? {};
    const held = cartOf(world, request, cartId);
    // The show time comes from the stored entry and is looked up again by its rate key; the
    // visitors come only from the request.
    const line = lineOf(findByRateKey(entryOf(held, itemId).show.rateKey), attributes?.paxes);
    checkPlaces(world, [line]);
    // Setting an existing id keeps its position in the map, so the item doesn't move in the list.
    // Anything but '1', also a missing flag, takes the item out of the choice.
    held.entries.set(Number(itemId), { ...line, enabled: attributes?.enabled === '1' ? '1' : '0' });
    return {};
  });

  app.delete<{ Querystring: { cartId?: string; itemId?: string } }>(`${ACTIVITIES}/cart/remove`, async (request) => {
    const { cartId, itemId } = request.query;
    const held = cartOf(world, request, cartId);
    // Called only for its refusal, since deleting an unknown id from a map does nothing and would
    // look like success.
    entryOf(held, itemId);
    held.entries.delete(Number(itemId));
    return {};
  });

  app.post<{ Body: { cartId?: string } }>(`${ACTIVITIES}/cart/checkout`, async (request) => {
    // Checks that the cart belongs to the device before it looks at the flags that /cart/modify
    // has set.
    const flagged = [...cartOf(world, request, request.body?.cartId).entries].filter(
      ([, { enabled }]) => enabled === '1',
    );
    if (flagged.length === 0) throw new Refusal('CART_EMPTY', 'No item is chosen');
    // Each rate key is looked up once more, and the cart item's id goes along so that the caller
    // can tell which item it belongs to.
    return {
      activities: flagged.map(([cartItemId, { show }]) => ({
        cartItemId,
        activityDetail: { rateKey: findByRateKey(show.rateKey).rateKey },
      })),
    };
  });
};
