/*
 * Fills the world with demonstration bookings, one for each row of a table. Every sample goes
 * through the same reservation as a real request, with a body whose prices come from the same
 * calculation, and is then moved on to its state by confirming it and marking instalments as paid.
 */
import { dayAfter, dayAt } from '../geography/clocks.ts';
import type { World } from '../world.ts';
import { confirm } from './bookings.ts';
import { findTour, type Tour } from './catalogue.ts';
import { type Period, periodOn } from './periods.ts';
import { markingPrices, type ReservationBody, reserve } from './reservation.ts';

const DAY = 86_400_000;
const ALL = Number.POSITIVE_INFINITY;

/** One of each state: TOUR1, TOUR2 ... of Mr Jaidee. Days count from today; `paid` counts instalments. */
const samples: readonly { id: number; leaves: number; answered?: number; paid?: number }[] = [
  { id: 1009, leaves: 50 }, // waits for the sandbox page
  { id: 1001, leaves: 60, answered: -1, paid: 0 },
  { id: 1006, leaves: 75, answered: -10, paid: 1 },
  { id: 1014, leaves: 40, answered: -5, paid: 0 }, // too late
  { id: 1042, leaves: 90, answered: -20, paid: ALL },
  { id: 1022, leaves: 6, answered: -45, paid: ALL },
  { id: 1017, leaves: -1, answered: -60, paid: ALL }, // under way
  { id: 1026, leaves: -45, answered: -100, paid: ALL },
];

const traveller = (title: string, firstName: string, passport: string) => ({
  type: 'Adult',
  title,
  firstName,
  middlename: '',
  lastName: 'JAIDEE',
  passport,
  nationality: 'Thailand',
});

/** A twin room for the Jaidees, as the app would ask for it. */
export function sampleBody(tour: Tour, period: Period): ReservationBody {
  // The count goes under the word that fits the tour, since the twin price with the flight is 0
  // where there is no airline.
  const pax_data = {
    pax: [traveller('Mr', 'SOMCHAI', 'AA1234567'), traveller('Mrs', 'SUDA', 'AB7654321')],
    [tour.airline ? 'twin' : 'twin_NT']: 2,
  };
  return {
    pax_data,
    marking_prices: markingPrices(period, pax_data),
    booking_data: {
      contact_title: 'Mr',
      contact_fName: 'SOMCHAI',
      contact_lName: 'JAIDEE',
      contact_email: 'demo@example.com',
      contact_phone: '0812345678',
      contact_country_code: '+66',
      contact_lineID: 'somchai_j',
    },
    programtour_data: {
      tour_id: tour.id,
      period_id: period.periodID,
      original_code: tour.code,
      tour_name_th: tour.title.en,
      duration_day: tour.days.length,
      duration_night: tour.days.length - 1,
      departure: period.dateFrom,
      arrived: period.dateTo,
    },
  };
}

/** Gives the first member some bookings, when bookings are first asked for. */
export function addSampleTours(world: World): void {
  if (world.tours.hasSamples) return;
  // Set before the loop, so a second call adds nothing.
  world.tours.hasSamples = true;
  samples.forEach(({ id, leaves, answered, paid = 0 }, n) => {
    const tour = findTour(id);
    if (!tour) return;
    // Made directly for the day, because the departures on sale start a week ahead and some
    // samples leave sooner or have already left.
    const period = periodOn(tour, dayAfter(dayAt('BKK', Date.now()), leaves));
    const booking = reserve(world, {
      tour,
      period,
      body: sampleBody(tour, period),
      member: world.members.list[0],
      code: `TOUR${n + 1}`,
    });
    // An answer time that never comes keeps the first sample waiting until someone confirms it.
    booking.answerAt = Number.POSITIVE_INFINITY;
    if (answered !== undefined) confirm(booking, Date.now() + answered * DAY);
    // Slicing up to infinity takes all instalments, and up to 0 takes none. The flag is set
    // directly, without a payment order.
    for (const instalment of booking.instalments.slice(0, paid)) instalment.isPaid = true;
  });
}
