/*
 * Turns each tour booking into one entry of the booking list. A tour is paid in instalments, so it
 * does not use the shared rule for a single payment: the status follows the booking's own state,
 * and the dates of the period count only once that is COMPLETE.
 */
import { languageOf } from '../language/Words.ts';
import { bookingLink } from '../tour/bookingRecords.ts';
import { statusOf } from '../tour/bookings.ts';
import { addSampleTours } from '../tour/sampleTours.ts';
import { type Listed, type ListedProduct, noonOf, statusByDays } from './Listed.ts';

const DAY = 86_400_000;

export const listedTours: ListedProduct = {
  addSamples: addSampleTours,
  list: (world, lang) =>
    [...world.tours.bookings.values()].map((booking): Listed => {
      const state = statusOf(world, booking);
      const { code: number, memberId: member, deviceRef, bookedAt: madeAt, tour, period, instalments } = booking;
      const [start, end] = [noonOf(period.dateFrom), noonOf(period.dateTo)];
      const language = languageOf(lang);
      // The first unpaid instalment sets the time to pay. When all are paid it is the last one's,
      // and with no instalments there is none, so the entry falls back to a day from now.
      const due = (instalments.find(({ isPaid }) => !isPaid) ?? instalments.at(-1))?.due;
      // An unpaid instalment counts as 0, which can never be the latest. The answer may still lie
      // ahead, so times after now are filtered out below, and the time of booking is the least
      // that changedAt can be.
      const changes = [booking.answerAt, ...instalments.map(({ payment }) => payment?.paid?.at.getTime() ?? 0)];
      return {
        product: 'Tour',
        number,
        member,
        deviceRef,
        madeAt,
        start,
        end,
        status: state === 'COMPLETE' ? statusByDays(start, end) : state === 'CANCEL' ? 'Canceled' : 'Pending',
        // Nothing is due before the operator has answered, and a card without a date ahead reads as expired.
        expires: due ?? new Date(Date.now() + DAY),
        changedAt: new Date(Math.max(madeAt.getTime(), ...changes.filter((at) => at <= Date.now()))),
        link: bookingLink(booking),
        detail: {
          tourName: tour.title[language],
          location: tour.circuit.cities.map((city) => city[language]),
          alreadyResponse: instalments.length > 0,
        },
      };
    }),
};
