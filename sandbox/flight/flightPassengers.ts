/*
 * Turns the loose values that traveller and contact forms send into the records that reservations
 * keep, and serves lists for those forms. Types, titles and mileage programmes are looked up in
 * the same lists that the routes give out, so what a form offers is what a lookup accepts. Input
 * counts as unknown: a text field that holds no string becomes empty, and an id that matches
 * nothing is refused.
 */
import { countries } from '../geography/countries.ts';
import { Refusal } from '../reply.ts';
import type { Service } from '../services.ts';
import type { World } from '../world.ts';
import { airlines } from './airlines.ts';
import type { PassengerType } from './fares.ts';
import { airlineRecord, countryRecord } from './flightRecords.ts';

/**
 * The checkout sends these ids as typeId, and passengerType turns them back into the word that the
 * rest of the program uses.
 */
const types: readonly { id: number; type: PassengerType }[] = [
  { id: 1, type: 'adult' },
  { id: 2, type: 'child' },
  { id: 3, type: 'infant' },
];

/** The titles with the ids that the member service gives them. */
const titles = ['Mr', 'Mrs', 'Ms', 'Mstr', 'Miss'].map((title, n) => ({ id: n + 1, title }));

/**
 * An id is the airline's place in the list plus one, so a new order of the airlines would make a
 * form's id mean another programme.
 */
const programmes = (world: World) =>
  airlines.map((airline, n) => ({ id: n + 1, name: `${airline.en} Miles`, airline: airlineRecord(world, airline) }));

/** The entry of a list that a form named by its id; none when it named none. */
function named<T extends { readonly id: number }>(list: readonly T[], id: unknown): T | undefined {
  // Only these three values mean that nothing was chosen. A 0 is looked up like any other id.
  if (id === null || id === undefined || id === '') return undefined;
  // Forms may send an id as text or as a number; compared as strings, "2" and 2 find the same
  // entry.
  const found = list.find((entry) => String(entry.id) === String(id));
  if (!found) throw new Refusal('ID', `No entry has the id ${id}`);
  return found;
}

/**
 * A type is required, so an empty id is refused here, while an unknown one is already refused by
 * named.
 */
export function passengerType(id: unknown): PassengerType {
  const found = named(types, id);
  if (!found) throw new Refusal('PASSENGER', 'A passenger without a type');
  return found.type;
}

type Form = Readonly<Record<string, unknown>>;
/**
 * A phone number sent as a number also becomes empty, and then counts as missing.
 */
const text = (value: unknown) => (typeof value === 'string' ? value : '');
/**
 * A missing passport becomes an empty object, so its fields can be read without a check.
 */
const form = (value: unknown): Form => (value && typeof value === 'object' ? (value as Form) : {});

/** What a traveller form sent, as reservations show it. */
export function savedPassenger(world: World, sent: unknown) {
  const { title, firstName, middleName, lastName, nationalityId, mileageProgramId, ...rest } = form(sent);
  const passport = form(rest.passport);
  const nationality = named(countries, nationalityId);
  const country = named(countries, passport.issuingCountryId);
  // Of the texts only these two are required. The others are saved as empty strings, and choices
  // that were not made stay undefined.
  if (!text(firstName) || !text(lastName)) throw new Refusal('NAME', 'A passenger has a first and a last name');
  return {
    title: named(titles, title)?.title,
    firstname: text(firstName),
    middlename: text(middleName),
    lastname: text(lastName),
    birthDate: text(rest.birthDate),
    identificationNumber: text(rest.identificationNumber),
    nationality: nationality && { id: nationality.id, code: nationality.code, name: nationality.nationality },
    passport: {
      number: text(passport.number),
      expiryDate: text(passport.expiryDate),
      issuingCountry: country && countryRecord(world, country),
    },
    mileage: text(rest.mileage),
    mileageProgram: named(programmes(world), mileageProgramId),
  };
}

/**
 * Unlike savedPassenger, which keeps just the word of the title, this keeps the whole entry with
 * its id.
 */
export function savedContact(world: World, sent: unknown) {
  const { passengerTitleId, phoneCountryCodeId, ...rest } = form(sent);
  const country = named(countries, phoneCountryCodeId);
  if (!text(rest.email) || !text(rest.phoneNumber))
    throw new Refusal('CONTACT', 'An e-mail address and a phone number');
  // The pattern splits the last seven digits: 0812345678 becomes 081-234-5678. A number that does
  // not end in seven digits stays as it was sent.
  return {
    title: named(titles, passengerTitleId),
    firstname: text(rest.firstname),
    middlename: text(rest.middlename),
    lastname: text(rest.lastname),
    phoneCountryCode: country && { id: country.id, code: country.dialCode, country: countryRecord(world, country) },
    phoneNumber: text(rest.phoneNumber).replace(/(\d{3})(\d{4})$/, '-$1-$2'), // as the airlines write it
    email: text(rest.email),
  };
}

/** The lists of the traveller forms. */
export const flightPassengers: Service = (app, world) => {
  app.get('/flight/api/passenger/types', async () => ({ data_list: types }));
  app.get('/flight/api/passenger/titles/all', async () => {
    // The order of titles matters here: the first three are for adults, the last two for children
    // and infants.
    const [adult, young] = [titles.slice(0, 3), titles.slice(3)];
    return { data: { adult, child: young, infant: young } };
  });
  app.get('/flight/api/mileages', async () => ({ data: programmes(world) }));
  app.get('/flight/api/countries', async () => ({
    data_list: countries.map((country) => ({
      code: country.code,
      name_th: country.th,
      name_en: country.en,
      flag_icon_url: countryRecord(world, country).flag_icon_url,
    })),
  }));
};
