/*
 * Checks that pressing the foot of the card pushes the hotel's page as a new screen instead of
 * navigating to one that is already open.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test, vi } from 'vitest';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { Fields } from '@/core/network/Fields';
import { ModelHotelBookingDetail } from '../../models/booking/ModelHotelBookingDetail';
import { StayHeaderCard } from './StayHeaderCard';

test("the hotel's page opens above a booking, also where such a page lies below it", async () => {
  const stay = new Fields({ hotelId: '7', hotelName: 'Baan Rim Nam' });
  const [navigate, push] = [vi.fn(), vi.fn()];
  // The page lies in the stack but not on top, the case where going to it by name could return to
  // the old one.
  const getState = () => ({ routes: [{ name: 'HotelBookingHotelInfo' }, { name: 'HotelStack' }] });
  DeeplinkManager.init({ ...DeeplinkManager.navigation, navigate, push, getState }, () => {});
  render(<StayHeaderCard stay={new ModelHotelBookingDetail(stay)} />);
  await userEvent.click(screen.getByText('hotel.booking.hotel.detail'));
  const params = { hotelId: '7', title: 'Baan Rim Nam', isNoSelectRooms: true };
  // Both mocks are compared at once: `navigate` has no calls, and `push` has exactly one with
  // these params.
  expect([navigate.mock.calls, push.mock.calls]).toEqual([[], [['HotelBookingHotelInfo', params]]]);
});
