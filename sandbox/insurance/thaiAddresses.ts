import { answerRows, type Query } from '../content/content.ts';
import { districts, type Province, provinces, subDistricts } from '../member/provinces.ts';
import type { Service } from '../services.ts';

// The member service's places, with the codes that this service gives them: each begins with its parent's.

const twoDigits = (number: number) => String(number).padStart(2, '0');

/** The places within each parent, numbered from 01. */
const within = <Parent extends Province & { code: string }, Place>(
  parents: readonly Parent[],
  places: readonly Place[],
  parentOf: (place: Place) => number,
) =>
  parents.flatMap((parent) =>
    places
      .filter((place) => parentOf(place) === parent._id)
      .map((place, n) => ({ ...place, code: parent.code + twoDigits(n + 1), parent })),
  );

const codedProvinces = provinces.map((province, n) => ({ ...province, code: twoDigits(10 + n) }));
const codedDistricts = within(codedProvinces, districts, ({ state_id }) => state_id);
const codedSubDistricts = within(codedDistricts, subDistricts, ({ district_id }) => district_id);

/** Whether the three places lie within one another. Ids come as numbers or as texts. */
export const isAddress = (province: unknown, district: unknown, subDistrict: unknown): boolean =>
  codedSubDistricts.some(
    ({ _id, parent }) => [parent.parent._id, parent._id, _id].join() === [province, district, subDistrict].join(),
  );

const nameOf = (place: Province, locale: string) => (locale === 'th' ? place.name : place.name_en);
const byName = <Place extends Province>(places: readonly Place[], locale: string) => {
  const { compare } = new Intl.Collator(locale === 'th' ? 'th' : 'en');
  return places.toSorted((a, b) => compare(nameOf(a, locale), nameOf(b, locale)));
};

/** A district is an "amphur" here, and a sub-district a "district". */
const tables: Record<string, (locale: string) => Record<string, unknown>[]> = {
  'thailand-provinces': (locale) =>
    byName(codedProvinces, locale).map((place) => ({
      province_id: place._id,
      province_code: place.code,
      province_name: nameOf(place, locale),
      country_id: 1,
    })),
  'thailand-amphurs': (locale) =>
    byName(codedDistricts, locale).map((place) => ({
      amphur_id: String(place._id),
      amphur_code: place.code,
      amphur_name: nameOf(place, locale),
      province_id: place.state_id,
    })),
  'thailand-districts': (locale) =>
    byName(codedSubDistricts, locale).map((place) => ({
      district_id: place._id,
      district_code: place.code,
      district_name: nameOf(place, locale),
      amphur_id: place.district_id,
      province_id: place.parent.state_id,
    })),
  'thailand-zip-codes': () =>
    codedSubDistricts.map((place, n) => ({
      zipcode_id: n + 1,
      zipcode_name: place.zipcode,
      district_code: place.code,
    })),
};

/** The utility service's tables of Thai addresses. */
export const thaiAddresses: Service = (app) => {
  for (const [name, rows] of Object.entries(tables))
    app.get<{ Querystring: Query }>(`/utility/static-data/${name}`, async ({ query }) =>
      answerRows(rows(query.locale ?? 'en'), query),
    );
};
