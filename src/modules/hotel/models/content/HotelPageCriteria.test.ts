/*
 * Checks which search a hotel page starts with, given an optional search id and whatever a link
 * brings. Each row of the table holds a name, the two inputs and the expected criteria, always for
 * hotel `A`.
 */
import { expect, test } from 'vitest';
import { HotelDefaultValueManager } from '../../managers/HotelDefaultValueManager';
import { pageCriteria } from './HotelPageCriteria';

/**
 * Taken from the manager itself, so the rows do not depend on what the usual stay is.
 */
const usual = HotelDefaultValueManager.defaultSearch('A');
const days = { checkIn: '2030-05-01', checkOut: '2030-05-03' };
const blank = { hotelId: 'A', numberOfRoom: 0, numberOfAdults: 0, numberOfChildren: 0, ages: [], languageCode: '' };

// In the longest row the foreign hotel, the search id and the price are ignored, while `-1` and
// the age `x` drop out because they are not plain digits.
test.each([
  ['a favourite leaves the stay to its search', 's', undefined, { ...blank, searchId: 's' }],
  ['a link without a stay takes the usual one', undefined, { title: 'Sea View' }, usual],
  ['days alone are sent alone', undefined, days, { hotelId: 'A', ...days }],
  ['with a search, the usual stay fills the gaps', 's', days, { ...usual, ...days, searchId: 's' }],
  [
    'a link gives nothing but a stay',
    undefined,
    {
      ...days,
      hotelId: 'B',
      searchId: 'x',
      price: '1',
      numberOfRoom: '2',
      numberOfAdults: '-1',
      ages: ['5', { age: '7' }, 'x'],
    },
    { hotelId: 'A', ...days, numberOfRoom: 2, ages: [{ age: 5 }, { age: 7 }] },
  ],
  ['what is no day is left out', undefined, { checkIn: 'tomorrow', checkOut: ['2030-05-03'] }, usual],
])('%s', (_name, searchId, given, expected) => {
  // `toEqual` ignores keys that are undefined, which is why the expected values can leave out an
  // absent `searchId` or the blank days.
  expect(pageCriteria('A', searchId, given)).toEqual(expected);
});
