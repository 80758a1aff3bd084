/*
 * Drives the flight search over a real socket, as a test's source of offers. The given values are
 * laid over a usual one-way trip, the query goes out as JSON, and replies gather in order of
 * arrival until the matching "Done" event. `hasSeats` then sorts out the results that can still be
 * priced.
 */
import { io } from 'socket.io-client';
import { ServiceURLs } from '@/core/network/ServiceURLs';
import { SearchQuery, type SearchQueryValues } from '@/modules/flight/api/SearchQuery';
import { SearchReply } from '@/modules/flight/models/results/SearchReply';
import type { SearchResult } from '@/modules/flight/models/results/SearchResult';
import { readOffer, seatsLeft } from '../sandbox/flight/offers.ts';

/** "2027-01-15": a day so far ahead. */
export const inDays = (days: number): string => new Date(Date.now() + days * 86_400_000).toISOString().slice(0, 10);

/** The others are sold out: pricing them is refused. */
export const hasSeats = ({ bookingKey }: SearchResult): boolean => {
  // An unreadable key counts as no seats; any answer of `seatsLeft` other than 0 counts as seats.
  const offer = readOffer(bookingKey);
  return !!offer && seatsLeft(offer) !== 0;
};

const usual = {
  from: 'BKK',
  to: 'CNX',
  departureDate: inDays(30),
  cabinClass: 'ECONOMY',
  adultCount: 1,
  currency: 'THB',
};

/** Runs a live search to its end and gives every message of it. Needs `startServices`. */
export function searchFlights(values: Partial<SearchQueryValues> = {}): Promise<readonly SearchReply[]> {
  const query = new SearchQuery({ ...usual, ...values });
  // A return date alone decides which event is sent and listened to.
  const event = query.returnDate ? 'searchSplitFlight' : 'searchFlight';
  const socket = io(ServiceURLs.flight.apiStandardSocket, { path: '/v4/socket.io', transports: ['websocket'] });
  const replies: SearchReply[] = [];
  return new Promise((done) => {
    socket.on(event, (message: unknown) => replies.push(new SearchReply(message)));
    socket.on(`${event}Done`, () => {
      socket.disconnect();
      done(replies);
    });
    // Sent last, with the listeners in place; socket.io keeps it until the connection stands.
    // Without a "Done" the promise stays open and the test runs into its timeout.
    socket.emit(event, JSON.stringify(query.makeQuery()));
  });
}
