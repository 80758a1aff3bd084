/*
 * Turns the car orders that were booked into entries of the booking list. The status comes from
 * the rental's dates first, then from the payment if there is one, and a cancellation overrides
 * both.
 */
import { bookingLink } from '../car/carOrders.ts';
import { addSampleCars } from '../car/sampleCars.ts';
import { say } from '../language/say.ts';
import { type Listed, type ListedProduct, standing, statusByDays } from './Listed.ts';

export const listedCars: ListedProduct = {
  addSamples: addSampleCars,
  list: (world, lang) =>
    [...world.cars.orders.values()].flatMap(({ number, offer, booking }): Listed[] => {
      // An order can exist before anybody books it; the empty array makes flatMap leave it out.
      if (!booking) return [];
      const { member, deviceRef, madeAt, canceledAt, payment, contact } = booking;
      const { start, end, model, from } = offer;
      // A rental is over with the drop-off. One that is paid at the counter stands from the start.
      const status = end.getTime() < Date.now() ? 'Passed' : statusByDays(start, end);
      // The order of the spreads matters, as a later one wins. A cancellation replaces the status
      // and changedAt but keeps expires, which without a payment is the start of the rental.
      return [
        {
          product: 'Car_Rental',
          number,
          member: member?.id,
          deviceRef,
          madeAt,
          start,
          end,
          ...(payment ? standing(payment, status) : { status, expires: start }),
          ...(canceledAt && { status: 'Canceled', changedAt: canceledAt }),
          link: bookingLink(number, contact),
          detail: { modelName: model.name, location: say(from.title, lang) },
        },
      ];
    }),
};
