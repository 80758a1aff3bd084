/*
 * Writes the picked place into the form at the paths given by the route, and keeps the levels of
 * an address consistent. Each chooser above the sub-district compares the new id with the held one
 * before writing, and empties the lower levels only when they differ. It then prepares the lookup
 * of the next level down, so that the following picker has its list. For a country and a province
 * this upkeep is asked for by a flag; without it only the field itself is written.
 */
import { fieldAt } from '@/common/functions/fieldAt';
import type { AppCountry } from '@/core/lookups/AppCountryManager';
import { CityManager } from '../lookups/CityManager';
import { DistrictManager } from '../lookups/DistrictManager';
import { SubDistrictManager } from '../lookups/SubDistrictManager';
import type { Address } from '../models/Address';
import { City } from '../models/City';
import { District } from '../models/District';
import type { PassportIssuedCountry } from '../models/PassportIssuedCountry';
import { SubDistrict } from '../models/SubDistrict';
import type { SelectParams } from './routes';

// What the pickers of an address write: another place empties what lay inside the one before.

type Params<Route extends keyof SelectParams> = Partial<SelectParams[Route]>;

export function chooseCountry(country: AppCountry, params: Params<'SelectCountryScreen'>): void {
  const { store, valueName, pullCity, valueState } = params;
  const { code, name, nameEn } = country;
  const field = fieldAt<PassportIssuedCountry>(store, valueName);
  const held = field.read();
  // Settled before the field is changed, since afterwards the ids would be equal. An empty field
  // counts as another country too.
  const isAnother = held?.id !== code;
  // Only the app's language and English have a name here: in Thai it was that of the country before.
  field.change({ ...(isAnother && held?.nameTh && { nameTh: '' }), id: code, name, nameEn, shortName: code });
  // A country that stands alone, such as that of a passport, has no address to look after.
  if (!pullCity) return;
  if (isAnother) {
    // Unlike a new province or district, a new country also empties the road, the house number and
    // the other free text.
    fieldAt<Address>(store, valueState).change({
      state: new City(),
      district: new District(),
      subDistrict: new SubDistrict(),
      city: '',
      addressno: '',
      name: '',
      road: '',
      address1: '',
      address2: '',
      zipcode: '',
      IDnumber: '',
    });
    // The lists held for the old country go together with the fields that were chosen from them.
    DistrictManager.clearDistrict();
    SubDistrictManager.clearSubDistrict();
  }
  // Runs for the same country as well, so the provinces are prepared even when nothing was
  // emptied.
  CityManager.prepare(code);
}

export function chooseCity(city: City, params: Params<'SelectCityScreen'>): void {
  const { store, valueName, pullDistrict, valueDistrictName } = params;
  const field = fieldAt<City>(store, valueName);
  if (pullDistrict) {
    // Must come before the write at the end, or the new id would be compared with itself and the
    // old district would stay. Going from province 1 to 8 empties the district, sub-district and
    // zipcode; choosing 1 again keeps them.
    if (field.read()?.id !== city.id) {
      fieldAt(store, valueDistrictName).write(new District());
      emptySubDistrict(params);
      SubDistrictManager.clearSubDistrict();
    }
    DistrictManager.prepare(city.id);
  }
  field.write(city);
}

export function chooseDistrict(district: District, params: Params<'SelectDistrictScreen'>): void {
  const field = fieldAt<District>(params.store, params.valueName);
  // Compared before the write for the same reason as in `chooseCity`. The district itself is
  // written in either case.
  if (field.read()?.id !== district.id) emptySubDistrict(params);
  field.write(district);
  SubDistrictManager.prepare(district.id);
}

/**
 * The lowest level has nothing below it to empty. The zipcode is taken from the chosen entry and
 * replaces whatever the field held, even when the same sub-district is chosen again.
 */
export function chooseSubDistrict(subDistrict: SubDistrict, params: Params<'SelectSubDistrictScreen'>): void {
  const { store, valueName, zipcodeName } = params;
  fieldAt(store, valueName).write(subDistrict);
  fieldAt(store, zipcodeName).write(subDistrict.zipcode);
}

/**
 * The zipcode is emptied with the sub-district because it came from it. Shared by the choosers of
 * a province and of a district.
 */
function emptySubDistrict({ store, valueSubDistrictName, valueZipcodeName }: Params<'SelectDistrictScreen'>): void {
  fieldAt(store, valueSubDistrictName).write(new SubDistrict());
  fieldAt(store, valueZipcodeName).write('');
}
