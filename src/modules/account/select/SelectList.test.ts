/*
 * Checks the lists behind the pickers against the simulated services: what they offer, in which
 * order, and what remains after an outage or a late answer. The stores are new in each test, but
 * the lookup managers are shared by the whole run, so what one test has fetched can still be there
 * in the next. Faults are queued by path; one with `times` wears off, one without it lasts until
 * the faults are cleared.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { AppCountryManager } from '@/core/lookups/AppCountryManager';
import { session } from '@/core/session';
import { startServices } from '../../../../test/services';
import { CityManager } from '../lookups/CityManager';
import { DistrictManager } from '../lookups/DistrictManager';
import { SubDistrictManager } from '../lookups/SubDistrictManager';
import { SelectAirlineStore } from './SelectAirlineStore';
import { SelectCityStore } from './SelectCityStore';
import { SelectCountryStore } from './SelectCountryStore';
import { SelectDistrictStore } from './SelectDistrictStore';
import { SelectNationalityStore } from './SelectNationalityStore';
import { SelectSubDistrictStore } from './SelectSubDistrictStore';

const { world } = await startServices();
// Faults and language are shared too, and a test that fails halfway would otherwise pass them on.
beforeEach(() => {
  world.faults.length = 0;
  session.locale = 'en';
});
const names = (list: readonly { name?: string }[]) => list.map(({ name }) => name);

describe('countries', () => {
  test('an outage leaves the list as it was; the next opening asks again, and no later one', async () => {
    const store = new SelectCountryStore();
    world.faults.push({ path: '/app-countries', kind: 'refused', times: 1 });
    await expect(store.getCountry()).rejects.toBeDefined();
    expect(store.getCountryList).toEqual([]);
    await store.getCountry();
    // The very same array, not a copy, is shown when no choice has to be moved to the front.
    expect(store.countryList).toBe(AppCountryManager.countries);
    // This refusal lasts, so the call below would reject if it asked the service again.
    world.faults.push({ path: '/app-countries', kind: 'refused' });
    await store.getCountry('JP');
  });

  test.each(['JP', 'Japan'])('the choice comes first, whether the form holds "%s"', async (value) => {
    const store = new SelectCountryStore();
    await store.getCountry(value);
    // Apart from the choice, the order of the manager is kept.
    const others = names(AppCountryManager.countries).filter((name) => name !== 'Japan');
    expect(names(store.getCountryList)).toEqual(['Japan', ...others]);
    // A value that fits no country moves nothing, and the manager's own array comes back.
    await store.getCountry('Atlantis');
    expect(store.getCountryList).toBe(AppCountryManager.countries);
  });

  test('a search finds a part of a name, in capitals or not', async () => {
    const store = new SelectCountryStore();
    await store.getCountry();
    // Found inside 'Thailand' despite the capitals, and absent from 'Japan'.
    store.search = 'LAND';
    expect(names(store.getCountryList)).toContain('Thailand');
    expect(names(store.getCountryList)).not.toContain('Japan');
    // The leading space counts as part of the search, and no name contains it.
    store.search = ' thailand';
    expect(store.getCountryList).toEqual([]);
    store.clearSearch();
    expect(store.getCountryList).toBe(store.countryList);
  });
});

test('a Thai address is chosen in three steps', async () => {
  const [cities, districts, subDistricts] = [
    new SelectCityStore(),
    new SelectDistrictStore(),
    new SelectSubDistrictStore(),
  ];
  await CityManager.fetch('TH');
  // Not awaited on purpose: with the provinces already fetched, the list has to be there at once.
  cities.getCity('TH');
  expect(cities.getCityList).toHaveLength(77);
  cities.search = 'krab';
  const [krabi] = cities.getCityList;
  // The row was taken while the language was English; its name follows the language even so.
  session.locale = 'th';
  expect(krabi?.name).toBe('กระบี่');
  session.locale = 'en';

  await DistrictManager.fetch(krabi!.id);
  // 118 is Mueang Krabi. As the current choice it comes before Ko Lanta, which leads when nothing
  // is chosen.
  districts.getDistrict(krabi!.id, 118);
  expect(names(districts.getDistrictList)).toEqual(['Mueang Krabi', 'Ko Lanta']);
  await SubDistrictManager.fetch(118);
  subDistricts.getSubDistrict(118);
  expect(subDistricts.getSubDistrictList).toMatchObject([{ name: 'Krabi Yai', zipcode: '81000' }, { name: 'Pak Nam' }]);
});

test('of two choices the later one counts, whichever answer comes last', async () => {
  // Holds back the first answer by 80 ms, so that the second request overtakes it.
  world.faults.push({ path: '/type/district/1', kind: 'slow', ms: 80, times: 1 });
  const late = DistrictManager.fetch(1);
  // Waits until the slow fault has been used up, which shows that the first request is under way
  // before the second starts.
  await expect.poll(() => world.faults[0]?.times, { interval: 5 }).toBe(0);
  await DistrictManager.fetch(8);
  await late;
  // The districts of province 8 stay, although those of province 1 arrived last.
  expect(names(DistrictManager.district)).toEqual(['Ko Lanta', 'Mueang Krabi']);
  // The overtaken answer is not wasted: its districts can still be looked up by id.
  expect(DistrictManager.getCityFromId(101)?.nameEn).toBe('Pathum Wan');

  const dropped = DistrictManager.fetch(1);
  // Clearing counts as the later choice as well, so the answer still on its way fills nothing.
  DistrictManager.clearDistrict();
  await dropped;
  expect(DistrictManager.district).toEqual([]);
});

test('nationalities come under the ids that profiles have', async () => {
  const store = new SelectNationalityStore();
  // 2 is the id a profile holds, and its nationality has to come first.
  await store.getNationality(2);
  expect(store.getNationalityList[0]).toMatchObject({ id: 2, code: expect.stringMatching(/^[A-Z]{2}$/) });
  expect(store.getNationalityList.find(({ code }) => code === 'TH')).toMatchObject({ id: 1, name: 'Thailand' });
});

test('a frequent-flyer programme is found by its airline; an outage empties the list', async () => {
  const store = new SelectAirlineStore();
  await store.getAirline();
  const [programme] = store.getAirlineList;
  // Renamed so that the search below can match only through the airline.
  Object.assign(programme!, { name: 'Smiles' });
  // Five characters from inside the airline's name, in capitals, test a partial match and the
  // indifference to case together.
  store.search = programme!.airline.name.slice(1, 6).toUpperCase();
  expect(store.getAirlineList).toEqual([programme]);
  world.faults.push({ path: '/mileages', kind: 'cut' });
  // Unlike the countries, this call does not reject in an outage; it ends normally with an empty
  // list.
  await store.getAirline();
  expect(store.airlineList).toEqual([]);
});

test('a picker never offers the districts of another province', async () => {
  const [bangkok, krabi] = [1, 8];
  const store = new SelectDistrictStore();
  await store.getDistrict(bangkok);
  expect(names(store.getDistrictList)).toContain('Bang Rak');

  world.faults.push({ path: '/type/district/8', kind: 'cut' });
  // The failure reaches the caller, and the districts of Bangkok must be gone rather than stay
  // under Krabi.
  await expect(store.getDistrict(krabi)).rejects.toBeDefined();
  expect(store.getDistrictList).toEqual([]);
  world.faults.length = 0;
  await store.getDistrict(krabi);
  expect(names(store.getDistrictList)).toEqual(['Ko Lanta', 'Mueang Krabi']);

  // Opened for Bangkok, left before its answer, and opened without a province.
  const late = store.getDistrict(bangkok);
  // Checked before any answer: the districts of Krabi vanish as soon as another province is asked
  // for.
  expect(store.getDistrictList).toEqual([]);
  await store.getDistrict('');
  // Lets the answer for Bangkok arrive, so that the last check would catch it filling a list that
  // no longer belongs to it.
  await late;
  expect(store.getDistrictList).toEqual([]);
});
