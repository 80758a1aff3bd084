import { expect, test } from 'vitest';
import { RootStore } from '@/app/RootStore';

test('remembers the last five places, each once', async () => {
  const form = RootStore.create().TourRootStore.TourSearchUIStore;
  const titles = () => form.historyTour.map(({ title }) => title).join('');
  await Promise.all([...'ABCDEFC'].map((title) => form.addTourHistor({ title })));
  expect(titles()).toBe('CFEDB');
  await form.removeHistoryByName('E');
  expect(titles()).toBe('CFDB');
  await form.removeTourHistor();
  await form.getTourHistory();
  expect(titles()).toBe('');
});
