import { expect, it, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { loseAnswer } from '../../../../../test/loseAnswer';
import { carRental, holdBack } from '../../../../../test/rentCar';
import { CarAPIManager } from '../../api/CarAPIManager';

const { cars, signIn } = await carRental();
const view = () => cars().CarViewBookingStore;
const agree = () => RootStore.default.AlertStore.actions?.at(-1)?.onPress();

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
  await view().setViewBooking('CAR2', 'Other');
  view().timeout('CAR1');
  expect(view()).toMatchObject({ isNotFound: true, bookingStatus: 'Completed', carBooking: { bookingNo: 'CAR3' } });
  expect(view().held('CAR2')).toBeUndefined();
  signIn();
  expect(view().carBooking).toBeNull();
});

it('tells a lost retrieve from a booking that is not there, and asks again', async () => {
  loseAnswer();
  await view().setViewBooking('CAR3', 'Jaidee');
  expect(view()).toMatchObject({ isNotFound: false, isUnanswered: true });
  await view().retry();
  expect(view()).toMatchObject({ isNotFound: false, isUnanswered: false, carBooking: { bookingNo: 'CAR3' } });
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
  interfere();
  await agree();
  expect(view().bookingStatus).toBe(status);
  expect(RootStore.default.AlertStore.header).toBe('error.header');
});

it('a cancelled booking stays so when an older renewal answers late', async () => {
  await view().setViewBooking('CAR1', 'Jaidee');
  const release = holdBack(CarAPIManager, 'CarRetrieve');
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
  loseAnswer();
  await agree();
  expect(view().bookingStatus).toBe('Canceled');
  expect(RootStore.default.AlertStore.header).toBe('alert.carBooking.succ');
});
