/*
 * Runs the app's own requests and models against a started sandbox, from the search to the
 * tickets. The helpers follow the order of a purchase: choose offers, quote them, read the
 * reservation, fill in its forms, book. The tests share one sandbox and one session, so each sets
 * the sign-in it needs before its first request. What they mainly guard is that a price stays the
 * same from step to step, and that a reservation is booked no more than once.
 */
import { beforeAll, describe, expect, it, vi } from 'vitest';
import { APIManager } from '@/core/network/APIManager';
import type { APIRequest } from '@/core/network/APIRequest';
import { Fields } from '@/core/network/Fields';
import { session } from '@/core/session';
import { CheckoutAPIRequest } from '@/modules/flight/api/CheckoutAPIRequest';
import * as requests from '@/modules/flight/api/reservationRequests';
import { GetSplitReturnFlightsAPIRequest } from '@/modules/flight/api/tripRequests';
import { QuotationResponse } from '@/modules/flight/models/booking/QuotationResponse';
import { Reservation } from '@/modules/flight/models/booking/Reservation';
import { SearchReply } from '@/modules/flight/models/results/SearchReply';
import type { SearchResult } from '@/modules/flight/models/results/SearchResult';
import { FlightBooking } from '@/modules/flight/models/retrieve/FlightBooking';
import { inDays, searchFlights } from '../../test/searchFlights';
import { startServices } from '../../test/services';
import { readOffer, seatsLeft } from './offers.ts';

let sandbox: Awaited<ReturnType<typeof startServices>>;
beforeAll(async () => {
  sandbox = await startServices();
  sandbox.world.flights.usualStream = { ms: 10, messages: 1 };
});

/**
 * Types are given by the ids that the traveller forms use, as text.
 */
const [adult, child, infant] = [{ id: '1' }, { id: '2' }, { id: '3' }] as const;
const member = () => sandbox.world.members.list[0]!;
/**
 * An empty token makes the following requests those of a guest.
 */
const signIn = (isMember: boolean) => {
  session.token = isMember ? sandbox.world.members.signIn(member()) : '';
};

/**
 * Unwraps the "data" of a reply. A refusal rejects the promise, which is what the tests of
 * refusals wait for.
 */
const ask = async (request: APIRequest) => new Fields((await APIManager.fetch(request)).data).value('data');
/**
 * Compared with 0 and not tested for truth, so any other answer of seatsLeft counts as available.
 */
const hasSeats = ({ bookingKey }: SearchResult) => seatsLeft(readOffer(bookingKey)!) !== 0;
/**
 * A search may answer in several replies; the last one is read.
 */
const search = async (...question: Parameters<typeof searchFlights>) =>
  (await searchFlights(...question)).at(-1)!.readOffers();

/**
 * Each quote makes a new reservation on the server, so asking twice for the same offers does no
 * harm.
 */
async function quote(offers: readonly SearchResult[], travellers: readonly { id: string }[] = [adult]) {
  const keys = offers.map(({ bookingKey }) => bookingKey);
  return new QuotationResponse(await ask(new CheckoutAPIRequest(keys, travellers, 'THB')));
}
const read = async (id: string) => new Reservation(await ask(new requests.GetReservationAPIRequest(id)));
const find = async (number: string, surname: string, id?: string) =>
  new FlightBooking(await ask(new requests.FlightRetrieveBookingAPIRequest(number, surname, id)));

/** Fills in all forms. */
async function complete({ id, passengers }: Reservation) {
  // The spaces after the e-mail address and after the first names below are deliberate: the names
  // and addresses expected later have none.
  const contact = { passengerTitleId: '1', phoneCountryCodeId: '1', phoneNumber: '0812345678' };
  const name = { firstname: 'Somchai', lastname: 'Jaidee', email: 'demo@example.com ' };
  await APIManager.fetch(new requests.UpdateContactInfoAPIRequest(id, { ...contact, ...name }));
  for (const { uuid, type } of passengers) {
    // With the type as first name, the tests can tell whose details came back: an infant becomes
    // MRS INFANT JAIDEE.
    const profile = { title: '2', firstName: `${type} `, lastName: 'Jaidee', birthDate: '1990-05-12' };
    const passport = { number: 'AA1234567', expiryDate: inDays(900), issuingCountryId: '1' };
    const rest = { identificationNumber: '', nationalityId: '1', mileage: '123', mileageProgramId: '4' };
    await APIManager.fetch(new requests.UpdatePassengerAPIRequest(id, uuid, { ...profile, ...rest, passport }));
  }
}

/**
 * One fare for both ways: the return flights are asked for with the group key of the chosen
 * outward flight, so the second choice depends on the first.
 */
async function chooseReturn(): Promise<SearchResult[]> {
  const there = (await search({ to: 'NRT', returnDate: inDays(37) })).find(hasSeats)!;
  const reply = await APIManager.fetch(new GetSplitReturnFlightsAPIRequest(there.groupKey));
  return [there, new SearchReply(reply.data).readOffers().findLast(hasSeats)!];
}
/**
 * Two separate one-way searches, each with its own fare.
 */
const chooseTwo = async () => [
  (await search({ to: 'HKT' })).find(hasSeats)!,
  (await search({ from: 'HKT', to: 'BKK', departureDate: inDays(33) })).findLast(hasSeats)!,
];

// The last value tells whether the first card has a price of its own. It is 0 for one fare, where
// adding both cards would count the way there twice.
describe.each([
  ['one way', async () => [(await search()).find(hasSeats)!], 1],
  ['there and back as two fares', chooseTwo, 1],
  ['there and back as one fare', chooseReturn, 0],
])('%s', (_name, choose, firstPriced) => {
  it.each([
    ['a guest', false],
    ['a member', true],
  ])('costs %s the same from the card to the payment', async (_who, isMember) => {
    signIn(isMember);
    // The sign-in comes first because the search already goes out with the session's token.
    const offers = await choose();
    // The second card of one fare shows the price of both ways.
    const cards = firstPriced ? offers : offers.slice(1);
    const onCards = cards.reduce((sum, { fareDetail }) => sum + fareDetail.routeFare.sellingPrice, 0);
    // Cards show the price for one adult, so they are compared with a quote for one adult. The
    // larger party gets its own quote below.
    const forOne = await quote(offers);
    expect(forOne.totalSellingPrice).toBe(onCards);

    const quotation = await quote(offers, [adult, adult, child, infant]);
    const reservation = await read(quotation.reservationId);
    expect(reservation.totalAmount).toBe(quotation.totalSellingPrice);
    const infos = reservation.journeys.flatMap(({ bookingInfo }) => bookingInfo);
    // The parts must add up to the whole: all booking infos, over every journey and traveller,
    // give the total.
    expect(infos.reduce((sum, { sellingPriceWithSSR }) => sum + sellingPriceWithSSR, 0)).toBe(reservation.totalAmount);
    // Only the single fare for both ways counts as split.
    expect(reservation.isSplitFlight).toBe(!firstPriced);
    expect(reservation.journeys.map(({ splittedFlight }) => splittedFlight.routeString)).toEqual(
      offers.map(({ routeString }) => routeString),
    );

    await complete(reservation);
    const booking = new FlightBooking(await ask(new requests.FlightReservationAPIRequest(reservation.id)));
    expect(booking.reservation.totalAmount).toBe(reservation.totalAmount);
    // The payment order must ask for the very amount that the reservation showed, and lead back to
    // the booking by its number.
    const payment = sandbox.world.paymentOrders.find(booking.payment.SBPPaymentRef!);
    expect(payment).toMatchObject({ amount: reservation.totalAmount, product: 'flight', bookingNumber: booking.key });
  });
});

it('gives saved travellers back on every journey', async () => {
  signIn(false);
  const { reservationId } = await quote(await chooseTwo(), [adult, infant]);
  // Before any form is sent the contact is null, not an empty record.
  expect((await read(reservationId)).contactInfo).toBeNull();
  await complete(await read(reservationId));
  const { journeys, contactInfo } = await read(reservationId);
  expect(contactInfo).toMatchObject({ fullname: 'MR SOMCHAI JAIDEE', email: 'demo@example.com' });
  // The number was typed as 0812345678; the international form drops the leading 0 and has no
  // hyphens.
  expect(contactInfo?.fullPhoneNumberInternational).toBe('(+66) 812345678');
  // The forms were filled in once for each traveller, yet both journeys must show them. Programme
  // 4 is the fourth airline's.
  for (const { bookingInfo } of journeys)
    expect(bookingInfo.map(({ passenger }) => passenger)).toMatchObject([
      {
        fullname: 'MRS ADULT JAIDEE',
        type: 'adult',
        nationality: { code: 'TH' },
        mileage: '123',
        passport: { issuingCountry: { code: 'TH' } },
        mileageProgram: { airline: { code: 'Z4' } },
      },
      { fullname: 'MRS INFANT JAIDEE', type: 'infant' },
    ]);
});

it('books once, takes coupon and points off, and tickets soon after the payment', async () => {
  signIn(true);
  const { balance } = member().points;
  const { reservationId, totalSellingPrice } = await quote(await chooseTwo());
  // Coupon and points are optional, so a bare call books at the full price.
  const reserve = (...more: [string?, number?]) =>
    ask(new requests.FlightReservationAPIRequest(reservationId, ...more)).then((reply) => new FlightBooking(reply));
  // A refused booking must also bring the address of a search for the same route, with its return
  // date.
  const refusal = { data: { fallbackUrl: expect.stringMatching(/flight\/search\?from=BKK&to=HKT.*returnDate/) } };
  // Refused because no form has been filled in yet.
  await expect(reserve()).rejects.toMatchObject(refusal);
  await complete(await read(reservationId));
  // The forms are complete now, so it is the coupon that is refused. The attempt must leave the
  // reservation open, as the next one succeeds.
  await expect(reserve('ASIA10')).rejects.toMatchObject(refusal);

  // The coupon works in small letters. It takes 300 off and the points 100, together the 400 of
  // the next line.
  const { key, uuid, payment, reservation } = await reserve('fly300', 1);
  expect(reservation.totalAmount).toBe(totalSellingPrice - 400);
  expect(reservation.couponDiscount).toEqual({ code: 'fly300', discountedAmount: 300 });
  expect(reservation.kudoraDiscount).toEqual({ id: 1, discountedAmount: 100, usedPoint: 100 });
  expect(member().points.balance).toBe(balance - 100);
  // A second booking of the same reservation is refused.
  await expect(reserve()).rejects.toMatchObject(refusal);

  signIn(false);
  // Guests find a booking by number and surname, whatever the case and the spaces around them.
  expect(await find(key.toLowerCase(), ' JAIDEE')).toMatchObject({ uuid, bookingStatus: 'active', isExpired: false });
  await expect(find(key, 'Other')).rejects.toMatchObject({ data: { status: 404 } });
  // The id must be that of the booking; the reservation's own id finds nothing.
  await expect(find('', 'Jaidee', reservationId)).rejects.toMatchObject({ data: { status: 404 } });
  const { paymentOrders, payments } = sandbox.world;
  // The 30 is the fee of this way to pay. It shows up in the payment below, but not in the
  // reservation's total.
  paymentOrders.pay(paymentOrders.find(payment.SBPPaymentRef!)!, 'CREDIT_CARD', 30);
  expect(payments.map(({ reference }) => reference)).not.toContain(payment.SBPPaymentRef);
  // With the booking's id no surname is needed.
  expect(await find(key, '', uuid)).toMatchObject({ bookingStatus: 'paid', reservation: { paid: true } });

  const paidAt = paymentOrders.find(payment.SBPPaymentRef!)!.paid!.at.getTime();
  // Only Date is faked, so the timers and requests of the services keep running. After 3 seconds
  // one journey, the way back, has its airline reference, and the booking still counts as paid.
  vi.useFakeTimers({ toFake: ['Date'], now: paidAt + 3000 });
  const { bookingStatus, pnrs } = await find('', '', uuid);
  expect([bookingStatus, pnrs.map((pnr) => pnr.reservationJourneyIndex)]).toEqual(['paid', [1]]);
  // After 10 seconds both journeys have theirs, and one e-ticket each for the single traveller.
  vi.setSystemTime(paidAt + 10_000);
  const booking = await find('', '', uuid);
  expect(booking).toMatchObject({
    bookingStatus: 'ticketed',
    payment: { confirmedPaymentPrice: { json: { fee: 30 } } },
  });
  expect(booking.reservation.totalAmount).toBe(reservation.totalAmount);
  expect(booking.pnrs.map(({ eTickets }) => eTickets.length)).toEqual([1, 1]);
  const { receipt } = booking.payment.paymentDocuments;
  // Receipt and ticket must open at their addresses and name the booking.
  for (const address of [receipt!, booking.pnrs[1]!.eTickets[0]!.eTicketDocument!])
    expect(await (await fetch(address)).text()).toContain(key);
});

it('refuses a flight whose last seat is gone', async () => {
  // Relies on the search also listing offers without seats.
  const gone = (await search()).find((offer) => !hasSeats(offer));
  await expect(quote([gone!])).rejects.toMatchObject({ data: { code: 'SOLD_OUT' } });
});

it('has a booking of every state to look at', async () => {
  // The samples need no preparation, since the call that retrieves bookings adds them itself. The
  // first four have no route, hence the space at the end of their texts.
  const samples = await Promise.all([1, 2, 3, 4, 5, 6, 7, 8].map((n) => find(`demo${n}`, 'Jaidee')));
  expect(samples.map(({ bookingStatus, routeString }) => `${bookingStatus} ${routeString}`)).toEqual([
    ...['active ', 'active ', 'void ', 'paid ', 'ticketed BKK-NRT-BKK'],
    ...['ticketed BKK-HKT-BKK', 'ticketed BKK-SIN-BKK', 'ticketed CNX-BKK'],
  ]);
});
