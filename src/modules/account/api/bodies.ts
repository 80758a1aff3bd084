/*
 * Turns what the forms and models hold into the field names that the account calls send, for the
 * member and for family members alike. The functions only build values and send nothing; each
 * request picks the one it needs and adds ids around it. A field renamed here changes in every
 * call that shares the body.
 */
import type { MileageProgram } from '@/modules/checkout/models/MileageProgram';
import type { Address } from '../models/Address';
import type { LocalNames } from '../models/localNames';
import type { PersonalMileage } from '../models/PersonalMileage';
import type { Id } from '../models/readId';
import type { TitleName } from '../models/TitleName';

/** What the forms hand over of a person. Names are asked for in Latin letters only. */
export interface PersonalValues extends Partial<LocalNames> {
  readonly title?: TitleName;
  readonly firstnameEn?: string;
  readonly midnameEn?: string | null;
  readonly lastnameEn?: string;
  readonly birthdate?: string | null;
  readonly nationality?: { readonly id?: Id };
  readonly IDnumber?: string;
  readonly covidVaccine?: string;
  readonly mileageAirline?: MileageProgram;
  readonly mileageNumber?: string;
}
/**
 * Picked from the person's values so that a call can take the vaccine answer alone.
 */
export type VaccineValues = Pick<PersonalValues, 'covidVaccine'>;

export interface PhoneValues {
  readonly ccode: string;
  readonly number: string;
  readonly type: string;
}
export interface ContactValues {
  readonly phone?: PhoneValues;
  readonly emergencyHomeNumber?: PhoneValues;
  readonly emergencyMobileNumber?: PhoneValues;
  readonly email?: string;
}

/**
 * Sends each name twice. A local name that is missing or empty falls back to the Latin one: with
 * only firstnameEn "Anna", both firstname and firstname_en are "Anna". First and last names
 * default to an empty text, but a missing middle name stays undefined here.
 */
export const namesBody = ({ firstnameEn = '', midnameEn, lastnameEn = '', ...local }: PersonalValues) => ({
  firstname: local.firstname || firstnameEn,
  firstname_en: firstnameEn,
  midname: local.midname || midnameEn,
  midname_en: midnameEn,
  lastname: local.lastname || lastnameEn,
  lastname_en: lastnameEn,
});

/**
 * Values not filled in get a fixed form: "-1" for no title, null for no birthdate (an empty text
 * too), nationality or middle name. `namesBody` returns only the six name fields, so spreading the
 * whole person into it lets nothing else through.
 */
export const personBody = (person: PersonalValues) => ({
  title_id: String(person.title?._id ?? -1),
  ...namesBody({ ...person, midnameEn: person.midnameEn ?? null }),
  birthdate: person.birthdate || null,
  nationality_id: person.nationality?.id ?? null,
  IDnumber: person.IDnumber,
});

/**
 * Drops "Number" from the two emergency names; a phone that was not given stays undefined.
 */
export const contactBody = ({ phone, emergencyHomeNumber, emergencyMobileNumber, email }: ContactValues) => ({
  phone,
  emergencyHome: emergencyHomeNumber,
  emergencyMobile: emergencyMobileNumber,
  email,
});

/**
 * State, district, subdistrict and country go as ids, so all four objects must be there; the
 * foreign form below needs only the country and sends the city as text.
 */
export const thaiAddressBody = ({ addressno, road, state, district, subDistrict, country, zipcode }: Address) => ({
  addressno,
  road,
  state_id: state.id,
  district_id: district.id,
  subdistrict_id: subDistrict.id,
  country_id: country.id,
  zipcode,
});

/** An address in any other country. */
export const etcAddressBody = ({ name, city = '', address1 = '', address2, country, zipcode }: Address) => ({
  name,
  city,
  address1,
  address2,
  country_id: country.id,
  zipcode,
});

/**
 * Leaves out the entry's own id, because a new entry has none to send; calls that change one add
 * it themselves.
 */
export const mileageBody = (entry: PersonalMileage) => ({
  mileage_airline_id: entry.mileage_airline_id,
  mileage_airline_code: entry.mileage_airline_code,
  mileage_airline_name: entry.mileage_airline_name,
  mileage_number: entry.mileage_number,
});

/** A photo to keep under a name of our own. */
export function photoBody(fields: Readonly<Record<string, string>>, photo: Blob): FormData {
  // A form carries text and files only, so callers must turn numbers into strings first. The photo
  // is appended last, under "file".
  const form = new FormData();
  for (const [name, text] of Object.entries(fields)) form.append(name, text);
  form.append('file', photo);
  return form;
}
