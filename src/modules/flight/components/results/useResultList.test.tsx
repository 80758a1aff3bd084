/*
 * Feeds offers into a result store under fake timers and counts the renders, to hold the hook to
 * its pause while a search runs and to a prompt last update when it ends.
 */
import { act, renderHook } from '@testing-library/react';
import { runInAction } from 'mobx';
import { expect, it, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { SearchResult } from '../../models/results/SearchResult';
import { useResultList } from './useResultList';

it('follows a running search at most twice a second, and its end at once', () => {
  vi.useFakeTimers();
  const { FlightSearchResultStore: results, FlightFilterStore: filter } = RootStore.create().FlightRootStore;
  let drawn = 0;
  const { result } = renderHook(() => {
    drawn++;
    return useResultList('departure', filter.appliedKey('departure'));
  });
  const receive = (flags: object = {}) =>
    act(() =>
      runInAction(() => {
        const offers = [...results.departureFlightSearchResults, new SearchResult()];
        Object.assign(results, { departureFlightSearchResults: offers, departureIsReady: true, ...flags });
      }),
    );
  // Lets the pause that began with the list shown on mounting run out, so that the first offer
  // appears without a wait.
  act(() => vi.advanceTimersByTime(1000));
  receive({ departureIsLoading: true });
  expect(result.current).toMatchObject({ found: 1, isLoading: true, isReady: true });
  const before = drawn;
  // Twenty offers in 2000 ms with a pause of 500 ms leave room for four redraws, at 500, 1000,
  // 1500 and 2000 ms.
  for (let n = 0; n < 20; n++) {
    receive();
    act(() => vi.advanceTimersByTime(100));
  }
  expect(drawn - before).toBeLessThanOrEqual(4);
  act(() => vi.advanceTimersByTime(500));
  expect(result.current.offers).toHaveLength(21);
  receive();
  receive(); // this one comes in the middle of a pause
  // The end of loading cuts the pause short: 21 offers and these three make 24 although the clock
  // has not moved.
  receive({ departureIsLoading: false });
  expect(result.current).toMatchObject({ found: 24, isLoading: false });
});
