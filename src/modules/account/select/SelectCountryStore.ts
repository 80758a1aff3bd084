import { type AppCountry, AppCountryManager } from '@/core/lookups/AppCountryManager';
import { SelectList } from './SelectList';

export class SelectCountryStore extends SelectList<AppCountry> {
  get countryList(): readonly AppCountry[] {
    return this.list;
  }
  get getCountryList(): readonly AppCountry[] {
    return this.found;
  }

  /** Forms hold the code, the English name or the name of the current choice. */
  async getCountry(valueSelected?: string): Promise<void> {
    if (!AppCountryManager.countries.length) await AppCountryManager.fetch();
    this.show(AppCountryManager.countries, valueSelected, ({ code, nameEn, name }) => [code, nameEn, name]);
  }
}
