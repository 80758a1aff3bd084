/*
 * Turns each booking of activities into one entry of the booking list. A booking may hold several
 * lines, so their days, names and towns are drawn together into one card, with repeated names and
 * towns shown once.
 */
import { bookingLink, bookingStatus } from '../activities/booking/bookings.ts';
import { addSampleActivities } from '../activities/booking/sampleBookings.ts';
import { say } from '../language/say.ts';
import { type Listed, type ListedProduct, noonOf, standing, statusByDays } from './Listed.ts';

export const listedActivities: ListedProduct = {
  addSamples: addSampleActivities,
  list: (world, lang) =>
    [...world.activities.bookings.values()].map((booking): Listed => {
      const { number, member, deviceRef, at: madeAt, lines, payment, isCancelled } = booking;
      // Days are written as year, month and day, so sorting them as text puts them in order of
      // date. The first becomes the start and the last the end; a single line gives both.
      const days = lines.map(({ show }) => show.day).sort();
      const [start, end] = [noonOf(days[0] ?? ''), noonOf(days.at(-1) ?? '')];
      const activities = lines.map(({ show }) => show.pack.activity);
      // A booking that is paid but not yet confirmed stays Completed, however near its day is.
      const oncePaid = bookingStatus(booking) === 'CONFIRMED' ? statusByDays(start, end) : 'Completed';
      return {
        product: 'Activities',
        number,
        member,
        deviceRef,
        madeAt,
        start,
        end,
        ...standing(payment, isCancelled ? 'Canceled' : oncePaid),
        link: bookingLink(booking),
        detail: {
          activityName: [...new Set(activities.map(({ name }) => say(name, lang)))].join(', '),
          location: [...new Set(activities.map(({ town }) => say(town.name, lang)))],
        },
      };
    }),
};
