/*
 * Turns the untyped fields of a form into the records of a person. The builders read fields as
 * texts, resolve ids against fixed lists and throw a Refusal for a value that does not fit. They
 * return their results and store nothing, so a caller that assigns only afterwards changes nothing
 * when a form is refused.
 */
import { countries } from '../geography/countries.ts';
import { Refusal } from '../reply.ts';
import { genders, titles } from './people.ts';
import {
  type Address,
  countryOf,
  inLatinLetters,
  type Nationality,
  nationalityOf,
  newId,
  newPhone,
  type Passport,
  type Person,
  type Phone,
} from './person.ts';
import { districts, provinces, subDistricts } from './provinces.ts';

/** What a form sends. Its names are not those of the replies. */
export type Form = Readonly<Record<string, unknown>>;

/**
 * Ids may come as 3 or as "3", and both become "3". Anything else, null and booleans included,
 * becomes an empty text.
 */
export const text = (value: unknown) => (typeof value === 'string' || typeof value === 'number' ? String(value) : '');
const form = (value: unknown) => (typeof value === 'object' && value ? (value as Form) : undefined);

/** The entry of a list that a form names by its id; nothing for "no choice". */
function chosen<Entry extends { readonly _id: number }>(list: readonly Entry[], id: unknown): Entry | undefined {
  // A missing id reads as an empty text, so it counts as no choice too. Among the titles "3" finds
  // the entry with _id 3, while "9" is refused.
  if (['', '-1'].includes(text(id))) return undefined;
  const entry = list.find(({ _id }) => String(_id) === text(id));
  if (!entry) throw new Refusal('UNKNOWN_ID', `Nothing has the id ${text(id)}`);
  return entry;
}

/** Forms write days as 12/05/1990 and as 1990-05-12. */
function day(value: unknown): string | null {
  if (!value) return null;
  // The day comes first in the slashed form: 12/05/1990 turns into 1990-05-12.
  const written = text(value).replace(/^(\d\d)\/(\d\d)\/(\d{4})$/, '$3-$2-$1');
  const date = new Date(`${written}T00:00:00Z`);
  // The way there and back catches days that do not exist: 30/02/2024 is either invalid or rolls
  // into March, and is refused both ways. The check for NaN must come before toISOString, which
  // throws a RangeError on an invalid date.
  if (!/^\d{4}-\d\d-\d\d$/.test(written) || Number.isNaN(+date) || date.toISOString().slice(0, 10) !== written)
    throw new Refusal('DATE', `Not a date: ${text(value)}`);
  return written;
}
function birthday(value: unknown): string | null {
  const date = day(value);
  // A day counts from its midnight in UTC, so today still passes.
  if (date && new Date(date) > new Date()) throw new Refusal('DATE', 'Nobody is born in the future');
  return date;
}

export function names(body: Form): Partial<Person> {
  // Only the English first name is required. Trimming serves this check alone; the name is kept as
  // it was sent.
  if (!text(body.firstname_en).trim()) throw new Refusal('NAME', 'A first name is missing');
  return {
    firstname: text(body.firstname),
    firstname_en: text(body.firstname_en),
    midname: text(body.midname),
    midname_en: text(body.midname_en),
    lastname: text(body.lastname),
    lastname_en: text(body.lastname_en),
  };
}

function nationality(id: unknown): Nationality | null {
  // chosen compares _id, so each country is recast with its number there. The code that comes
  // along then leads to the full nationality.
  const found = chosen(
    countries.map((country) => ({ _id: country.id, code: country.code })),
    id,
  );
  return found ? nationalityOf(found.code) : null;
}

function issuer(id: unknown): Passport['issued_country'] {
  const country = countryOf(text(id));
  // An empty code means no issuing country and gives null; only a code that is written and unknown
  // is refused.
  if (text(id) && !country) throw new Refusal('UNKNOWN_ID', `No country has the code ${text(id)}`);
  return country;
}

export function general(body: Form): Partial<Person> {
  return {
    ...names(body),
    title_id: chosen(titles, body.title_id)?._id ?? null,
    birthdate: birthday(body.birthdate),
    nationality: nationality(body.nationality_id),
    IDnumber: text(body.IDnumber),
  };
}

export function phone(value: unknown): Phone | null {
  const { ccode, number, type } = form(value) ?? {};
  // No number means no phone, whatever else was sent. An empty type turns into undefined so that
  // newPhone falls back to "DEFAULT".
  return text(number) ? newPhone(text(ccode), text(number), text(type) || undefined) : null;
}

/**
 * The second name of an emergency field is read only where the first is missing or null.
 */
export const contact = (body: Form): Person['contact'] => ({
  phone: phone(body.phone),
  home_phone_emergency: phone(body.emergencyHome ?? body.emergencyHomeNumber),
  mobile_phone_emergency: phone(body.emergencyMobile ?? body.emergencyMobileNumber),
  email: text(body.email),
});

export function health({ covidVaccine }: Form): Partial<Person> {
  if (covidVaccine !== 'Yes' && covidVaccine !== 'No') throw new Refusal('VACCINE', 'Vaccinated: "Yes" or "No"');
  return { covidVaccine };
}

/** A passport comes in a form's own fields, and from a booking in those of the app's record. */
export function passport(value: unknown, _id = newId()): Passport {
  const body = form(value);
  // The number is the one field that must be filled. A caller that passes an _id keeps it;
  // otherwise a new one is made.
  if (!body || !text(body.no)) throw new Refusal('PASSPORT', 'A passport has a number');
  return {
    _id,
    title_id: chosen(titles, form(body.title)?._id ?? body.title_id)?._id ?? null,
    gender_id: chosen(genders, form(body.gender)?.id ?? body.gender_id)?._id ?? null,
    firstnameEn: text(body.firstnameEn),
    middlenameEn: text(body.middlenameEn),
    lastnameEn: text(body.lastnameEn),
    birthdate: birthday(body.birthdate),
    nationality: inLatinLetters(nationality(form(body.nationality)?.id)),
    height: text(body.height),
    placeofBirth: text(body.placeofBirth),
    IDnumber: text(body.IDnumber),
    no: text(body.no),
    issued_date: day(body.issued_date),
    expire_date: day(body.expire_date),
    issued_country: issuer(form(body.issued_country)?.id),
    noExpired: body.noExpired === true,
    issued_by: text(body.issuedBy),
  };
}

export function address(type: Address['type'], body: Form, _id = newId()): Address {
  const country = countryOf(text(body.country_id));
  // Both comparisons must agree: "TH" goes with "THAI" and every other known country with "ETC".
  // "TH" on an "ETC" form gives true against false and is refused.
  if (!country || (country._id === 'TH') !== (type === 'THAI'))
    throw new Refusal('COUNTRY', 'Not a country of this form');
  const shared = { _id, type, country, zipcode: text(body.zipcode) };
  // A form without this field leaves it undefined, which stays distinct from one that sent it
  // empty.
  const IDnumber = body.IDnumber === undefined ? undefined : text(body.IDnumber);
  if (type === 'ETC') {
    const [name, city] = [text(body.name), text(body.city)];
    return { ...shared, name, city, address1: text(body.address1), address2: text(body.address2), IDnumber };
  }
  const state = chosen(provinces, body.state_id);
  const district = chosen(districts, body.district_id);
  const subdistrict = chosen(subDistricts, body.subdistrict_id);
  // A level may be left open, but a chosen one needs its parent chosen too: a sub-district without
  // a district is compared with undefined and refused.
  if ((district && district.state_id !== state?._id) || (subdistrict && subdistrict.district_id !== district?._id))
    throw new Refusal('ADDRESS', 'The district lies elsewhere');
  return { ...shared, addressno: text(body.addressno), road: text(body.road), state, district, subdistrict, IDnumber };
}
