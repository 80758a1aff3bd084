/*
 * Checks what the booking page shows and does as a booking is looked up, refreshed, paid or left
 * to run out. The tests act on the UI store and compare its state; the service side is steered
 * through world, whose faults make named calls fail, and through spies that fix single replies.
 * Several tests start a call without awaiting it and move on, to see that its late result touches
 * nothing.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { rootStore } from '@/core/rootStore';
import { hotelServices } from '../../../../../test/hotelStay';
import { HotelAPIManager } from '../../api/HotelAPIManager';
import { ModelBooking } from '../../models/booking/ModelBooking';
import { ModelBookingStatus } from '../../models/retrieve/ModelBookingStatus';

const { world } = await hotelServices();
const view = () => rootStore().HotelRootStore.HotelRetrieveBookingUIStore;
afterEach(() => void vi.useRealTimers());

it.each([
  ['hotel1', 'Pending', 'WaitingforPayment', undefined, false],
  ['HOTEL2', 'Completed', 'Confirm', true, false],
  ['HOTEL3', 'Upcoming', 'Upcoming', true, false],
  ['HOTEL4', 'Passed', 'Passed', true, true],
  ['HOTEL5', 'Canceled', 'CanceledPaymentExpire', false, true],
  ['HOTEL6', 'Pending', 'ConfirmSomeRoom', true, false],
])('shows %s as %s', async (number, bookingStatus, booingStatusDetail, isPAID, isDimmed) => {
  // Lower case and a space before the name still find the booking.
  expect(await view().fetchRetrieveBooking(number, ' jaidee')).toBe(true);
  expect(view()).toMatchObject({ bookingStatus, booingStatusDetail, isPAID, isDimmed });
});

it.each([
  [9, 'Upcoming', false],
  [12, 'Upcoming', true],
  [15, 'Passed', false],
])('in %d days, a stay of three nights that begins in ten is %s', async (days, bookingStatus, isUnderWay) => {
  await view().fetchRetrieveBooking('HOTEL2', 'JAIDEE'); // the samples are made on the first call
  // Only Date is faked, so timers still run. The stay lasts from day 10 to day 13: day 9 is before
  // it, 12 within it and 15 after it.
  vi.useFakeTimers({ now: Date.now() + days * 86_400_000, toFake: ['Date'] });
  await view().fetchRetrieveBooking('HOTEL2', 'JAIDEE');
  expect(view()).toMatchObject({ bookingStatus, isUnderWay });
});

it('lets only an unpaid booking run out, and not the next one with it', async () => {
  await view().fetchRetrieveBooking('HOTEL6', 'JAIDEE');
  await view().setTimerExpired();
  expect(view().isExpired).toBe(false);
  // Not awaited, so HOTEL1 is fetched while the expiry for HOTEL6 is still running.
  const late = view().setTimerExpired();
  await view().fetchRetrieveBooking('HOTEL1', 'JAIDEE');
  await late;
  expect(view().isExpired).toBe(false);
  // The reading at the end of the time is lost, yet the unpaid booking is shown as cancelled.
  world.faults.push({ path: 'getBookingDetail', kind: 'cut', times: 1 });
  await view().setTimerExpired();
  expect(view()).toMatchObject({ bookingStatus: 'Canceled', isPAID: false });
  await view().renew(); // the service still waits
  expect(view().bookingStatus).toBe('Canceled');
});

it('does not show a stay as cancelled that was paid for as its time ran out', async () => {
  await view().fetchRetrieveBooking('HOTEL2', 'JAIDEE');
  const paid = view().store.HotelBooking;
  await view().fetchRetrieveBooking('HOTEL1', 'JAIDEE');
  // One reading gives the paid booking of HOTEL2, as if the payment for HOTEL1 had arrived just in
  // time.
  vi.spyOn(HotelAPIManager, 'getBookingDetail').mockResolvedValueOnce(paid);
  await view().setTimerExpired();
  expect(view()).toMatchObject({ bookingStatus: 'Completed', isPAID: true });
});

it('never holds one booking under the number of another', async () => {
  await view().fetchRetrieveBooking('HOTEL2', 'JAIDEE');
  expect([view().isAbout('hotel2', 'Jaidee'), view().isAbout('HOTEL1', 'JAIDEE')]).toEqual([true, false]);
  expect(await view().fetchRetrieveBooking('HOTEL1', 'SUKSAN')).toBe(false);
  // The name does not match, and the booking held before is not left on show.
  expect([view().status, view().store.isReady]).toEqual(['error', false]);

  const late = view().fetchRetrieveBooking('HOTEL1', 'JAIDEE');
  view().clear();
  expect([await late, view().status, view().store.isReady]).toEqual([false, 'idle', false]);
});

it('keeps the booking on show when its refresh is lost, but not when the service has it no more', async () => {
  await view().fetchRetrieveBooking('HOTEL2', 'JAIDEE');
  const refresh = async (kind: 'cut' | 'refused') => {
    world.faults.push({ path: 'getBookingDetail', kind, status: 404, times: 1 });
    await view().refetchRetrieveBooking();
    return [view().status, view().isReFetchLoading, view().isUnanswered];
  };
  // A cut call brings no answer, so the booking stays and isUnanswered is true; a 404 is an
  // answer, so the booking goes.
  expect(await refresh('cut')).toEqual(['success', false, true]);
  expect(await refresh('refused')).toEqual(['error', false, false]);

  // One that has just been paid for must not be shown as it was before.
  world.faults.push({ path: 'getBookingDetail', kind: 'cut', times: 1 });
  await view().fetchRetrieveBooking('HOTEL2', 'JAIDEE', true);
  expect(view().status).toBe('error');
});

it.each([
  ['never answers', 'CANCELLED', undefined, [0, 2, 6, 14, 30, 62, 126], true],
  ['answers', 'PARTIAL_CANCEL', undefined, [0, 2], true],
  ['is slower than the traveller', 'WAITING_CONFIRM', 7, [0, 2, 6], false],
])('waits for a hotel that %s', async (_name, status, leftAfter, seconds, isRead) => {
  vi.useFakeTimers({ now: 0 });
  const asked: number[] = [];
  vi.spyOn(HotelAPIManager, 'getBookingDetail').mockResolvedValue(new ModelBooking());
  vi.spyOn(HotelAPIManager, 'getBookingStatus').mockImplementation(async () => {
    // push returns the new length, so only the first asking fails; the wait goes on after it.
    if (asked.push(Date.now() / 1000) === 1) throw new Error('cut off');
    return new ModelBookingStatus({ data: { status } });
  });
  // Second 7 lies between the askings at 6 and 14, so the one at 14 is not made.
  if (leftAfter) setTimeout(view().clear, leftAfter * 1000);
  const read = view().fetchRetrieveBooking('WH1', 'JAIDEE', true);
  // The gaps double from 2 to 64 seconds, which puts the seventh asking at 126. A further gap of
  // 128 would end at 254, so 300 seconds are enough to show that no eighth comes.
  await vi.advanceTimersByTimeAsync(300_000);
  expect([asked, await read]).toEqual([seconds, isRead]);
});

it('opens the payment once for two presses, and says when there is none', async () => {
  const onPayment = vi.fn();
  await view().fetchRetrieveBooking('HOTEL1', 'JAIDEE');
  await Promise.all([view().payNow(onPayment), view().payNow(onPayment)]);
  world.faults.push({ path: 'createPayment', kind: 'refused' });
  await view().payNow(onPayment);
  // Once covers all three presses: the second of the pair and the refused one open nothing.
  expect(onPayment).toHaveBeenCalledExactlyOnceWith(view().bookingHeader.paymentIdRef);
  expect(rootStore().AlertStore.header).toBe('alert.hotel.payment.navigate.header');
});

it('shows a booking as paid, and complains of nothing, when another app has paid for it', async () => {
  const onPayment = vi.fn();
  await view().fetchRetrieveBooking('HOTEL1', 'JAIDEE');
  const { paymentIdRef } = view().bookingHeader;
  const payAnew = async () => {
    vi.spyOn(HotelAPIManager, 'createPayment').mockResolvedValueOnce('PAY-ANEW');
    await view().payNow(onPayment);
  };
  await payAnew();
  world.paymentOrders.pay(world.paymentOrders.find(paymentIdRef)!, 'THAIQR');
  // The service has not heard of it.
  vi.spyOn(HotelAPIManager, 'getPreBooking').mockResolvedValueOnce(view().store.HotelBooking);
  await payAnew();
  // On the second press a new payment could be had, but the one that is already paid is opened
  // instead.
  expect(onPayment.mock.calls).toEqual([['PAY-ANEW'], [paymentIdRef]]);

  // Without this the two earlier calls would fail the check below.
  onPayment.mockClear();
  await view().payNow(onPayment);
  expect(onPayment).not.toHaveBeenCalled();
  expect([view().isPAID, rootStore().AlertStore.visible]).toEqual([true, false]);
});

it('reads no other booking again for a payment whose page was left', async () => {
  await view().fetchRetrieveBooking('HOTEL1', 'JAIDEE');
  world.faults.push({ path: 'createPayment', kind: 'refused', times: 1 });
  const paying = view().payNow(vi.fn());
  view().clear();
  // A reading that never ends keeps HOTEL2 loading while the refused payment settles; a second
  // call would come from the page that was left.
  vi.spyOn(HotelAPIManager, 'getBookingDetail').mockReturnValueOnce(new Promise(() => {})); // the next page's
  void view().fetchRetrieveBooking('HOTEL2', 'JAIDEE');
  await paying;
  expect(HotelAPIManager.getBookingDetail).toHaveBeenCalledOnce();
});
