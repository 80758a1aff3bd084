/*
 * Serves the way from chosen offers to a booking. The checkout makes a reservation and stores it
 * in the world's flights; the later calls find it there by id, fill in contact, travellers and
 * extras, and finally book it. Once it has a booking, the calls that change it refuse, while
 * reading stays possible. The discounts hold the purchase under the reservation's id, so it is
 * given to them again whenever the extras change.
 */
import type { FastifyRequest } from 'fastify';
import { Refusal } from '../reply.ts';
import type { Service } from '../services.ts';
import { checkSeats, writeExtras } from './extraRules.ts';
import { totalOf } from './fares.ts';
import { passengerType, savedContact, savedPassenger } from './flightPassengers.ts';
import { dataMapping } from './flightRecords.ts';
import { conditionsOf } from './offers.ts';
import { bookingRecord, reservationRecord, searchAgain } from './reservationRecords.ts';
import { type Booking, book, chargesFor, makeReservation, purchaseOf, type Reservation } from './reservations.ts';
import { addSampleFlights } from './sampleFlights.ts';
import { seatMapRecord } from './seatMaps.ts';

interface Checkout {
  readonly currency?: string;
  readonly passengers?: readonly { readonly typeId?: unknown }[];
  readonly journeys?: readonly { readonly bookingKey?: string }[];
}
/**
 * These fields come straight from the request; the coupon and points go on to book as they are.
 */
interface Reserve {
  readonly reservationId?: string;
  readonly couponCode?: string | readonly string[];
  readonly kudoraId?: number | string | null;
}
interface Extras {
  readonly reservationId?: string;
  readonly reservationBookingInfoId?: string;
  readonly SSRCodes?: readonly string[];
}

/** The calls from the price of the chosen offers to the booking. */
export const flightReservations: Service = (app, world) => {
  const { reservations } = world.flights;
  const memberOf = (request: FastifyRequest) => world.members.byToken(request.headers.authorization);

  // A missing id becomes an empty string and is looked up like any other, so it ends in the same
  // 404.
  function find(id = ''): Reservation {
    const reservation = reservations.get(id);
    if (!reservation) throw new Refusal('RESERVATION', 'There is no such reservation', 404);
    return reservation;
  }
  // Every call that changes a reservation goes through here, which keeps a booked one as it was
  // sold.
  function findOpen(id = ''): Reservation {
    const reservation = find(id);
    if (reservation.booking) throw new Refusal('RESERVED', 'This reservation is already booked', 409);
    return reservation;
  }

  app.post<{ Body: Checkout }>('/flight/api/checkout', async (request) => {
    const { passengers = [], journeys = [] } = request.body;
    if (passengers.length === 0 || journeys.length === 0) throw new Refusal('CHECKOUT', 'Flights and passengers');
    // Type ids are checked while the arguments are built, so a bad one is refused before anything
    // is stored.
    const reservation = makeReservation(
      journeys.map(({ bookingKey = '' }) => bookingKey),
      passengers.map(({ typeId }) => passengerType(typeId)),
    );
    reservations.set(reservation.id, reservation);
    const isMember = Boolean(memberOf(request));
    world.discounts.openOrder(reservation.id, purchaseOf(reservation, isMember));
    // One row for each traveller on each journey, journey by journey: two journeys and four
    // travellers give eight rows, the first four with journeyIndex 0. The member's total is 0 for
    // guests, while amounts follow whoever asks.
    const data_list = reservation.legs.flatMap((leg, journeyIndex) =>
      reservation.travellers.map((traveller, passengerIndex) => ({
        passengerIndex,
        journeyIndex,
        ...conditionsOf(leg.trip),
        totalSellingPrice: totalOf(chargesFor(leg, traveller, false)),
        totalCustomerSellingPrice: isMember ? totalOf(chargesFor(leg, traveller, true)) : 0,
        amounts: chargesFor(leg, traveller, isMember),
      })),
    );
    return { data: { reservationId: reservation.id, currency: { code: 'THB', name: 'Thai baht' }, data_list } };
  });

  app.get<{ Params: { id: string } }>('/flight/api/reservation/:id', async (request) => ({
    data: reservationRecord(world, find(request.params.id), Boolean(memberOf(request)), request.headers.lang),
    data_mapping: dataMapping(world),
  }));

  app.post<{ Params: { id: string } }>('/flight/api/reservation/:id/contactInfo', async ({ params, body }) => {
    // The left side is evaluated first, so a booked reservation is refused before the form is
    // read. A refused form leaves the earlier contact in place.
    findOpen(params.id).contact = savedContact(world, body);
    return {};
  });
  app.post<{ Params: { id: string; uuid: string }; Body: { passengerProfile?: unknown } }>(
    '/flight/api/reservation/:id/passenger/:uuid',
    async ({ params, body }) => {
      // Travellers are found by uuid within this reservation only; one from another reservation
      // gives a 404.
      const traveller = findOpen(params.id).travellers.find(({ uuid }) => uuid === params.uuid);
      if (!traveller) throw new Refusal('PASSENGER', 'There is no such passenger', 404);
      traveller.details = savedPassenger(world, body.passengerProfile);
      return {};
    },
  );

  /** What is left out is no longer bought. */
  app.post<{ Body: Extras }>('/flight/api/reservation/updateSSRs', async (request) => {
    // Without SSRCodes the list is empty, which takes the extras of this booking info away.
    const { reservationId, reservationBookingInfoId = '', SSRCodes = [] } = request.body;
    const reservation = findOpen(reservationId);
    writeExtras(reservation, reservationBookingInfoId, SSRCodes);
    // Must follow writeExtras, because the purchase is worked out from the reservation as it now
    // stands.
    world.discounts.openOrder(reservation.id, purchaseOf(reservation, Boolean(memberOf(request))));
    return {};
  });
  app.get<{ Params: { id: string } }>('/flight/api/ancillary/seat/:id', async ({ params }) => ({
    data: find(params.id).legs.flatMap(({ trip }, journey) =>
      trip.flights.flatMap((flight, segment) => seatMapRecord(flight, journey, segment)),
    ),
  }));

  app.post<{ Body: Reserve }>('/flight/api/reservation', async (request, reply) => {
    const { reservationId, couponCode, kudoraId } = request.body;
    // Stands outside the try: without a reservation there is no search to go back to, so this
    // refusal carries no fallbackUrl.
    const reservation = find(reservationId);
    try {
      // Asked again inside the try, so that a reservation already booked is answered with the way
      // back to the search.
      findOpen(reservationId);
      // The contact and the details of every traveller must be there, since the booking is later
      // found by surname and mailed to the contact.
      if (!reservation.contact || !reservation.travellers.every(({ details }) => details))
        throw new Refusal('INCOMPLETE', 'Who travels, and whom do we write to?');
      // Seats are checked just before booking, as they were chosen in an earlier call.
      checkSeats(reservation);
      const by = { member: memberOf(request), deviceRef: request.headers.device_ref?.toString() };
      const booking = book(world, reservation, { ...by, coupon: couponCode, points: kudoraId });
      return { data: bookingRecord(world, reservation, booking, request.headers.lang) };
    } catch (error) {
      // Only refusals become an answer with a fallbackUrl; other errors go on to the server's own
      // handling.
      if (!(error instanceof Refusal)) throw error;
      const { statusCode, code, message } = error;
      return reply.code(statusCode).send({ status: statusCode, code, message, fallbackUrl: searchAgain(reservation) });
    }
  });

  app.get<{ Querystring: { flightBookingKey?: string; passengerLastname?: string; id?: string } }>(
    '/flight/api/flightBooking/retrieve',
    async ({ query, headers }) => {
      // Comes before the lookup, so that the samples can be found by the very first request.
      addSampleFlights(world);
      const { id, flightBookingKey = '' } = query;
      const surname = (query.passengerLastname ?? '').trim().toLowerCase();
      // An id decides alone, and number and surname are then ignored. Otherwise both must match,
      // and the surname may be that of any traveller: " jaidee" finds a booking on which one
      // person is called Jaidee.
      const isWanted = ({ travellers }: Reservation, { uuid, number }: Booking) =>
        id
          ? uuid === id
          : number === flightBookingKey.trim().toUpperCase() &&
            travellers.some(({ details }) => details?.lastname?.toLowerCase() === surname);
      // Reservations without a booking are passed over, so their ids and names find nothing here.
      for (const reservation of reservations.values())
        if (reservation.booking && isWanted(reservation, reservation.booking))
          return {
            data: bookingRecord(world, reservation, reservation.booking, headers.lang),
            data_mapping: dataMapping(world),
          };
      // A wrong surname and an unknown number get the same answer.
      throw new Refusal('BOOKING', 'There is no such booking', 404);
    },
  );
};
