/*
 * Translates offers, trips, airlines, airports and countries into the records that the flight
 * service sends. An offer's record is built from its shown trips: each trip becomes a journey,
 * whose flights become segments in a list, or pairs of points in the detail. Prices are only added
 * up here, from the parts that the offer brings along. The functions keep no state; those that
 * need picture addresses or places take the world as an argument.
 */
import { clockText, dayAt } from '../geography/clocks.ts';
import type { Country } from '../geography/countries.ts';
import { isDomestic } from '../geography/geography.ts';
import { cities, place } from '../geography/places.ts';
import { pictureUrl } from '../pictures/pictureUrl.ts';
import type { World } from '../world.ts';
import { type Airline, airlines } from './airlines.ts';
import { type Offer, seatsLeft } from './offers.ts';
import type { Flight } from './timetable.ts';
import { minutesOf, type Trip } from './trips.ts';

// Records in the forms of the flight service.

const departure = ({ from, departs }: Flight) => clockText(from.city, departs);
/**
 * Each end of a flight is told in the clock of its own city, so the difference between the two
 * texts need not be the flight's duration.
 */
const arrival = ({ to, arrives }: Flight) => clockText(to.city, arrives);
/**
 * Plain dates parse as midnight UTC, so neighbouring days are exactly 86,400,000 ms apart and give
 * 1.
 */
const days = (from: string, to: string) => (Date.parse(to) - Date.parse(from)) / 86_400_000;

/**
 * Both airline fields name the selling airline. Without another operator operatedBy is undefined
 * and drops out of the JSON.
 */
const flown = ({ airline, number, operator }: Flight) => ({
  airlineId: airline.code,
  flightNumber: number,
  marketingCarrier: airline.code,
  operatedFlight: Boolean(operator),
  operatedBy: operator?.code,
});

/**
 * The booking letter rbd is simply the first letter of the cabin class.
 */
function segment(flight: Flight, cabinClass: string) {
  return {
    cabinClass,
    rbd: cabinClass[0],
    aircraftModel: { name: flight.aircraft },
    flightDetail: {
      sourceAirport: flight.from.code,
      destinationAirport: flight.to.code,
      ...flown(flight),
      departureDatetime: departure(flight),
      arrivalDatetime: arrival(flight),
    },
  };
}

/**
 * Nights are counted from the local day of departure to the local day of arrival, not from the
 * duration: a short flight past midnight counts as one. An operator that flies several of the
 * flights is named once.
 */
function journey(trip: Trip) {
  const { flights, first, last } = trip;
  const operators = flights.flatMap(({ operator }) => operator?.code ?? []);
  return {
    isDomestic: isDomestic(first.from, last.to),
    numberOfStop: flights.length - 1,
    tripDuration: minutesOf(trip),
    numberOfOvernight: days(dayAt(first.from.city, first.departs), dayAt(last.to.city, last.arrives)),
    operatedFlight: operators.length > 0,
    operatedBy: [...new Set(operators)],
    segments: flights.map((flight) => segment(flight, trip.cabin)),
  };
}

/** The points of a journey: where each flight leaves, each stop, the end. */
function points({ flights, cabin }: Trip) {
  // Two flights give four points: BEGIN, TRANSIT, START_FROM_TRANSIT, END. Both points of a flight
  // carry its index, so a TRANSIT belongs to the flight that lands there.
  return flights.flatMap((flight, n) => {
    const next = flights[n + 1];
    const point = (segmentType: string, date: string, airportCode: string, duration: number) => ({
      segmentType,
      segmentIndex: n,
      date,
      cabinClass: cabin,
      aircraftModel: { name: flight.aircraft },
      flightDetail: { airportCode, duration, ...flown(flight) },
    });
    // The times are in milliseconds and the wait in minutes: 5,400,000 ms between landing and
    // leaving give 90. The last flight has no next one and gets 0.
    const wait = next ? (next.departs - flight.arrives) / 60_000 : 0;
    return [
      point(n === 0 ? 'BEGIN' : 'START_FROM_TRANSIT', departure(flight), flight.from.code, flight.duration),
      point(next ? 'TRANSIT' : 'END', arrival(flight), flight.to.code, wait),
    ];
  });
}

export function offerRecord(offer: Offer, isMember: boolean) {
  const { shown, price } = offer;
  // The second shown trip decides between RT and OW, and whether there is a return date.
  const [there, back] = [shown[0], shown[1]];
  if (!there) throw new Error(`Nothing is shown of ${offer.key}`);
  const { fare, fullFare, memberFare } = price;
  // A search knows of no fees: the list must name the price that the detail comes to.
  const tax = price.tax + price.serviceFee;
  // Every price here includes the same tax, so the differences between them are those of the
  // fares. The discount is 50 for each full 2000 of the fare: 4500 gives 2 × 50 = 100, and 1999
  // gives 0.
  return {
    bookingKey: offer.key,
    groupKey: offer.group,
    searchType: offer.type,
    flightType: back ? 'RT' : 'OW',
    from: there.first.from.code,
    to: there.last.to.code,
    departureDate: departure(there.first),
    returnDate: back && departure(back.first),
    availability: seatsLeft(offer),
    priceDisplayMode: 'ALL',
    fareDetail: {
      currency: { code: 'THB' },
      routeFare: {
        basePrice: fare,
        tax,
        sellingPrice: fare + tax,
        fullPrice: fullFare + tax,
        kudoraPrice: memberFare + tax,
        customerSellingPrice: isMember ? memberFare + tax : 0,
        availableKudoraDiscount: fare >= 2000 ? Math.floor(fare / 2000) * 50 : 0,
      },
    },
    journeys: shown.map(journey),
  };
}

/**
 * The later journeys replace those of offerRecord, and within each one the points replace the
 * segments. Prices and keys therefore stay the same as in the list.
 */
export const tripDetailRecord = (offer: Offer, isMember: boolean) => ({
  ...offerRecord(offer, isMember),
  journeys: offer.shown.map((trip) => ({ ...journey(trip), segments: points(trip) })),
});

/**
 * The colour goes out without its first character.
 */
export const airlineRecord = (world: World, { code, en, th, colors }: Airline) => ({
  code,
  name: { th, en },
  keyword: `${code} ${en} ${th}`,
  primaryIconUrl: pictureUrl(world, 'airline', code, { width: 64, height: 64 }),
  secondaryIconUrl: pictureUrl(world, 'airline', code, { width: 128, height: 64 }),
  colorCode: colors[0].slice(1),
  active: true,
});

/**
 * A city's place may be a group with its own data_list or a single record; both end up in one flat
 * list.
 */
export function airportRecords(world: World) {
  return cities.flatMap(({ code }) => {
    const found = place(world, code);
    return 'data_list' in found ? found.data_list : [found];
  });
}

/** The tables in which the app looks up the codes of the records. */
export const dataMapping = (world: World) => ({
  airlines: airlines.map((airline) => airlineRecord(world, airline)),
  airports: airportRecords(world),
});

/**
 * Travellers' passports and contacts are saved with this record too, so a change of its form also
 * reaches the reservations.
 */
export const countryRecord = (world: World, { id, code, en, th }: Country) => ({
  id,
  code,
  name: { en },
  name_locale: { th, en },
  flag_icon_url: pictureUrl(world, 'flag', code, { width: 60, height: 40 }),
});
