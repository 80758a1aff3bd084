/*
 * Builds an airport from a reply and passes the nested city and country to their own classes. Both
 * objects exist even when the reply lacks them.
 */
import { Fields } from '@/core/network/Fields';
import { AirportCity } from './AirportCity';
import { AirportCountry } from './AirportCountry';
import { localeName } from './localeName';

/** An airport as flight replies describe it beside their records. */
export class AirportInfo {
  readonly code: string;
  readonly name: string;
  readonly city: AirportCity;
  readonly country: AirportCountry;
  readonly airportPictureUrl: string | undefined;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.code = fields.text('code');
    this.name = localeName(fields);
    this.city = new AirportCity(fields.value('city'));
    this.country = new AirportCountry(fields.value('country'));
    // Optional, so screens must be ready for an airport without a picture.
    this.airportPictureUrl = fields.optionalText('airport_picture_url');
  }
}
