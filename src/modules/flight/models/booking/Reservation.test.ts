/*
 * Checks how replies of the flight service become reservations, passengers, prices, extras,
 * contacts and bookings. Each case hands a small plain object to a model's constructor and
 * compares what its getters derive, with no network or mocks. Replies carry just the fields that a
 * case needs, so the cases also pin down what the models make of absent ones. The `journey` helper
 * and its two results, `there` and `back`, supply the routes for both the reservation and the
 * booking cases.
 */
import { describe, expect, it } from 'vitest';
import { FlightBooking } from '../retrieve/FlightBooking';
import { BookingInfo } from './BookingInfo';
import { ContactInfo } from './ContactInfo';
import { Passenger } from './Passenger';
import { Reservation } from './Reservation';
import { ReservationJourney } from './ReservationJourney';
import { SSRModel } from './SSRModel';

/**
 * Builds a journey of a single segment, which is enough for a route text and a departure time.
 */
const journey = (from: string, to: string, departureDatetime = '') => ({
  segments: [{ flightDetail: { sourceAirport: from, destinationAirport: to, departureDatetime } }],
});
const there = journey('BKK', 'NRT', '2026-03-05T08:00:00+07:00');
const back = journey('NRT', 'BKK', '2026-03-12T09:00:00+09:00');

describe('the legs of a reservation', () => {
  // One entry of a reservation's `journeys`; its `flight` may hold one journey or both directions.
  const leg = (bookingKey: string, ...journeys: object[]) => ({ bookingKey, flight: { journeys } });
  // A fare for both directions is listed twice under the same key, each time with both journeys
  // inside; the second entry adds its own leg as `splittedFlight`.
  const both = leg('a', there, back);
  it.each([
    { name: 'one way', journeys: [leg('a', there)], flightType: 'OW', way: undefined },
    { name: 'two fares', journeys: [leg('a', there), leg('b', back)], flightType: 'RT', way: 'NRT-BKK' },
    {
      name: 'one fare for both',
      journeys: [both, { ...both, splittedFlight: { journeys: [back] } }],
      flightType: 'RT',
      way: 'NRT-BKK',
    },
  ])('$name', ({ name, journeys, flightType, way }) => {
    const reservation = new Reservation({ journeys });
    expect(reservation.flightType).toBe(flightType);
    expect(reservation.isSplitFlight).toBe(name === 'one fare for both');
    expect(reservation.legOneJourney?.routeString).toBe('BKK-NRT');
    // With two fares the way back is the first journey of the second entry; with one fare it is
    // the second journey of that entry. Both must give NRT-BKK.
    expect(reservation.legTwoJourney?.routeString).toBe(way);
    expect(reservation.legTwoJourneySearchResult?.routeString).toBe(way);
    // The last fly date is the departure of the last leg, not its arrival, and for a one-way trip
    // it is that of the only leg.
    expect(reservation.lastFlyDate).toBe((way ? back : there).segments[0]?.flightDetail.departureDatetime);
  });

  it('are the very offer when it was not part of a larger one', () => {
    const leg = new ReservationJourney({ flight: { bookingKey: 'a' } });
    // `toBe` compares identity: without a `splittedFlight` in the reply the same object is shared,
    // not parsed a second time.
    expect(leg.splittedFlight).toBe(leg.flight);
  });
});

// Only the boolean true and the exact text "true" count as paid; other truthy values such as 1 do
// not.
it.each([
  [true, true],
  ['true', true],
  ['TRUE', false],
  [1, false],
  [undefined, false],
])('reads paid %j as %j', (paid, expected) => {
  expect(new Reservation({ paid }).paid).toBe(expected);
});

describe('what a passenger costs', () => {
  // The member price of 950 is on offer here, but it is applied only when a charge also carries
  // `customerSellingPrice`.
  const fare = { category: 'FARE', sellingPrice: 1000, fullPrice: 1300, kudoraPrice: 950 };
  const rest = [
    { category: 'TAX', sellingPrice: 140, fullPrice: 140 },
    { category: 'APP_SERVICE_FEE', sellingPrice: 40, fullPrice: 40 },
  ];
  // 1180 is the fare of 1000 plus 140 tax and 40 fee.
  const guest = { charges: [fare, ...rest], sellingPrice: 1180 };

  // The guest saves 1300 - 1000 = 300. The member pays 950, so the saving is 350, of which 50 is
  // the applied member discount, and 1180 falls to 1130. A charge of unknown category counts as
  // tax. Extras of 490 raise 1180 to 1670 and the full 1300 + 140 + 40 = 1480 to 1970.
  it.each([
    ['a guest', guest, { sellingPrice: 1180, totalSellingPrice: 1000, totalDiscount: 300, appliedKudoraDiscount: 0 }],
    [
      'a member',
      { charges: [{ ...fare, customerSellingPrice: 950 }, ...rest], sellingPrice: 1180 },
      { sellingPrice: 1130, totalSellingPrice: 950, totalDiscount: 350, appliedKudoraDiscount: 50 },
    ],
    [
      'an unknown line',
      { charges: [fare, { category: 'FUEL', sellingPrice: 60 }] },
      { tax: 60, fee: 0, taxAndFee: 60 },
    ],
    ['an extra', { ...guest, purchasedSSRsSellingPrice: 490 }, { sellingPriceWithSSR: 1670, fullPriceWithSSR: 1970 }],
  ])('%s', (_name, reply, expected) => {
    expect(new BookingInfo(reply)).toMatchObject(expected);
  });

  it('adds up for a reservation, and counts nothing below 0 for a journey', () => {
    const refund = { charges: [{ category: 'FARE', sellingPrice: -200 }] };
    const journeys = [{ bookingInfo: [guest, refund] }];
    // The reservation adds 1000 and -200 as they are, while the journey below lifts the -200 to 0
    // first.
    expect(new Reservation({ journeys }).totalSellingPrice).toBe(800);
    expect(new ReservationJourney(journeys[0]).sellingFarePrice).toBe(1000);
  });

  it('allows only what every passenger may do', () => {
    const bookingInfo = [{ refundable: true, changable: true }, { refundable: true }];
    const reservation = new Reservation({ journeys: [{ bookingInfo }] });
    expect(reservation.conditions(0)).toEqual({ refundable: true, changable: false });
    // There is no journey at index 1, and a rule over an empty list of passengers holds, so both
    // answers are true.
    expect(reservation.conditions(1)).toEqual({ refundable: true, changable: true });
  });
});

it('orders seats by flight and shows extras with their price', () => {
  const seat = (name: string, segmentIndex: number) => ({
    category: 'SEAT',
    name,
    segmentIndex,
    price: 1500,
    currency: 'THB',
  });
  // The seats are given in reverse, so the expected order can only come from sorting by
  // `segmentIndex`.
  const { selectedSeatSSR } = new BookingInfo({ purchasedSSRs: [seat('12A', 1), seat('3C', 0)] });
  expect(selectedSeatSSR.map((extra) => extra.displayValue)).toEqual(['3C | 1,500 THB', '12A | 1,500 THB']);
  expect(new SSRModel({ category: 'MEAL', name: 'Curry', price: 180, currency: 'THB' }).displayValue).toBe('180 THB');
});

// The national form keeps the leading 0 and groups the digits, the international one drops that 0.
// Without a number the first still shows the country code, but the second is null.
it.each([
  ['0812345678', '(+66) 081-234-5678', '(+66) 812345678'],
  ['', '(+66) ', null],
])('writes the phone number %j', (phoneNumber, national, international) => {
  const contact = new ContactInfo({ phoneCountryCode: { code: '66' }, phoneNumber });
  expect(contact.fullPhoneNumberWithoutSymbol).toBe(national);
  expect(contact.fullPhoneNumberInternational).toBe(international);
  expect(contact.phoneNumberWithCode).toBe(`(+66) ${phoneNumber}`);
});

// The kind and the title are read from plain or nested text, and an unknown kind leaves undefined.
// The cases also cover mixed capitals and a missing last name, which drops the initial.
it.each([
  [
    { type: 'ADULT', title: 'Mr', firstname: 'SOMCHAI', lastname: 'jaidee' },
    'adult',
    'MR SOMCHAI JAIDEE',
    'Somchai J.',
  ],
  [{ type: { type: 'child' }, title: { title: 'Miss' }, firstname: 'fa' }, 'child', 'MISS FA', 'Fa'],
  [{ type: 'pet' }, undefined, '', ''],
])('names the passenger %j', (reply, type, fullname, displayName) => {
  expect(new Passenger(reply)).toMatchObject({ type, fullname, displayName });
});

describe('the route of a booking', () => {
  // The airline bookings are put in reverse order on purpose, so that the model has to sort them
  // by leg.
  const booking = (...legs: ReturnType<typeof journey>[]) =>
    new FlightBooking({
      reservation: { journeys: legs.map((leg) => ({ flight: { journeys: [leg] } })) },
      pnrs: legs.map((_, n) => ({ reservationJourneyIndex: n, journeyIndex: 0 })).reverse(),
    });
  // An airport shared by two legs is written once, as in BKK-NRT-BKK; when the next leg starts
  // elsewhere, both airports appear.
  it.each([
    [[there], 'BKK-NRT'],
    [[there, back], 'BKK-NRT-BKK'],
    [[there, journey('KIX', 'DMK')], 'BKK-NRT-KIX-DMK'],
    [[], ''],
  ])('%#', (legs, route) => {
    const found = booking(...legs);
    expect(found.routeString).toBe(route);
    expect(found.legOneJourney?.routeString).toBe(legs.length > 0 ? 'BKK-NRT' : undefined);
    expect(found.pnrs.map(({ reservationJourneyIndex }) => reservationJourneyIndex)).toEqual(legs.map((_, n) => n));
  });
  // The reservation does hold a journey here, but the booking takes its legs from `pnrs`, which
  // this reply lacks.
  it('has no journeys without airline bookings', () => {
    const unticketed = new FlightBooking({ reservation: { journeys: [{ flight: { journeys: [there] } }] } });
    expect([unticketed.routeString, unticketed.legOneJourney, unticketed.airports]).toEqual(['', null, undefined]);
  });
});

it('rounds the processing fee', () => {
  // `toBe` compares exactly, so any floating-point remainder of 90.3 - 60.1 has to be rounded
  // away.
  expect(new FlightBooking({ totalSellingPrice: 90.3, totalSellingPriceWithoutFee: 60.1 }).processingFee).toBe(30.2);
});
