/*
 * Checks the hotel search form together with the lists of places and past searches, from a filled
 * form through submit to the stored record and back into the form. The tests run on real stores
 * and the app's storage, with the network call replaced and the date held still. Each starts with
 * empty storage and a new root store, so none depends on the order in which they run.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { APIManager } from '@/core/network/APIManager';
import { APIResponse } from '@/core/network/APIResponse';
import { storage } from '@/platform/storage/storage';
import { HotelSearchAgainManager, type SearchAgainRecord } from '../../managers/HotelSearchAgainManager';
import { readStay } from '../../models/DataSearchHotel';
import { readPlace } from '../../models/search/HotelPlace';
import { criteriaOf, placeOf } from '../../models/search/HotelSearchCriteria';
import { Search } from '../../models/search/Search';
import type { HotelRootStore } from '../HotelRootStore';
import type { HotelMainUIStore } from './HotelMainUIStore';

const MINUTE = 60_000;
const krabi = { id: 'krabi', name: 'Krabi', type: 'Region', lat: 8, lon: 98 };
const stay = readStay({ checkIn: '2030-02-10', checkOut: '2030-02-12', numberOfRoom: 1, numberOfAdults: 2 });

let hotels: HotelRootStore;
let form: HotelMainUIStore;
beforeEach(async () => {
  // Only `Date` is faked. Real timers keep running, which `expect.poll` needs to try again, and
  // tests move the date with `setSystemTime`. The start lies nine days before the check-in of
  // `stay`.
  vi.useFakeTimers({ now: new Date('2030-02-01T12:00Z'), toFake: ['Date'] });
  await storage.remove(await storage.keys());
  hotels = RootStore.create().HotelRootStore;
  form = hotels.HotelMainUIStore;
});
afterEach(() => vi.useRealTimers());

/**
 * Gives the same data for whatever is fetched, until the next call replaces it.
 */
const serviceGives = (data: object) => vi.spyOn(APIManager, 'fetch').mockResolvedValue(new APIResponse({ data }, true));
const stored = () => HotelSearchAgainManager.getHotelSearchAgain();
async function search(searchId: string, changes = {}) {
  serviceGives({ searchId });
  form.setStay({ ...stay, ...changes });
  await form.sumbitSearch(krabi);
  // The newest record stands in front. When this search has stored none, that is the record of an
  // earlier one.
  return (await stored())[0] as SearchAgainRecord;
}

test('every room has an adult, and every child an age', () => {
  const counts = () => [form.numberOfRoom, form.numberOfAdults, form.agesChildren.map(({ age }) => age)];
  for (const kind of ['ROOM', 'ROOM', 'CHILD', 'CHILD'] as const) form.setAddNumber(kind);
  // There is no third child at this point, so the second of these calls must change nothing.
  form.changeAgeChildren(0, 5);
  form.changeAgeChildren(2, 7);
  expect(counts()).toEqual([3, 3, [5, 12]]);
  // Fewer adults take rooms with them: 3 and 3 become 2 and 2, then 1 and 1, and the third press
  // stops at 1. The child taken away is the last, so the age 5 stays.
  for (const kind of ['ADULTS', 'ADULTS', 'ADULTS', 'CHILD'] as const) form.setMinusNumber(kind);
  expect(counts()).toEqual([1, 1, [5]]);
  // Two children with one age given: the missing one is filled with the highest age, 12.
  form.setStay({ ...stay, numberOfChildren: 2, ages: [{ age: 3 }] });
  expect(counts()).toEqual([1, 2, [3, 12]]);
  // A count from outside is held between 0 and 30, so a huge one cannot make a huge list of ages.
  for (const [asked, held] of [
    [999_999_999, 30],
    [-1, 0],
  ] as const) {
    form.setStay({ ...stay, numberOfChildren: asked });
    expect([form.numberOfChildren, form.agesChildren.length]).toEqual([held, held]);
  }
});

test('the days that the service tells back stay the same days west of Greenwich', () => {
  // Midnight UTC on 10 February is still the 9th here, so a day read as UTC and written as local
  // would slip back by one.
  vi.stubEnv('TZ', 'America/Los_Angeles');
  form.updateBySearch(new Search(stay));
  expect(form.autoCompleteToCriteria(krabi)).toMatchObject(stay);
});

test('what is edited and not searched leaves the searched stay alone', () => {
  form.updateBySearch(new Search({ ...stay, numberOfChildren: 1, ages: [{ age: 3 }] }));
  // Writes into the interval as the calendar does. The searched stay keeps its check-out on the
  // 12th only because it holds a copy. Months count from 0, so this is 20 February.
  Object.assign(form.CalendarInterval, { end: new Date(2030, 1, 20) });
  form.changeAgeChildren(0, 9);
  form.setAddNumber('ROOM');
  expect(form.searchData).toMatchObject({ checkOut: '2030-02-12', numberOfRoom: 1, ages: [{ age: 3 }] });
});

test('what is being chosen for the next search outlives the echo of this one', () => {
  form.setStay(stay);
  form.setStoreNumber();
  // Held from before the echo: the later write through it reaches the form only if the echo has
  // not put a new interval in its place.
  const calendar = form.CalendarInterval;
  form.setAddNumber('ADULTS');
  // The echo names the stay already searched for, so only its id is taken and the third adult
  // remains.
  form.updateBySearch(new Search({ ...stay, searchId: 'late' }));
  Object.assign(calendar, { end: new Date(2030, 1, 20) });
  expect(form.formData).toMatchObject({ checkOut: '2030-02-20', numberOfAdults: 3 });
  expect([form.searchId, form.searchData]).toMatchObject(['late', stay]);
});

// The times have no zone and are read as local. Late on the check-in day the stay still stands; an
// hour into the next it is past, and the form offers one ten days ahead, from the 21st.
test.each([
  ['2030-02-10T23:00', '2030-02-10'],
  ['2030-02-11T01:00', '2030-02-21'],
])('at %s the form offers a stay from %s', (now, checkIn) => {
  form.setStay(stay);
  vi.setSystemTime(new Date(now));
  form.renewDates();
  expect(form.formData.checkIn).toBe(checkIn);
});

test('a reply without an id is a failed search', async () => {
  await search('first');
  // Another number of adults makes this a different search, so a record stored for it would show
  // as a second one.
  await search('', { numberOfAdults: 3 });
  expect(form).toMatchObject({ status: 'failed', searchId: 'first' });
  expect(await stored()).toHaveLength(1);
});

test('the ids of a place go back as they came, also from the lists on the phone', async () => {
  await hotels.SearchUIStore.setupSearchData(readPlace({ id: 7, name: 'Krabi', regionADM1Id: 81 }));
  await hotels.SearchUIStore.setupSearchHistory();
  serviceGives({ searchId: 'first' });
  form.setStay(stay);
  await form.sumbitSearch(hotels.SearchUIStore.searchDataHistory[0]);
  const [record] = await stored();
  // The ids are numbers and must not turn into text on the way: `toMatchObject` tells 7 from '7'.
  const ids = { id: 7, placeId: 7, regionId: 81 };
  expect([record, criteriaOf(placeOf(record!), stay)]).toMatchObject([ids, ids]);
});

test('a place that is chosen again comes to the front as it was stored', async () => {
  const places = hotels.SearchUIStore;
  // The third place has the id of the first but another latitude. The list must hold two places,
  // with the stored latitude 8 in front.
  for (const place of [krabi, { id: 'x', name: 'Trang' }, { ...krabi, lat: 9 }]) await places.setupSearchData(place);
  expect(places.searchDataHistory).toMatchObject([krabi, { name: 'Trang' }]);
});

describe('searching again', () => {
  test('keeps one record of a search, with its first id, and none of a stay that is too near', async () => {
    await search('first');
    await search('child', { numberOfChildren: 1, ages: [{ age: 4 }] });
    // The same stay as 'first': its record moves to the front and keeps the old id, which gives
    // the order expected below.
    await search('second');
    await search('tomorrow', { checkIn: '2030-02-02' });
    await expect
      .poll(() => hotels.HotelSearchAgainUIStore.searchAgainHistory.map(({ searchId }) => searchId))
      .toEqual(['first', 'child']);
  });

  // The columns are the minutes passed, the reply, the id returned and the id left in storage. At
  // 30 minutes the old id still serves; at 31 a new one is fetched, and a reply without one
  // returns nothing but keeps the record.
  test.each([
    [30, { searchId: 'new' }, 'old', 'old'],
    [31, { searchId: 'new' }, 'new', 'new'],
    [31, {}, undefined, 'old'],
  ])('after %d minutes, when a renewal gives %j', async (minutes, reply, used, kept) => {
    const record = await search('old');
    vi.setSystemTime(Date.now() + minutes * MINUTE);
    serviceGives(reply);
    expect(await hotels.HotelSearchAgainUIStore.searchAgain(record)).toBe(used);
    expect(await stored()).toMatchObject([{ searchId: kept }]);
  });

  test('is offered until the stay is near, also where the app is kept open; a list that cannot be read stays', async () => {
    const { HotelSearchAgainUIStore: list } = hotels;
    await search('old');
    await expect.poll(() => list.searchAgainHistory.length).toBe(1);
    vi.setSystemTime(new Date('2030-02-09T01:00Z'));
    // By now the stay is near, so a list that could be read would come out empty. The one entry
    // left shows that the failed read changed nothing.
    const reading = vi.spyOn(storage, 'get').mockRejectedValue(new Error('locked'));
    await list.setupSearchAgain();
    expect(list.searchAgainHistory).toHaveLength(1);
    reading.mockRestore();
    // Renewing the dates also brings the list up to date, without being awaited, hence the poll.
    form.renewDates();
    await expect.poll(() => list.searchAgainHistory.length).toBe(0);
  });

  test('puts place and stay back into the form', async () => {
    const record = await search('old');
    // Makes the form differ from the record, so that the match below proves it was filled again.
    form.setAddNumber('ROOM');
    await hotels.HotelSearchAgainUIStore.searchAgain(record);
    expect([form.formData, form.searchData, hotels.SearchUIStore.searchData]).toMatchObject([stay, stay, krabi]);
  });
});
