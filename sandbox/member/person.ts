/*
 * Shapes the records kept of a person and builds them, from blank persons to phones, nationalities
 * and Thai places. Days are kept as plain texts, and personRecord turns them into midnights on a
 * copy when a person is answered. Ids come from one counter in memory, so they start again with
 * each run. Codes and place ids are looked up in shared tables, and an unknown one gives null or
 * undefined, which leaves any refusal to the caller.
 */
import { midnightOf } from '../geography/clocks.ts';
import { countryByCode } from '../geography/countries.ts';
import { districts, provinces, subDistricts } from './provinces.ts';

// Records as the member service answers them.

let lastId = 0;
/** An id for anything that is kept of a person. One account never sees the same id twice. */
export const newId = () => String(++lastId);

export interface Phone {
  readonly _id: string;
  readonly type: string;
  /** "66" */
  readonly ccode: string;
  /** The number as it was typed: "0812345678". */
  readonly number: string;
  /** "+6681-234-5678", or empty without a number. */
  readonly cnumber: string;
  isverify: boolean;
  isprimary: boolean;
}
export interface Email {
  readonly _id: string;
  readonly address: string;
  isverify: boolean;
  isprimary: boolean;
}
export interface Contact {
  readonly phone: Phone | null;
  readonly home_phone_emergency: Phone | null;
  readonly mobile_phone_emergency: Phone | null;
  readonly email: string;
}
interface Named {
  readonly name: string;
  readonly name_en: string;
}
/**
 * One shape for two kinds of address. The address form fills number, road and the three place
 * levels for "THAI", and name, city and two free lines for "ETC"; that is why these fields are
 * optional.
 */
export interface Address {
  readonly _id: string;
  readonly type: 'THAI' | 'ETC';
  readonly addressno?: string;
  readonly road?: string;
  readonly state?: Named & { readonly _id: number };
  readonly district?: Named & { readonly _id: number };
  readonly subdistrict?: Named & { readonly _id: number };
  readonly name?: string;
  readonly address1?: string;
  readonly address2?: string;
  readonly city?: string;
  readonly country: Named & { readonly _id: string; readonly short_name: string };
  readonly zipcode: string;
  /** Only tax-invoice addresses have one. */
  readonly IDnumber?: string;
}
export type Nationality = Named & { readonly id: number; readonly code: string };
export interface Passport {
  readonly _id: string;
  readonly title_id: number | null;
  readonly gender_id: number | null;
  readonly firstnameEn: string;
  readonly middlenameEn: string;
  readonly lastnameEn: string;
  readonly birthdate: string | null;
  readonly nationality: (Named & { readonly id: unknown; readonly code: string }) | null;
  readonly height: string;
  readonly placeofBirth: string;
  readonly IDnumber: string;
  readonly no: string;
  readonly issued_date: string | null;
  readonly expire_date: string | null;
  readonly issued_country: (Named & { readonly _id: unknown; readonly short_name: string }) | null;
  readonly noExpired: boolean;
  readonly issued_by: string;
}
export interface Mileage {
  readonly _id: string;
  readonly mileage_airline_id: unknown;
  readonly mileage_airline_code: string;
  readonly mileage_airline_name: string;
  readonly mileage_number: string;
}
export interface Picture {
  readonly _id: string;
  readonly filename: string;
  readonly url: string;
}

/**
 * The fields here can be reassigned, while those of contact, address and passport are readonly, so
 * a change to one of these replaces the whole record.
 */
export interface Person {
  title_id: number | null;
  gender_id: number | null;
  firstname: string;
  firstname_en: string;
  midname: string;
  midname_en: string;
  lastname: string;
  lastname_en: string;
  /** "1990-05-12" */
  birthdate: string | null;
  IDnumber: string;
  nationality: Nationality | null;
  contact: Contact;
  address: Address | null;
  taxinvoiceaddress: Address | null;
  passport: Passport | null;
  covidVaccine: string;
  mileage: Mileage[];
  image_profile: Picture | null;
  image_passport: Picture | null;
}

/**
 * Known fields come last and win over the blanks. The contact and the mileage list are made anew
 * at each call, so two blank persons never share them.
 */
export const newPerson = (known: Partial<Person> = {}): Person => ({
  title_id: null,
  gender_id: null,
  firstname: '',
  firstname_en: '',
  midname: '',
  midname_en: '',
  lastname: '',
  lastname_en: '',
  birthdate: null,
  IDnumber: '',
  nationality: null,
  contact: { phone: null, home_phone_emergency: null, mobile_phone_emergency: null, email: '' },
  address: null,
  taxinvoiceaddress: null,
  passport: null,
  covidVaccine: 'No',
  mileage: [],
  image_profile: null,
  image_passport: null,
  ...known,
});

/** A person as the service answers: its days come as their midnights. */
export const personRecord = <Known extends Person>(person: Known): Known => {
  // The stored person stays as it is and keeps its plain days. Passing the result in again would
  // hand midnights to midnightOf where it expects days.
  const { birthdate, passport } = person;
  // A missing day stays null, as midnightOf is called only when there is a day.
  const midnight = (day: string | null) => day && midnightOf(day);
  // The spread also carries fields that a wider type adds, such as the _id and phone of a saved
  // traveller.
  return {
    ...person,
    birthdate: midnight(birthdate),
    passport: passport && {
      ...passport,
      birthdate: midnight(passport.birthdate),
      issued_date: midnight(passport.issued_date),
      expire_date: midnight(passport.expire_date),
    },
  };
};

export function newPhone(ccode: string, number: string, type = 'DEFAULT'): Phone {
  const code = ccode.replace(/\D/g, '');
  // "081-234-5678" becomes "0812345678", loses one leading zero and is split from its end into
  // "81-234-5678"; with the code "66" that gives "+6681-234-5678". Fewer than eight digits after
  // the zero stay without hyphens.
  const parts = number
    .replace(/\D/g, '')
    .replace(/^0/, '')
    .replace(/^(\d+)(\d{3})(\d{4})$/, '$1-$2-$3');
  // Without digits this stays empty, so the country code never stands alone.
  const cnumber = parts && `+${code}${parts}`;
  // Starts unverified, and Members.byPhone passes over such a number. newMobile sets both flags
  // for one that signs in.
  return { _id: newId(), type, ccode: code, number, cnumber, isverify: false, isprimary: false };
}

/** A mobile number and an e-mail address that sign in. */
export const newMobile = (ccode: string, number: string): Phone => ({
  ...newPhone(ccode, number),
  isverify: true,
  isprimary: true,
});
export const newEmail = (address: string): Email => ({ _id: newId(), address, isverify: true, isprimary: true });

/**
 * The Thai name is that of the country, while name_en is the word for the nationality. The id is
 * the country's number in the table, not its code.
 */
export function nationalityOf(code: string): Nationality | null {
  const country = countryByCode.get(code);
  return country ? { id: country.id, name: country.th, name_en: country.nationality, code } : null;
}

/** The nationality as a passport writes it, whatever the app's language. */
export const inLatinLetters = (nationality: Nationality | null) =>
  nationality && { ...nationality, name: nationality.name_en };

/**
 * Here the code itself serves as _id, unlike in a nationality.
 */
export function countryOf(code: string): Address['country'] | null {
  const country = countryByCode.get(code);
  return country ? { _id: code, name: country.th, name_en: country.en, short_name: code } : null;
}

/** A sub-district with the district and the province around it. */
export function thaiPlace(subDistrictId: number) {
  // The search climbs from the smallest place to the largest. An unknown id leaves all three
  // undefined, since each step finds nothing without the one before.
  const subdistrict = subDistricts.find(({ _id }) => _id === subDistrictId);
  const district = districts.find(({ _id }) => _id === subdistrict?.district_id);
  const state = provinces.find(({ _id }) => _id === district?.state_id);
  return { subdistrict, district, state };
}
