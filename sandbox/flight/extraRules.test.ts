/*
 * Checks the rules for extras on a return trip that an adult, a child and an infant make. The
 * offers are found once, when the module loads, and each reservation is then made afresh from
 * their keys, so no test sees the extras of another.
 */
import { expect, it } from 'vitest';
import { dayAfter, dayAt } from '../geography/clocks.ts';
import { checkSeats, writeExtras } from './extraRules.ts';
import { offersFor } from './flightExtras.ts';
import { findDepartures, findReturns, type Offer, seatsLeft } from './offers.ts';
import { amountOf, infoId, makeReservation } from './reservations.ts';
import { cabinOf } from './seatMaps.ts';

const hasSeats = (offer: Offer) => seatsLeft(offer) !== 0;
/**
 * Counted from today in Bangkok, so the searched days stay in the future.
 */
const day = (days: number) => dayAfter(dayAt('BKK', Date.now()), days);
const there = findDepartures({ from: 'BKK', to: 'NRT', day: day(30), cabin: 'ECONOMY' }, day(37)).find(hasSeats)!;
const back = findReturns(there.group!).find(hasSeats)!;

/** One fare for both ways. */
const reserve = () => makeReservation([there.key, back.key], ['adult', 'child', 'infant']);
/**
 * Collects the references of seats with the wanted status that cost exactly 150, so that the sum
 * below is known. They come from a reservation of their own, and fit the others because the offers
 * are the same.
 */
const seats = (journey: number, wanted: string) =>
  cabinOf(reserve().legs[journey]!.trip.first, journey, 0)
    .flat()
    .flatMap(({ status, price, ssr_ref }) => (status === wanted && price === 150 ? (ssr_ref ?? []) : []));

it('one fare sells for both ways with its first journey, and seats on each', () => {
  const reservation = reserve();
  const fares = amountOf(reservation, false);
  // The second journey offers the adult nothing, as the extras of this fare are sold with the
  // first.
  expect(offersFor(reservation, 1, reservation.travellers[0]!)).toEqual([]);
  writeExtras(reservation, infoId(reservation, 0, 0), ['BAGGAGE.0.15KG']);
  writeExtras(reservation, infoId(reservation, 1, 0), seats(1, 'AVAILABLE').slice(0, 1));
  // The bag adds 800 and the seat 150.
  expect(amountOf(reservation, false)).toBe(fares + 800 + 150);
});

// The number picks the traveller: 0 is the adult, 1 the child and 2 the infant.
it.each([
  ['an invented reference', 0, ['bbbdddd']],
  ['two of a kind', 0, ['BAGGAGE.0.15KG', 'BAGGAGE.0.20KG']],
  ['two seats on one flight', 0, seats(0, 'AVAILABLE').slice(0, 2)],
  ['a seat that is taken', 0, seats(0, 'OCCUPIED').slice(0, 1)],
  ['a seat of the other journey', 0, seats(1, 'AVAILABLE').slice(0, 1)],
  ['the marker of the seats', 0, ['SEAT.0.MAP']],
  ['insurance without a record', 0, ['INSURANCE.0.CARE']],
  ['an infant on the lap of a child', 1, ['INFANT.0.LAP']],
  ['a meal for an infant', 2, ['MEAL.0.CURRY']],
])('refuses %s', (_name, traveller, references) => {
  const reservation = reserve();
  expect(() => writeExtras(reservation, infoId(reservation, 0, traveller), references)).toThrow();
  expect(reservation.extras.size).toBe(0);
});

it('lets two write the same seat, but not book it', () => {
  const reservation = reserve();
  for (const traveller of [0, 1])
    writeExtras(reservation, infoId(reservation, 0, traveller), seats(0, 'AVAILABLE').slice(0, 1));
  // Both writes pass; the clash only shows when the whole reservation is checked.
  expect(() => checkSeats(reservation)).toThrow('same seat');
});
