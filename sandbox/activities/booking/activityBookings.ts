/*
 * Takes an order from its reference to the voucher. The first call reads the lines, remembers
 * their content and price level under a new reference and opens it with the discounts. Preconfirm
 * accepts that reference only with the same content, makes the booking and keeps its answer on the
 * order. The other two routes read the finished bookings, by number and surname or by the
 * voucher's uuid. Single bookings and carts share preconfirm, and the cartId tells them apart.
 */
import type { FastifyRequest } from 'fastify';
import { cartOf } from '../../cart/carts.ts';
import { paperPage, paperTable } from '../../paper.ts';
import { answer, Refusal } from '../../reply.ts';
import type { Service } from '../../services.ts';
import { ACTIVITIES, isMember } from '../activitySearch.ts';
import { bookingRecord, voucherNumber } from './bookingRecord.ts';
import { type Booking, book, bookingStatus, purchaseOf } from './bookings.ts';
import { type ActivityRecord, checkPeople, isNamed, type Person, readLines } from './lines.ts';
import { addSampleActivities } from './sampleBookings.ts';

interface Order {
  readonly activities?: readonly ActivityRecord[];
  readonly bookingHolder?: Person;
}
/** A single booking has `coupons` and the points' `code`; a cart has `cartId`, `coupon` and their `id`. */
interface Preconfirm extends Order {
  readonly orderRef?: string;
  readonly cartId?: string;
  readonly coupons?: readonly string[];
  readonly coupon?: string;
  readonly kudora?: { readonly code?: string; readonly id?: number | string } | null;
}

/** What an order reference stands for: these places at these prices, whoever is signed in when it is booked. */
export interface OpenOrder {
  readonly content: string;
  readonly atMemberPrices: boolean;
  /** What its booking was answered with: the app repeats an order whose answer got lost. */
  made?: object;
}

/**
 * Keeps just what fixes the places and the price, so names and answers may still change between
 * the two calls. Two visitors with pax ids A and B on rate key K give [["K",["A","B"]]]. The texts
 * are compared whole, so another visitor, another show or merely another order of them counts as
 * something else.
 */
const contentOf = (activities: readonly ActivityRecord[]) =>
  JSON.stringify(
    activities.map(({ activityDetail, paxes }) => [
      activityDetail?.rateKey,
      paxes?.map(({ paxAmount }) => paxAmount?.amountDetails?.paxId),
    ]),
  );

const header = (request: FastifyRequest, name: string) => String(request.headers[name] ?? '');

/**
 * Takes the first word of each pair, so the voucher is in English whatever language the app uses.
 * The voucher number depends on the line's place, which has to stay the same as in bookingRecord.
 */
const voucherText = (booking: Booking) =>
  booking.lines
    .map(({ show: { pack, day, time }, visitors }, place) =>
      paperTable([
        [pack.activity.name[0], pack.name[0]],
        ['When', `${day} ${time || 'all day'}`],
        ['Voucher', voucherNumber(booking, place)],
        ...visitors.map(({ person }) => ['Visitor', `${person.title} ${person.name} ${person.surname}`]),
      ]),
    )
    .join('<br>');

/** The calls from the order reference to the voucher. */
export const activityBookings: Service = (app, world) => {
  const { orders, bookings } = world.activities;

  app.post<{ Body: Order }>(`${ACTIVITIES}/order/create/order-ref`, async (request) => {
    const { activities = [] } = request.body ?? {};
    // Comes before anything is stored, so lines that are refused leave no reference behind.
    const lines = readLines(world, activities);
    const orderRef = crypto.randomUUID();
    const atMemberPrices = isMember(world, request);
    orders.set(orderRef, { content: contentOf(activities), atMemberPrices });
    // Uses the same price level as the order keeps, so that the discounts are opened for the
    // amount that book will work with.
    world.discounts.openOrder(orderRef, purchaseOf(lines, atMemberPrices));
    return { orderRef, order_ref: orderRef };
  });

  app.post<{ Body: Preconfirm }>(`${ACTIVITIES}/preconfirm`, async (request) => {
    const {
      orderRef = '',
      activities = [],
      bookingHolder: holder,
      cartId,
      coupons,
      coupon,
      kudora,
    } = request.body ?? {};
    const order = orders.get(orderRef);
    // An unknown reference gives undefined, which equals no content, so this one comparison
    // refuses both cases.
    if (order?.content !== contentOf(activities))
      throw new Refusal('ORDER', 'This order reference is unknown, or for something else', 409);
    // Has to come before the checks and the booking. A repeated order would otherwise take its
    // places twice, and a repeated cart would be refused because its items are already gone.
    if (order.made) return answer(order.made);
    const lines = readLines(world, activities);
    if (!holder || !isNamed(holder)) throw new Refusal('NAME', 'The booking has no holder');
    // Relies on readLines giving one line for each activity, in the same order.
    for (const [place, line] of lines.entries()) checkPeople(line, activities[place]?.answers);
    const cart = cartId === undefined ? undefined : cartOf(world, request, cartId);
    if (cart && coupon && kudora) throw new Refusal('DISCOUNT', 'A cart takes a coupon or points, not both');
    if (cart && !activities.every(({ cartItemId }) => cart.entries.has(Number(cartItemId))))
      throw new Refusal('CART_ITEM', 'There is no such item', 404);

    // Places, coupons and points are taken in here, so the checks above must stay ahead of it. A
    // cart may come down to 0, whereas a single booking costs at least 1 after its discounts.
    const { number, payment } = book(world, lines, {
      holder,
      member: world.members.byToken(request.headers.authorization),
      atMemberPrices: order.atMemberPrices,
      deviceId: header(request, 'deviceid'),
      deviceRef: header(request, 'device_ref'),
      codes: cart ? coupon : coupons,
      pointsId: cart ? kudora?.id : kudora?.code,
      canBeFree: !!cart,
    });
    // Waits until the booking is made, so a refusal leaves the cart as it was. Only the booked
    // items go, and their ids are turned into numbers because the cart's entries are keyed by
    // number.
    for (const { cartItemId } of activities) cart?.entries.delete(Number(cartItemId));
    const { reference, amount } = payment;
    order.made = cart
      ? { bookingResult: { paymentRef: reference } }
      : { bookingId: number, paymentReference: reference, finalPrice: amount };
    return answer(order.made);
  });

  app.get<{ Querystring: { bookingId?: string; holderLastName?: string } }>(
    `${ACTIVITIES}/retrieve`,
    async ({ query: { bookingId = '', holderLastName = '' }, headers }) => {
      // Must run before the lookup, or the samples could not be found by their numbers.
      addSampleActivities(world);
      const booking = bookings.get(bookingId.trim().toUpperCase());
      // A wrong surname gets the same refusal as an unknown number. Case and outer spaces do not
      // matter in what was typed: ' wa100001 ' finds WA100001. A booking whose holder has no
      // surname never matches.
      if (!booking || booking.holder.surname?.toUpperCase() !== holderLastName.trim().toUpperCase())
        throw new Refusal('BOOKING', 'There is no such booking', 404);
      return answer(bookingRecord(world, booking, headers.lang));
    },
  );

  app.get<{ Params: { uuid: string } }>('/activity/vouchers/:uuid', async ({ params }, reply) => {
    // Bookings are keyed by number, so finding one by its uuid means going through them. A paid
    // booking still waiting for its voucher is refused like an unknown one.
    const booking = [...bookings.values()].find(({ uuid }) => uuid === params.uuid);
    if (!booking || bookingStatus(booking) !== 'CONFIRMED')
      throw new Refusal('DOCUMENT', 'There is no such voucher', 404);
    return reply.type('text/html; charset=utf-8').send(paperPage('Voucher', booking.number, voucherText(booking)));
  });
};
