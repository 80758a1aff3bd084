/*
 * Fills a world with ready-made car bookings in different states, once per world. Each sample goes
 * through the same steps as a real booking: find an offer, open an order, reserve it, then pay or
 * cancel if its state asks for that. Dates are counted from today, so the samples stay upcoming,
 * under way or past whenever the program runs.
 */
import { dayAfter, dayAt, momentAt } from '../geography/clocks.ts';
import type { World } from '../world.ts';
import { cancel, openOrder, type Person, reserve } from './carOrders.ts';
import { addOns, models } from './fleet.ts';
import { offersOf } from './offers.ts';
import { findPlace } from './places.ts';

/**
 * `place` is a key from places.ts and `model` an index into `models`, so both depend on those
 * tables.
 */
interface Sample {
  readonly place: string;
  readonly model: number;
  /** Days from today. */
  readonly days: readonly [start: number, end: number];
  readonly state: 'open' | 'paid' | 'at the counter' | 'canceled';
}

/** One of each state: CAR1, CAR2 ... of Mr Jaidee. */
const samples: readonly Sample[] = [
  { place: 'CNX', model: 5, days: [20, 23], state: 'open' },
  { place: 'HKT', model: 13, days: [6, 9], state: 'paid' },
  { place: 'BKK', model: 18, days: [50, 52], state: 'at the counter' },
  { place: 'DMK', model: 1, days: [-1, 2], state: 'paid' },
  { place: 'chiang-mai', model: 10, days: [-43, -40], state: 'paid' },
  { place: 'bangkok', model: 21, days: [12, 13], state: 'canceled' },
];

const somchai: Person = {
  title: 'MR',
  firstName: 'SOMCHAI',
  familyName: 'JAIDEE',
  email: 'demo@example.com',
  phone: { phoneCode: '66', value: '0812345678' },
};

/**
 * "Today" is the day in Bangkok, not that of the machine, and the time is given in minutes: 10 *
 * 60 is 10:00.
 */
const tenInTheMorning = (inDays: number): Date =>
  new Date(momentAt('BKK', dayAfter(dayAt('BKK', Date.now()), inDays), 10 * 60));

/** Gives the first member some bookings, when bookings are first asked for. */
export function addSampleCars(world: World): void {
  if (world.cars.hasSamples) return;
  // Set before the loop, so a sample that is skipped or fails isn't tried again on the next
  // request.
  world.cars.hasSamples = true;
  samples.forEach(({ place, days: [start, end], state, ...sample }, n) => {
    const [from, model] = [findPlace(place), models[sample.model]];
    const times = { start: tenInTheMorning(start), end: tenInTheMorning(end) };
    // Takes the first offer, which is the cheapest. There is none if the place or the model is
    // unknown, or if chance leaves the model out at that place; the sample is then skipped.
    const [offer] = from && model ? offersOf(model, { from, to: from, ...times }) : [];
    if (!offer) return;
    // The number comes from the position in the list, so a skipped sample leaves a gap and the
    // others keep their codes.
    const order = openOrder(world, offer, offer.counter, `CAR${n + 1}`);
    // The number of add-ons follows from the position: CAR1 has none, CAR2 one, CAR3 two, and CAR4
    // none again.
    const booking = reserve(world, order, {
      member: world.members.list[0],
      paysNow: state === 'open' || state === 'paid',
      contact: somchai,
      driver: somchai,
      isSample: true,
      addOns: addOns.slice(0, n % 3).map((addOn) => ({ addOn, quantity: 1 })),
    });
    if (state === 'paid' && booking.payment) world.paymentOrders.pay(booking.payment, 'THAIQR');
    if (state === 'canceled') cancel(world, order, booking);
  });
}
