/*
 * Checks how `HotelAPIManager` sorts replies into answers and failures. `APIManager.fetch` is
 * replaced by a spy that hands back a made-up `APIResponse`, so no request leaves the test, while
 * the real request and model classes still run.
 */
import { expect, test, vi } from 'vitest';
import { APIManager } from '@/core/network/APIManager';
import { APIResponse, isUnanswered } from '@/core/network/APIResponse';
import { readStay } from '../models/DataSearchHotel';
import { criteriaOf } from '../models/search/HotelSearchCriteria';
import { HotelAPIManager } from './HotelAPIManager';

const hotel = { hotelId: 'h1' };

// The rooms case does not wait out the pause of `getRoomList`, since that comes after the checks
// that fail here.
test.each([
  ['hotels', () => HotelAPIManager.getHotelList('s1', 1)],
  ['content', () => HotelAPIManager.getHotelContent(hotel)],
  ['rooms', () => HotelAPIManager.getRoomList(hotel)],
  ['stay', () => HotelAPIManager.getHotelInfo('WH1')],
  ['reservation', () => HotelAPIManager.preBooking([], '')],
  ['search id', () => HotelAPIManager.createSearchId(criteriaOf(undefined, readStay()))],
  ['filter', () => HotelAPIManager.getSorterAndFilter('s1')],
  ['places', () => HotelAPIManager.getAutocomplete('krabi')],
])('a good status without the %s is a failure', async (_record, ask) => {
  // The first two bodies have no `data` at all. The third has a good status and `data`, so a call
  // must look for its own record to refuse it.
  for (const body of ['<html>Sign in to the Wi-Fi</html>', {}, { status: 200, data: {} }]) {
    vi.spyOn(APIManager, 'fetch').mockResolvedValue(new APIResponse(body, true));
    await expect(ask()).rejects.toBeDefined();
  }
});

test('a search, its filter and its places may come with another good status, such as "created"', async () => {
  const reply = vi.spyOn(APIManager, 'fetch');
  const created = (data: unknown) => reply.mockResolvedValue(new APIResponse({ status: 201, data }));
  created({ searchId: 's1' });
  expect(await HotelAPIManager.createSearchId(criteriaOf(undefined, readStay()))).toMatchObject({ searchId: 's1' });
  created({ sorter: [], filter: [] });
  expect(await HotelAPIManager.getSorterAndFilter('s1')).toEqual({ sorter: [], filter: [] });
  created([{ id: 7 }]);
  expect(await HotelAPIManager.getAutocomplete('krabi')).toMatchObject([{ id: 7 }]);
});

test('a reply without a reservation is an answer, unless it is no reply of the service', async () => {
  const reply = vi.spyOn(APIManager, 'fetch');
  for (const [body, isUnheard] of [
    [{ status: 200, data: {} }, false],
    [{ status: '200', data: null }, false],
    [{}, true],
  ] as const) {
    reply.mockResolvedValue(new APIResponse(body, true));
    // The `catch` turns the rejection into a plain value for `isUnanswered`. A body with a status
    // of its own counts as heard; `{}` has none and counts as unanswered.
    expect(isUnanswered(await HotelAPIManager.preBooking([], '').catch((failure) => failure))).toBe(isUnheard);
  }
});
