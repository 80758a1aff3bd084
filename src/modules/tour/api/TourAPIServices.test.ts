/*
 * Checks which replies the tour calls take for a success and how they sort their failures.
 * `APIManager.fetch` is replaced in each test, so that nothing goes over the network.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { APIManager } from '@/core/network/APIManager';
import { APIResponse } from '@/core/network/APIResponse';
import { TourAPIServices } from './TourAPIServices';

afterEach(() => vi.restoreAllMocks());
const api = TourAPIServices();

test.each([
  ['a list', () => api.getList({ tour_code: 'outbound', month_period: '', page: 1 }), { tourList: [] }],
  ['a detail', () => api.getDetail('7'), { tourID: 7 }],
  ['a reservation', () => api.reservationBooking({ server: 'LIVE' }), { booking_code: 'T1' }],
  ['a payment reference', () => api.getPaymentRef('T1', 1, 'en'), { payment_ref: 'P1' }],
])('%s counts only with status 200 and its record', async (_name, call, data) => {
  // One reply for each way through `send`, used up in this order: a good record, the same record
  // with `success` false, a success without the record, and a rejection.
  vi.spyOn(APIManager, 'fetch')
    .mockResolvedValueOnce(new APIResponse({ data }, true))
    .mockResolvedValueOnce(new APIResponse({ data }, false))
    .mockResolvedValueOnce(new APIResponse({ data: { message: 'refused' }, total: 3 }, true))
    .mockRejectedValueOnce(new APIResponse('offline'));
  expect((await call()).error).toBe(false);
  // The third reply brings `total: 3`, yet a failure reports 0.
  for (let n = 0; n < 3; n++) expect(await call()).toMatchObject({ error: true, total: 0 });
});

test.each([
  ['a refusal', new APIResponse('', false, 404), false],
  ['no such tour', new APIResponse({ data: null }, true), false],
  ['a service in trouble', new APIResponse('', false, 503), true],
  ['no connection', new APIResponse('offline'), true],
  ['a reply of somebody else', new APIResponse({ login: 'Wi-Fi' }, true), true],
])('%s is told from the others', async (_name, reply, isUnanswered) => {
  // Replies without success are rejected here, which takes them through the `catch` of `send`; the
  // two successful ones go through `isAnswer`.
  vi.spyOn(APIManager, 'fetch').mockImplementation(() =>
    reply.success ? Promise.resolve(reply) : Promise.reject(reply),
  );
  expect(await api.getDetail('7')).toMatchObject({ error: true, isUnanswered });
});
