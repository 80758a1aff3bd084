/*
 * Registers the booking calls under each search base and translates between request bodies and the
 * reservations kept in the world. A prebooking turns price tokens into quotes and stores them;
 * saving the contact then books it and opens a payment, and later calls read the result. Requests
 * are refused by throwing a Refusal, and only the save call reshapes that into an error body of
 * its own.
 */
import { capitals } from '../../capitals.ts';
import { answer, Refusal } from '../../reply.ts';
import type { Service } from '../../services.ts';
import type { World } from '../../world.ts';
import { isGone, type Quote } from '../PriceTokens.ts';
import { searchBases } from '../searches.ts';
import { addSampleStays } from './sampleStays.ts';
import { SAVE_ERRORS, type Save, saveStay } from './saveStay.ts';
import { stayRecord, summaryRecord } from './stayRecords.ts';
import { openPayment, prebook, purchaseOf, type Reservation, statusOf } from './stays.ts';

type Named = Readonly<Record<string, unknown>>;
type Call = { Body?: Named & { booking?: readonly Named[]; payment?: Named; criteria?: Named } };

/**
 * The parts of a stay that a request must repeat exactly as they were quoted.
 */
const STAY_FIELDS = ['checkIn', 'checkOut', 'numberOfRoom', 'numberOfAdults', 'numberOfChildren'] as const;

/** A line is priced by its token, which must be one of this rate and stay. */
function quoteOf(world: World, line: Named, isMember: boolean): Quote {
  const quote = world.hotelPrices.quoteOf(line.totalPrice);
  // A markup token carries the guest's price too, but it only accompanies the one to be paid, so
  // it is not accepted as the total. The itemId is compared strictly, so it must have the type
  // that the rate has.
  if (!quote || quote.kind === 'markup' || quote.rate.itemId !== line.itemId)
    throw new Refusal('PRICE', 'This price is not known');
  // The quoted value is turned into text but the request's is not: a numberOfRoom of "1" matches a
  // quoted 1, while the number 1 is refused.
  if (STAY_FIELDS.some((name) => String(quote.stay[name]) !== line[name]))
    throw new Refusal('PRICE', 'This price is for another stay');
  if (quote.kind === 'member' && !isMember) throw new Refusal('NOTLOGIN', 'This price is for members', 401);
  // Checked last, so a rate that is gone is offered normally and fails only when it is prebooked.
  if (isGone(quote.rate)) throw new Refusal('SOLD_OUT', 'The last of these rooms was just taken', 409);
  return quote;
}

/** The calls from the prebooking of a rate to the confirmed stay. */
export const hotelBookings: Service = (app, world) => {
  const find = (matches: (reservation: Reservation) => boolean) => {
    const reservation = world.hotelStays.reservations.find(matches);
    if (!reservation) throw new Refusal('NOT_FOUND', 'There is no such booking', 404);
    return reservation;
  };
  // Finds a confirmed booking by order number and contact's last name, both compared through
  // capitals(). Reservations that were only prebooked have no saved part and are not found.
  const lookUp = ({ orderIdRef, contactLastName }: Named = {}) => {
    // Must come before the search, or the first look-up of a run would miss the sample bookings.
    addSampleStays(world);
    return find(
      ({ number, saved }) =>
        !!saved && number === capitals(orderIdRef) && capitals(saved.contact.lastName) === capitals(contactLastName),
    );
  };

  for (const base of searchBases) {
    app.post<Call>(`${base}/booking/savePreBooking`, async ({ body, headers }) => {
      const isMember = !!world.members.byToken(headers.authorization);
      // One line that is refused refuses the whole prebooking, since quoteOf throws before
      // anything is stored.
      const [first, ...others] = (body?.booking ?? []).map((line) => quoteOf(world, line, isMember));
      if (!first) throw new Refusal('PRICE', 'No rate is named');
      return answer({ reservationId: prebook(world, [first, ...others]).reservationId });
    });

    app.post<Call>(`${base}/booking/getPrebooking`, async ({ body }) => {
      const reservation = find(({ reservationId }) => reservationId === body?.reservationId);
      return answer(stayRecord(world, reservation, body?.languageCode));
    });

    app.post<Call>(`${base}/booking/GetCalculatorPrice`, async ({ body }) => {
      const { amount } = purchaseOf(find(({ bookingMasterId }) => bookingMasterId === body?.bookingMasterId));
      const discount = Number(body?.discount) || 0;
      // The price never falls below 1: 3200 less 300 gives 2900, and 3200 less 3200 gives 1. A
      // discount that is not a number counts as 0.
      return answer({ sellingPrice: Math.max(amount - discount, 1), discount, receivedTotalAmount: 0 });
    });

    app.post<{ Body?: Save }>(`${base}/booking/saveContactAndCreatePayment`, async ({ body = {}, headers }, reply) => {
      try {
        return answer({ paymentRef: saveStay(world, body, world.members.byToken(headers.authorization)).reference });
      } catch (error) {
        // Only refusals become an answer here; other errors go on unchanged. A code without an
        // entry in SAVE_ERRORS is sent as it is.
        if (!(error instanceof Refusal)) throw error;
        return reply.code(error.statusCode).send({ error: { message: SAVE_ERRORS[error.code] ?? error.code } });
      }
    });

    app.post<Call>(`${base}/booking/createPayment`, async ({ body }) => {
      const { orderRef, secureHash, amount } = body?.payment ?? {};
      const payment = openPayment(find((each) => each.number === orderRef && each.secureHash === secureHash));
      // The amount must equal that of the open payment, so a request made before the discounts
      // changed cannot pay for the booking.
      if (!payment || payment.amount !== Number(amount)) throw new Refusal('PAYMENT', 'This cannot be paid', 409);
      return answer({ paymentRef: payment.reference });
    });

    app.post<Call>(`${base}/booking/getBookingDetail`, async ({ body }) =>
      answer(stayRecord(world, lookUp(body), body?.languageCode)),
    );
    app.post<Call>(`${base}/booking/getStatusBooking`, async ({ body }) => answer({ status: statusOf(lookUp(body)) }));

    app.post<Call>(`${base}/mobile/searching/getHotelInfo`, async ({ body }) => {
      addSampleStays(world);
      const { orderIdRef, languageCode } = body?.criteria ?? {};
      return answer(
        summaryRecord(
          world,
          find(({ number }) => number === capitals(orderIdRef)),
          languageCode,
        ),
      );
    });
  }
};
