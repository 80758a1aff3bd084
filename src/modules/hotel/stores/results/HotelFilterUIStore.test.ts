/*
 * Checks how the filter store turns the service's offer into choices, and those choices into what
 * is sent back. Each test first loads the same offer; `sent` then submits the choices and returns
 * what the service would have received.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { HotelAPIManager } from '../../api/HotelAPIManager';
import type { HotelFilterUIStore } from './HotelFilterUIStore';

/**
 * The stars come highest first, the price limits are uneven and one group is unknown, so that
 * ordering, rounding and leaving out can all be seen in what is sent.
 */
const offered = {
  sorter: [{ sorterKey: 'sellingPrice', value: 'ASC', isChecked: true }],
  filter: [
    { filterKey: 'star5', filterGroups: 'StarRating' },
    { filterKey: 'star4', filterGroups: 'StarRating' },
    { filterKey: 7, filterGroups: 'Price', minPrice: 2, maxPrice: 99.1, value2: 50 },
    { filterKey: 'pool', filterGroups: 'Facility', supplierId: 7 },
    { filterKey: 'view', filterGroups: 'Unknown', isChecked: true },
  ],
};

let filter: HotelFilterUIStore;
beforeEach(async () => {
  filter = RootStore.create().HotelRootStore.HotelFilterUIStore;
  vi.spyOn(HotelAPIManager, 'getSorterAndFilter').mockResolvedValue(offered);
  await filter.setupContentData('s');
});
async function sent() {
  const send = vi.spyOn(HotelAPIManager, 'setSorterAndFilter').mockResolvedValue();
  await filter.getFilterAndSort('s');
  return send.mock.lastCall?.[0];
}

test('choices count once they are sent, with all that the service said of them', async () => {
  // Position 1 is star5, because the store lists the stars from low to high.
  filter.setStar(1);
  filter.setPrice([20, 60]);
  // Only the sorter that the service had already checked counts so far; the star and the price
  // wait for the sending.
  expect(filter.isSelecteds).toEqual({ Sort: true });
  // The limits 2 and 99.1 have widened to 0 and 105, and the chosen 20 and 60 replace the offered
  // value. Lists must match in length, so this also proves that 'view' of the unknown group is not
  // sent.
  expect(await sent()).toMatchObject({
    sorter: [{ orderBy: 'ASC', isChecked: true, textKey: 'hotel.filter.sellingprice.lowest' }],
    filter: [
      { filterKey: 'pool', supplierId: 7, isChecked: false },
      { filterKey: 7, minPrice: 0, maxPrice: 105, value1: 20, value2: 60, isChecked: true },
      { filterKey: 'star4', isChecked: false },
      { filterKey: 'star5', isChecked: true },
    ],
  });
  expect(filter.isSelecteds).toEqual({ Sort: true, Price: true, StarRating: true });
});

test('clearing leaves nothing chosen, also what was chosen after an earlier clearing', async () => {
  filter.setClear();
  filter.setSortList(0);
  filter.setPrice([20, 60]);
  filter.setClear();
  // One sorter was offered but two are sent, and neither is checked.
  expect((await sent())?.sorter).toMatchObject([{ isChecked: false }, { isChecked: false }]);
  expect(filter).toMatchObject({ isSellect: false, priceList: { value1: 0, value2: 105 } });
});

test('choices that could not be sent light no chip', async () => {
  vi.spyOn(HotelAPIManager, 'setSorterAndFilter').mockRejectedValue(new Error('lost'));
  filter.setFacilityList(0);
  // The rejected sending must not reject this call, or the test would end here.
  await filter.getFilterAndSort('s');
  expect(filter.facilitiesSelect).toBe(true);
});

test('a reply without one of its lists is a failure', async () => {
  // Replaces the full offer from the setup with one that has no `filter`. The call still resolves,
  // and the failure shows in the status alone.
  vi.spyOn(HotelAPIManager, 'getSorterAndFilter').mockResolvedValue({ sorter: [] });
  await filter.setupContentData('s');
  expect(filter.status).toBe('failed');
});
