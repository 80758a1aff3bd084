/*
 * Fetches the countries for traveller forms as `Country` entries, once for each language through
 * `LocaleList`; `countries` is empty until the first `init` succeeds.
 */
import { PlainAPIRequest } from '../network/PlainAPIRequest';
import { ServiceURLs } from '../network/ServiceURLs';
import { Country } from './Country';
import { LocaleList } from './LocaleList';

export class GetCountryCodeAPIRequest extends PlainAPIRequest {
  readonly url = `${ServiceURLs.flight.apiStandard}/countryPhoneCode`;
}

/** The countries that traveller forms offer. */
class PhoneCodeCountries extends LocaleList<Country> {
  get countries(): readonly Country[] {
    return this.entries;
  }
}

export const PhoneCodeCountryManager = new PhoneCodeCountries(GetCountryCodeAPIRequest, Country);
