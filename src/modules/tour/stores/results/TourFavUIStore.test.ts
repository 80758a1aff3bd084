/*
 * Tests the favourites store against the device storage: hasty presses, failed writes and
 * unreadable content, and last the price that a favourite keeps. Each start makes a new root
 * store, so whatever a second store knows has come through the storage.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { TOUR_FAVORITE } from '@/core/constants';
import { StorageManager } from '@/core/device/StorageManager';
import { pause } from '@/core/state/pause';
import { TourListItem } from '../../models/results/TourListItem';
import { TourFavourite } from '../../models/TourFavourite';

const storage = StorageManager.default;
const start = () => RootStore.create().TourRootStore.TourFavUIStore;
const tour = (tourID: number) => new TourFavourite({ tourID });
const ids = ({ favorites }: ReturnType<typeof start>) => favorites.map(({ tourID }) => tourID);

// Every test begins with tour 15 saved, in an object keyed by tour id.
beforeEach(() => storage.setData([[TOUR_FAVORITE, JSON.stringify({ 15: { tourID: 15 } })]]));
afterEach(() => vi.restoreAllMocks());

test('hearts pressed before the favourites are loaded, and in a hurry, are all kept', async () => {
  const { setData } = storage;
  // Only the first write is delayed. If the store did not keep its writes in order, this older
  // state would land last and wipe out the later hearts.
  const save = vi.spyOn(storage, 'setData').mockImplementationOnce((first) => pause(1).then(() => setData(first)));
  const store = start();
  // No setupTourFav comes first, so the saved 15 must survive presses made before loading. The
  // second press on 4 takes back the first, which leaves 30, 15 and 7.
  await Promise.all([7, 30, 4, 4].map((id) => store.setDataTourFav(tour(id))));
  // Waits for the writes themselves, so that the next store does not read too early.
  await Promise.all(save.mock.results.map(({ value }) => value));
  const next = start();
  await next.setupTourFav();
  expect([ids(store), ids(next)]).toEqual([
    ['30', '15', '7'],
    ['30', '15', '7'],
  ]);
});

test('a heart that cannot be saved is taken back', async () => {
  const store = start();
  await store.setupTourFav();
  vi.spyOn(console, 'log').mockImplementation(() => {});
  vi.spyOn(storage, 'setData').mockRejectedValue(new Error('full'));
  // Not awaited yet: the heart must show at once, and go again only when the write has failed.
  const pressed = store.setDataTourFav(tour(7));
  expect(store.checkFavoriteTour('7')).toBe(true);
  await pressed;
  expect(ids(store)).toEqual(['15']);
});

test('what cannot be read is not written over, until all is cleared', async () => {
  await storage.setData([[TOUR_FAVORITE, '{broken']]);
  vi.spyOn(console, 'log').mockImplementation(() => {});
  const store = start();
  await store.setDataTourFav(tour(7));
  // The raw text must still be there, since writing the new heart would destroy what could not be
  // read.
  expect(await storage.getData(TOUR_FAVORITE)).toBe('{broken');
  await store.removeAllTourFav();
  await store.setDataTourFav(tour(7));
  expect(ids(store)).toEqual(['7']);
});

// A sale price of 24900 replaces 25900, while an empty or all-zero discount leaves it. A price of
// 0 stays 0 even beside a sale price.
test.each([
  [25900, { normalPrice: 25900, salePrice: 24900 }, 24900],
  [25900, '', 25900],
  [25900, { normalPrice: 0, salePrice: 0, discountPrice: 0, type: '' }, 25900],
  [0, { normalPrice: 25900, salePrice: 24900 }, 0],
])('a tour from %i, with the discount %j, is kept with the price %i', (minPrice, discount, price) => {
  expect(new TourListItem({ minPrice, discount }).favorite.minPrice).toBe(price);
});
