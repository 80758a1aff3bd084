import { APIManager } from '../network/APIManager';
import { Fields } from '../network/Fields';
import { PlainAPIRequest } from '../network/PlainAPIRequest';
import { requiredList } from '../network/required';
import { Country } from './Country';

class CountryPhoneCodeAPIRequest extends PlainAPIRequest {
  readonly url = '/countryPhoneCode';
}

export class CountryPhoneCode {
  readonly id: string | undefined;
  /** The calling code, without "+". */
  readonly code: string | undefined;
  readonly country: Country;

  constructor(entry?: unknown) {
    const fields = new Fields(entry);
    this.id = fields.optionalText('id');
    this.code = fields.optionalText('code');
    this.country = new Country(entry);
  }
}

/** The calling codes that phone fields offer. Their first is the one a new field starts with. */
class CountryPhoneCodes {
  countryPhoneCodes: readonly CountryPhoneCode[] = [];
  /** The countries by calling code. */
  readonly countryPhoneCodesMap = new Map<string, CountryPhoneCode>();
  /** The countries by their own code: "TH". */
  readonly countryPhonecountryCodeMap = new Map<string, CountryPhoneCode>();

  /** Asks every time: the countries' names follow the language. */
  async fetch(): Promise<'success'> {
    const reply = await APIManager.fetch(new CountryPhoneCodeAPIRequest());
    this.countryPhoneCodes = requiredList(reply, 'data_list').map((entry) => new CountryPhoneCode(entry));
    for (const phoneCode of this.countryPhoneCodes) {
      if (phoneCode.code) this.countryPhoneCodesMap.set(phoneCode.code, phoneCode);
      this.countryPhonecountryCodeMap.set(phoneCode.country.code, phoneCode);
    }
    return 'success';
  }

  getCountryPhoneCodeFromCode(code = ''): CountryPhoneCode | undefined {
    return this.countryPhoneCodesMap.get(code);
  }
}

export const CountryPhoneCodeManager = new CountryPhoneCodes();
