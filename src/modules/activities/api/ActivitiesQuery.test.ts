/*
 * Checks how one reply from the network turns into the results of three calls that treat it
 * differently: the detail, the list and the order reference.
 */
import { expect, test, vi } from 'vitest';
import { APIManager } from '@/core/network/APIManager';
import { APIResponse } from '@/core/network/APIResponse';
import { ActivitiesQuery } from './ActivitiesQuery';

const FAILED = { error: true, data: null };
const UNANSWERED = { ...FAILED, isUnanswered: true };
const body = { data: [1], pagination: { totalItems: 31 } };
/**
 * Returns a function, so the rejected promise comes into being only when fetch is called and not
 * while the table is built.
 */
const failure = (status?: number) => () => Promise.reject(new APIResponse(body, false, status));

// After the name and the reply, each row gives the detail result, the number of reports, the
// list's total and the order reference's data.
test.each([
  ['a success', async () => new APIResponse(body, true), { error: false, data: [1] }, 0, 31, body],
  ['another 2xx', async () => new APIResponse(body), FAILED, 0, 0, null],
  ['a refusal', failure(404), FAILED, 1, 0, null],
  ['a service in trouble', failure(503), UNANSWERED, 1, 0, null],
  ['no connection', failure(), UNANSWERED, 1, 0, null],
  ['an empty reply', async () => new APIResponse('', true), UNANSWERED, 1, 0, ''],
  ['a reply that is not the service’s', async () => new APIResponse({}, true), UNANSWERED, 1, undefined, {}],
])('%s', async (_name, reply, detail, reports, total, orderRef) => {
  vi.spyOn(APIManager, 'fetch').mockImplementation(reply);
  const onError = vi.fn();
  const query = ActivitiesQuery(onError);
  expect(await query.getDetail({})).toEqual(detail);
  expect((await query.getList({}, {})).total).toBe(total);
  expect((await query.getOrderRef({})).data).toEqual(orderRef);
  // Three calls were made, yet one report at most is expected, since the list and the order
  // reference do not use onError.
  expect(onError).toHaveBeenCalledTimes(reports);
});
