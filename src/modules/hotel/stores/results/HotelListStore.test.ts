/*
 * Drives the hotel list through its screen store and checks what is shown and which pages are
 * asked for. The API calls answer from one mutable record, set before each test to 60 priced
 * hotels; a test alters it between steps to lose, delay or withhold replies. Timers are fake, so
 * polls and pauses go on only when a test advances the clock.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { HotelAPIManager } from '../../api/HotelAPIManager';
import { ModelHotelList } from '../../models/results/ModelHotelList';
import { ModelStatus } from '../../models/results/ModelStatus';
import { readPlace } from '../../models/search/HotelPlace';
import { Search } from '../../models/search/Search';
import type { HotelRootStore } from '../HotelRootStore';
import type { HotelListUIStore } from './HotelListUIStore';

let hotels: HotelRootStore;
let list: HotelListUIStore;
/** How the service stands. */
let service: { totals: number; isCompleted: boolean; held: number; isDown: boolean; ms: number };
let asked: number[];

async function reply<Reply>(make: () => Reply): Promise<Reply> {
  // The answer and the state are taken at the moment of asking, before the wait, so a later change
  // does not touch a reply that is under way.
  const [made, { isDown, ms }] = [make(), service];
  if (ms) await new Promise((resolve) => setTimeout(resolve, ms));
  if (isDown) throw new Error('lost');
  return made;
}

beforeEach(() => {
  vi.useFakeTimers();
  hotels = RootStore.create().HotelRootStore;
  list = hotels.HotelListUIStore;
  service = { totals: 60, isCompleted: true, held: 60, isDown: false, ms: 0 };
  asked = [];
  vi.spyOn(HotelAPIManager, 'getHotelList').mockImplementation((searchId, page) =>
    reply(() => {
      asked.push(page);
      const all = Array.from({ length: service.held }, (_, n) => ({ hotelId: `${searchId}${n}` }));
      const search = { searchId, ...service };
      // With 60 hotels held, page 3 is slice(50, 75), which gives the last 10; with 25 held, page
      // 2 is empty.
      return new ModelHotelList({ data: { search, hotels: all.slice((page - 1) * 25, page * 25) } });
    }),
  );
  vi.spyOn(HotelAPIManager, 'getHotelsStatus').mockImplementation(() =>
    reply(() => new ModelStatus({ totals: service.totals, status: service.isCompleted ? 'COMPLETED' : 'BUSY' })),
  );
});
afterEach(() => vi.useRealTimers());

const change = (state: Partial<typeof service>) => Object.assign(service, state);
const view = () => [list.hotel.length, list.total, list.isShowSkeleton];

test.each([
  [12, [1, 1], 25],
  [25, [1, 2], 50],
])('with %d hotels held, pricing is followed to its end through lost replies', async (held, pages, shown) => {
  change({ isCompleted: false, held, totals: held });
  await list.loadPage('a');
  // Neither call asks for a page while pricing goes on: the first only notes that one is wanted,
  // the second finds the total unknown.
  await list.nextPageHotels();
  await list.handlerRefresh();
  expect(view()).toEqual([held, undefined, true]);
  change({ isDown: true });
  await vi.advanceTimersByTimeAsync(2500);
  change({ isDown: false, isCompleted: true, held: 60, totals: 60 });
  await vi.advanceTimersByTimeAsync(1000);
  // Twelve hotels are fewer than a page, so page 1 is read again and gives 25. A full 25 stay, and
  // the wanted page 2 comes under them, which makes 50.
  expect([view(), asked]).toEqual([[shown, 60, false], pages]);
  await list.nextPageHotels();
  expect(list.hotel).toHaveLength(Math.min(shown + 25, 60));
});

test('a search that is priced anew after a refresh is followed to its end too', async () => {
  await list.loadPage('a');
  change({ isCompleted: false });
  await list.handlerRefresh();
  expect(view()).toEqual([25, undefined, true]);
  change({ isCompleted: true });
  await vi.advanceTimersByTimeAsync(1000);
  expect(view()).toEqual([25, 60, false]);
});

test('a list that has closed asks no more', async () => {
  change({ isCompleted: false });
  await list.loadPage('a');
  hotels.HotelListStore.clean();
  await vi.advanceTimersByTimeAsync(5000);
  // The one call is made as soon as the page has come; after its pause the poll finds itself
  // dropped.
  expect(HotelAPIManager.getHotelsStatus).toHaveBeenCalledTimes(1);
});

test('a lost page is asked for again, a lost refresh repeats none, and the last page ends it', async () => {
  await list.loadPage('a');
  for (const step of [list.nextPageHotels, list.handlerRefresh]) {
    change({ isDown: true });
    await step();
    expect(list).toMatchObject({ isShowSkeleton: false, isRefresh: false });
    change({ isDown: false });
    await list.nextPageHotels();
  }
  await list.nextPageHotels();
  // A lost page 2 is asked for again; the lost refresh asks for 1, and the list then goes on at 3.
  // The last call asks for nothing, as all 60 hotels are held.
  expect(asked).toEqual([1, 2, 2, 1, 3]);
  expect(new Set(list.hotel.map(({ hotelId }) => hotelId)).size).toBe(60);
});

test('hotels that stay after a lost reload get no page of the new filters', async () => {
  await list.loadPage('a');
  change({ isDown: true });
  await list.refreshAfter(async () => {});
  change({ isDown: false });
  for (const step of [list.nextPageHotels, list.handlerRefresh, list.nextPageHotels]) await step();
  // Page 1 is asked for by the load, the lost reload and the refresh that succeeds. Only that
  // success lifts the outdated mark, so the first of the three steps asks for nothing and the last
  // gets page 2.
  expect(asked).toEqual([1, 1, 1, 2]);
});

test('a page that was wanted before the pricing ended does not come under hotels of other filters', async () => {
  change({ isCompleted: false });
  await list.loadPage('a');
  await list.nextPageHotels();
  const choice = Promise.withResolvers<void>();
  const refreshed = list.refreshAfter(() => choice.promise);
  change({ isCompleted: true });
  await vi.advanceTimersByTimeAsync(1000);
  // The poll ends while the choice is still being sent, and the wanted page is held back because
  // the hotels are already marked as outdated.
  expect([asked, list.total]).toEqual([[1], 60]);
  choice.resolve();
  await refreshed;
  expect(asked).toEqual([1, 1]);
});

test('a page that comes empty is asked for again, but not for six seconds', async () => {
  change({ held: 25 });
  await list.loadPage('a');
  void list.nextPageHotels();
  await vi.advanceTimersByTimeAsync(5900);
  // The empty page still counts as loading at 5900 ms, so this call does nothing; at 6000 ms it
  // fails and can be asked for again.
  await list.nextPageHotels();
  change({ held: 60 });
  await vi.advanceTimersByTimeAsync(100);
  await list.nextPageHotels();
  expect([asked, list.hotel.length]).toEqual([[1, 2, 2], 50]);
});

test('a new search takes neither the slow page nor the filters of the one before', async () => {
  vi.spyOn(HotelAPIManager, 'getSorterAndFilter').mockResolvedValue({
    sorter: [{ sorterKey: 'price', value: 'ASC', isChecked: true }],
    filter: [],
  });
  await list.loadPage('a');
  await hotels.HotelFilterUIStore.setupContentData('a');
  change({ ms: 500 });
  void list.nextPageHotels();
  change({ ms: 0 });
  await list.loadPage('b');
  // The slow page of the first search arrives now, under the second.
  await vi.advanceTimersByTimeAsync(500);
  expect([view(), hotels.HotelListStore.search.searchId]).toEqual([[25, 60, false], 'b']);
  expect(hotels.HotelFilterUIStore).toMatchObject({ status: 'idle', sortSelect: true });
});

test('a first page that was lost is no empty list, and the next try follows the pricing after all', async () => {
  change({ isDown: true, isCompleted: false });
  await list.loadPage('a');
  expect(list).toMatchObject({ hasFailed: true, isNotFound: false, isShowSkeleton: false, total: undefined });
  change({ isDown: false });
  // No page is held yet, so this loads the search from the start instead of refreshing it.
  await list.handlerRefresh();
  change({ isCompleted: true });
  await vi.advanceTimersByTimeAsync(1000);
  expect([view(), list.hasFailed]).toEqual([[25, 60, false], false]);
});

test('a refresh that was lost leaves the hotels and their number', async () => {
  await list.loadPage('a');
  change({ isDown: true });
  await list.handlerRefresh();
  expect([view(), list.hasFailed]).toEqual([[25, 60, false], false]);
});

test('the next try makes a search that was never made', async () => {
  const place = readPlace({ id: 'krabi', name: 'Krabi' });
  const create = vi.spyOn(HotelAPIManager, 'createSearchId').mockResolvedValue(new Search({ searchId: 'late' }));
  void hotels.SearchUIStore.setupSearchData(place);
  change({ isDown: true });
  await list.loadPage('');
  expect(list.hasFailed).toBe(true);
  const tried = list.handlerRefresh();
  // Checked before the await: the list is cleared as soon as the search has been sent off, and an
  // empty idle list shows the skeleton.
  expect(list.isShowSkeleton).toBe(true);
  await tried;
  expect(create).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ placeId: 'krabi' }));
  expect(hotels.HotelMainUIStore.searchId).toBe('late');
});
