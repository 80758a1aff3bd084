/*
 * Turns the flight reservations that were booked into entries of the booking list. The time runs
 * from the first departure of the first leg to the last arrival of the last leg, and the payment
 * decides whether the status by days counts yet.
 */
import { bookingStatus } from '../flight/reservations.ts';
import { addSampleFlights } from '../flight/sampleFlights.ts';
import type { Airport } from '../geography/places.ts';
import { appLink, type Listed, type ListedProduct, standing, statusByDays } from './Listed.ts';

const airport = ({ code, en, th }: Airport, lang: unknown) => ({
  airportCode: code,
  // The formal word for an airport comes first in Thai, and would fill the card's line by itself.
  airportFullName: lang === 'th' ? th.replace(/^สนามบิน\s*/, '') : en,
});

export const listedFlights: ListedProduct = {
  addSamples: addSampleFlights,
  list: (world, lang) =>
    [...world.flights.reservations.values()].flatMap(({ booking, legs }): Listed[] => {
      // A one-way reservation has one leg, which is then both the outward and the last trip.
      const [out, last] = [legs[0]?.trip, legs.at(-1)?.trip];
      if (!booking || !out || !last) return [];
      const { number, member, deviceRef, at: madeAt, uuid, payment } = booking;
      const [start, end] = [new Date(out.first.departs), new Date(last.last.arrives)];
      // For Bangkok to Chiang Mai and back, both clocks are Bangkok's, while the destination on
      // the card is still Chiang Mai, because it comes from the outward trip.
      const cities = [out.first.from.city, last.last.to.city] as const;
      const ticketIssued = bookingStatus(booking) === 'ticketed';
      // Without a ticket a paid flight is held at Completed when its days say Upcoming; Passed is
      // left as it is.
      const byDays = statusByDays(start, end);
      return [
        {
          product: 'Flight',
          number,
          member,
          deviceRef,
          madeAt,
          start,
          end,
          cities,
          ticketIssued,
          ...standing(payment, byDays === 'Upcoming' && !ticketIssued ? 'Completed' : byDays),
          link: appLink('flight/retrieve', { id: uuid }),
          detail: { origin: airport(out.first.from, lang), destination: airport(out.last.to, lang) },
        },
      ];
    }),
};
