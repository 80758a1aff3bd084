import { expect, test, vi } from 'vitest';
import { APIManager } from '@/core/network/APIManager';
import { APIResponse } from '@/core/network/APIResponse';
import { HotelAPIManager } from './HotelAPIManager';

const hotel = { hotelId: 'h1' };

test.each([
  ['hotels', () => HotelAPIManager.getHotelList('s1', 1)],
  ['content', () => HotelAPIManager.getHotelContent(hotel)],
  ['rooms', () => HotelAPIManager.getRoomList(hotel)],
  ['stay', () => HotelAPIManager.getHotelInfo('WH1')],
  ['reservation', () => HotelAPIManager.preBooking([], '')],
])('a good status without the %s is a failure', async (_record, ask) => {
  for (const body of ['<html>Sign in to the Wi-Fi</html>', {}, { status: 200, data: {} }]) {
    vi.spyOn(APIManager, 'fetch').mockResolvedValue(new APIResponse(body, true));
    await expect(ask()).rejects.toBeDefined();
  }
});
