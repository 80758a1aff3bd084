/*
 * Lets a person at the sandbox's page play the tour operator. One route lists the bookings that
 * can still change, each with the names of its possible actions, and the other runs an action by
 * name. Both work out the actions from the booking's present state, so a name from an outdated
 * page is refused.
 */
import { Refusal } from '../reply.ts';
import type { Service } from '../services.ts';
import type { World } from '../world.ts';
import { cancel, confirm, paymentFor, statusOf, type TourBooking } from './bookings.ts';
import { addSampleTours } from './sampleTours.ts';

/** What can happen to a booking next; nothing once it is paid or cancelled. */
function waysOf(world: World, booking: TourBooking): Map<string, () => void> {
  const status = statusOf(world, booking);
  const ways = new Map<string, () => void>();
  if (status === 'WAITING') ways.set('Confirm', () => confirm(booking));
  // With instalments paid and unpaid in turn, the place is 1 and the label says 2. When none is
  // open the place is -1, and the lookup below gives undefined.
  const place = booking.instalments.findIndex(({ isPaid }) => !isPaid);
  const next = booking.instalments[place];
  if (status === 'CONFIRM' && next) {
    ways.set(`Instalment ${place + 1} paid`, () =>
      world.paymentOrders.pay(paymentFor(world, booking, place + 1), 'THAIQR'),
    );
    ways.set(`Instalment ${place + 1} overdue`, () => {
      // The due time moves before the cancelling, so that the instalment is already overdue when
      // the booking ends.
      next.due = new Date();
      cancel(world, booking);
    });
  }
  // Added last, and just when something else can happen, so finished bookings offer nothing.
  if (ways.size > 0) ways.set('Cancel', () => cancel(world, booking));
  return ways;
}

/** The tour operator's desk on the sandbox's page. */
export const operatorDesk: Service = (app, world) => {
  const { bookings } = world.tours;

  app.get('/_sandbox/tours', async () => {
    addSampleTours(world);
    return [...bookings.values()].reverse().flatMap((booking) => {
      const { code, tour, total, body } = booking;
      const ways = [...waysOf(world, booking).keys()];
      return ways.length > 0
        ? { code, total, ways, title: tour.title.en, surname: body.booking_data?.contact_lName }
        : [];
    });
  });

  app.post<{ Params: { code: string }; Body: { way?: string } }>('/_sandbox/tours/:code', async ({ params, body }) => {
    const booking = bookings.get(params.code);
    const way = booking && waysOf(world, booking).get(body.way ?? '');
    if (!way) throw new Refusal('BOOKING', 'No such booking, or that cannot happen to it', 404);
    way();
    return {};
  });
};
