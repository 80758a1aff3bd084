/*
 * Checks what a choice of country, province, district or nationality leaves in a form. An address
 * filled at all levels is rebuilt before each test, one level is chosen, and the remaining fields
 * are compared as one joined string. Further tests cover names kept in two languages and a form
 * that has no record yet.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { AppCountry } from '@/core/lookups/AppCountryManager';
import { AppNationality } from '@/core/lookups/AppNationalityManager';
import { PlaceList } from '../lookups/PlaceList';
import { Address } from '../models/Address';
import { City } from '../models/City';
import { District } from '../models/District';
import { Passport } from '../models/Passport';
import { PersonalPassport } from '../models/PersonalPassport';
import { chooseCity, chooseCountry, chooseDistrict } from './chooseAddressPart';
import { chooseNationality } from './chooseNationality';

let store: { home: Address };
beforeEach(() => {
  // Stubbed on the prototype, so that a choice does not start the preparation of the next level's
  // list in the managers that inherit it.
  vi.spyOn(PlaceList.prototype, 'prepare').mockReturnValue();
  const places = { country: { _id: 'TH' }, state: { _id: 1 }, district: { _id: 2 }, subdistrict: { _id: 3 } };
  store = { home: new Address({ ...places, road: 'Si Lom', zipcode: '10500', IDnumber: '55' }) };
});
/**
 * The paths that a province and a district both have to empty.
 */
const below = { valueSubDistrictName: 'home.subDistrict', valueZipcodeName: 'home.zipcode' };
const choose = {
  country: (code: unknown) =>
    chooseCountry(new AppCountry({ code }), { store, valueName: 'home.country', valueState: 'home', pullCity: true }),
  province: (_id: unknown) =>
    chooseCity(new City({ _id }), {
      store,
      valueName: 'home.state',
      pullDistrict: true,
      valueDistrictName: 'home.district',
      ...below,
    }),
  district: (_id: unknown) => chooseDistrict(new District({ _id }), { store, valueName: 'home.district', ...below }),
};

// Fields run from country down to house number, and an empty place between bars is an emptied
// field. Province 8 replaces province 1, so district, sub-district and zipcode go while road and
// number stay: 'TH|8||||Si Lom|55'. Choosing the id already held must leave everything as it was.
test.each([
  ['country', 'TH', 'TH|1|2|3|10500|Si Lom|55'],
  ['country', 'JP', 'JP||||||'],
  ['province', 1, 'TH|1|2|3|10500|Si Lom|55'],
  ['province', 8, 'TH|8||||Si Lom|55'],
  ['district', 2, 'TH|1|2|3|10500|Si Lom|55'],
  ['district', 9, 'TH|1|9|||Si Lom|55'],
] as const)('the %s %s leaves %s', (level, id, left) => {
  choose[level](id);
  const { country, state, district, subDistrict, zipcode, road, IDnumber } = store.home;
  // `join` turns undefined into an empty string, so an emptied id passes whether it is undefined
  // or ''.
  expect([country.id, state.id, district.id, subDistrict.id, zipcode, road, IDnumber].join('|')).toBe(left);
});

test('no name of the country or the nationality before stays in the other language', () => {
  const passport = new PersonalPassport(
    new Passport({
      issued_country: { _id: 'TH', name: 'ไทย', name_en: 'Thailand' },
      nationality: { id: 1, name: 'ไทย', name_en: 'Thailand' },
    }),
  );
  // No Thai name is given, so the old 'ไทย' would survive in `nameTh` if the choice did not empty
  // it.
  const japan = new AppCountry({ code: 'JP', name_en: 'Japan' });
  chooseCountry(japan, { store: passport, valueName: 'issued_country' });
  expect(passport.issued_country).toMatchObject({ id: 'JP', nameTh: '', nameEn: 'Japan' });
  const japanese = new AppNationality({ id: 2, attributes: { code: 'JP', name_en: 'Japan' } });
  chooseNationality(japanese, { store: passport, valueName: 'nationality' });
  // For a nationality it is the English name that is emptied: 'Thailand' must not remain beside
  // 'Japan'.
  expect(passport.nationality).toMatchObject({ id: 2, name: 'Japan', nameEn: '' });
});

test('a country alone is written where there is no record yet', () => {
  // With no held country there is no old Thai name to empty, so the result has no `nameTh` key,
  // and the missing `bill` object is created on the way.
  const form = {};
  chooseCountry(new AppCountry({ code: 'JP', name_en: 'Japan' }), { store: form, valueName: 'bill.country' });
  expect(form).toEqual({ bill: { country: { id: 'JP', name: 'Japan', nameEn: 'Japan', shortName: 'JP' } } });
});
