/*
 * Answers the flight service's plain requests: place search, ways back, trip detail, facilities
 * and fare rules. No offer is stored here: each request carries a key, from which the offer or its
 * ways back are worked out afresh. Facilities and fare rules go through `findTrip`, which itself
 * relies on `findOffer`, so a bad key ends in the same 404 there as in the trip detail. Prices
 * depend on whether the request's authorization header belongs to a member.
 */
import type { FastifyRequest } from 'fastify';
import { countryByCode } from '../geography/countries.ts';
import { airports, cities, place } from '../geography/places.ts';
import { Refusal } from '../reply.ts';
import type { Service } from '../services.ts';
import type { World } from '../world.ts';
import { airportRecords, dataMapping, offerRecord, tripDetailRecord } from './flightRecords.ts';
import { findReturns, type Offer, readOffer } from './offers.ts';
import { facilitiesOf, fareRulesOf } from './onBoard.ts';
import type { Trip } from './trips.ts';

/** Cities with all their airports, and single airports whose own code or name was typed. */
function findPlaces(world: World, keyword: string) {
  const wanted = keyword.trim().toLowerCase();
  const fits = (...texts: (string | undefined)[]) => texts.some((text) => text?.toLowerCase().includes(wanted));
  // Every text includes the empty string, so a blank keyword would otherwise match all cities.
  if (!wanted) return [];
  return cities.flatMap((city) => {
    const country = countryByCode.get(city.country);
    if (fits(city.code, city.en, city.th, country?.en, country?.th)) return [place(world, city.code)];
    // Reached only when neither the city nor its country fits. "hnd" thus gives the one airport,
    // while "toky" gives the city.
    const own = airports.filter((airport) => airport.city === city.code && fits(airport.code, airport.en, airport.th));
    return airportRecords(world).filter(({ code }) => own.some((airport) => airport.code === code));
  });
}

/**
 * Turns an unreadable key into a 404, so callers always get an offer.
 */
export function findOffer(key = ''): Offer {
  const offer = readOffer(key);
  if (!offer) throw new Refusal('OFFER', 'There is no such offer', 404);
  return offer;
}

interface Journey {
  bookingKey?: string;
  journeyIndex?: string;
  segmentIndex?: string;
}

/** A leg that is sold by itself answers for whichever journey of the booking it is. */
function findTrip({ bookingKey, journeyIndex }: Journey): Trip {
  const { shown } = findOffer(bookingKey);
  // An index past the end, or one that is no number, falls back to the first trip. With one trip
  // shown, index "1" reads `shown[1]`, finds nothing and takes `shown[0]`.
  const trip = shown[Number(journeyIndex ?? 0)] ?? shown[0];
  if (!trip) throw new Refusal('JOURNEY', 'There is no such journey', 404);
  return trip;
}

/** The flight service's search places, and all that it tells of an offer. The live search is in flightStream.ts. */
export const flightSearch: Service = (app, world) => {
  const isMember = (request: FastifyRequest) => Boolean(world.members.byToken(request.headers.authorization));

  app.get<{ Querystring: { keyword?: string; per_page?: string } }>('/flight/api/airports', async ({ query }) => ({
    data: { data_list: findPlaces(world, query.keyword ?? '').slice(0, Number(query.per_page ?? 10)) },
  }));

  app.get<{ Params: { groupKey: string } }>('/flight/api/search/split/:groupKey', async (request) => {
    // An unreadable group gives no ways back, so the answer is an empty list and not a 404.
    const offers = findReturns(request.params.groupKey).map((offer) => offerRecord(offer, isMember(request)));
    const price = ({ fareDetail }: (typeof offers)[number]) => fareDetail.routeFare.sellingPrice;
    return { data: { data_list: offers.sort((a, b) => price(a) - price(b)), dataMapping: dataMapping(world) } };
  });

  app.get<{ Params: { bookingKey: string } }>('/flight/api/trip/:bookingKey/detail', async (request) => ({
    data: tripDetailRecord(findOffer(request.params.bookingKey), isMember(request)),
    dataMapping: { airports: airportRecords(world) },
  }));

  app.get<{ Querystring: Journey }>('/flight/api/facility', async ({ query }) => {
    const { flights, cabin } = findTrip(query);
    // Unlike the journey, the segment has no fallback: on a trip of two flights, index 2 is
    // refused.
    const flight = flights[Number(query.segmentIndex ?? 0)];
    if (!flight) throw new Refusal('FLIGHT', 'There is no such flight', 404);
    return { data: facilitiesOf(flight, cabin) };
  });

  app.get<{ Querystring: Journey }>('/flight/api/farerules', async ({ query, headers }) => ({
    data: { rules: fareRulesOf(findTrip(query), headers.lang === 'th') },
  }));
};
