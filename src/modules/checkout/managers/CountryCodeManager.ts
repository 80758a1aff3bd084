import { CountryPhoneCode } from '@/core/lookups/CountryPhoneCodeManager';
import { LocaleList } from '@/core/lookups/LocaleList';
import { GetCountryCodeAPIRequest } from '@/core/lookups/PhoneCodeCountryManager';

/** The countries' calling codes, as the phone fields of booking forms begin with one. */
class CountryCodes extends LocaleList<CountryPhoneCode> {
  get countryCodes(): readonly CountryPhoneCode[] {
    return this.entries;
  }
  /** The country that phone fields begin with. */
  get thailand(): CountryPhoneCode | undefined {
    return this.entries.find(({ country }) => country.code === 'TH');
  }
}

export const CountryCodeManager = new CountryCodes(GetCountryCodeAPIRequest, CountryPhoneCode);
