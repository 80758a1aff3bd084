/*
 * Builds the answers for a reservation and for the booking made from it. `bookingRecord` wraps
 * `reservationRecord` and adds payment, documents and tickets; `reservationRecord` in turn calls
 * `bookingInfo` for each traveller on each leg. Legs and travellers are known by their positions
 * `l` and `t`, which also go into ids, ticket numbers and document names, so their order in a
 * reservation must not change. Nothing here alters the reservation.
 */
import { chance } from '../chance.ts';
import type { World } from '../world.ts';
import { totalOf } from './fares.ts';
import { buysExtras, offersFor, seatMarker } from './flightExtras.ts';
import { offerRecord } from './flightRecords.ts';
import { conditionsOf } from './offers.ts';
import {
  amountOf,
  type Booking,
  bookingStatus,
  boughtExtras,
  chargesFor,
  infoId,
  isAbroad,
  type Leg,
  productTag,
  type Reservation,
  type Traveller,
} from './reservations.ts';

// Reservations and bookings in the forms of the flight service.

const passenger = ({ uuid, type, details }: Traveller) => ({ ...details, uuid, type });

/**
 * `l` and `t` must be valid positions in the legs and travellers; the casts below rely on it. The
 * caller gets them by mapping over those same lists.
 */
function bookingInfo(world: World, reservation: Reservation, l: number, t: number, isMember: boolean, lang: unknown) {
  const leg = reservation.legs[l] as Leg;
  const traveller = reservation.travellers[t] as Traveller;
  const charges = chargesFor(leg, traveller, isMember);
  const reader = { isThai: lang === 'th', origin: world.origin };
  const bought = boughtExtras(reservation, l, t, reader);
  // Extras are offered only until the reservation is booked. Those already bought are listed
  // either way, and their sum stands apart from `sellingPrice`.
  const isOffered = world.flights.sellsExtras && !reservation.booking && buysExtras(leg, traveller);
  return {
    id: infoId(reservation, l, t),
    passenger: passenger(traveller),
    sellingPrice: totalOf(charges),
    vat: 0,
    ...conditionsOf(leg.trip),
    charges,
    availableSSRsToPurchase: isOffered ? [...offersFor(reservation, l, traveller, reader), seatMarker(l)] : [],
    purchasedSSRs: bought,
    purchasedSSRsSellingPrice: bought.reduce((sum, { price }) => sum + price, 0),
  };
}

/** An app link that searches the same trip again. */
export function searchAgain({ legs, travellers }: Reservation): string {
  // A one-way trip has no second leg, and the query then has no `returnDate`.
  const [there, back] = [legs[0]?.trip, legs[1]?.trip];
  if (!there) return '';
  const count = (type: string) => String(travellers.filter((traveller) => traveller.type === type).length);
  // A trip key starts with the day as two digits each for year, month and day: "270305E/…" gives
  // "2027-03-05".
  const day = (key: string) => `20${key.slice(0, 2)}-${key.slice(2, 4)}-${key.slice(4, 6)}`;
  const query = new URLSearchParams({
    from: there.first.from.code,
    to: there.last.to.code,
    departureDate: day(there.key),
    ...(back && { returnDate: day(back.key) }),
    cabinClass: there.cabin,
    adultCount: count('adult'),
    childCount: count('child'),
    infantCount: count('infant'),
    currency: 'THB',
  });
  return `vovazuzodizov:///flight/search?${query}`;
}

/** `isMember` tells whose prices: once it is booked they are fixed. */
export function reservationRecord(world: World, reservation: Reservation, asMember: boolean, lang?: unknown) {
  const { booking, legs, travellers } = reservation;
  // After booking, the member noted in the booking decides and `asMember` is ignored, so signing
  // in or out later does not move the price.
  const isMember = booking ? Boolean(booking.member) : asMember;
  // Either discount may be absent and then counts as 0. With a coupon of 100 and points worth 50,
  // an amount of 5,000 becomes a total of 4,850.
  const reduction = (booking?.coupon?.discountedAmount ?? 0) + (booking?.points?.discountedAmount ?? 0);
  return {
    id: reservation.id,
    currency: { code: 'THB', name: 'Thai baht' },
    totalAmount: amountOf(reservation, isMember) - reduction,
    processingFee: 0,
    reserved: Boolean(booking),
    paid: Boolean(booking?.payment.paid),
    passportRequired: isAbroad(reservation),
    productTag: productTag(reservation),
    fallbackUrl: searchAgain(reservation),
    couponDiscount: booking?.coupon ?? { code: '', discountedAmount: 0 },
    kudoraDiscount: booking?.points ?? { id: -1, discountedAmount: 0, usedPoint: 0 },
    contactInfo: reservation.contact,
    journeys: legs.map(({ offer, own }, l) => ({
      bookingKey: offer.key,
      journeyIndex: l,
      flight: offerRecord(offer, isMember),
      splittedFlight: own && offerRecord(own, isMember),
      bookingInfo: travellers.map((_, t) => bookingInfo(world, reservation, l, t, isMember, lang)),
    })),
  };
}

const letters = 'ABCDEFGHJKLMNPQRSTUVWXYZ';
/** The airline's own code for a leg: "KBWQTA". */
const pnrOf = (text: string) =>
  Array.from({ length: 6 }, (_, n) => letters[Math.floor(letters.length * chance(text + n))]).join('');
/**
 * Padding keeps ten digits when the draw is low: a chance of 0.03125 gives 312500000 and so
 * "0312500000".
 */
const ticketNumber = (text: string) => `988-${String(Math.floor(1e10 * chance(text))).padStart(10, '0')}`;

/** The airlines make their tickets leg by leg, and the last leg's first. */
function ticketedLegs({ legs }: Reservation, { payment: { paid }, ticketingMs }: Booking) {
  // Unpaid counts as -1, which is below every threshold, even with a ticketing time of 0.
  const waited = paid ? Date.now() - paid.at.getTime() : -1;
  // With two legs and 60,000 ms, the second leg is ready after 30,000 and the first after 60,000.
  // Each leg keeps its `l` from before the filter, because its place in the shortened list would
  // be wrong while only the last leg is ready.
  return legs.map((leg, l) => ({ ...leg, l })).filter(({ l }) => waited >= ticketingMs * (1 - l / legs.length));
}

/**
 * Codes and ticket numbers are drawn from the booking's `uuid` with the positions of leg and
 * traveller, so asking again gives the same ones. `reservationJourneyIndex` is the leg's place in
 * the reservation, `journeyIndex` the trip's place within its own offer. The receipt appears only
 * once the status is ticketed, while the invoice is there from the start.
 */
export function bookingRecord(world: World, reservation: Reservation, booking: Booking, lang?: unknown) {
  const { number, uuid, payment, at } = booking;
  const status = bookingStatus(booking);
  // The `false` has no effect on a booked reservation, whose own member decides.
  const record = reservationRecord(world, reservation, false, lang);
  const document = (name: string) => `${world.origin}/flight/documents/${uuid}/${name}`;
  const { paid } = payment;
  // The fee is known only with the payment. Until then it is 0 and both totals are equal.
  const fee = paid?.fee ?? 0;
  return {
    key: number,
    uuid,
    reservation: record,
    paymentExpiryDatetime: payment.expires.toISOString(),
    isExpired: status === 'void',
    isAllowCreditCardPayment: true,
    isAllowTransferPayment: true,
    bookingStatus: status,
    totalSellingPrice: record.totalAmount + fee,
    totalSellingPriceWithoutFee: record.totalAmount,
    payment: {
      paid: Boolean(paid),
      status: paid ? 'PAID' : 'PENDING',
      channel: paid?.channel,
      paymentDate: paid?.at,
      createdAt: at,
      updatedAt: paid?.at ?? at,
      SBPPaymentRef: payment.reference,
      confirmedPaymentPrice: { fee, total: record.totalAmount + fee },
      paymentDocuments: {
        invoice: document('invoice'),
        receipt: status === 'ticketed' ? document('receipt') : undefined,
      },
    },
    pnrs: ticketedLegs(reservation, booking).map(({ offer, trip, l }) => ({
      pnr: pnrOf(uuid + l),
      reservationJourneyIndex: l,
      journeyIndex: offer.shown.indexOf(trip),
      eTickets: reservation.travellers.map((traveller, t) => ({
        eTicketNumber: ticketNumber(`${uuid}${l}${t}`),
        eTicketDocument: document(`ticket-${l + 1}-${t + 1}`),
        passenger: traveller.uuid,
        passenger_profile: passenger(traveller),
      })),
    })),
  };
}
