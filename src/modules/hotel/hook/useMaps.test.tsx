/*
 * Checks which link the hook opens on each system, and that a name with special characters stays
 * whole within it.
 */
import { renderHook } from '@testing-library/react';
import { Platform } from 'react-native';
import { afterEach, expect, test, vi } from 'vitest';
import { settings } from '@/core/settings';
import { links } from '@/platform/links/links';
import { useMaps } from './useMaps';

/**
 * Kept because the cases overwrite `Platform.OS`, which other tests would otherwise inherit.
 */
const system = Platform.OS;
afterEach(() => {
  Platform.OS = system;
});

/**
 * Unescaped, the "&" would end the value of `q` and the "#" would end the query.
 */
const NAME = 'Rama%209%20%26%20Spa%3F%23';
const ON_THE_WEB = `${settings.hosts.maps}/maps/?q=${NAME}&center=13.7,100.5`;

// On iOS the web link is expected even though opening would succeed, since `geo:` is tried only on
// Android.
test.each([
  ['android', true, `geo:13.7,100.5?q=${NAME}`],
  ['android', false, ON_THE_WEB],
  ['ios', true, ON_THE_WEB],
])('on %s, with a map of its own: %s, the name is one value of the link', async (os, hasMap, link) => {
  const { onOpenMap } = renderHook(() => useMaps({ lat: 13.7, long: 100.5, locationName: 'Rama 9 & Spa?#' })).result
    .current;
  // Set after the hook has run: the system is read at the time of the call.
  Platform.OS = os as typeof system;
  const open = vi.spyOn(links, 'open').mockResolvedValue(hasMap);
  await onOpenMap?.();
  expect(open).toHaveBeenLastCalledWith(link);
});

test('a hotel without a position has no map', () => {
  expect(renderHook(() => useMaps({ locationName: 'Nowhere' })).result.current.onOpenMap).toBeUndefined();
});
