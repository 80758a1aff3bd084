import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { makeSearch } from '@/common/functions/makeSearch';
import { type CountryPhoneCode, CountryPhoneCodeManager } from '@/core/lookups/CountryPhoneCodeManager';

/** The calling codes in the order in which the picker lists them. */
export class SelectCountryPhoneCodeStore {
  phoneCodeList: readonly CountryPhoneCode[] = [];
  search = '';
  /** The calling code that the picker was opened with. */
  valueSelected = '';
  private openings = 0;

  constructor() {
    makeAutoObservable<SelectCountryPhoneCodeStore, 'openings'>(
      this,
      { phoneCodeList: observableRef, openings: false },
      { autoBind: true },
    );
  }

  get getPhoneList(): readonly CountryPhoneCode[] {
    return this.find(this.search);
  }
  private get find() {
    return makeSearch(this.phoneCodeList, ({ code, country }) => [country.name, `+${code}`, country.code]);
  }

  setSearch(search: string): void {
    this.search = search;
  }

  /** Lists the codes with the present one first; fails when they cannot be fetched. */
  async getPhoneCountry(valueSelected: string): Promise<void> {
    const opening = ++this.openings;
    if (!CountryPhoneCodeManager.countryPhoneCodes.length) await CountryPhoneCodeManager.fetch();
    if (opening !== this.openings) return;
    const codes = CountryPhoneCodeManager.countryPhoneCodes;
    const present = valueSelected ? codes.find(({ code }) => code === valueSelected) : undefined;
    runInAction(() => {
      this.phoneCodeList = present ? [present, ...codes.filter((code) => code !== present)] : codes;
      this.valueSelected = valueSelected;
    });
  }

  clearSearch(): void {
    this.search = '';
    this.valueSelected = '';
  }
}
