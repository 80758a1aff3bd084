/*
 * Takes a tour reservation, shows it again, gives the payment reference of an instalment and
 * answers a wish to be called, with the bookings map in world.tours as shared state. A reservation
 * must name a tour and a departure that is still free; reserve then makes the booking, and its
 * contact gets a mail. The later routes depend on that booking: they look it up by its code, and
 * the detail and call routes compare the surname as well.
 */
import { capitals } from '../capitals.ts';
import { baht } from '../language/baht.ts';
import { languageOf } from '../language/Words.ts';
import { Refusal } from '../reply.ts';
import type { Service } from '../services.ts';
import { bookingLink, bookingRecord, reservationRecord } from './bookingRecords.ts';
import { mailContact, paymentFor, type TourBooking } from './bookings.ts';
import { findTour } from './catalogue.ts';
import { findPeriod } from './periods.ts';
import { type ReservationBody, reserve } from './reservation.ts';
import { addSampleTours } from './sampleTours.ts';
import { OPERATOR } from './tourSearch.ts';

/** The calls from the reservation to the last instalment. */
export const tourBookings: Service = (app, world) => {
  const { bookings } = world.tours;

  // The sample tours are added before the lookup, so the first request after a start already sees
  // them.
  function byCode(code: unknown): TourBooking | undefined {
    addSampleTours(world);
    return bookings.get(capitals(code));
  }
  // Code and surname both go through capitals, so the two sides are compared in one form. A wrong
  // surname gives undefined, just as an unknown code does, and the caller cannot tell which it
  // was.
  function find(code: unknown, surname: unknown): TourBooking | undefined {
    const booking = byCode(code);
    return capitals(booking?.body.booking_data?.contact_lName) === capitals(surname) ? booking : undefined;
  }
  const missing = () => new Refusal('BOOKING', 'There is no such booking', 404);

  app.post<{ Body: ReservationBody }>(`${OPERATOR}/booking.php`, async ({ body, headers }) => {
    // The app repeats its reference when an answer got lost.
    const made = body.order_ref && [...bookings.values()].find((each) => each.body.order_ref === body.order_ref);
    // A repeated reference gets the record of the booking already made, without a second booking
    // or a second mail. A body that has no order_ref skips the search.
    if (made) return { data: reservationRecord(world, made) };

    const tour = findTour(body.programtour_data?.tour_id);
    const period = tour && findPeriod(tour, body.programtour_data?.period_id);
    // A period that was not found is refused here too, since undefined is not 'N'.
    if (!tour || period?.full !== 'N') throw new Refusal('RESERVATION', 'This departure has no seats');
    const member = world.members.byToken(headers.authorization);
    const booking = reserve(world, { tour, period, body, member, deviceRef: headers.device_ref?.toString() });
    const summary = `${tour.title.en}, from ${period.dateFrom}: ${baht(booking.total)}.`;
    mailContact(world, booking, `We have your tour request ${booking.code}`, `${summary}\n${bookingLink(booking)}`);
    return { data: reservationRecord(world, booking) };
  });

  app.get<{ Querystring: { bk_code?: string; last_name?: string } }>(
    `${OPERATOR}/booking_detail.php`,
    async ({ query, headers }) => {
      const booking = find(query.bk_code, query.last_name);
      // Unlike the payment and call routes, this one answers a failed lookup with an empty record
      // and not with a refusal.
      return { data: booking ? bookingRecord(world, booking, languageOf(headers.lang)) : {} };
    },
  );

  app.post<{ Body: { booking_code?: string; period?: unknown } }>(
    `${OPERATOR}/booking_payment.php`,
    async ({ body }) => {
      const booking = byCode(body.booking_code);
      if (!booking) throw missing();
      return { data: { payment_ref: paymentFor(world, booking, Number(body.period)).reference } };
    },
  );

  app.post<{ Body: { booking_code?: string; last_name?: string } }>(
    `${OPERATOR}/booking_mybooking.php`,
    async ({ body }) => {
      const booking = find(body.booking_code, body.last_name);
      if (!booking) throw missing();
      mailContact(
        world,
        booking,
        `We will call you about ${booking.code}`,
        'Our tour desk will go on with your booking by phone.',
      );
      return { data: {} };
    },
  );
};
