/*
 * Feeds configuration texts to the defaults and checks what comes out when a value is missing,
 * zero, malformed or out of range.
 */
import { expect, test, vi } from 'vitest';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { scoreConvert } from '../models/scoreConvert';
import { HotelDefaultValueManager as defaults } from './HotelDefaultValueManager';

const configure = (values: Record<string, string | undefined>) =>
  vi.spyOn(ConfigurationManager, 'get').mockImplementation((key) => values[key]);

test.each([
  ['0', '14', '2030-01-11', '2030-01-15'], // 0 counts as not configured
  ['20', undefined, '2030-01-21', '2030-01-22'],
  ['1893456000000', '4000000', '2030-01-11', '2030-01-12'], // neither leads to a day that can be written
])('the usual stay, configured from day %s to %s', (start, end, checkIn, checkOut) => {
  // Just `Date` is faked, at 23:00, so the days must be counted from the calendar day. In the
  // second row day 20 is 21 January; the usual end, day 11, would be the 12th, so the stay ends a
  // day after its start.
  vi.useFakeTimers({ now: new Date(2030, 0, 1, 23), toFake: ['Date'] });
  configure({ 'hotel.date.start': start, 'hotel.date.end': end, 'hotel.search.default.rooms': '3' });
  // Three rooms raise the usual two adults to three.
  expect(defaults.defaultSearch('h1')).toMatchObject({ checkIn, checkOut, numberOfAdults: 3 });
  vi.useRealTimers();
});

test('configured rules replace those of a booking, but follow those of a room', () => {
  const rules = JSON.stringify({ eqOnly: [{ key: 'a', type: 'alert' }, { key: 'b' }, { type: 'alert' }, null] });
  const builtIn = defaults.tagsConfigInit.eqOnly;
  configure({ 'hotel.retrieve.tags.config': rules, 'hotel.tags.config': rules });
  // Entries without a key are dropped from both results; the room rules also leave out `b`, which
  // has no type.
  expect(defaults.tagsConfig.retrieve).toMatchObject({ eqOnly: [{ key: 'a' }, { key: 'b' }], startsWithOnly: [] });
  expect(defaults.tagsConfigInit.eqOnly).toEqual([...builtIn, { key: 'a', type: 'alert' }]);
});

// Broken JSON, an object and an empty text fall back to the built-in bands, while an empty array
// is a valid setting without labels. A score of 0 gets no label even from a band that starts at 0.
test.each([
  [3.99, '{broken', undefined],
  [4, '{}', 'hotel.score.fairly.good'],
  [8, '', 'hotel.score.good'],
  [12, '', 'hotel.score.very.good'],
  [9, '[]', undefined],
  [0, '[{"score":0,"key":"any"}]', undefined],
])('a score of %d under the bands %j', (score, bands, scoreKey) => {
  configure({ 'hotel.score.config': bands });
  expect(scoreConvert(score)).toEqual(scoreKey ? { score, scoreKey } : {});
});
