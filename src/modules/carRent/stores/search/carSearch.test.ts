/*
 * Tests the car search through its stores: the dates that the form proposes, the split between the
 * form and the search made from it, the car types and offers by language, and the place history.
 * The stores come from one carRental call for the whole module, so a test that changes shared
 * state such as the clock or the locale has to put it back.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { session } from '@/core/session';
import { carPlace, carRental } from '../../../../../test/rentCar';
import { CarAPIManager } from '../../api/CarAPIManager';

const { cars, search } = await carRental();
// Runs after a failed test too, so a frozen date does not reach the next one.
afterEach(() => vi.useRealTimers());

// The form adds a day and 15 minutes, then adjusts the time: 14:07 becomes 14:22 and settles on
// 14:15, 22:05 is held at 21:00, and 05:45 is raised to 06:00. 23:50 passes midnight to 00:05,
// which is why its pick-up falls on the 12th.
it.each([
  ['14:07', '11T14:15', '12T14:15'],
  ['21:50', '11T21:00', '12T21:00'],
  ['05:30', '11T06:00', '12T06:00'],
  ['23:50', '12T06:00', '13T06:00'],
])('opened at %s the form proposes %s to %s', async (time, start, end) => {
  // Just Date is faked, so real timers still run for the awaited calls.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(`2027-03-10T${time}`) });
  await cars().CarMainUIStore.initMainUI();
  expect(cars().CarMainUIStore.CalendarInterval).toEqual({
    start: new Date(`2027-03-${start}`),
    end: new Date(`2027-03-${end}`),
  });
});

it('a pick-up that has passed while the app was kept open gives way to the usual dates', async () => {
  const { CarMainUIStore: form } = cars();
  vi.useFakeTimers({ toFake: ['Date'], now: new Date('2027-03-10T09:00') });
  await form.initMainUI();
  const calendar = form.CalendarInterval; // the calendar may be open on it
  // One minute before the proposed 09:15, so renewDates must leave the dates alone.
  vi.setSystemTime(new Date('2027-03-11T09:14'));
  form.renewDates();
  expect(calendar.start).toEqual(new Date('2027-03-11T09:15'));
  vi.setSystemTime(new Date('2027-03-13T09:00'));
  form.renewDates();
  // Checked on the object taken earlier: renewDates has to write into it, since replacing it would
  // leave an open calendar with the old dates.
  expect(calendar).toEqual({ start: new Date('2027-03-14T09:15'), end: new Date('2027-03-15T09:15') });
});

it('a form that is changed without searching changes nothing that the steps show', async () => {
  const { CarMainUIStore: form, CarSearchUIStore: places, CarSelectedUIStore } = cars();
  // A leftover drop-off place: with dropOff false the search must use the pick-up place for both
  // ends, hence CNX twice.
  places.searchDataDrop = carPlace('HKT');
  await search();
  expect(form.searchData).toEqual({
    pickupDate: '05/03/2099T10:00',
    dropoffDate: '08/03/2099T10:00',
    pickupLocation: 'CNX',
    dropoffLocation: 'CNX',
  });
  form.CalendarInterval.start = new Date(2099, 2, 6);
  form.dropOff = true;
  places.searchDataPick = carPlace('BKK');
  expect(form.searched?.dropOff).toBe(false);
  expect(form.fullTimeCar.startTime).toBe('5 Mar 99 10:00');
  expect(CarSelectedUIStore.carData).toMatchObject({ start: '05 March 2099 10:00', subAdressPickup: 'CNX' });
});

it('works without car types, and asks for them again', async () => {
  const { CarFilterStore: filter } = cars();
  // Fails once only, so the second init gets an answer.
  vi.spyOn(CarAPIManager, 'getCarCategory').mockRejectedValueOnce(new Error());
  await filter.initCarCategory();
  expect(filter).toMatchObject({ loadingMain: false, carCategory: [] });
  await filter.initCarCategory();
  filter.checkBoxSelected(2);
  filter.checkBoxSelected(0);
  expect(filter.returnStrCarCategory()).toBe('compact,suv');
  await filter.initCarCategory();
  expect(filter.checkCategoryAll()).toBe(true);
});

it('names the car types and the offers in the language of the moment', async () => {
  const { CarFilterStore: filter, CarMainUIStore } = cars();
  const asked = vi.spyOn(CarAPIManager, 'getCarCategory');
  for (const locale of ['en', 'en', 'th']) {
    session.locale = locale;
    await filter.initCarCategory();
  }
  // Three inits but two requests: a locale that repeats is not fetched again, while the change to
  // Thai is.
  expect([asked.mock.calls.length, filter.carCategory[0]?.title]).toEqual([2, expect.stringMatching(/[ก-๛]/)]);
  await CarMainUIStore.initMainUI();
  expect(decodeURIComponent(CarMainUIStore.carPromotionData?.[0]?.image ?? '')).toMatch(/[ก-๛]/);
  session.locale = 'en';
});

it('remembers five places, newest first and each once', async () => {
  const { CarSearchUIStore: store } = cars();
  // After f the list is f, e, d, c, b, as a sixth place pushes out a. The second c moves to the
  // front instead of appearing twice, and removing e leaves c, f, d, b.
  for (const key of 'abcdefc') await store.addCarHistor(carPlace(key));
  await store.removeHistoryHotel('e');
  expect(store.historyCar.map(({ key }) => key).join('')).toBe('cfdb');
});
