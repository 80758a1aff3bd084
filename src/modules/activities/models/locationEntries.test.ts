/*
 * Checks the `detail` texts that `genLocation` builds from a reply, and the address that `mapLink`
 * builds around a place's text. `ActivityDetail` reads the raw replies, with Krabi, Thailand as
 * the town unless a case says otherwise.
 */
import { expect, test } from 'vitest';
import { ActivityDetail } from './ActivityDetail';
import { genLocation, mapLink } from './locationEntries';

const details = (reply: object) =>
  genLocation(new ActivityDetail({ destination: 'Krabi', country: 'Thailand', ...reply })).map(({ detail }) =>
    detail.replaceAll('activity.sub.7day.', ''),
  );
const points = (...list: object[]) => ({ routes: [{ points: list }] });
/**
 * The route without points keeps the town out, which leaves the hours alone; the second entry
 * lacks a closing time and must be dropped.
 */
const open = (...weekDays: string[]) => ({
  ...points(),
  scheduling: { opened: [{ weekDays, openingTime: '09:00', closeTime: '18:00' }, { openingTime: '10:00' }] },
});

// Sunday and Monday are joined by '&', since the week ends on Sunday.
test.each([
  [{}, ['Krabi, Thailand']],
  [points({ order: 1 }), []],
  [points({ order: 2, pointOfInterest: { address: '12 Main Road', city: 'Nan' } }), ['2) 12 Main Road, Nan']],
  [points({ pointOfInterest: { city: 'Nan' } }), ['Nan']],
  [points({ pointOfInterest: { geolocation: { latitude: 1, longitude: 2 } } }), ['-']],
  [open('MONDAY', 'TUESDAY', 'WEDNESDAY'), ['monday - wednesday  09:00 - 18:00']],
  [open('MONDAY', 'WEDNESDAY'), ['monday & wednesday  09:00 - 18:00']],
  [open('SUNDAY', 'MONDAY'), ['sunday & monday  09:00 - 18:00']],
])('the boards of %j', (reply, expected) => {
  expect(details(reply)).toEqual(expected);
});

test('the text of a place cannot change the address of its map', () => {
  const { pathname, search, hash } = new URL(mapLink('../9/1 Soi?x#y', { latitude: 13.7, longitude: 100.5 }));
  expect(pathname + search + hash).toBe('/maps/search/..%2F9%2F1%20Soi%3Fx%23y/@13.7,100.5,15z');
});
