/*
 * Checks the two booking stores together, from the request that is sent to the lists that are
 * held. Replies are given by hand, so a test decides when a load ends and in what order several of
 * them do. A body whose data is a list makes a load succeed, even when the list is empty; a body
 * without one makes it fail. The tests cover the loading flags, the turn to a sought booking,
 * overtaken loads, a change of member and the sorting.
 */
import { expect, test, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { DeviceManager } from '@/core/device/DeviceManager';
import { APIManager } from '@/core/network/APIManager';
import { APIResponse } from '@/core/network/APIResponse';

/**
 * A pending hotel booking by default; `more` is spread last, so it can replace any of these
 * fields.
 */
const item = (booking_id: string, more: object = {}) => ({
  product_type: { key: 'Hotel' },
  booking_id,
  booking_status: 'PENDING',
  ...more,
});

/** The stores, with a service whose calls are answered by hand. */
function open() {
  const root = RootStore.create();
  const store = root.MyBookingRootStore.myBookingUIStore;
  const calls: { sent: unknown; answer(body: object): Promise<unknown> }[] = [];
  vi.spyOn(APIManager, 'fetch').mockImplementation(
    (request) =>
      new Promise((resolve) => {
        // Requests to other addresses stay unanswered, so they neither count as calls nor change a
        // store.
        if (!request.url.endsWith('/mybooking/list')) return;
        calls.push({
          sent: { ...request.makeHeader?.(), ...request.makeBody() },
          answer(body) {
            resolve(new APIResponse(body));
            // Resolves on a later timer turn, after the promise steps set off by the reply have
            // run, so a test may look at the stores right after awaiting it.
            return new Promise((settled) => setTimeout(settled));
          },
        });
      }),
  );
  // The order in the array matters: init sends its request at once, so calls.at(-1) is the call of
  // this very load.
  const load = (body: object) => Promise.all([store.init(), calls.at(-1)?.answer(body)]);
  return { root, store, calls, load, held: () => store.allBooking.map(({ bookingId }) => bookingId) };
}

test('tells a load that failed from an empty list', async () => {
  const { store, load, root } = open();
  expect(store.hasLoaded).toBeUndefined();
  await load({});
  expect(store.hasLoaded).toBe(false);
  // Starting a load sets a failed result back to unknown, so the old failure is not shown while
  // the new attempt runs. A former success would stay true.
  const again = load({ data: [] });
  expect(store.hasLoaded).toBeUndefined();
  await again;
  expect(store.hasLoaded).toBe(true);
  root.AuthStore.setAuthenticated(true, 'member');
  expect(store.hasLoaded).toBeUndefined();
});

test('turns to the list of the booking that was just paid, once', async () => {
  const { store, load } = open();
  await load({ data: [item('PAID')] });
  store.seek('PAID');
  // The failed load leaves the sought number in place, so the next one that succeeds still turns
  // to it.
  await load({}); // a failure: what is held is out of date
  expect(store.page).toBeUndefined();
  await load({ data: [item('PAID', { booking_status: 'UPCOMING' })] });
  expect(store.page).toBe(2);
  // The number was forgotten after the turn, so the page chosen by hand outlives the next load.
  store.page = 4;
  await load({ data: [item('PAID', { booking_status: 'UPCOMING' })] });
  expect(store.page).toBe(4);
  // A number that is not among the bookings has no status and so no page, which clears the 4; the
  // screen then falls back to its first list.
  store.seek('UNKNOWN');
  await load({ data: [] });
  expect(store.page).toBeUndefined();
});

test('lists the known products by status, and keeps them over a reply without a list', async () => {
  const { store, load, held } = open();
  await load({});
  expect([store.initialLoading, store.isLoading, held()]).toEqual([false, false, []]);

  // The tour shares number 1 with a hotel, yet both are kept, since the key joins product and
  // number. Its status is recognised in spite of the mixed case, and its two places become one
  // text.
  const tour = { product_type: { key: 'Tour' }, booking_status: 'upComing', detail: { location: ['Tokyo', 'Nikko'] } };
  // The null and the unknown product are dropped. Booking 2 is held, but its status puts it in
  // none of the three lists compared below.
  const others = [null, item('BUS', { product_type: { key: 'Bus' } }), item('2', { booking_status: 'ONTRIP' })];
  await load({ data: [item('1'), ...others, item('1', tour)] });
  await load({ data: {} });
  expect(store.allBooking.map(({ key }) => key)).toEqual(['Hotel/1', 'Hotel/2', 'Tour/1']);
  expect(store).toMatchObject({ pending: [{ type: 'Hotel' }], upcoming: [{ location: 'Tokyo, Nikko' }], passed: [] });

  await load({ data: [] });
  expect(held()).toEqual([]);
});

test('only the load that started last is written, and ends the loading', async () => {
  const { store, calls, held } = open();
  for (let n = 0; n < 3; n++) void store.init();
  // The first of three loads is answered while the third is still open: nothing is written and the
  // loading goes on.
  await calls[0]?.answer({ data: [item('FIRST')] });
  expect([store.isLoading, store.initialLoading, held()]).toEqual([true, true, []]);
  await calls[2]?.answer({ data: [item('LAST')] });
  // This reply comes after the newest load has ended, and must not replace LAST.
  await calls[1]?.answer({ data: [item('SECOND')] });
  expect([store.isLoading, held()]).toEqual([false, ['LAST']]);
});

test("a member's bookings go with the member, whatever becomes of the loads", async () => {
  const { root, store, calls, load, held } = open();
  root.AuthStore.setAuthenticated(true, 'member');
  // Signing in loads nothing as long as the tab has never been opened.
  expect(calls).toEqual([]);
  await load({ data: [item('MINE')] });
  void store.refresh();
  // Signing out empties the list at once and, with the refresh still under way, starts a third
  // load. The refresh is answered afterwards with the former member's booking, which must not come
  // back.
  root.AuthStore.clear();
  expect(held()).toEqual([]);
  await calls[1]?.answer({ data: [item('MINE')] });
  await calls[2]?.answer({});
  expect([store.isLoading, held()]).toEqual([false, []]);

  const data = { device_ref: DeviceManager.deviceRef, device_id: DeviceManager.getDeviceId() };
  // A load carries the token held when it started, so the refresh was still sent for the member.
  expect(calls.map(({ sent }) => sent)).toEqual(['member', 'member', ''].map((token) => ({ token, data })));
});

test.each([
  ['ASC', ['early', 'late', 'as late', 'unreadable', 'missing']],
  ['DESC', ['late', 'as late', 'early', 'unreadable', 'missing']],
] as const)('sorts %s by the moment, and what has none last', async (order, sorted) => {
  const { store, load, held } = open();
  // The offsets decide: 12:00+07:00 is 05:00Z and so the earliest, while 18:00+07:00 is 11:00Z,
  // the same moment as 'late'. Equal moments keep the service's order in both directions.
  const starts = {
    missing: undefined,
    late: '2027-03-01T11:00:00Z',
    unreadable: 'soon',
    early: '2027-03-01T12:00:00+07:00',
    'as late': '2027-03-01T18:00:00+07:00',
  };
  await load({ data: Object.entries(starts).map(([id, start]) => item(id, { time: { start } })) });
  expect(store.sort('pending', 'startDate', order).map(({ bookingId }) => bookingId)).toEqual(sorted);
  // Sorting works on a copy; the held list keeps the service's order.
  expect(held()).toEqual(Object.keys(starts));
});
