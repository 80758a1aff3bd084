/*
 * Runs the app's own hotel client code against the sandbox services, from prebooking a rate to
 * paying for it. The tests share one world and run in order: the first prices a stay as a guest,
 * and the later ones sign a member in. They check that the price comes from the token and that
 * saving again neither doubles a payment nor spends points twice.
 */
import { when } from 'mobx';
import { expect, it, vi } from 'vitest';
import { HotelAPIManager } from '@/modules/hotel/api/HotelAPIManager';
import { bookingRecord } from '@/modules/hotel/models/rooms/bookingRecord';
import { hotelServices } from '../../../test/hotelStay';
import { paymentStatus } from '../../payment/paymentOrders.ts';
import { hotels } from '../catalogue.ts';
import { usualStay } from '../stay.ts';

// The app's pauses resolve at once, so the tests need not wait for them.
vi.mock('@/core/state/pause', () => ({ pause: async () => {} }));

const { world, signIn, reserve, confirm } = await hotelServices();

it('prices a prebooking by its token, which holds for one stay and one kind of traveller', async () => {
  const [offer] = reserve().lines;
  const { sellingBaseEncode, sellingEncode, memberEncode } = world.hotelPrices.issue(offer!);
  const { checkIn, checkOut } = offer!.stay;
  // The counts are strings because the service compares them as text with the stay. The basePrice
  // of 1 has no effect: the booking still comes to 3200, the price behind the token.
  const line = {
    itemId: offer!.rate.itemId,
    checkIn,
    checkOut,
    currency: 'THB',
    basePrice: '1',
    agesOfChildren: [],
    numberOfAdults: '2',
    numberOfChildren: '0',
    numberOfRoom: '1',
    totalPrice: sellingBaseEncode,
    sellingPriceMarkUp: sellingEncode,
  };
  const { reservationId } = await HotelAPIManager.preBooking([line], '');
  expect((await HotelAPIManager.getPreBooking(reservationId)).bookingHeader.sellingPrice).toBe(3200);
  // Each change breaks one rule: a token that was not issued, a member's token used by a guest,
  // and a stay with another number of rooms.
  for (const change of [{ totalPrice: '1' }, { totalPrice: memberEncode }, { numberOfRoom: '2' }])
    await expect(HotelAPIManager.preBooking([{ ...line, ...change }], '')).rejects.toBeDefined();
});

it('sells a member a rate without a price for members, under the number that it goes by', async () => {
  signIn();
  const hotel = hotels.find(({ offer, isSoldOut }) => offer === 'none' && !isSoldOut);
  const rooms = await HotelAPIManager.getRoomList({ hotelId: hotel!.id, ...usualStay() });
  const rate = rooms._roomDetails[0]!.ratePlanTop;
  // A memberPrice of 0 means that there is none, so the booking below must come to the ordinary
  // selling price.
  expect([typeof rate.itemId, rate.memberPrice]).toEqual(['number', 0]);
  const { reservationId } = await HotelAPIManager.preBooking([bookingRecord(rate, rooms.searchCriteria, true)], '');
  const { bookingHeader } = await HotelAPIManager.getPreBooking(reservationId);
  expect(bookingHeader.sellingPrice).toBe(rate.sellingPrice);
});

it('keeps one payment a booking: the same for the same save, a new one for other discounts', async () => {
  const member = signIn();
  const { store, reservation } = await confirm();
  // Waits until the store allows a submit after the change of points, then gives back the payment
  // that the reservation now holds.
  const save = async (id: number, discount: number) => {
    store.onKudoraChange({ id, discount, pointToUse: discount });
    await when(() => !store.disabledSubmit);
    await store.submit();
    return reservation.saved!.payment;
  };
  const first = await save(2, 300);
  expect([await save(2, 300), member.points.balance]).toEqual([first, 950]);
  const second = await save(1, 100);
  // The new choice expires the first payment, which returns its 300 points, and then spends 100:
  // 950 + 300 - 100 = 1150.
  expect([paymentStatus(first), second.amount, member.points.balance]).toEqual(['expired', 2900, 1150]);

  world.paymentOrders.pay(second, 'THAIQR');
  // Once the booking is paid, another choice of points changes neither the payment nor the
  // balance.
  expect([await save(2, 300), member.points.balance]).toEqual([second, 1150]);
  expect(world.outbox.map(({ to }) => to)).toEqual(['JAIDEE@example.com', 'SUKSAN@example.com']);
});
