import { Fields } from '@/core/network/Fields';
import { AirportCity } from './AirportCity';
import { AirportCountry } from './AirportCountry';
import { AirportTypeEnum } from './AirportTypeEnum';
import { localeName } from './localeName';

/** One airport to fly from or to. */
export class Airport {
  /** The whole reply. */
  readonly json: unknown;
  readonly type = AirportTypeEnum.airport;
  readonly name: string;
  readonly code: string;
  readonly city: AirportCity;
  readonly latitude: number | undefined;
  readonly longitude: number | undefined;
  readonly country: AirportCountry;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.json = reply;
    this.name = localeName(fields);
    this.code = fields.text('code');
    this.city = new AirportCity(fields.value('city'));
    this.latitude = fields.optionalNumber('latitude');
    this.longitude = fields.optionalNumber('longitude');
    this.country = new AirportCountry(fields.value('country'));
  }
}

/** A city, which stands for all of its airports. Its name is that of its `city`. */
export class CityAirport {
  /** The whole reply. */
  readonly json: unknown;
  readonly type = AirportTypeEnum.city;
  readonly city: AirportCity;
  readonly code: string;
  readonly airports: readonly Airport[];
  readonly country: AirportCountry;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.json = reply;
    this.city = new AirportCity(fields.value('city'));
    this.code = this.city.code;
    this.airports = fields.list('data_list').map((airport) => new Airport(airport));
    this.country = new AirportCountry(fields.value('country'));
  }
}

/** Where a search begins or ends. Airports and cities share their codes: "BKK" may be either. */
export type SearchPlace = Airport | CityAirport;

/** "Chiang Mai, Thailand". A place that a link named may lack both. */
export const cityAndCountry = ({ city, country }: SearchPlace): string =>
  [city.name, country.name].filter(Boolean).join(', ');

/** A reply of any other type is no place. */
export function readPlace(reply: unknown): SearchPlace | undefined {
  const type = new Fields(reply).text('type');
  if (type === AirportTypeEnum.city) return new CityAirport(reply);
  return type === AirportTypeEnum.airport ? new Airport(reply) : undefined;
}

/** A place of which no more is known than what a link says. */
export function placeOfCode(code: string, isCity: boolean, name = ''): SearchPlace {
  const named = { code, name: { en: name } };
  return isCity
    ? new CityAirport({ type: AirportTypeEnum.city, city: named })
    : new Airport({ type: AirportTypeEnum.airport, ...named });
}

/** A place as the phone kept it, with its names in the language of that time. */
export function readStoredPlace(stored: unknown): SearchPlace | undefined {
  const fields = new Fields(stored);
  const isWhole = fields.text('type') in AirportTypeEnum && fields.has('code') && fields.has('city.name');
  return isWhole && fields.has('country.name') ? (stored as SearchPlace) : undefined;
}
