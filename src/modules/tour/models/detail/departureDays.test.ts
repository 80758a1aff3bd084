/*
 * Checks what `departureDays` shows on a day, and which period gets a day that two of them share.
 */
import { expect, test } from 'vitest';
import { departureDays } from './departureDays';
import { TourPeriod } from './TourPeriod';

/**
 * "N" stands for a period with seats, as `TourPeriod` takes other texts for full. `more` is spread
 * last, so a case can override it.
 */
const period = (more: object) => new TourPeriod({ periodID: '1', dateFrom: '2027-03-05', full: 'N', ...more });

test.each([
  ['the price with the flight, less the discount', { price_1ATwin_HT: 25900, dcUpdatePrice: 1000 }, '24,900'],
  ['the price without, where no flight is sold', { price_1ATwin_NT: 9900, dcUpdatePrice: 1000 }, '8,900'],
  ['the whole price, when the discount would leave nothing', { price_1ATwin_HT: 900, dcUpdatePrice: 900 }, '900'],
  ['no price, when no twin room is sold', { dcUpdatePrice: 1000 }, ''],
  ['that it is full, unless seats are said to be left', { price_1ATwin_HT: 900, full: 'W' }, 'Full'],
])('a day shows %s', (_name, more, text) => {
  expect(departureDays([period(more)], 'Full')['03-05-2027']?.text).toBe(text);
});

test('a day belongs to the first period that leaves on it, west of Greenwich too', () => {
  // Midnight UTC on 5 March is still 4 March here, so a date read as UTC would land under the
  // wrong key.
  process.env.TZ = 'America/Los_Angeles';
  const days = departureDays([period({}), period({ periodID: '2' })], 'Full');
  expect(days).toEqual({ '03-05-2027': expect.objectContaining({ periodID: '1' }) });
});
