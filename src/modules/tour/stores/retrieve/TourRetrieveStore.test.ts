/*
 * Runs the store of one booked tour against the services from startServices, whose `world` the
 * tests read and change to stand for the operator and the payment side. Most tests load a booking
 * with `find`, press pay on one of its rows and look at which references reach `open`. Some put a
 * fixed answer in place of the network to force a failed or changed reload. The world and the
 * store's record of opened payments outlive a single test, so bookings changed by one test stay
 * changed for the next.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { APIManager } from '@/core/network/APIManager';
import { APIResponse } from '@/core/network/APIResponse';
import { loseAnswer } from '../../../../../test/loseAnswer';
import { startServices } from '../../../../../test/services';
import { TourRetrieveStore } from './TourRetrieveStore';

const { world } = await startServices();
const open = vi.fn(async (_paymentRef: string) => {});
let root: RootStore;
beforeEach(() => {
  root = RootStore.create();
  open.mockClear();
});
afterEach(() => vi.restoreAllMocks());

/**
 * Loads the booking through a store of its own. The rows are a snapshot: they stay as they were
 * read when the store reloads, just like a row on a screen that is out of date.
 */
async function find(bookingId: string, lastName = 'jaidee') {
  const store = new TourRetrieveStore({ bookingId, lastName });
  await store.refetch();
  return { store, rows: store.data?.installment.installmentDataTable ?? [] };
}
/**
 * From here on every request gets this same body, until the mocks are restored or another answer
 * is set.
 */
const answer = (body: object) => vi.spyOn(APIManager, 'fetch').mockResolvedValue(new APIResponse(body, true));

test('two presses on an open instalment open one payment, for its amount', async () => {
  const { store, rows } = await find('TOUR3');
  await Promise.all([store.pay(rows[1]!, open), store.pay(rows[1]!, open)]);
  // Comparing the whole list proves both that one payment was opened and that its amount is the
  // row's price.
  expect(open.mock.calls.map(([reference]) => world.paymentOrders.find(reference)?.amount)).toEqual([rows[1]!.price]);
});

test.each([
  ['a paid instalment', 'TOUR3', 0],
  ['an overdue one', 'TOUR4', 0],
  ['an open one of a cancelled booking', 'TOUR4', 1],
])('%s sends nothing', async (_, code, place) => {
  const { store, rows } = await find(code);
  // Spied on only after the booking has loaded, so just the requests of `pay` would count.
  const fetch = vi.spyOn(APIManager, 'fetch');
  await store.pay(rows[place]!, open);
  expect(fetch).not.toHaveBeenCalled();
});

test('no payment opens without a reference, or once the screen has closed', async () => {
  const { store, rows } = await find('TOUR2');
  const paying = store.pay(rows[0]!, open);
  // Leaving drops the question that the payment waits on, so its answer neither opens nor
  // complains. The second press asks anew, which is why exactly one message is expected.
  store.leave();
  await paying;
  answer({ data: {} });
  const toast = vi.spyOn(root.StickyStore, 'show');
  await store.pay(rows[0]!, open);
  expect(open).not.toHaveBeenCalled();
  expect(toast.mock.calls).toEqual([[{ message: 'tour.payment.error.installment', success: false }]]);
});

test.each([
  ['failed, a row that is paid by now sends no second payment', true, 'T', 0, 0],
  ['failed, a row that costs more by now is shown first', true, 'F', 100, 0],
  ['failed, a row that is still open is paid', true, 'F', 0, 1],
  ['is still out, a row that costs more by now is shown first', false, 'F', 100, 0],
  ['is still out, a row that is still open is paid', false, 'F', 0, 1],
])('when an unseen reload %s', async (_, isOver, paid_status, more, payments) => {
  const { store, rows } = await find('TOUR2');
  // The empty answer makes the reload fail. Whether it has failed or is still out, the status is
  // not 'success', so `pay` must read the booking again before it asks for a reference.
  answer({});
  const reload = store.renew();
  if (isOver) await reload;
  // Taken from the row as first shown. With 100 more, the reloaded price differs from it and the
  // payment stops there.
  const { periodNo: period, price } = rows[0]!;
  const payment = { period_info: [{ period, paid_status, amount_total: price + more }] };
  // Under a number of its own: the run remembers what the tests above have opened.
  answer({ data: { booking_code: 'TOUR20', payment, payment_ref: 'P1' } });
  const paying = store.pay(rows[0]!, open);
  expect(store.status).not.toBe('loading'); // a phone would move the page to show its spinner
  await paying;
  expect(open).toHaveBeenCalledTimes(payments);
});

test('another surname finds nothing, while a reload that fails keeps the booking', async () => {
  // The operator did answer here, only without a booking, so this is not an error. A failed reload
  // leaves `data` untouched.
  expect((await find('TOUR2', 'suksan')).store).toMatchObject({ isUnanswered: false, data: undefined });
  const { store } = await find('TOUR2');
  answer({});
  await store.refetch();
  expect([store.status, store.isUnanswered, store.data?.bookingCode]).toEqual(['error', true, 'TOUR2']);
});

test('an instalment that another app has paid reads as paid, without a complaint', async () => {
  const { store, rows } = await find('TOUR2');
  await store.pay(rows[0]!, open);
  world.paymentOrders.pay(world.paymentOrders.find(open.mock.lastCall![0])!, 'THAIQR');
  const toast = vi.spyOn(root.StickyStore, 'show');
  // The row still reads open, so the reference is asked for. None comes, the booking is reloaded,
  // and as the row is paid by then, no message shows.
  await store.pay(rows[0]!, open);
  expect([open.mock.calls.length, toast.mock.calls.length]).toEqual([1, 0]);
  expect(store.data?.installment.lastInstallment?.periodNo).toBe(rows[0]!.periodNo);
});

test.each([
  ['was not paid', 'the new one', () => {}],
  ['may be paid, or have run out', 'none', () => loseAnswer('/channel/retrieve')],
  [
    'a bank has approved as its time ran out',
    'the first',
    (first: string) => {
      // Only the reference is filled in, and the cast lets the rest be left out. The approval is
      // noted before the payment expires.
      root.PaymentUIStore.propMain = { payment_ref: first } as never;
      root.PaymentUIStore.noteApproval();
      world.paymentOrders.expire(world.paymentOrders.find(first)!);
    },
  ],
  ['was paid', 'the first', (first: string) => world.paymentOrders.pay(world.paymentOrders.find(first)!, 'THAIQR')],
])('when the operator asks anew for an instalment that %s, %s opens', async (_, opens, interfere) => {
  const { rows } = await find('TOUR3');
  const instalment = world.tours.bookings.get('TOUR3')!.instalments[1]!;
  // Each opening of the booking has its own store.
  const pay = async () => (await find('TOUR3')).store.pay(rows[1]!, open);
  // The reference opened here is remembered outside the store, by booking, instalment and price,
  // so the second press can weigh it although its store is new.
  await pay();
  const first = open.mock.lastCall![0];
  interfere(first);
  Object.assign(instalment, { isPaid: false, payment: undefined }); // it has not heard of it
  await pay();
  // `open` takes one argument, so the flattened calls are the references in order; `again` is
  // undefined if the second press opened nothing.
  const [, again] = open.mock.calls.flat();
  expect(again ? (again === first ? 'the first' : 'the new one') : 'none').toBe(opens);
});
