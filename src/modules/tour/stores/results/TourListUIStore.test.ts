/*
 * Drives the tour list, its filter and its search form together, with APIManager.fetch replaced by
 * a stub that does not answer by itself. A request lands in `calls` with the query it carried, and
 * the test answers the newest or an older one, so it decides what comes late, fails or stays out.
 * The clock is faked, so the pause after an empty page costs no real time.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { t } from '@/core/locale/Translations';
import { APIManager } from '@/core/network/APIManager';
import { APIResponse } from '@/core/network/APIResponse';
import { chosenMonths, monthChoice } from '../../models/search/TourMonthChoice';
import type { TourRootStore } from '../TourRootStore';

let stores: TourRootStore;
/** The calls so far; each waits for the test to answer it. */
let calls: { query: Record<string, unknown>; answer: (reply: APIResponse) => void }[];
beforeEach(() => {
  vi.useFakeTimers();
  stores = RootStore.create().TourRootStore;
  calls = [];
  // The query is made as the request goes out, so a later change in the form or the filter cannot
  // alter what was recorded.
  vi.spyOn(APIManager, 'fetch').mockImplementation(
    (request) => new Promise((answer) => calls.push({ query: request.makeQuery(), answer })),
  );
});
afterEach(() => vi.restoreAllMocks());

/**
 * The price doubles as the tour's ID and picks its airline by parity: page([1, 2, 3]) has Z1, Z0,
 * Z1 and a range of 1 to 3. `total` counts the whole search, not this page.
 */
const page = (prices: number[], total = 30) => ({
  total,
  data: {
    min: Math.min(...prices),
    max: Math.max(...prices),
    tourList: prices.map((minPrice) => ({ tourID: minPrice, minPrice, airline: { airlineCode: `Z${minPrice % 2}` } })),
  },
});
/**
 * The default is worked out at each call, so it is the newest request. Advancing by 0 ms lets the
 * promises behind the answer settle without moving the clock.
 */
async function answer(body: unknown, call = calls.at(-1)) {
  call?.answer(new APIResponse(body, true));
  await vi.advanceTimersByTimeAsync(0);
}
/**
 * The search is not awaited, since it cannot end before the answer on the next line is given.
 */
async function search(body: unknown, reason: 'search' | 'filter' = 'search') {
  void stores.TourListUIStore.searchAgain(reason);
  await answer(body);
}
const asked = () => calls.at(-1)?.query;
const listed = () => stores.TourListUIStore.tourListInfo.map(({ minPrice }) => minPrice);
const months = (...numbers: number[]) =>
  chosenMonths(
    numbers.map((month) => monthChoice({ year: 2027, month }, 'en')),
    'en',
  );

test('asks with the form and the filter, and orders the first page by price', async () => {
  const { TourSearchUIStore: form, TourFilterUIStore: filter } = stores;
  await search(page([1, 2, 3]));
  // toEqual passes over keys that are undefined, so choices that were not made need no mention
  // here.
  expect(asked()).toEqual({ tour_code: 'outbound', month_period: '', page: 1 });
  expect(filter.airline.map(({ airlineCode }) => airlineCode)).toEqual(['Z1', 'Z0']);

  form.setSearchWhere(t('tour-all-tour'));
  form.setupSearchMonth(months(11, 3));
  filter.setSort('minPrice');
  filter.setRangePrice([2, 3], true);
  filter.setRangeDuration([3, 5], true);
  filter.setAirlineSelectAll();
  await search(page([5, 0, 3]), 'filter');
  expect(asked()).toEqual({
    tour_code: 'outbound',
    keyword: '',
    month_period: '2027-11,2027-03',
    page: 1,
    sorting: 'minPrice',
    price_range: '2-3',
    duration: '3,4,5',
    airlines: 'Z1,Z0',
  });
  // A price of 0 counts as given on request and goes last, even with the lowest price first.
  expect(listed()).toEqual([3, 5, 0]);
  expect([filter.sortSelect, filter.priceSelect]).toEqual([false, false]);

  filter.setClear();
  expect([filter.sortSelect, filter.priceSelect]).toEqual([true, true]);
});

// The sorting changed here is never applied, so page 2 must still go out without it. The failed
// page does not count, so the retry asks for page 2 and not 3.
test('a failed page is asked for again, with the query of the first', async () => {
  const { TourListUIStore: list, TourFilterUIStore: filter } = stores;
  await search(page([1, 2], 3));
  filter.setSort('maxPrice'); // left with the back button
  void list.nextPageTours();
  await answer('<html>Sign in to the Wi-Fi</html>');
  expect([list.hasFailed, list.total]).toEqual([true, 3]);
  void list.retry();
  expect(asked()).toEqual({ tour_code: 'outbound', month_period: '', page: 2 });
  await answer(page([3], 3));
  expect(listed()).toEqual([1, 2, 3]);
  // Three tours of three are listed, so this sends nothing: the calls are page 1, the failed page
  // 2 and its retry.
  await list.nextPageTours();
  expect(calls).toHaveLength(3);
});

test('an empty page holds the list for six seconds', async () => {
  const { TourListUIStore: list } = stores;
  await search(page([1]));
  void list.nextPageTours();
  await answer(page([]));
  // One millisecond short of the pause the page is still loading, so the total stays hidden.
  await vi.advanceTimersByTimeAsync(5999);
  expect([list.status, list.total]).toEqual(['pending', undefined]);
  await vi.advanceTimersByTimeAsync(1);
  expect([list.status, list.total, list.page]).toEqual(['succeeded', 30, 2]);
});

test('late pages of earlier searches stay out of the list', async () => {
  const { TourListUIStore: list } = stores;
  await search(page([1]));
  void list.nextPageTours();
  list.handlerRefresh();
  await search(page([7], 1));
  // calls[1] is the second page of the first search and calls[2] the refresh; the search for 7 has
  // replaced both.
  await answer(page([2]), calls[1]);
  await answer(page([3]), calls[2]);
  expect([listed(), list.total, list.isRefresh]).toEqual([[7], 1, false]);
});

// With no page loaded, `total` stays undefined, which tells a failure from a search that found 0
// tours. The retry then starts a whole search, not a next page.
test('a failed first page is neither a wait nor an empty list, and is asked for again', async () => {
  const { TourListUIStore: list } = stores;
  list.handlerRefresh();
  await answer({});
  expect(list).toMatchObject({ status: 'succeeded', hasFailed: true, total: undefined, isRefresh: false });
  void list.retry();
  await answer(page([], 0));
  expect([list.hasFailed, list.total]).toEqual([false, 0]);
});

test('a link searches on an open list, and its months last until others are chosen', async () => {
  const { TourListUIStore: list, TourSearchUIStore: form } = stores;
  form.setupSearchMonth(months(1));
  await search(page([1]));
  // Without a place or months, the loaded list is kept and no second call goes out.
  list.open(null, null);
  expect(calls).toHaveLength(1);

  list.open('bali', '2027-05');
  expect(asked()).toMatchObject({ keyword: 'bali', month_period: '2027-05', page: 1 });
  expect(form.searchedMonths.months).toMatchObject([{ key: '05', year: 2027 }]);
  form.setupSearchMonth(months(8));
  await search(page([1]));
  expect(asked()).toMatchObject({ month_period: '2027-08' });
});

test('each search has its own airlines and prices to choose from, which no choice narrows', async () => {
  const { TourFilterUIStore: filter } = stores;
  const offer = () => [filter.rangePrice, filter.airline.map(({ airlineCode }) => airlineCode).join()];
  await search(page([1, 2]));
  await search(page([10, 90, 91]));
  // A filtered page replaces neither the bounds nor the airlines, though it holds only price 11
  // and Z1.
  await search(page([11]), 'filter');
  expect(offer()).toEqual([[10, 91], 'Z0,Z1']);

  filter.setRangePrice([20, 30], true);
  filter.setAirlineSelect('Z1');
  // Both choices are in this query, so its page tells nothing about the offer. The old one stays
  // until the next page without them replaces it with 25 to 70.
  await search(page([25]));
  expect(offer()).toEqual([[10, 91], 'Z0,Z1']);
  filter.setClear();
  await search(page([25, 70]), 'filter');
  expect(offer()).toEqual([[25, 70], 'Z1,Z0']);

  filter.setAirlineSelect('Z0');
  stores.TourListUIStore.handlerRefresh();
  await answer(page([70]));
  expect(offer()).toEqual([[25, 70], 'Z1,Z0']);
  // Z0 is still chosen, so this page renews the prices, to 70 and 70, but not the airlines. The
  // offer stays marked as old, and the unfiltered page after it replaces both.
  await search(page([70])); // another place
  filter.setClear();
  await search(page([25, 70]), 'filter');
  expect(offer()).toEqual([[25, 70], 'Z1,Z0']);
});

test.each(['setRangePrice', 'setRangeDuration'] as const)('no airline is lost after %s', async (choose) => {
  const { TourListUIStore: list, TourFilterUIStore: filter } = stores;
  const airlines = () => filter.airline.map(({ airlineCode }) => airlineCode).join();
  await search(page([1, 2]));
  // The refresh below goes out as 'filter' because of this choice; as 'search' it would cut the
  // airlines down to Z1.
  filter[choose]([1, 1], true);
  list.handlerRefresh();
  await answer(page([1]));
  expect(airlines()).toBe('Z1,Z0');

  await search(page([4])); // another place
  expect(airlines()).toBe('Z0');
  filter.setClear();
  await search(page([4, 5]), 'filter');
  expect(airlines()).toBe('Z0,Z1');
});
