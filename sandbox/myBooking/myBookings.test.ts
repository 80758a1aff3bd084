/*
 * Checks the booking list through real requests to the running services: who sees which booking,
 * and under which status the samples fall. Both tests share one world, so bookings made in the
 * first are still there in the second. That one asks as another member and with an empty phone
 * reference, which keeps them out of its list.
 */
import { expect, test } from 'vitest';
import { startServices } from '../../test/services';
import { findOffers, seatsLeft } from '../flight/offers.ts';
import { book, makeReservation } from '../flight/reservations.ts';
import { dayAfter, dayAt } from '../geography/clocks.ts';
import type { Member } from '../member/members.ts';

const { world, url } = await startServices();
/**
 * The service adds the samples when the first member asks for the list. The first test therefore
 * signs in only as the second member, whose list holds just what the test booked.
 */
const [sample, other] = world.members.list as [Member, Member];

type Item = Record<'booking_id' | 'booking_status' | 'booking_expiration' | 'updatedAt', string>;

/**
 * Signs the member in anew for each request; a guest sends an empty token.
 */
async function list(member: Member | undefined, device_ref: string): Promise<Item[]> {
  const reply = await fetch(`${url}/my-bookings/mybooking/list`, {
    method: 'POST',
    headers: { 'content-type': 'application/json', token: member ? world.members.signIn(member) : '' },
    body: JSON.stringify({ data: { device_ref } }),
  });
  return (await reply.json()).data;
}

function bookFlight(number: string, deviceRef: string, member?: Member) {
  // Ten days ahead in Bangkok's calendar, so the flight has not left yet.
  const day = dayAfter(dayAt('BKK', Date.now()), 10);
  const offer = findOffers({ from: 'BKK', to: 'CNX', day, cabin: 'ECONOMY' }).find((each) => seatsLeft(each) !== 0);
  const reservation = makeReservation([offer?.key ?? ''], ['adult']);
  world.flights.reservations.set(reservation.id, reservation);
  book(world, reservation, { number, deviceRef, member });
}

test("a phone lists what it booked as a guest, and a member's bookings only to that member", async () => {
  bookFlight('GUEST', 'phone');
  bookFlight('MEMBER', 'phone', other);
  // Booked with no member and an empty phone reference. The last expectation shows that a caller
  // whose reference is empty too does not get it.
  bookFlight('NOBODY', '');
  const numbers = async (...who: Parameters<typeof list>) => (await list(...who)).map(({ booking_id }) => booking_id);
  expect(await numbers(undefined, 'phone')).toEqual(['GUEST']);
  expect(await numbers(other, 'phone')).toEqual(['GUEST', 'MEMBER']);
  expect(await numbers(other, 'another phone')).toEqual(['MEMBER']);
  expect(await numbers(undefined, '')).toEqual([]);
});

// Within a status the numbers follow the order in which the list asks the products: flights,
// stays, cars, tours, then activities. A change to that order or to the samples changes these
// strings.
test('the samples of every product stand where their own screens put them', async () => {
  const items = await list(sample, '');
  const under = (status: string) => items.filter(({ booking_status }) => booking_status === status);
  const numbers = (status: string) => under(status).map(({ booking_id }) => booking_id);
  expect(['Pending', 'Completed', 'Upcoming', 'Passed', 'Canceled'].map((status) => numbers(status).join(' '))).toEqual(
    [
      'DEMO1 DEMO2 HOTEL1 CAR1 TOUR1 TOUR2 TOUR3 DEMOA3',
      'DEMO4 DEMO5 HOTEL2 HOTEL6 CAR3 TOUR5',
      'DEMO6 DEMO7 HOTEL3 CAR2 CAR4 TOUR6 TOUR7 DEMOA1 DEMOA2',
      'DEMO8 HOTEL4 CAR5 TOUR8 DEMOA4',
      'DEMO3 HOTEL5 CAR6 TOUR4 DEMOA5 DEMOA6',
    ],
  );
  // Written as "not later than now" so that a date that cannot be read is caught too: it parses to
  // NaN, and every comparison with NaN is false.
  expect(under('Pending').filter((item) => !(Date.parse(item.booking_expiration) > Date.now()))).toEqual([]);
  // The set drops equal times, so its size matches the list only if no two bookings share one.
  expect(new Set(items.map(({ updatedAt }) => updatedAt)).size).toBe(items.length);
});
