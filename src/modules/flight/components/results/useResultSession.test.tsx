/*
 * Opens and closes a result session around a reservation in the cart, then signs a user in and
 * checks that no request names that reservation.
 */
import { renderHook } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { Reservation } from '../../models/booking/Reservation';
import { useResultSession } from './useResultSession';

test.each(['departure', 'return'] as const)(
  'a flight that was priced in a %s list is none of who signs in after the list has closed',
  (leg) => {
    const root = RootStore.create();
    const { CartStore: cart } = root.FlightRootStore;
    const { unmount } = renderHook(() => useResultSession(leg));
    cart.reservation = new Reservation({ id: 'left' });
    unmount();
    // The spy comes after the unmount, so it records only what is asked from then on, and its
    // rejection keeps those requests off the network.
    const ask = vi.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('No connection'));
    root.AuthStore.setAuthenticated(true, 'token');
    expect(ask.mock.calls.filter(([url]) => String(url).includes('left'))).toEqual([]);
  },
);
