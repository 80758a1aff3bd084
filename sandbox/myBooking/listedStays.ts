/*
 * Turns the saved hotel reservations into entries of the booking list. A stay has days and no
 * hours, so noon of the check-in and check-out days stand for its start and end. The reservation's
 * own status is read first, the days are compared next, and the outcome counts only once the
 * payment is made.
 */
import { addSampleStays } from '../hotel/booking/sampleStays.ts';
import { type Reservation, statusOf } from '../hotel/booking/stays.ts';
import { regionOf } from '../hotel/catalogue.ts';
import { inLanguage } from '../hotel/destinations.ts';
import { appLink, type Listed, type ListedProduct, noonOf, type Status, standing, statusByDays } from './Listed.ts';

/** The status on a stay's own screen: upcoming from two days before check-in, passed from the day after check-out. */
function oncePaid(reservation: Reservation, checkIn: Date, checkOut: Date): Status {
  const status = statusOf(reservation);
  if (status === 'CANCELED') return 'Canceled';
  // With two days ahead, a check-in on the 10th is still Completed on the 7th and becomes Upcoming
  // on the 8th. A stay that waits for its confirmation is Completed whatever the day.
  return status === 'WAITING_CONFIRM' ? 'Completed' : statusByDays(checkIn, checkOut, 2);
}

export const listedStays: ListedProduct = {
  addSamples: addSampleStays,
  list: (world, lang) =>
    world.hotelStays.reservations.flatMap((reservation): Listed[] => {
      const { number, hotel, stay, saved } = reservation;
      // A reservation that was not saved has no contact or payment to show, so it gives no entry.
      if (!saved) return [];
      const { member, myBooking, savedAt: madeAt, contact, payment } = saved;
      const [start, end] = [noonOf(stay.checkIn), noonOf(stay.checkOut)];
      // The hotel's texts are asked for by a language in capitals, "TH" for "th".
      const language = String(lang).toUpperCase();
      return [
        {
          product: 'Hotel',
          number,
          member,
          deviceRef: myBooking?.deviceRef,
          madeAt,
          start,
          end,
          ...standing(payment, oncePaid(reservation, start, end)),
          link: appLink('hotel/retrieve', { orderIdRef: number, contactLastName: contact.lastName ?? '' }),
          detail: { hotelName: inLanguage(hotel.name, language), location: regionOf(hotel, language) },
        },
      ];
    }),
};
