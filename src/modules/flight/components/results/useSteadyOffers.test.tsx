/*
 * Checks first the pure merge of a shown and a newer list, then the hook that decides when to
 * merge and when to take the newer list whole. Offers are written as strings with one letter for
 * each booking key, so an expected order can be read directly. The hook's cases differ in what
 * holds the list back: a finger, the scroll offset, or a change that has not been drawn yet.
 */
import { act, renderHook } from '@testing-library/react';
import { expect, it, test, vi } from 'vitest';
import * as LongList from '@/platform/views/LongList';
import { SearchResult } from '../../models/results/SearchResult';
import { keepUntil, useSteadyOffers } from './useSteadyOffers';

const list = (keys: string) => [...keys].map((bookingKey) => new SearchResult({ bookingKey }));
const keys = (offers: readonly SearchResult[]) => offers.map(({ bookingKey }) => bookingKey).join('');

// In the first row `last` is 1, so b and d are kept; a and c are dropped when d is met in the
// newer list, and e, f and g follow. In the last row b is kept but never met, so nothing is
// dropped and a, c and d all go below it.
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
  // No handle is set here, which counts as being at the start, so the finger alone holds 0 and c
  // back.
  result.current.touches.onTouchStart();
  rerender(list('0abcde'));
  expect(drawn()).toBe('abde');
  result.current.touches.onTouchEnd();
  expect(drawn()).toBe('0abcde');
});

it('grows only below what is drawn while it is scrolled, and catches up at its start', () => {
  const { result, rerender } = renderHook((offers) => useSteadyOffers(offers), { initialProps: list('bdf') });
  let offset = 900;
  // The handle reads `offset` at each call, so the assignment further down moves the list without
  // a new handle.
  result.current.list.current = { offset: () => offset, lastDrawn: () => 1, scrollToTop: () => {} };
  rerender(list('abcdefg'));
  expect(keys(result.current.drawn)).toBe('bdefg');
  offset = 0;
  act(result.current.onStartReached);
  expect(keys(result.current.drawn)).toBe('abcdefg');
});

it('gives up a newer list that is still being drawn when a finger comes down', () => {
  const slices: (() => void)[] = [];
  vi.spyOn(LongList, 'changeRows').mockImplementation((change) => void slices.push(change));
  const { result, rerender } = renderHook((offers) => useSteadyOffers(offers), { initialProps: list('bd') });
  rerender(list('abde'));
  // Both changes and the touch fall into one batch, and the last state set wins: the touch sets
  // "bd" again over "abde".
  act(() => {
    for (const change of slices.splice(0)) change(); // asked for, not yet on the screen
    result.current.touches.onTouchStart();
  });
  expect(keys(result.current.drawn)).toBe('bd');
  // The touch also asked for a merge with what was on the screen, which adds only e, below d.
  act(() => slices.pop()?.());
  expect(keys(result.current.drawn)).toBe('bde');
});
