/*
 * Checks which booking the view holds, and with what status, when replies come late, get lost or
 * are refused. Bookings are loaded by number and surname, and the tests then renew, time out or
 * cancel them while something interferes. A cancellation takes two steps: cancelBooking raises an
 * alert, and agree presses its last button, so whatever is set up between the two meets the
 * cancellation and not the loading.
 */
import { expect, it, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { loseAnswer } from '../../../../../test/loseAnswer';
import { carRental, holdBack } from '../../../../../test/rentCar';
import { CarAPIManager } from '../../api/CarAPIManager';
import type { CarBookingRecord } from '../../models/retrieve/CarBookingRecord';

const { cars, signIn } = await carRental();
const view = () => cars().CarViewBookingStore;
/**
 * Hands back what the button's handler returns, so that awaiting it waits for the cancellation
 * too.
 */
const agree = () => RootStore.default.AlertStore.actions?.at(-1)?.onPress();

// A URL path resolves dot segments away instead of carrying them as names, so like the empty id
// they count as not found without a request.
it.each(['', '.', '..'])('asks nobody for the booking "%s"', async (id) => {
  const sent = vi.spyOn(globalThis, 'fetch');
  await view().setViewBooking(id, 'Jaidee');
  expect(view().isNotFound).toBe(true);
  expect(sent).not.toHaveBeenCalled();
});

it('holds the newest booking, which stands for no other', async () => {
  const release = holdBack(CarAPIManager, 'CarRetrieve');
  const slow = view().setViewBooking('CAR1', 'Jaidee');
  await view().setViewBooking('CAR3', 'jaidee');
  release();
  await slow;
  // The wrong surname finds nothing, but the booking on show stays. That is why held must be asked
  // by number: it gives nothing for CAR2 while CAR3 is held.
  await view().setViewBooking('CAR2', 'Other');
  expect(view()).toMatchObject({ isNotFound: true, bookingStatus: 'Completed', carBooking: { bookingNo: 'CAR3' } });
  expect(view().held('CAR2')).toBeUndefined();
});

it('keeps the booking on its page when the sign-in ends unasked, and not when the member leaves', async () => {
  const { AuthStore } = RootStore.default;
  signIn();
  await view().setViewBooking('CAR3', 'Jaidee');
  // Without a noted departure the end of the sign-in leaves the booking alone. Once the departure
  // is noted, even asking for the same booking again leaves none.
  AuthStore.setAuthenticated(false);
  expect(view().bookingStatus).toBe('Completed');
  AuthStore.noteDeparture();
  await view().takeBack(['CAR3', 'Jaidee']);
  expect(view().carBooking).toBeNull();
});

// The function in each row runs between loading the booking and its timeout. The paid case answers
// the next retrieve with a completed payment, so it passes only if the state is read afresh before
// cancelling; a state that cannot be read does not stop the cancellation.
it.each([
  ['still waits is cancelled', 'Canceled', () => {}],
  ['cannot be read is cancelled', 'Canceled', () => loseAnswer()],
  [
    'was paid just before is not cancelled',
    'Completed',
    ({ paymentChannel, ...booking }: CarBookingRecord) =>
      vi.spyOn(CarAPIManager, 'CarRetrieve').mockResolvedValueOnce({
        ...booking,
        paymentChannel: { ...paymentChannel, status: 'COMPLETED' },
      }),
  ],
  ['has left the view cancels no other', 'Completed', () => view().setViewBooking('CAR3', 'Jaidee')],
])('when its time to pay is over, a booking that %s', async (_, status, interfere) => {
  await view().setViewBooking('CAR1', 'Jaidee');
  // Kept before the interference, as the last row replaces the held booking and the timeout must
  // still be given the first one.
  const booking = view().carBooking!;
  await interfere(booking);
  await view().timeout(booking);
  expect(view().bookingStatus).toBe(status);
});

it('tells a lost retrieve from a booking that is not there, and asks again', async () => {
  loseAnswer();
  await view().setViewBooking('CAR3', 'Jaidee');
  expect(view()).toMatchObject({ isNotFound: false, isUnanswered: true });
  await view().retry();
  expect(view()).toMatchObject({ isNotFound: false, isUnanswered: false, carBooking: { bookingNo: 'CAR3' } });
  // With the answer lost both times, only the surname decides: "jaidee" matches the held booking
  // despite its case, so that stays on show, while "Other" asks for something not held and remains
  // unanswered.
  for (const [surname, isUnanswered] of [
    ['jaidee', false],
    ['Other', true],
  ] as const) {
    loseAnswer();
    await view().setViewBooking('CAR3', surname);
    expect(view().isUnanswered).toBe(isUnanswered); // what is on show stays there
  }
  await view().setViewBooking('CAR3', 'Other');
  expect(view()).toMatchObject({ isNotFound: true, isUnanswered: false });
});

// Differs from the completed booking above, which stays on show when its answer is lost: a pending
// state may be out of date.
it('does not show a booking as unpaid when its newest state is lost: it may have been paid since', async () => {
  await view().setViewBooking('CAR1', 'Jaidee');
  expect(view().bookingStatus).toBe('Pending');
  loseAnswer();
  await view().setViewBooking('CAR1', 'Jaidee');
  expect(view().isUnanswered).toBe(true);
});

it('cancels the booking that was asked about, whichever is held by then', async () => {
  await view().setViewBooking('CAR2', 'Jaidee');
  view().cancelBooking();
  await view().setViewBooking('CAR3', 'Jaidee');
  await agree();
  expect(view().bookingStatus).toBe('Completed');
  // Loaded again to see that the cancellation did reach CAR2; the completed CAR3 alone would look
  // the same if nothing had been cancelled.
  await view().setViewBooking('CAR2', 'Jaidee');
  expect(view().bookingStatus).toBe('Canceled');
});

it.each([
  ['refused', 'CAR4', 'Ontrip', () => {}],
  [
    'answered by a Wi-Fi login page',
    'CAR3',
    'Completed',
    () => vi.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response('<html>')),
  ],
])('a cancellation that is %s changes nothing', async (_, number, status, interfere) => {
  await view().setViewBooking(number, 'Jaidee');
  view().cancelBooking();
  // Comes after the alert is raised and before it is agreed to, so the login page answers the
  // cancellation request.
  interfere();
  await agree();
  expect(view().bookingStatus).toBe(status);
  expect(RootStore.default.AlertStore.header).toBe('error.header');
});

it('a cancelled booking stays so when an older renewal answers late', async () => {
  await view().setViewBooking('CAR1', 'Jaidee');
  const release = holdBack(CarAPIManager, 'CarRetrieve');
  // Started before the cancellation but answered after it, so its reply must not replace the newer
  // status.
  const renewing = view().renew(view().carBooking!);
  view().cancelBooking();
  await agree();
  release();
  await renewing;
  expect(view().bookingStatus).toBe('Canceled');
});

it('a cancellation whose answer was lost shows as one', async () => {
  await view().setViewBooking('CAR3', 'Jaidee');
  view().cancelBooking();
  // Only the answer is lost here, the cancellation itself took effect. The login page above also
  // gives no usable answer, yet there the booking stands, so a missing answer alone must not
  // decide the outcome.
  loseAnswer();
  await agree();
  expect(view().bookingStatus).toBe('Canceled');
  expect(RootStore.default.AlertStore.header).toBe('alert.carBooking.succ');
});
