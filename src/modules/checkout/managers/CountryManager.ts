import { AppCountry } from '@/core/lookups/AppCountryManager';
import { APIManager } from '@/core/network/APIManager';
import { requiredList } from '@/core/network/required';
import { CountryAPIRequest } from '../api/listRequests';

/** The countries as profiles know them: by their codes. */
class Countries {
  countries: readonly AppCountry[] = [];
  /** The countries by code. Keeps what an earlier answer named. */
  readonly countriesMap = new Map<string, AppCountry>();

  /** Asks every time: names follow the language. */
  async fetch(): Promise<'success'> {
    const reply = await APIManager.fetch(new CountryAPIRequest());
    this.countries = requiredList(reply, 'data_list').map((entry) => new AppCountry(entry));
    for (const country of this.countries) this.countriesMap.set(country.code, country);
    return 'success';
  }

  getCountryFromCode(code?: string | null): AppCountry | undefined {
    return this.countriesMap.get(code ?? '');
  }
}

export const CountryManager = new Countries();
