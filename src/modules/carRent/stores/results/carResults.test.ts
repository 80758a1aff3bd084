/*
 * Checks the price conversion, the paging of the list, the filter and the chosen car against each
 * other, with the stores that the shared helper sets up. The tests run a search or a selection
 * first, then make single API calls fail or hold their replies back, and look at what the stores
 * keep. The order of steps inside a test matters, since it decides which reply is the late one.
 */
import { expect, it, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { MenuConfig } from '@/core/config/MenuConfig';
import { carRental, holdBack } from '../../../../../test/rentCar';
import { CarAPIManager } from '../../api/CarAPIManager';
import { CarPriceManager } from '../../managers/CarPriceManager';

const { cars, search, select, navigation } = await carRental();

// Where the menu entry is visible prices go by the day: 1001.5 over 2 days is 500.75, shown as
// 501, with bounds 5 to either side, and 501 * 2 gives 1002 back. In the second row the lower
// bound would be 3 - 5 = -2 and stops at 0. In the third the days play no part.
it.each([
  [true, 1001.5, 2, 501, [496, 506], 1002],
  [true, 9, 3, 3, [0, 8], 9],
  [false, 1234.56, 3, 1234.56, [1230, 1240], 1235],
])('by the day: %s, %d over %d days', (visible, total, days, shown, bounds, back) => {
  vi.spyOn(AppMenuConfigManager, 'get').mockReturnValue(new MenuConfig({ visible }));
  expect(CarPriceManager.priceFormatNumber(total, days)).toBe(shown);
  expect([true, false].map((isLower) => CarPriceManager.priceMinMax(total, isLower, days))).toEqual(bounds);
  expect(CarPriceManager.priceDefult(shown, days)).toBe(back);
});

it('asks again for a page that failed, and for none after the last', async () => {
  const { CarListUIStore: list } = cars();
  await search();
  const asked = vi.spyOn(CarAPIManager, 'getSerach').mockRejectedValueOnce(new Error());
  // Four calls make three requests: page 2 fails, page 2 is asked again, then page 3, and the
  // fourth call finds no further page.
  for (let n = 0; n < 4; n++) await list.nextPageCar();
  expect(asked.mock.calls.map(([, page]) => page)).toEqual([2, 2, 3]);
  expect(list).toMatchObject({ modelCount: 24, totalDay: 3, modelList: { length: 24 } });
});

it('takes no page of an earlier search', async () => {
  const { CarListUIStore: list } = cars();
  await search();
  const release = holdBack(CarAPIManager, 'getSerach');
  // Not awaited, so that the new search overtakes it. That search finds no models, and a single
  // one in the list would have to come from the late page.
  const next = list.nextPageCar();
  await search('pai');
  release();
  await next;
  expect(list).toMatchObject({ modelList: [], loading: false, canBeFiltered: false });
});

it('sends totals also after a filter that found nothing', async () => {
  const { CarListUIStore: list, CarFilterStore: filter } = cars();
  await search();
  await filter.initFilter();
  filter.setPrice([3000, 3100]);
  filter.checkCompanySelected(1);
  filter.done();
  await list.setCarList();
  // The empty list knows no days and falls back to 1, yet the filter can still be opened, because
  // that depends on the count of the search itself.
  expect(list).toMatchObject({ modelCount: 0, totalDay: 1, canBeFiltered: true });
  expect(filter).toMatchObject({ filterCompanyCar: 'LAMD', isInfomation: { price: false, compony: false } });

  await filter.initFilter();
  expect(filter.isInfomation).toEqual({ price: false, compony: false });
  filter.clearFilter();
  filter.done();
  await list.setCarList();
  // The bounds and the 3 days are still those of the first opening. Read again from the empty
  // list, they would be 0 to 100,000 over 1 day.
  expect(filter.flterPrice).toEqual({ minPrice: 785 * 3, maxPrice: 4505 * 3 });
  expect(list.modelCount).toBe(24);
});

it('offers the prices without the companies, and drops what was not applied', async () => {
  const { CarFilterStore: filter } = cars();
  await search();
  vi.spyOn(CarAPIManager, 'getCarCompanyListAPI').mockRejectedValueOnce(new Error());
  await filter.initFilter();
  expect(filter.hasFailed).toBe(true);
  filter.setPrice([900, 99_999]);
  // The upper value is cut to the list's maximum of 4505.
  expect(filter.temPrice).toMatchObject({ value1: 900, value2: 4505 });
  // Opening again without applying resets the working price to 785 and, as no companies are held,
  // asks for them once more.
  await filter.initFilter();
  expect(filter).toMatchObject({ temPrice: { value1: 785 }, temCompony: { length: 4 }, flterPrice: null });
  expect(filter.hasFailed).toBe(false);
});

it.each(['another choice', 'leaving'])('a select reply counts no more after %s', async (what) => {
  const { CarSelectedUIStore: selection } = cars();
  await select();
  navigation.navigate.mockClear();
  const release = holdBack(CarAPIManager, 'selectedCarAPIRequest');
  const chosen = selection.chooseCounter(selection.counterSelected!);
  expect(selection.dataSelected).toBeNull();
  // Gives the sheet time to close and the request time to go out. Interrupted earlier, the choice
  // would end before any request, and no late reply would be tested.
  await new Promise((sent) => setTimeout(sent, 650));
  if (what === 'leaving') selection.leave();
  else selection.chooseCompany(selection.companySelected!);
  release();
  await chosen;
  expect(selection.dataSelected).toBeNull();
  expect(navigation.navigate).not.toHaveBeenCalled();
});

it('a reply without an order opens no detail', async () => {
  await select();
  navigation.navigate.mockClear();
  // The reply arrives but holds no order, which has to end in the alert and not in an empty detail
  // screen.
  vi.spyOn(globalThis, 'fetch').mockResolvedValueOnce(Response.json({ data: {} }));
  await cars().CarSelectedUIStore.carRentalSelected();
  expect(RootStore.default.AlertStore.visible).toBe(true);
  expect(navigation.navigate).not.toHaveBeenCalled();
});
