import { act, renderHook } from '@testing-library/react';
import { expect, it, test, vi } from 'vitest';
import { SearchResult } from '../../models/SearchResult';
import { keepUntil, useSteadyOffers } from './useSteadyOffers';

const list = (keys: string) => [...keys].map((bookingKey) => new SearchResult({ bookingKey }));
const keys = (offers: readonly SearchResult[]) => offers.map(({ bookingKey }) => bookingKey).join('');

test.each([
  ['new offers before and in the part that is read wait', 'bdf', 1, 'abcdefg', 'bdefg'],
  ['nothing is read further down', 'bdf', 9, 'abcdefgh', 'bdfgh'],
  ['an offer that moved down does not stand twice', 'bdf', 1, 'adbcf', 'bdcf'],
  ['an offer that is gone stays while it is read', 'bdf', 0, 'acd', 'bacd'],
])('%s', (_name, shown, last, newest, expected) => {
  expect(keys(keepUntil(last, list(shown), list(newest)))).toBe(expected);
});

it('leaves the list alone under a finger, and catches up when it is lifted', () => {
  vi.useFakeTimers();
  const { result, rerender } = renderHook((offers) => useSteadyOffers(offers), { initialProps: list('bd') });
  const drawn = () => {
    act(() => vi.advanceTimersByTime(500));
    return keys(result.current.drawn);
  };
  expect(drawn()).toBe('bd');
  rerender(list('abd'));
  expect(drawn()).toBe('abd');
  result.current.touches.onTouchStart();
  rerender(list('0abcde'));
  expect(drawn()).toBe('abde');
  result.current.touches.onTouchEnd();
  expect(drawn()).toBe('0abcde');
});

it('draws a long list by and by', () => {
  vi.useFakeTimers();
  const offers = Array.from({ length: 2000 }, (_, n) => new SearchResult({ bookingKey: `${n}` }));
  const { result } = renderHook(() => useSteadyOffers(offers));
  const lengths = new Set<number>();
  for (let step = 0; step < 30; step++) {
    lengths.add(result.current.drawn.length);
    act(() => vi.advanceTimersByTime(20));
  }
  expect(Math.min(...lengths)).toBe(1);
  expect(lengths.size).toBeGreaterThan(5);
  expect(result.current.drawn).toBe(offers);
});
