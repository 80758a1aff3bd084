/*
 * Answers questions about airports from two maps built once at load: an airport by its code, and
 * its country by way of its city's code.
 */
import { type Airport, airports, cities } from './places.ts';

const countries = new Map(cities.map(({ code, country }) => [code, country]));
const byCode = new Map(airports.map((airport) => [airport.code, airport]));

export const findAirport = (code: string): Airport | undefined => byCode.get(code);
export const countryOf = (airport: Airport): string => countries.get(airport.city) ?? '';
export const isDomestic = (a: Airport, b: Airport): boolean => countryOf(a) === countryOf(b);

const RADIAN = Math.PI / 180;

/** The distance in a straight line, in kilometres. */
export function distance(a: Airport, b: Airport): number {
  const north = (b.latitude - a.latitude) * RADIAN;
  const east = (b.longitude - a.longitude) * RADIAN;
  const bow =
    Math.sin(north / 2) ** 2 + Math.cos(a.latitude * RADIAN) * Math.cos(b.latitude * RADIAN) * Math.sin(east / 2) ** 2;
  // Last step of the haversine formula: the Earth's diameter in kilometres times the arcsine, so
  // the length follows the globe's surface.
  return 12_742 * Math.asin(Math.sqrt(bow));
}
