/*
 * Checks what the airline and airport tables answer for known and unknown codes. Both managers are
 * shared by the whole module and nothing here empties them, so the steps of the first test build
 * on each other.
 */
import { expect, it, vi } from 'vitest';
import { session } from '@/core/session';
import { Airline } from '../models/trip/Airline';
import { AirlineManager } from './AirlineManager';
import { AirportManager } from './AirportManager';

const codes = () => AirlineManager.airlines.map(({ code }) => code);

it('keeps every code findable while the list is the newest table', () => {
  expect(AirlineManager.getAirlineByCode('Z4')).toMatchObject({ code: 'Z4', name: 'Z4', colorCode: '#2F97FF' });
  AirlineManager.setAirlines([new Airline({ code: 'Z4', name: 'Orchid', colorCode: 'b8357f' })]);
  // Replaces the list but leaves Z4 in the lookup.
  AirlineManager.setAirlines([new Airline({ code: 'Z5', name: 'Sunrise' })]);
  expect(codes()).toEqual(['Z5']);
  expect(AirlineManager.getAirlineByCode('Z4')).toMatchObject({ name: 'Orchid', colorCode: '#b8357f' });

  // Adds no airline, yet adding rebuilds the list from the lookup, in the order the codes first
  // came.
  AirlineManager.initFromDataMapping(undefined);
  expect(codes()).toEqual(['Z4', 'Z5']);
});

it('names an airport that no reply has described by its code', () => {
  expect(AirportManager.getAirportByCode('NRT')).toMatchObject({
    code: 'NRT',
    name: 'NRT',
    city: { code: 'NRT', name: 'NRT' },
    country: { name: '', code: '', flagIconUrl: '' },
  });
});

// Japanese has no entry here and falls back to English; a plain string serves any locale.
it.each([
  ['th', { th: 'ออร์คิด', en: 'Orchid' }, 'ออร์คิด'],
  ['ja', { th: 'ออร์คิด', en: 'Orchid' }, 'Orchid'],
  ['th', 'Orchid', 'Orchid'],
])('names an airline in %s', (locale, name, shown) => {
  vi.spyOn(session, 'locale', 'get').mockReturnValue(locale);
  expect(new Airline({ name }).name).toBe(shown);
});
