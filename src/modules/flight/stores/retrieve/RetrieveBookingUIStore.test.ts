/*
 * Runs the booking view store against test services that start once for all tests, while each test
 * gets a new root store. A test queues a fault in `world.faults` just before the request it is
 * meant to hit, then checks the flags and the booking that the store exposes. The later cases
 * depend on overlapping requests, so where a promise is awaited matters as much as what is called.
 */
import { beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import type { Navigation } from '@/core/navigation/Navigation';
import type { PaymentMainParams } from '@/modules/payment/routes';
import { startServices } from '../../../../../test/services';
import { FlightPaymentManager } from '../../managers/FlightPaymentManager';
import { Reservation } from '../../models/booking/Reservation';
import { bookedPrices } from '../booking/bookedPrices';
import type { RetrieveBookingUIStore } from './RetrieveBookingUIStore';

const { world } = await startServices();
let root: RootStore;
let store: RetrieveBookingUIStore;

beforeAll(() => ConfigurationManager.fetch());
beforeEach(() => {
  vi.stubEnv('TZ', 'Asia/Bangkok'); // the samples count their days from there
  // The array outlives each test, so a fault left unused would strike a request of the next one.
  world.faults.length = 0;
  root = RootStore.create();
  store = root.FlightRootStore.RetrieveBookingUIStore;
});
/**
 * Call this before the first request, since the spy records only from then on. The returned
 * function reads the calls when invoked and keeps the retrieve requests alone.
 */
const asked = () => {
  const { calls } = vi.spyOn(globalThis, 'fetch').mock;
  return () => calls.map(([url]) => new URL(String(url))).filter(({ pathname }) => pathname.endsWith('/retrieve'));
};
/**
 * With `times: 1` a single request is held back, so one sent right after it can overtake it.
 */
const slow = () => world.faults.push({ path: 'flightBooking', kind: 'slow', ms: 60, times: 1 });

it('finds a booking by number and surname, and again by its id', async () => {
  const calls = asked();
  expect(await store.fetchRetrieveBooking('demo6', 'jaidee')).toBe(true);
  expect(store).toMatchObject({ bookingNumber: 'DEMO6', isLoading: false, bookingStatus: 'Upcoming', diffInDay: 6 });
  const [there, back] = store.reservation!.journeys;
  // Facilities are loaded before the fetch resolves, so no further waiting is needed here.
  for (const journey of [there, back])
    expect(journey?.splittedFlight.facility?.baggage.byPassenger.adult).not.toEqual([]);

  // The view takes its number from the answer but its surname from the arguments. The refresh
  // therefore sends DEMO6, an empty surname and the id.
  await store.fetchRetrieveBooking('', '', store.flightBooking!.uuid);
  await store.refetchRetrieveBooking();
  expect(store).toMatchObject({ bookingNumber: 'DEMO6', isReFetchLoading: false, isError: false });
  expect(calls().map(({ search }) => search)).toEqual([
    '?flightBookingKey=demo6&passengerLastname=jaidee',
    `?flightBookingKey=&passengerLastname=&id=${store.uuid}`,
    `?flightBookingKey=DEMO6&passengerLastname=&id=${store.uuid}`,
  ]);
});

it('costs the same each time it is read, as much as its payment', async () => {
  await store.fetchRetrieveBooking('DEMO5', 'Jaidee');
  const { payment } = store.flightBooking!;
  // The second pass prices the booking that the refresh brought, so a total that grew with each
  // reading or fetch would fail.
  for (const _read of ['first', 'second']) {
    expect(bookedPrices(store.reservation!).totalPrice).toBe(world.paymentOrders.find(payment.SBPPaymentRef!)?.amount);
    await store.refetchRetrieveBooking();
  }
  expect(store.showButtonViewReceipt).toBe(true);
});

it('shows nothing when there is no such booking, and keeps what it shows when a refresh fails', async () => {
  expect(await store.fetchRetrieveBooking('DEMO1', 'Other')).toBe(false);
  expect(store).toMatchObject({ flightBooking: undefined, isLoading: false, isError: true, bookingStatus: undefined });
  await store.fetchRetrieveBooking('DEMO1', 'Jaidee');
  // Queued after the first fetch, so only the refresh fails; the held booking still yields Pending
  // beside the error flag.
  world.faults.push({ path: 'flightBooking', kind: 'refused', times: 1 });
  await store.refetchRetrieveBooking();
  expect(store).toMatchObject({ bookingStatus: 'Pending', isError: true, isReFetchLoading: false });
});

it('does not show an answer that comes after the view has closed, or after a newer question', async () => {
  await store.fetchRetrieveBooking('DEMO1', 'Jaidee');
  slow();
  // Not awaited, because `clear` has to run while the request is under way. `isLoading` is then
  // true from the clearing, and the late answer changes no flag.
  const late = store.refetchRetrieveBooking();
  store.clear();
  await late;
  expect(store).toMatchObject({ flightBooking: undefined, isLoading: true });

  slow();
  // The delay falls on DEMO1, so DEMO4 answers first. The outdated request resolves to false
  // instead of raising the error flag.
  const first = store.fetchRetrieveBooking('DEMO1', 'Jaidee');
  expect(await store.fetchRetrieveBooking('DEMO4', 'Jaidee')).toBe(true);
  expect(await first).toBe(false);
  expect(store).toMatchObject({ bookingNumber: 'DEMO4', isError: false });
});

it('leaves a booking in progress alone, in the view and in a payment that a link opens', async () => {
  const { CartStore } = root.FlightRootStore;
  CartStore.reservation = new Reservation({ id: 'mine', totalAmount: 1000 });
  const navigate = vi.fn();
  DeeplinkManager.navigation = { navigate, getState: () => undefined } as unknown as Navigation;
  await store.fetchRetrieveBooking('DEMO1', 'Jaidee');
  const { uuid, payment } = store.flightBooking!;
  const { amount } = world.paymentOrders.find(payment.SBPPaymentRef!)!;

  await FlightPaymentManager.getToPayment({});
  await FlightPaymentManager.getToPayment({ id: 'unknown' });
  expect(navigate).not.toHaveBeenCalled();
  // The cut request leads to the booking view; the same call then reaches payment, as the fault is
  // used up.
  world.faults.push({ path: 'flightBooking', kind: 'cut', times: 1 });
  await FlightPaymentManager.getToPayment({ id: uuid });
  expect(navigate).toHaveBeenLastCalledWith('FlightRetrieveBooking', { id: uuid });
  await FlightPaymentManager.getToPayment({ id: uuid });
  const [, { params }] = navigate.mock.lastCall as [string, { params: PaymentMainParams }];
  expect(params).toMatchObject({ payment_ref: payment.SBPPaymentRef, totalAmount: amount, mail: 'demo@example.com' });
  expect(params.steps).toMatchObject({ currentStep: 2, steps: { length: 3 } });
  store.clear();
  // The cart still holds its own booking and its total of 1000, not the amount of DEMO1.
  expect([CartStore.reservation.id, CartStore.totalPrice, root.AppStore.loading]).toEqual(['mine', 1000, false]);
});
