/*
 * Tests when the holidays are fetched, what is kept of an answer and what calendars then read.
 * `keep` puts a list named "kept" in storage and the served table has one named "fetched", so the
 * name that `get` returns tells which of the two won. The manager, the storage and the faults are
 * shared, and the hook resets them before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { tables } from '../../../sandbox/content/tables.ts';
import { startServices } from '../../../test/services';
import { StorageManager } from '../device/StorageManager';
import { HolidayManager } from './HolidayManager';

const { world } = await startServices();
const storage = StorageManager.default;
const path = '/calendar-holidays';
/**
 * Writes the same shape that `HolidayManager.fetch` stores, under the same key; `updateAt` decides
 * whether `init` fetches again.
 */
const keep = (updateAt: unknown, name = 'kept') =>
  storage.setData([['Holiday', JSON.stringify({ data: { TH: [['03-05-2025', name]] }, updateAt })]]);
const names = async () => [...(await HolidayManager.get('TH')).values()];
const holiday = (date: unknown, summary: string) => ({ start: { date }, summary });

beforeEach(async () => {
  world.faults.length = 0;
  // `fetch` returns at once while this map has entries, so without emptying it later tests would
  // never ask the service.
  HolidayManager.listsMap = new Map();
  // Half an hour into the year on the local clock, to test the edge between two years. Only `Date`
  // is faked, so real timers go on running.
  vi.useFakeTimers({ now: new Date(2026, 0, 1, 0, 30), toFake: ['Date'] });
  await storage.removeData(['Holiday']);
  // The later "TH" entry replaces the earlier one whole. Of its four holidays only 5 March has a
  // readable day, and "EN" has no list, which gives an empty map.
  tables['calendar-holidays'] = () => [
    { country: 'TH', holidays: [holiday('2026-01-01', 'of an entry that a later one replaces')] },
    {
      country: 'TH',
      holidays: [holiday('2025-03-05', 'fetched'), holiday('soon', 'unreadable'), holiday(null, 'dateless'), 'odd'],
    },
    { country: 'EN' },
  ];
});

test.each(['Asia/Bangkok', 'Pacific/Honolulu', 'Pacific/Kiritimati'])(
  'a holiday is its calendar day in %s',
  async (zone) => {
    // A day read as midnight in UTC would fall on 4 March in Honolulu; read as local midnight it
    // is 5 March in each zone.
    vi.stubEnv('TZ', zone);
    await HolidayManager.init();
    expect(await HolidayManager.get('TH')).toEqual(new Map([['03-05-2025', 'fetched']]));
    expect(await HolidayManager.get('EN')).toEqual(new Map());
    expect(await HolidayManager.get('JP')).toEqual(new Map());
  },
);

// The times are made by functions, so that they use the zone in force when the test runs. The
// second is just 31 minutes before the faked moment, yet in another year, so it fetches. "once"
// gives an invalid date, whose year is NaN and equals no year.
test.each([
  ['this year', () => new Date(2026, 0, 1).toISOString(), 'kept'],
  ['last year', () => new Date(2025, 11, 31, 23, 59).toISOString(), 'fetched'],
  ['at no known time', () => 'once', 'fetched'],
])('a list kept %s', async (_name, updateAt, name) => {
  await keep(updateAt());
  await HolidayManager.init();
  expect(await names()).toEqual([name]);
});

test('a kept text that is no record is replaced', async () => {
  await storage.setData([['Holiday', '{broken']]);
  expect(await names()).toEqual([]);
  await HolidayManager.init();
  expect(await names()).toEqual(['fetched']);
});

test.each([
  ['a refused call', { kind: 'refused' }],
  ['a cut connection', { kind: 'cut' }],
  ['an answer without a table', { kind: 'refused', status: 200 }],
] as const)('%s keeps the old list, and the next start asks again', async (_name, fault) => {
  await keep('2025-06-01T00:00:00.000Z');
  // The fault lasts for one call, so the second `init` gets an answer. It does ask, as the failure
  // left the kept `updateAt` in 2025.
  world.faults.push({ path, times: 1, ...fault });
  await HolidayManager.init();
  expect(await names()).toEqual(['kept']);
  await HolidayManager.init();
  expect(await names()).toEqual(['fetched']);
});

test('a run fetches once', async () => {
  await HolidayManager.fetch();
  // A second request would now reject, so "success" proves that none was sent.
  world.faults.push({ path, kind: 'refused' });
  expect(await HolidayManager.fetch()).toBe('success');
});
