/*
 * Drives `PaymentUIStore` against a simulated payment service, `world`, whose orders can be paid
 * or expired and whose replies can be cut, refused or slowed. A typical test opens an order,
 * changes it in `world` and asks the store again, either with a quiet reload or through
 * `getStatus`. The store is new for each test, while `world` and its orders last for the whole
 * run. Several tests hold answers back to check which one wins.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { RootStore } from '@/app/RootStore';
import { feeOf } from '../../../../sandbox/payment/paymentOrders.ts';
import { startServices } from '../../../../test/services';
import { wrongBody } from '../../../../test/wrongBody';
import { PaymentManager } from '../managers/PaymentManager';
import { bookingAmounts } from '../models/bookingAmounts';
import { PaymentOrder } from '../models/PaymentOrder';
import { PaymentUIStore } from './PaymentUIStore';

const { world } = await startServices();
const RETRIEVE = '/payment/channel/retrieve';
/**
 * A reply without channels carries no expiry time, so only an ended countdown can make the store
 * treat the time as over.
 */
const NO_WAYS = { channels: [], order: new PaymentOrder(), paid: undefined };
let store: PaymentUIStore;

/**
 * The amount also makes the booking number: 200 gives WF200, by which a test can tell two payments
 * apart.
 */
const order = (amount: number, minutes = 30) =>
  world.paymentOrders.create({
    product: 'flight',
    bookingNumber: `WF${amount}`,
    title: 'Flight BKK-CNX',
    amount,
    currency: 'THB',
    expires: new Date(Date.now() + minutes * 60_000),
  });
/** Opens a payment as its screen does. */
const open = (payment: { reference: string }) => {
  // `begin` must come first: it resets the store and raises `handOver`, which would discard a load
  // that `init` had already started.
  store.begin();
  return store.init({ payment_ref: payment.reference });
};
const keys = () => store.paymentChannels.channels.map(({ key }) => key);

beforeEach(() => {
  // Emptied in place, since `world` holds this array; a leftover fault would strike the next test.
  world.faults.length = 0;
  store = new PaymentUIStore({} as RootStore);
});

test('offers the channels of a reference at their exact amounts', async () => {
  const payment = order(1290.15);
  await open(payment);
  expect(store.paymentChannels.loading).toBe('succeeded');
  expect(keys()).toEqual(['THAIQR', 'CREDIT_CARD', 'COUNTER_PAYMENT']);
  expect(store.PaymentCounterPayUIStore.channels?.payment_provider).toHaveLength(2);
  expect(store.expiredISOString).toBe(payment.expires.toISOString());
  expect(await store.getStatus()).toEqual({ status: false, cause: 'unpaid' });

  const amounts = () => bookingAmounts(store, { payment_ref: '', totalAmount: 1290.15 });
  expect(amounts()).toMatchObject({ amount: 1290.15, processingFee: 0, currency: 'THB', bookingID: 'WF1290.15' });
  // The card's fee comes on top: 1290.15 + 25.80 = 1315.95, while `totalAmount` stays the price
  // handed in.
  store.indexMethodPayment = 1;
  expect(amounts()).toMatchObject({ amount: 1315.95, processingFee: 25.8, totalAmount: 1290.15 });

  store.indexMethodPayment = 2;
  // The provider has to be switched before the amounts are read; the second counter costs 15 more.
  const asked = [0, 1].map((counter) => {
    store.PaymentCounterPayUIStore.onChangeActiveIndex(counter);
    return [store.PaymentCounterPayUIStore.provider?.key_label, amounts().amount];
  });
  expect(asked).toEqual([
    ['payment.counter.one', 1290.15],
    ['payment.counter.two', 1305.15],
  ]);
});

test.each([
  ['THAIQR', 'THAIQR', undefined],
  ['CREDIT_CARD', 'CREDIT_CARD', 'VISA'],
  ['COUNTER_SERVICE', 'COUNTER_PAYMENT', undefined],
])('reads as paid once the service says so: %s', async (channel, key, cardType) => {
  const payment = order(1000);
  await open(payment);
  world.paymentOrders.pay(payment, channel, undefined, cardType);
  // Without a refetch the store answers from its last reply, which dates from before the payment,
  // so a reload is needed first.
  expect((await store.getStatus(false)).status).toBe(false);
  await store.getPaymentChannel(false);
  const amount = String(1000 + feeOf(channel, 1000));
  const paid = { status: true, key, amount, currency: 'THB', bookingID: 'WF1000', card_type: cardType };
  expect(await store.getStatus(false)).toMatchObject(paid);
  expect(await store.getStatus()).toMatchObject(paid);
});

test('a payment expires, but never one that is paid', async () => {
  const [late, paid] = [order(500), order(600)];
  await open(late);
  expect(store.isExpiration).toBe(false);
  world.paymentOrders.expire(late);
  await store.getPaymentChannel(false);
  expect([store.isExpiration, store.paymentChannels.loading]).toEqual([true, 'expire']);
  expect(await store.getStatus()).toEqual({ status: false, cause: 'expired' });

  world.paymentOrders.pay(paid, 'THAIQR');
  // The order is now both paid and past its time, and being paid must win.
  paid.expires = new Date(Date.now() - 1000);
  await open(paid);
  store.setisExpiration(true); // the countdown stands at zero
  expect([store.isExpiration, (await store.getStatus(false)).status]).toEqual([false, true]);
});

test('a failed load shows nothing until one succeeds, and says nothing about the money', async () => {
  // One cut hits the load and the other `getStatus`, so the third question gets through.
  world.faults.push({ path: RETRIEVE, kind: 'cut', times: 2 });
  await open(order(700));
  expect(store.paymentChannels.loading).toBe('failed');
  expect(await store.getStatus()).toEqual({ status: false, cause: 'unanswered' });
  await store.getPaymentChannel(false);
  expect(store.paymentChannels.loading).toBe('succeeded');
  // A quiet reload that is refused leaves channels and state alone, because only a pending load
  // turns to "failed".
  world.faults.push({ path: RETRIEVE, kind: 'refused', times: 1 });
  await store.getPaymentChannel(false);
  expect([store.paymentChannels.loading, keys().length]).toEqual(['succeeded', 3]);
  // Status 400 alone does not mean expired: the store also looks for an error whose `param` is
  // `time_expire`.
  wrongBody(RETRIEVE, { status: 400 });
  expect(await store.getStatus()).toEqual({ status: false, cause: 'refused' });
});

test.each<[string, (payment: ReturnType<typeof order>) => void]>([
  ['refuses the reference', (payment) => world.paymentOrders.expire(payment)],
  [
    'lists no more ways to pay',
    () => vi.spyOn(PaymentManager.default, 'fetchPaymentChannel').mockResolvedValue(NO_WAYS),
  ],
])('an approval is waited for when the time to pay is over and the service %s', async (_name, end) => {
  const payment = order(900);
  await open(payment);
  store.noteApproval();
  end(payment);
  // Plays the end of the countdown followed by a quiet reload. Both endings in the table lead to
  // the same decision, one through a failure and one through an unpaid reply.
  const ask = async () => {
    store.noteDeadline();
    await store.getPaymentChannel(false);
    return [store.isExpiration, store.awaited, store.awaitsBank];
  };
  expect(await ask()).toEqual([false, 'deadline', true]);
  // Beginning again clears `awaited`, but approvals are kept by reference, so the wait resumes.
  store.begin(); // left, and opened again
  await store.init({ payment_ref: payment.reference });
  expect(await ask()).toEqual([false, 'deadline', true]);
  // Ten minutes after the approval the wait is over. Only `Date` is faked, so real timers still
  // run for the requests.
  vi.useFakeTimers({ now: Date.now() + 10 * 60_000, toFake: ['Date'] });
  expect(await ask()).toEqual([true, undefined, false]);
  store.noteNews(); // the app is taken up again
  expect(await ask()).toEqual([true, undefined, false]);
});

test('an approval that comes as the time to pay runs out takes back that it is over', async () => {
  const payment = order(950);
  await open(payment);
  world.paymentOrders.expire(payment);
  await store.getPaymentChannel(false);
  expect(store.isExpiration).toBe(true);
  store.noteApproval();
  expect([store.isExpiration, store.awaited]).toEqual([false, 'deadline']);
  // An approval belongs to its reference and does not carry over to another payment.
  await open(order(960));
  expect([store.awaited, store.awaitsBank]).toEqual([undefined, false]);
});

test('late answers of another payment change nothing', async () => {
  const [first, second] = [order(100), order(200)];
  world.paymentOrders.pay(first, 'THAIQR');
  // Two slow replies, one for the load and one for the status question.
  world.faults.push({ path: RETRIEVE, kind: 'slow', ms: 500, times: 2 });
  const old = open(first);
  const oldStatus = store.getStatus();
  await expect.poll(() => world.faults[0]?.times, { interval: 5 }).toBe(0); // both questions are on their way
  // Taken before the second payment begins, this number is outdated when `end` gets it; a matching
  // one would wipe the second payment.
  const { handOver } = store;
  await open(second);
  store.end(handOver); // the screen of the first payment closes only now
  await old;
  expect(await oldStatus).toEqual({ status: false, cause: 'unanswered' });
  expect([store.paymentChannels.order?.ref2, (await store.getStatus(false)).status]).toEqual(['WF200', false]);
});

test('an older answer does not undo a newer one', async () => {
  const payment = order(300);
  await open(payment);
  const arrival = Promise.withResolvers<void>();
  // Fetched before the order is paid and held back, this reply arrives last. Opening asks question
  // 1, the held one is 2 and the paid one 3, so 2 comes too late to count.
  const unpaid = await PaymentManager.default.fetchPaymentChannel({ payment_ref: payment.reference });
  vi.spyOn(PaymentManager.default, 'fetchPaymentChannel').mockImplementationOnce(async () => {
    await arrival.promise;
    return unpaid;
  });
  const older = store.getPaymentChannel(false);
  world.paymentOrders.pay(payment, 'THAIQR');
  await store.getPaymentChannel(false);
  arrival.resolve();
  await older;
  expect((await store.getStatus(false)).status).toBe(true);
});

test('an answer counts although it was asked for again meanwhile', async () => {
  const payment = order(350);
  await open(payment);
  world.paymentOrders.pay(payment, 'THAIQR');
  const first = store.getPaymentChannel(false);
  // The newer question never ends, so a store that waited for the newest answer would never learn
  // of the payment.
  vi.spyOn(PaymentManager.default, 'fetchPaymentChannel').mockReturnValueOnce(new Promise(() => {}));
  void store.getPaymentChannel(false);
  await first;
  expect((await store.getStatus(false)).status).toBe(true);
});

test('"paid" counts, whatever was asked or has happened since', async () => {
  const payment = order(360);
  await open(payment);
  world.paymentOrders.pay(payment, 'THAIQR');
  const answer = store.getPaymentChannel(false);
  // News makes earlier questions outdated, which would drop an unpaid answer but not a paid one.
  store.noteNews();
  await answer;
  expect((await store.getStatus(false)).status).toBe(true);

  const late = store.getPaymentChannel(false);
  // Once the payment has ended even "paid" is dropped, since `handOver` no longer matches.
  store.end(store.handOver);
  await late;
  expect(store.paymentChannels.loading).toBe('idle');
});

test('a silent service after the bank is told, also where news were awaited already', () => {
  store.noteNews();
  store.noteSilence();
  expect(store.awaited).toBe('status');
  // Later news must not weaken "status", which asks the traveller to wait.
  store.noteNews();
  expect(store.awaited).toBe('status');
});

test('the chosen channel stays chosen wherever a reload puts it', async () => {
  await open(order(400));
  const [qr, card, counter] = store.paymentChannels.channels;
  store.indexMethodPayment = 1;
  store.ChildrenFixBottomView = 'Pay';
  // The card moves from place 1 to 0, and the bar's content stays with it.
  store.setChannels([card!, qr!]);
  expect([store.indexMethodPayment, store.ChildrenFixBottomView]).toEqual([0, 'Pay']);
  // The card is gone, so the choice and the bar's content go too.
  store.setChannels([qr!, counter!]);
  expect([store.indexMethodPayment, store.ChildrenFixBottomView]).toEqual([-1, undefined]);
  // A single channel counts as chosen without a press.
  store.setChannels([counter!]);
  expect(store.indexMethodPayment).toBe(0);
});

test('nothing of a payment is left for the next, but its screens of results can still read it', async () => {
  await open(order(800));
  store.indexMethodPayment = 2;
  store.end(store.handOver);
  expect(store.paymentChannels).toEqual({ channels: [], loading: 'idle' });
  expect(store.PaymentQRCodeUIStore.channels).toBeUndefined();
  // `propMain` survives the reset on purpose of the result screens, which read it afterwards.
  expect([store.indexMethodPayment, store.propMain?.payment_ref]).toEqual([-1, expect.stringMatching(/^PAY/)]);
});
