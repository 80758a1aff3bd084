/*
 * Runs the car-rental service over HTTP and looks into the same `world` for what a reply does not
 * tell: points, mails and payments. The helpers follow a customer's path: a search gives counter
 * keys, `select` turns two of them into an order, and `order` wraps that into a reservation body.
 * The world is shared by the tests, so orders and mails of one remain for the next.
 */
import { expect, it, vi } from 'vitest';
import { startServices } from '../../test/services';
import { CARS } from './carCalls.ts';

const { world, url } = await startServices();

/**
 * The method follows from the call: `cancel` is a PUT, another call with a body a POST, the rest
 * GETs. The fields of `data` are spread beside the HTTP status, and one named `status` would
 * replace it.
 */
async function ask(
  path: string,
  { body, token = '', key = 'sandbox-car-rental' }: { body?: object; token?: string; key?: string } = {},
) {
  const reply = await fetch(`${url}${CARS}/car/${path}`, {
    method: path === 'cancel' ? 'PUT' : body ? 'POST' : 'GET',
    headers: { 'x-api-key': key, authorization: token, 'content-type': 'application/json' },
    body: JSON.stringify(body),
  });
  return { status: reply.status, ...(await reply.json()).data };
}

/**
 * Dates are written day first, so this is 5 to 8 March. The far year keeps the pick-up in the
 * future, without which a booking could not be cancelled.
 */
const search = (to = 'CNX', end = '08/03/2099T10:00') =>
  `search?pickupLocation=CNX&dropoffLocation=${to}&pickupDate=05/03/2099T10:00&dropoffDate=${end}&carTypes=sedan`;
const firstCompany = async (to?: string, model = 0) => (await ask(search(to))).modelList[model].companyList[0];

const person = {
  title: 'MS',
  firstName: 'MALI',
  familyName: 'SUKSAN',
  email: 'm@example.com',
  phone: { phoneCode: '66', value: '0891112222' },
};

/**
 * One key serves both ends because this search returns the car where it was picked up. On a
 * one-way rental the pick-up key is refused as a return key.
 */
async function order() {
  const key = (await firstCompany()).counterPickupList[0].requestKey;
  const { requestKey } = await ask('select', { body: { pickupKey: key, dropoffKey: key } });
  return { requestKey, paymentKey: 'PAY_NOW', contactDetail: person, driverDetail: person };
}

// The third case returns at the very minute of the pick-up, so a rental of no length is refused
// too. An `undefined` key falls back to the right one in `ask`.
it.each([
  ['an unknown place', search('nowhere'), undefined, 400],
  ['a day that is none', search('CNX', '31/04/2099T10:00'), undefined, 400],
  ['a return before the pick-up', search('CNX', '05/03/2099T10:00'), undefined, 400],
  ['a wrong key', search(), 'other', 403],
])('refuses a search with %s', async (_name, path, key, status) => {
  expect((await ask(path, { key })).status).toBe(status);
});

it('tells a member to save the difference between the old price and the new one', async () => {
  const { payNow } = (await firstCompany()).counterPickupList[0];
  // Prices come as text such as "3,600.00", and `Number` gives NaN for one with a comma.
  const amount = (name: string) => Number(payNow[name].replaceAll(',', ''));
  expect(amount('savedMember')).toBeGreaterThan(0);
  expect(amount('normal') - amount('getNow')).toBe(amount('savedMember'));
});

it('selects only counters of one offer', async () => {
  const [one, other] = [await firstCompany('CEI'), await firstCompany('CEI', 1)];
  const pickupKey = one.counterPickupList[0].requestKey;
  const select = async (dropoffKey: string) => (await ask('select', { body: { pickupKey, dropoffKey } })).status;
  expect(await select(other.counterDropoffList[0].requestKey)).toBe(400);
  expect(await select(pickupKey)).toBe(400);
  expect(await select(one.counterDropoffList[0].requestKey)).toBe(200);
});

it('prices add-ons itself, reserves once, and gives the points back with the car', async () => {
  const member = world.members.add({ points: { balance: 600, max_transfer: 0 } });
  const token = world.members.signIn(member);
  const body = { ...(await order()), kudoraId: 2, equipments: [{ key: 'CSB', amount: 1, quantity: 5 }] };
  // A coupon and points together are refused before anything is spent. The order stays without a
  // booking, so the same body, less the coupon, succeeds next.
  expect((await ask('reservation', { token, body: { ...body, couponCode: 'HELLO500' } })).status).toBe(400);
  expect(member.points.balance).toBe(600);

  const { booking } = await ask('reservation', { token, body });
  // The member's price of 3,150, five child seats at 200 each, less 300 for the points. The
  // caller's `amount: 1` has no effect.
  expect(booking.amount).toBe(3150 + 1000 - 300);
  expect((await ask('reservation', { token, body })).status).toBe(409);
  expect(member.points.balance).toBe(300);

  // The order's key does not cancel; the secret in the booking's record does.
  expect((await ask('cancel', { body: { requestKey: body.requestKey } })).status).toBe(404);
  await ask('cancel', { body: { requestKey: booking.requestKey } });
  expect(member.points.balance).toBe(600);
  expect(await ask(`booking/${booking.bookingId}?lastName=suksan`)).toMatchObject({
    bookingStatus: 'PNR_Cancel',
    isCancelEnabled: false,
  });
  expect((await ask(`booking/${booking.bookingId}`)).status).toBe(404);
});

it('mails the contact once the car is theirs', async () => {
  const mails = () => world.outbox.map(({ to, text }) => `${to}: ${text}`);
  await ask('booking/CAR1?lastName=jaidee'); // the samples mail nothing
  await ask('reservation', { body: { ...(await order()), paymentKey: 'PAY_LATER' } });
  const { paymentRef, booking } = await ask('reservation', { body: await order() });
  // One mail after two reservations: paying at the counter confirms at once, paying now not until
  // the payment is made. An earlier test that mailed would break this exact list.
  expect(mails()).toEqual([expect.stringMatching(/^m@example.com: .*3,600 THB at the counter/)]);
  world.paymentOrders.pay(world.paymentOrders.find(paymentRef)!, 'THAIQR');
  expect(mails()[0]).toMatch(
    `received 3,330 THB. Your booking: vovazuzodizov:///car/retrieve?bookingId=${booking.bookingId}`,
  );
});

it("tells the hours of the counter, whatever the machine's clock", async () => {
  // 10:00 in Bangkok is 22:00 of the day before in New York, so a time written in the machine's
  // zone would show 4 March.
  vi.stubEnv('TZ', 'America/New_York');
  const { booking } = await ask('reservation', { body: { ...(await order()), paymentKey: 'PAY_LATER' } });
  expect(booking).toMatchObject({
    pickupDateIso: '2099-03-05T10:00:00+07:00',
    dropoffDateIso: '2099-03-08T10:00:00+07:00',
  });
  expect(await (await fetch(booking.eVoucherUrl)).text()).toContain('5 Mar 2099, 10:00');
});

it('names the extras on the voucher', async () => {
  const equipments = [{ key: 'CSB', amount: 1, quantity: 2 }];
  // Paying at the counter confirms the booking at once, and the voucher page needs a confirmed
  // one.
  const { booking } = await ask('reservation', { body: { ...(await order()), paymentKey: 'PAY_LATER', equipments } });
  expect(await (await fetch(booking.eVoucherUrl)).text()).toContain('2 x Child seat');
});
