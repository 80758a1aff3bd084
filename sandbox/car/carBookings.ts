/*
 * Leads a chosen car from its counters to a booking, and on to its retrieval and cancellation.
 * `select` opens an order and hands out its key; `reservation` finds the order by that key and
 * books it; a booking is then looked up by number and surname, and cancelled by its secret. The
 * handlers check the caller's input and leave the rules of money and state to `reserve` and
 * `cancel`. Each begins with `callerOf`, which refuses a call without the service's key.
 */
import { say } from '../language/say.ts';
import { answer, Refusal } from '../reply.ts';
import type { Service } from '../services.ts';
import { carBookingRecord } from './carBookingRecord.ts';
import { amountText, CARS, callerOf } from './carCalls.ts';
import { addOnsOf, cancel, findBooking, openOrder, type Person, reserve } from './carOrders.ts';
import type { AddOn } from './fleet.ts';
import { type Offer, readChoice } from './offers.ts';
import { counterAt } from './places.ts';
import { addSampleCars } from './sampleCars.ts';

/**
 * The fields are `unknown` because they come straight from the caller's JSON; `readAddOns` checks
 * them.
 */
type Chosen = readonly { key?: unknown; quantity?: unknown }[];

interface ReservationBody {
  requestKey?: string;
  paymentKey?: string;
  coverages?: Chosen;
  equipments?: Chosen;
  contactDetail?: Partial<Person>;
  driverDetail?: Partial<Person>;
  kudoraId?: number | string;
  couponCode?: string;
}

function readPerson({ title, firstName, familyName, email, phone }: Partial<Person> = {}): Person {
  // An empty text counts as missing, and so does a person left out altogether, through the default
  // `{}`.
  if (!title || !firstName || !familyName || !email || !phone?.value)
    throw new Refusal('PERSON', 'A person is incomplete');
  // Naming the fields drops whatever else the caller sent along with them.
  return { title, firstName, familyName, email, phone };
}

/** Only keys and quantities are taken from the caller: the prices are the order's. */
const readAddOns = (offer: Offer, chosen: Chosen) =>
  chosen.map(({ key, quantity }) => {
    // The search is among what this company sells, so a company without add-ons refuses every key.
    const addOn = addOnsOf(offer).find((offered) => offered.key === key);
    // The quantity must be a whole JSON number from 1 up: 0, 1.5 and the text "2" are all refused.
    if (!addOn || !Number.isInteger(quantity) || Number(quantity) < 1)
      throw new Refusal('ADD_ON', 'There is no such add-on');
    return { addOn, quantity: Number(quantity) };
  });

const optionalRecords = (offer: Offer, list: AddOn['list'], lang: unknown) =>
  addOnsOf(offer)
    .filter((addOn) => addOn.list === list)
    .map(({ key, title, description, amount }) => ({
      key,
      title: say(title, lang),
      description: say(description, lang),
      amount: amountText(amount),
      currencyCode: 'THB',
    }));

/** The car-rental service from the choice of counters on. */
export const carBookings: Service = (app, world) => {
  app.post<{ Body?: { pickupKey?: string; dropoffKey?: string } }>(`${CARS}/car/select`, async (request) => {
    const { lang } = callerOf(world, request);
    // Keys that do not belong together are refused here, before an order is opened. Each call that
    // passes opens a new order, even for the same two keys.
    const { offer, returnCounter } = readChoice(request.body?.pickupKey, request.body?.dropoffKey);
    const { requestKey, number } = openOrder(world, offer, returnCounter);
    return answer({
      requestKey,
      bookingId: number,
      optionals: {
        coverages: optionalRecords(offer, 'coverages', lang),
        equipments: optionalRecords(offer, 'equipments', lang),
      },
      counter: {
        pickupContact: { phone: counterAt(offer.from, offer.counter, lang).phone },
        dropoffContact: { phone: counterAt(offer.to, returnCounter, lang).phone },
      },
    });
  });

  app.post<{ Body?: ReservationBody }>(`${CARS}/car/reservation`, async (request) => {
    const { member, lang, deviceRef } = callerOf(world, request);
    // A missing body or key ends as the empty text, which no order has, and so in the 404 below.
    const { requestKey = '', paymentKey, coverages = [], equipments = [], ...body } = request.body ?? {};
    const order = world.cars.orders.get(requestKey);
    if (!order) throw new Refusal('ORDER', 'There is no such order', 404);
    if (paymentKey !== 'PAY_NOW' && paymentKey !== 'PAY_LATER') throw new Refusal('PAYMENT', 'No such way to pay');
    // The people and add-ons are read while the arguments are built, so a refusal there comes
    // before `reserve` has touched the order or spent anything. Both lists of add-ons are joined,
    // since a key is looked up in either.
    const booking = reserve(world, order, {
      member,
      deviceRef,
      paysNow: paymentKey === 'PAY_NOW',
      contact: readPerson(body.contactDetail),
      driver: readPerson(body.driverDetail),
      addOns: readAddOns(order.offer, [...coverages, ...equipments]),
      codes: body.couponCode,
      pointsId: body.kudoraId,
    });
    return answer({ paymentRef: booking.payment?.reference, booking: carBookingRecord(world, order, booking, lang) });
  });

  app.get<{ Params: { id: string }; Querystring: { lastName?: string } }>(
    `${CARS}/car/booking/:id`,
    async (request) => {
      const { lang } = callerOf(world, request);
      // Both texts are trimmed and put in capitals, so "suksan" finds SUKSAN. The order's number
      // is compared as it stands and must therefore be in capitals itself.
      const [number, surname] = [request.params.id, request.query.lastName].map((text) =>
        String(text ?? '')
          .trim()
          .toUpperCase(),
      );
      // The samples have to be there before the search, or asking for one first would find
      // nothing.
      addSampleCars(world);
      // The surname is the contact's, not the driver's.
      const { order, booking } = findBooking(
        world,
        ({ contact }, held) => held.number === number && contact.familyName.trim().toUpperCase() === surname,
      );
      return answer(carBookingRecord(world, order, booking, lang));
    },
  );

  app.put<{ Body?: { requestKey?: string } }>(`${CARS}/car/cancel`, async (request) => {
    // Called for its check of the key alone; the secret decides which booking is meant.
    callerOf(world, request);
    const { order, booking } = findBooking(world, ({ secret }) => secret === request.body?.requestKey);
    cancel(world, order, booking);
    return answer({ bookingId: order.number });
  });
};
