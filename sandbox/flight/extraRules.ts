/*
 * Guards the extras of a reservation at two moments. writeExtras judges one traveller on one
 * journey whenever a choice is saved, and checkSeats compares all travellers when it is time to
 * book.
 */
import { Refusal } from '../reply.ts';
import { findExtras } from './flightExtras.ts';
import { boughtExtras, infoId, type Reservation } from './reservations.ts';

/** Replaces all extras of a traveller's journey, or refuses and changes nothing. */
export function writeExtras(reservation: Reservation, info: string, references: readonly string[]): void {
  // Lists every pair of journey and traveller with its id, so that the given id is matched rather
  // than taken apart.
  const places = reservation.legs.flatMap((_, journey) =>
    reservation.travellers.map((traveller, t) => ({ journey, traveller, id: infoId(reservation, journey, t) })),
  );
  const place = places.find(({ id }) => id === info);
  if (!place) throw new Refusal('BOOKING_INFO', 'There is no such traveller or journey', 404);
  const { journey, traveller } = place;
  const extras = findExtras(reservation, journey, traveller, references);
  if (extras.length < references.length) throw new Refusal('SSR', 'No such extra');
  // Seats on flights 0 and 1 give two different keys, but two seats on flight 0 give one key for
  // two extras, and 1 < 2 refuses them.
  if (new Set(extras.map(({ category, segmentIndex }) => `${category} ${segmentIndex}`)).size < extras.length)
    throw new Refusal('SSR_TWICE', 'One of each kind, and one seat on each flight');
  if (extras.some(({ category }) => category === 'INSURANCE') && (journey > 0 || !traveller.insured))
    throw new Refusal('INSURED', 'Insurance is bought with the first journey, for somebody whose details are saved');
  // Comes after every check, so a refusal keeps the earlier choice.
  reservation.extras.set(info, references);
}

/** Two who swap seats write side by side, so only the booking can tell. */
export function checkSeats(reservation: Reservation): void {
  const seats = reservation.legs
    .flatMap((_, journey) => reservation.travellers.flatMap((_, t) => boughtExtras(reservation, journey, t)))
    .filter(({ category }) => category === 'SEAT');
  if (new Set(seats.map(({ SSRReference }) => SSRReference)).size < seats.length)
    throw new Refusal('SEAT_TWICE', 'Two travellers hold the same seat', 409);
}
