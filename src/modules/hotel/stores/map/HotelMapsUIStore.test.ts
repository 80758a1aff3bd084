/*
 * Runs three searches of the same area whose replies come late, in time and not at all, and checks
 * which one decides the hotels shown.
 */
import { expect, test, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { HotelAPIManager } from '../../api/HotelAPIManager';
import { ModelHotelSuggests } from '../../models/ModelHotelSuggests';
import { searchArea, startRegion } from '../../models/map/mapArea';
import { HotelMapsUIStore } from './HotelMapsUIStore';

const area = searchArea(startRegion({ latitude: 13, longitude: 100 }, 390, 844), 390);
const found = (...sellingPrices: number[]) =>
  new ModelHotelSuggests({ data: sellingPrices.map((sellingPrice) => ({ sellingPrice })) });

test('the map keeps the priced hotels of the newest area, also when a later search is lost', async () => {
  const store = new HotelMapsUIStore(RootStore.create());
  // The first reply takes 10 ms and so arrives after the second. Its hotel at price 1 must be
  // dropped although it came last.
  vi.spyOn(HotelAPIManager, 'getHotelNearByBoundingBox')
    .mockImplementationOnce(() => new Promise((resolve) => setTimeout(resolve, 10, found(1))))
    .mockResolvedValueOnce(found(0, 1200, 900))
    .mockRejectedValueOnce(new Error('lost'));
  await Promise.all([store.getHotel(area), store.getHotel(area)]);
  await store.getHotel(area);
  // The hotel priced 0 is left out, and the other two outlive the failed third search.
  expect(store).toMatchObject({ status: 'failed', hotels: [{ sellingRate: 1200 }, { sellingRate: 900 }] });
});
