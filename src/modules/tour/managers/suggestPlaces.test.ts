/*
 * Checks how `suggestPlaces` tells an empty result from a missing answer, by spying on the network
 * call beneath it.
 */
import { expect, test, vi } from 'vitest';
import { APIManager } from '@/core/network/APIManager';
import { APIResponse } from '@/core/network/APIResponse';
import { suggestPlaces } from './suggestPlaces';

test('two letters are not sent, and only a refusal means that there is no such place', async () => {
  const fetch = vi.spyOn(APIManager, 'fetch');
  expect(await suggestPlaces('ja')).toEqual([]);
  expect(fetch).not.toHaveBeenCalled();
  // Each rejection serves one call, so it must be queued right before the call it is meant for.
  fetch.mockRejectedValueOnce(new APIResponse('', false, 404));
  expect(await suggestPlaces('jap')).toEqual([]);
  fetch.mockRejectedValueOnce(new APIResponse('offline'));
  expect(await suggestPlaces('jap')).toBeUndefined();
});
