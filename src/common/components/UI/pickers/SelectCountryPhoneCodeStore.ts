import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { makeSearch } from '@/common/functions/makeSearch';
import { type CountryPhoneCode, CountryPhoneCodeManager } from '@/core/lookups/CountryPhoneCodeManager';
import { Questions } from '@/core/state/Questions';

/** The calling codes in the order in which the picker lists them. */
export class SelectCountryPhoneCodeStore {
  phoneCodeList: readonly CountryPhoneCode[] = [];
  search = '';
  /** The calling code that the picker was opened with. */
  valueSelected = '';
  private readonly questions = new Questions();

  constructor() {
    makeAutoObservable<SelectCountryPhoneCodeStore, 'questions'>(
      this,
      { phoneCodeList: observableRef, questions: false },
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
    const counts = this.questions.ask();
    if (!CountryPhoneCodeManager.countryPhoneCodes.length) await CountryPhoneCodeManager.fetch();
    if (!counts()) return;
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
