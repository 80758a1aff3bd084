/*
 * Checks when moving the map leads to a search, by feeding the hook invented regions and counting
 * the calls of its callback. The clock is faked, so debouncing and the span of a marker press pass
 * at once.
 */
import { renderHook } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { CM } from '@/common/components/Base/theme/CM';
import { useDerivedHotelMaps } from './useDerivedHotelMaps';

afterEach(() => vi.useRealTimers());

/**
 * Fixes the screen at 400 by 800, since the starting region is worked out from its size.
 */
function openMap() {
  vi.useFakeTimers();
  vi.spyOn(CM, 'screenWidth').mockReturnValue(400);
  vi.spyOn(CM, 'screenHeight').mockReturnValue(800);
  const search = vi.fn();
  const option = { debouncedTime: 200, scaledDiff: 0.5 };
  const map = renderHook(() => useDerivedHotelMaps({ latitude: 0, longitude: 100 }, search, option)).result.current;
  const { latitudeDelta, longitudeDelta } = map.region;
  /** Moves the map by `east` screen widths from the start. */
  const move = (east: number, zoomOut = 1) =>
    map.changeLatLong({
      latitude: 0,
      longitude: 100 + east * longitudeDelta,
      latitudeDelta: latitudeDelta * zoomOut,
      longitudeDelta: longitudeDelta * zoomOut,
    });
  // One second outlasts both the debounce of 200 ms and the 1000 ms for which an action counts.
  // `advanceTimersByTime` returns `vi`, which is truthy, so the count follows.
  const searches = () => vi.advanceTimersByTime(1000) && search.mock.calls.length;
  return { map, move, searches };
}

// The count includes the search at the start, so 1 means that the moves added none. With a
// `scaledDiff` of 0.5, a pan of 0.4 is too short and 0.5 just enough.
test.each([
  ['a short pan', [[0.4]], 1],
  ['a far pan', [[0.5]], 2],
  ['three quick pans', [[1], [2], [3]], 2],
  ['there and back at once', [[3], [0]], 1],
  ['a zoom far out', [[0, 2.1]], 2],
])('searches at the start, and after %s', (_what, moves, count) => {
  const { move, searches } = openMap();
  for (const [east = 0, zoomOut] of moves) move(east, zoomOut);
  expect(searches()).toBe(count);
});

// The press makes 2 the new origin: 2.2 is only 0.2 away, while 0 is 2 away and searches.
test('a move to a marker searches nothing, and the next pan is measured from there', () => {
  const { map, move, searches } = openMap();
  map.setLastAction('marker-press');
  move(2);
  expect(searches()).toBe(1);
  move(2.2);
  expect(searches()).toBe(1);
  move(0);
  expect(searches()).toBe(2);
});
