/*
 * Drives the list store through a real root store, with only the network call replaced. The fake
 * service records each list search, answers with pages of ten, and fails while `isDown` is set.
 * The tests then compare the recorded requests with the rows, counts and flags that the stores
 * show. Each test starts from a new root store and an empty record.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { APIManager } from '@/core/network/APIManager';
import { APIResponse } from '@/core/network/APIResponse';
import { ModelAutoComplete } from '../../models/ModelAutoComplete';
import type { ActivitiesRootStore } from '../ActivitiesRootStore';

const [ALL, FOOD, SPA] = ['all', 'food', 'spa'].map((name) => `activities.category.${name}`) as [
  string,
  string,
  string,
];

type Body = {
  pagination: { page: number };
  location?: unknown;
  filters?: { searchFilterItems: { value: string }[] }[];
};
let root: ActivitiesRootStore;
/**
 * Holds list searches only; requests for options are answered but not recorded.
 */
let searches: Body[];
let isDown: boolean;

/**
 * Undefined when the body has no filters, which the search around the phone expects.
 */
const conditions = (body?: Body) =>
  body?.filters?.flatMap((group) => group.searchFilterItems.map(({ value }) => value));
/**
 * Puts the chosen chips in brackets.
 */
const labels = () => root.listStore.chips.map(({ label, isNotSelect }) => (isNotSelect ? label : `[${label}]`));

// 25 activities, of which 4 are about food.
beforeEach(() => {
  root = RootStore.create().ActivitiesRootStore;
  searches = [];
  isDown = false;
  root.searchStore.setInterest(new ModelAutoComplete({ title: 'Krabi' }));
  // The chips must be there before a search: the list store only marks and counts entries that it
  // is given.
  root.filterStore.setupFilterCategoryTopbar(
    Object.entries({ Everything: ALL, Food: FOOD, Spa: SPA }).map(([title, key]) => ({
      title,
      key,
      icon: '',
      isNotSelect: true,
    })),
  );
  vi.spyOn(APIManager, 'fetch').mockImplementation(async (request) => {
    const body = request.makeBody() as Body;
    const categories = [{ data: [{ value: { value: FOOD }, total: 4 }] }];
    const isList = request.url.endsWith('/search');
    // Recorded before the failure is thrown, so a failed search counts as sent.
    if (isList) searches.push(body);
    if (isDown) throw new APIResponse('down');
    if (!isList) return new APIResponse({ data: { categories } }, true);
    const totalItems = conditions(body)?.includes(FOOD) ? 4 : 25;
    const all = Array.from({ length: totalItems }, (_, n) => ({ activityId: `a${n}` }));
    const { page } = body.pagination;
    // Page 3 is slice(20, 30), the last 5 of 25.
    return new APIResponse({ data: all.slice(page * 10 - 10, page * 10), pagination: { totalItems } }, true);
  });
});

test('pages to the end, each page with the conditions of the first', async () => {
  const { listStore, filterStore } = root;
  await listStore.open();
  filterStore.setFilterCategorySelected({ type: 'category', value: FOOD }); // the filter is left without Done
  // Two calls reach pages 2 and 3; the other two find the list at its end and send nothing.
  for (let n = 0; n < 4; n++) await listStore.nextPageActivity();
  expect(searches.map((body) => [body.pagination.page, conditions(body)])).toEqual(
    [1, 2, 3].map((page) => [page, ['Krabi']]),
  );
  expect(listStore.ativities).toHaveLength(25);

  // A refresh starts again with the present choices, so the food category set above now cuts the
  // list to 4.
  await listStore.handlerRefresh();
  expect(listStore.ativities).toHaveLength(4);
});

test.each([
  ['the chip for all', ALL],
  ['the last chosen chip', FOOD],
])('a press on %s brings back the whole list', async (_name, key) => {
  const { listStore } = root;
  await listStore.open();
  await listStore.pressChip(FOOD);
  // Spa is gone because the reply has no count for it and the search is over.
  expect(labels()).toEqual(['Everything (4)', '[Food (4)]']);
  await listStore.pressChip(key);
  expect(labels()).toEqual(['[Everything (25)]', 'Food (4)']);
  expect(listStore.ativities).toHaveLength(10);
});

test('of two searches under way, the later one is shown', async () => {
  await root.listStore.open();
  // The chips are marked before either request is answered: the first search asks for Spa alone
  // and would give 25, the second for Spa and Food and gives 4.
  await Promise.all([root.listStore.pressChip(SPA), root.listStore.pressChip(FOOD)]);
  expect([root.listStore.ativities.length, root.listStore.search.totals]).toEqual([4, 4]);
});

test('a search around the phone has no keyword, and a link is not searched around the phone', async () => {
  root.searchStore.chooseCurrentLocation('Near me', { latitude: 13.7, longitude: 100.5 });
  await root.listStore.open();
  await root.listStore.open({ keyword: 'Osaka', date: '2031-03-10' });
  expect(searches.map((body) => [conditions(body), body.location])).toEqual([
    [undefined, { latitude: 13.7, longitude: 100.5 }],
    [['Osaka'], undefined],
  ]);
  // Months count from zero, so 2 is March.
  expect(root.mainStore.interval.start).toEqual(new Date(2031, 2, 10));
});

test('a failed page keeps the rows and ends the list, until it is asked for again', async () => {
  const { listStore } = root;
  await listStore.open();
  isDown = true;
  await listStore.nextPageActivity();
  await listStore.nextPageActivity();
  // Two searches for three requested pages: after the failure the second call for a next page is
  // not sent.
  expect([searches.length, listStore.ativities.length, listStore.hasFailed]).toEqual([2, 10, true]);
  isDown = false;
  await listStore.retry();
  // Page 1 had loaded, so the retry adds page 2 to the 10 rows instead of starting again.
  expect([listStore.ativities.length, listStore.hasFailed]).toEqual([20, false]);
});

test('a search that failed is made again with all that belongs to it', async () => {
  const { listStore, filterStore } = root;
  isDown = true;
  await listStore.open();
  expect([listStore.status, listStore.hasFailed, filterStore.hasFailed]).toEqual(['succeeded', true, true]);
  // Turns on isCategoryInfoFilter while no options are held; the retry must fill them all the
  // same.
  await listStore.applyFilter();
  isDown = false;
  await listStore.retry();
  expect([listStore.ativities.length, listStore.hasFailed, filterStore.hasFailed]).toEqual([10, false, false]);
  expect(filterStore.filterCategoryInfo).toHaveLength(1);

  isDown = true;
  await listStore.handlerRefresh();
  expect([listStore.hasFailed, filterStore.hasFailed]).toEqual([true, false]); // the options are still there
});
