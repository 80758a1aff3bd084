import { chance } from '../chance.ts';
import { clockText, dayAt, midnightOf } from '../geography/clocks.ts';
import { answer } from '../reply.ts';
import type { Service } from '../services.ts';
import type { Listed } from './Listed.ts';
import { listedActivities } from './listedActivities.ts';
import { listedCars } from './listedCars.ts';
import { listedFlights } from './listedFlights.ts';
import { listedStays } from './listedStays.ts';
import { listedTours } from './listedTours.ts';

const products = [listedFlights, listedStays, listedCars, listedTours, listedActivities];

const SAMPLE = /^(DEMOA?|HOTEL|CAR|TOUR)\d$/;
const MINUTE = 60_000;
const FORTNIGHT = 14 * 24 * 60 * MINUTE;

/** The samples are all made in one moment. Until something happens to one, it is given a past of its own. */
function updatedAt({ number, status, madeAt, changedAt = madeAt, start, expires }: Listed): Date {
  if (!SAMPLE.test(number) || changedAt.getTime() > madeAt.getTime() + 1000) return changedAt;
  const latest = Math.min(madeAt.getTime(), start.getTime(), expires.getTime());
  return new Date(latest - chance(number) * (status === 'Pending' ? 10 * MINUTE : FORTNIGHT));
}

/** Flights and cars have times on the clocks of their places. Of the others the list knows the days. */
const timeText = (product: Listed['product'], city: string, date: Date) =>
  product === 'Flight' || product === 'Car_Rental'
    ? clockText(city, date.getTime())
    : midnightOf(dayAt(city, date.getTime()));

const itemRecord = ({ cities: [from, to] = ['BKK', 'BKK'], ...booking }: Listed) => ({
  product_type: { key: booking.product },
  booking_id: booking.number,
  booking_status: booking.status,
  booking_expiration: booking.expires,
  deeplink_url: booking.link,
  updatedAt: updatedAt(booking),
  time: { start: timeText(booking.product, from, booking.start), end: timeText(booking.product, to, booking.end) },
  ticketIssued: booking.ticketIssued,
  detail: booking.detail,
});

/** A member's bookings, and those that the phone made as a guest. It holds nothing: the products do. */
export const myBookings: Service = (app, world) => {
  type Call = { Body?: { data?: { device_ref?: string } } };
  app.post<Call>('/my-bookings/mybooking/list', async ({ body, headers }) => {
    const caller = world.members.byToken(headers.token?.toString());
    const phone = body?.data?.device_ref;
    if (caller && caller === world.members.list[0]) for (const { addSamples } of products) addSamples(world);
    const isOwn = ({ member, deviceRef }: Listed) => (member ? member === caller?.id : !!phone && deviceRef === phone);
    const bookings = products.flatMap(({ list }) => list(world, headers.lang));
    return answer(bookings.filter(isOwn).map(itemRecord));
  });
};
