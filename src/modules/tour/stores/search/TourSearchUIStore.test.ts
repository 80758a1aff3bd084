/*
 * Checks which months a link leaves in the search form, and how its history of places is kept.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { chosenMonths, monthChoice } from '../../models/search/TourMonthChoice';

afterEach(() => vi.useRealTimers());

test.each([
  ['2027-02,2027-03,soon,2028-1', '2027-03,2028-01'],
  ['2027-02', '2027-12'],
  [undefined, '2027-12'],
])('a link to the months %s searches for %s', (link, searched) => {
  // In March 2027 February is over, so it is dropped, as is 'soon', while 2028-1 gains its zero.
  // If no month is left, December stays chosen.
  vi.setSystemTime('2027-03-31T20:00');
  const form = RootStore.create().TourRootStore.TourSearchUIStore;
  form.setupSearchMonth(chosenMonths([monthChoice({ year: 2027, month: 12 }, 'en')], 'en'));
  form.setSearchWhen(link);
  expect(form.monthPeriod).toBe(searched);
});

test('remembers the last five places, each once', async () => {
  const form = RootStore.create().TourRootStore.TourSearchUIStore;
  const titles = () => form.historyTour.map(({ title }) => title).join('');
  // Seven additions start without waiting for each other: the second C moves to the front, and A
  // falls out as the sixth.
  await Promise.all([...'ABCDEFC'].map((title) => form.addTourHistor({ title })));
  expect(titles()).toBe('CFEDB');
  await form.removeHistoryByName('E');
  expect(titles()).toBe('CFDB');
  await form.removeTourHistor();
  // Reads the history again, to show that the removal was stored too.
  await form.getTourHistory();
  expect(titles()).toBe('');
});
