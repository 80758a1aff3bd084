/*
 * Checks that each view shows only its own booking, although all of them share one store that
 * holds a single booking at a time. A context stands in for the navigator's focus, so views can be
 * stacked and closed without navigation.
 */
import { render, waitFor } from '@testing-library/react';
import { observer } from 'mobx-react-lite';
import { createContext, use } from 'react';
import { beforeEach, expect, it, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { rootStore } from '@/core/rootStore';
import { HotelAPIManager } from '../api/HotelAPIManager';
import { ModelBooking } from '../models/booking/ModelBooking';
import { type RetrieveParams, useRetrievedBooking } from './useRetrievedBooking';

/**
 * The mock below reads it only when a view is drawn, by which time it exists.
 */
const Focus = createContext(true);
vi.mock('@react-navigation/native', () => ({ useIsFocused: () => use(Focus) }));
vi.mock('@/common/functions/hook/useStores', () => ({ useStores: () => rootStore() }));

const store = () => rootStore().HotelRootStore.HotelRetrieveBookingUIStore;
/**
 * Must be an observer, to be drawn again when the store's booking changes; "-" stands for anything
 * but success.
 */
const View = observer(function View(params: RetrieveParams) {
  return useRetrievedBooking(params) === 'success' ? store().bookingHeader.orderIdRef : '-';
});
/** Views above one another: the last has the focus. */
const stack = (...views: RetrieveParams[]) =>
  views.map((params, place) => (
    <Focus key={String(place)} value={place === views.length - 1}>
      <View {...params} />
    </Focus>
  ));

// A new store for each test, and an API that answers with the very order that was asked for.
beforeEach(() => {
  RootStore.create();
  vi.spyOn(HotelAPIManager, 'getBookingDetail').mockImplementation(
    async (orderIdRef) => new ModelBooking({ data: { bookingHeader: { orderIdRef } } }),
  );
});

// `reads` includes the one that puts A in the store: A is reused, B needs a second read, and
// `doNotFetch` prevents that read, so nothing is shown.
it.each([
  [{ orderIdRef: 'A' }, 'A', 1],
  [{ orderIdRef: 'B' }, 'B', 2],
  [{ orderIdRef: 'B', doNotFetch: true }, '-', 1],
])('with A in the store, %j shows %s', async (params, shown, reads) => {
  await store().fetchRetrieveBooking('A', '');
  const { container } = render(stack(params));
  await waitFor(() => expect(container.textContent).toBe(shown));
  expect(HotelAPIManager.getBookingDetail).toHaveBeenCalledTimes(reads);
});

// With B on top the store holds B, so the lower view shows "-". The lower view keeps its key when
// the upper one goes, so it stays mounted and merely gains the focus, which must bring A back.
it.each([
  ['B', '-B'],
  ['A', 'AA'],
])('loads its booking again when a view of %s above it has closed', async (orderIdRef, both) => {
  const { container, rerender } = render(stack({ orderIdRef: 'A' }, { orderIdRef }));
  await waitFor(() => expect(container.textContent).toBe(both));
  rerender(stack({ orderIdRef: 'A' }));
  await waitFor(() => expect(container.textContent).toBe('A'));
});
