/*
 * Runs the favourites store against StorageManager and checks order, content and failed reads.
 * Each newRun makes a fresh root, so a later store knows just what an earlier one wrote, and
 * stored() reads that back through one more store. What a test leaves in storage is removed before
 * the next.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { ACTIVITIES_FAVORITE } from '@/core/constants';
import { StorageManager } from '@/core/device/StorageManager';
import { pause } from '@/core/state/pause';
import { ActivityDetail } from '../models/ActivityDetail';
import { ModelActivitiesList } from '../models/ModelActivitiesList';

const newRun = () => RootStore.create().ActivitiesRootStore.favoritesStore;
const card = (activityId: string) => new ModelActivitiesList({ activityId });

async function stored() {
  const store = newRun();
  await store.setupActivitiesFavorites();
  return store.activityFavData;
}

beforeEach(() => StorageManager.default.removeData([ACTIVITIES_FAVORITE]));

test('quick toggles all count, and the order of adding outlasts the run, also for ids that are numbers', async () => {
  // Taken before the spy replaces it, so the delayed first write still reaches the real storage.
  // If the presses did not wait for their turn, later writes would overtake it.
  const { setData } = StorageManager.default;
  vi.spyOn(StorageManager.default, 'setData').mockImplementationOnce((first) => pause(1).then(() => setData(first)));
  // One store gets all five presses: 30 goes in, out and in again, which puts it behind b and 4.
  await Promise.all(['30', 'b', '4', '30', '30'].map(card).map(newRun().setDataActivitiesFav));
  await newRun().setDataActivitiesFav(card('1')); // before anything was loaded
  // A plain object would list 1, 4 and 30 before b, because integer-like keys come first.
  expect([...(await stored()).keys()]).toEqual(['b', '4', '30', '1']);
});

test('a favourite made from a detail comes back with its picture and price', async () => {
  const images = [{ urls: [{ resource: 'small' }, { resource: 'medium' }] }];
  const detail = new ActivityDetail({
    activityId: 'a',
    images,
    packages: [{ amountsFrom: [{ sellingLoginPrice: 400 }] }],
  });
  await newRun().setDataActivitiesFav(ModelActivitiesList.fromDetail(detail, '2031-03-10'));
  const favorite = (await stored()).get('a');
  expect([favorite?.image[0]?.cardUrl, favorite?.amountFrom.sellingPrice(true)]).toEqual(['medium', 400]);
});

test('a stored text that cannot be read does not stop the heart', async () => {
  await StorageManager.default.setData([[ACTIVITIES_FAVORITE, '{"a":']]);
  await newRun().setDataActivitiesFav(card('b'));
  expect([...(await stored()).keys()]).toEqual(['b']);
});

test('a heart shows at once though nothing can be read, and joins the stored ones when they can', async () => {
  for (const id of ['a', 'b']) await newRun().setDataActivitiesFav(card(id));
  const store = newRun();
  // The failed read ends the turn before save, so c stays unsaved and the stored a and b are not
  // overwritten.
  vi.spyOn(StorageManager.default, 'getData').mockRejectedValueOnce(new Error('no answer'));
  const saving = store.setDataActivitiesFav(card('c'));
  expect(store.checkFavorite('c')).toBe(true);
  await saving;
  expect([[...store.activityFavData.keys()], [...(await stored()).keys()]]).toEqual([['c'], ['a', 'b']]);
  // This read succeeds: c is laid over a and b, and all three are written.
  await store.setupActivitiesFavorites();
  expect([[...store.activityFavData.keys()], [...(await stored()).keys()]]).toEqual(Array(2).fill(['a', 'b', 'c']));
});
