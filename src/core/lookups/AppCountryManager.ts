/*
 * Offers the countries of the settings and holds the code of the chosen one. The request asks for
 * the whole table, and records become `AppCountry` entries that the inherited lookup lists and
 * maps by code. `init` loads at the start and passes the choice on to the settings object, while
 * `setCountry` changes it later. The getters only give the lookup's general members names of their
 * own.
 */
import { ContentAPIRequest, WHOLE_TABLE } from '../network/ContentAPIRequest';
import { Fields } from '../network/Fields';
import { ServiceURLs } from '../network/ServiceURLs';
import { session } from '../session';
import { SettingLookup } from './SettingLookup';

class AppCountryAPIRequest extends ContentAPIRequest {
  readonly url = `${ServiceURLs.cmsContent}/app-countries`;
  override makeQuery() {
    return { populate: 'Icon', ...WHOLE_TABLE };
  }
}

export class AppCountry {
  readonly code: string;
  readonly name: string | undefined;
  readonly nameEn: string | undefined;
  readonly icon: string;

  constructor(attributes?: unknown) {
    const fields = new Fields(attributes);
    this.code = fields.text('code');
    this.nameEn = fields.optionalText('name_en');
    // `||` passes over an empty text as well: in "th", a record with only `name_en` "Laos" is
    // named "Laos". The name is fixed here, so another language needs a new fetch.
    this.name = fields.text(`name_${session.locale}`) || this.nameEn;
    this.icon = fields.text('flag_icon_url') || fields.text('icon');
  }
}

class AppCountries extends SettingLookup<AppCountry> {
  get countries(): readonly AppCountry[] {
    return this.entries;
  }
  get countryMap(): ReadonlyMap<string, AppCountry> {
    return this.entryMap;
  }
  get availableCountry(): readonly AppCountry[] {
    return this.available;
  }
  get country(): string {
    return this.chosen;
  }

  async init(settings: { selectCountry: { id: string } }): Promise<void> {
    // The id is written only once the load succeeds; a failed one rejects and leaves the settings
    // as they were.
    settings.selectCountry.id = await this.load();
  }
  setCountry(code: string): Promise<void> {
    return this.choose(code);
  }
  getCountryFromCode(code = ''): AppCountry | undefined {
    return this.entryMap.get(code);
  }
}

export const AppCountryManager = new AppCountries({
  request: AppCountryAPIRequest,
  entry: AppCountry,
  keyOf: ({ code }) => code,
  storageKey: 'app_country',
  otherwise: 'TH',
  isCode: true,
});
