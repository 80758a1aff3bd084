/*
 * Follows one lookup through failure, retry and success, with the API's two answers queued in
 * advance.
 */
import { act, renderHook } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { HotelAPIManager } from '../managers/HotelAPIManager';
import { readPlace } from '../models/search/HotelPlace';
import { usePlaceLookup } from './usePlaceLookup';

test('a lookup that was lost has not found nothing, and can be tried again', async () => {
  vi.useFakeTimers();
  vi.spyOn(HotelAPIManager, 'getAutocomplete')
    .mockRejectedValueOnce(new Error('lost'))
    .mockResolvedValueOnce([readPlace({ id: 'krabi' })]);
  const { result } = renderHook(() => usePlaceLookup('krabi'));
  // Passes the 500 ms of rest that apply when none are configured; the async form also lets the
  // promises settle.
  const answer = () => act(() => vi.advanceTimersByTimeAsync(500));
  await answer();
  expect(result.current).toMatchObject({ hasFailed: true, places: [] });
  act(result.current.tryAgain);
  // Trying again clears the old result at once, so the failure vanishes before the second answer
  // comes.
  expect(result.current).toMatchObject({ hasFailed: false, isAnswered: false });
  await answer();
  expect(result.current).toMatchObject({ hasFailed: false, isAnswered: true, places: [{ id: 'krabi' }] });
  vi.useRealTimers();
});
