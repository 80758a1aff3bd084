/*
 * Runs the booking flow over HTTP against a real sandbox server, from reservation to receipts. The
 * tests share one server and one world, and reach into that world where a request cannot set the
 * scene, as when a payment order must expire. Each test makes its own bookings, so they do not
 * depend on each other's codes.
 */
import { afterAll, expect, test } from 'vitest';
import { baht } from '../language/baht.ts';
import { startSandbox } from '../server.ts';
import type { bookingRecord } from './bookingRecords.ts';
import { findTour } from './catalogue.ts';
import { periodsOf } from './periods.ts';
import { sampleBody } from './sampleTours.ts';
import { OPERATOR } from './tourSearch.ts';

const { url, world, stop } = await startSandbox();
afterAll(stop);

const tour = findTour(1001)!;
const periods = periodsOf(tour);
const free = periods.filter(({ full }) => full === 'N');
/**
 * The last free departure is at least 70 days away, which leaves room for two instalments. The
 * first free one is at most 20 days away and serves the test of a near trip.
 */
const body = sampleBody(tour, free.at(-1)!);

async function post(path: string, sent: object) {
  const headers = { 'content-type': 'application/json' };
  const reply = await fetch(url + path, { method: 'POST', headers, body: JSON.stringify(sent) });
  return { status: reply.status, data: ((await reply.json()) as { data?: Record<string, string> }).data };
}
/**
 * Changes replace whole top-level fields of the valid body. A refusal carries no booking code, so
 * the result is undefined.
 */
const book = async (changes: object = {}) =>
  (await post(`${OPERATOR}/booking.php`, { ...body, ...changes })).data?.booking_code;
const play = (code: unknown, way: string) => post(`/_sandbox/tours/${code}`, { way });
const ask = async (booking_code: unknown, period: number) =>
  (await post(`${OPERATOR}/booking_payment.php`, { booking_code, period })).data?.payment_ref;
async function read(code: unknown) {
  const reply = await fetch(`${url}${OPERATOR}/booking_detail.php?bk_code=${code}&last_name=JAIDEE`);
  const { data } = (await reply.json()) as { data: ReturnType<typeof bookingRecord> };
  // Joins the status and one letter for each instalment: 'CONFIRM TF' has the first paid and the
  // second open. Trimming covers a booking without instalments.
  return {
    ...data,
    state: `${data.booking_status} ${data.payment.period_info.map((each) => each.paid_status).join('')}`.trim(),
  };
}

// Each case spoils one thing. The full departure comes with its own correct prices, so its lack of
// seats is what refuses it.
test.each([
  ['a full departure', sampleBody(tour, periods.find(({ full }) => full === 'Y')!)],
  ['prices of its own', { marking_prices: body.marking_prices?.map((line) => ({ ...line, discount: 9000 })) }],
  ['half a twin room', { pax_data: { twin: 1 } }],
  ['no contact', { booking_data: {} }],
  ['points, from a guest', { kudora_id: 1 }],
])('a reservation with %s is refused', async (_, changes) => {
  expect(await book(changes)).toBeUndefined();
});

test('a repeated reference books nothing new', async () => {
  const code = await book({ order_ref: 'again' });
  expect([code, await book({ order_ref: 'again' })]).toEqual([expect.stringMatching(/^TR/), code]);
});

test('a booking is answered, and paid instalment by instalment', async () => {
  const code = await book();
  expect([(await read(code)).state, await ask(code, 1)]).toEqual(['WAITING', undefined]);
  await play(code, 'Confirm');
  const { payment, final_price_total: total } = await read(code);
  expect(payment.period_info.map(({ amount_total }) => amount_total / total)).toEqual([0.3, 0.7]);
  expect(payment.period_info.map(({ duedate }) => duedate.includes('T'))).toEqual([true, false]);

  // An open payment is reused when asked for again; once it has expired, a new reference is
  // expected.
  const first = await ask(code, 1);
  expect(await ask(code, 1)).toBe(first);
  world.paymentOrders.expire(world.paymentOrders.find(first!)!);
  expect([undefined, first]).not.toContain(await ask(code, 1));

  await play(code, 'Instalment 1 paid');
  expect([(await read(code)).state, await ask(code, 1)]).toEqual(['CONFIRM TF', undefined]);
  world.paymentOrders.pay(world.paymentOrders.find((await ask(code, 2))!)!, 'CREDIT_CARD');
  expect((await read(code)).state).toBe('COMPLETE TT');
  const receipts = world.outbox.filter(({ subject }) => subject === `Your receipt for tour booking ${code}`);
  // The newest receipt comes first. Paying by card adds 2%: for a total of 50,000 the second
  // instalment is 35,700 instead of 35,000.
  expect(receipts.map(({ text }) => text)).toEqual([
    `We have received ${baht(total * 0.7 * 1.02)} for instalment 2.`,
    `We have received ${baht(total * 0.3)} for instalment 1.`,
  ]);
});

test('a near trip is paid at once, and ends with its open payment when that is overdue', async () => {
  const code = await book(sampleBody(tour, free[0]!));
  // Brings the answer forward to now, so the booking is confirmed without the desk.
  world.tours.bookings.get(code!)!.answerAt = Date.now();
  await ask(code, 1);
  await play(code, 'Instalment 1 overdue');
  expect((await read(code)).state).toBe('CANCEL O');
  expect(world.payments.filter(({ title }) => title.includes(code!))).toEqual([]);
});

test('the samples show every state', async () => {
  const states = await Promise.all([...'12345678'].map(async (n) => (await read(`TOUR${n}`)).state));
  expect(states).toEqual(['WAITING', 'CONFIRM FF', 'CONFIRM TF', 'CANCEL OF', ...Array(4).fill('COMPLETE TT')]);
});
