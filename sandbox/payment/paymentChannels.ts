/*
 * Answers as the payment service: it lists the ways to pay a reference with their fees and state,
 * and streams news of a payment to whoever waits. The payments themselves live in
 * `world.paymentOrders`; nothing here changes them. An open page holds an event stream whose
 * listener sits in the shared set until the stream closes, and on an event it can retrieve the
 * channels again to see the new state.
 */
import { PassThrough } from 'node:stream';
import { populated, type Query } from '../content/content.ts';
import { paymentChannelLayout } from '../content/payments.ts';
import { Refusal } from '../reply.ts';
import type { Service } from '../services.ts';
import type { World } from '../world.ts';
import { feeOf, type Payment, paymentStatus } from './paymentOrders.ts';

const BEAT = 15_000;

/**
 * The digits of the reference alone: `PAY00001` gives `00001`.
 */
const numberOf = ({ reference }: Payment) => reference.replace(/\D/g, '');

/** What a counter's scanner reads. */
function provider(payment: Payment, id: number, key_label: string) {
  // For id 1 and `PAY00001` this is `1`, `099` and `000000001`, so `1099000000001`.
  const barcode = `${id}099${numberOf(payment).padStart(9, '0')}`;
  return { id, key_label, barcode_encode: barcode, barcode_display: barcode };
}

/** One way to pay, in the payment service's form. */
function channel(world: World, payment: Payment, group_code: string) {
  const { reference, amount, currency, expires, paid } = payment;
  // Only the channel that took the money counts as paid; the others stay at `n`. Its fee is read
  // from the payment, since it was fixed when that was settled.
  const isPaid = paid?.channel === group_code;
  const fee = isPaid ? paid.fee : feeOf(group_code, amount);
  // The sum is rounded to two decimals to drop the remainders of floating point. The empty
  // `payment_provider` has to stand before the spreads for the counters, which replace it.
  return {
    group_code,
    status: isPaid ? 'y' : 'n',
    currency,
    amount: Math.round((amount + fee) * 100) / 100,
    processingFee: fee,
    time_expire: expires.toISOString(),
    payment_date: isPaid ? paid.at.toISOString() : '',
    product_identifier: payment.product,
    brand_identifier: 'wendora',
    secure_key: `key-${reference}`,
    ...(isPaid && paid.cardType && { card_type: paid.cardType }),
    payment_provider: [],
    ...(group_code === 'CREDIT_CARD' && {
      action_url: `${world.origin}/bank/pay`,
      success_url: `${world.origin}/bank/success`,
      fail_url: `${world.origin}/bank/fail`,
    }),
    ...(group_code === 'THAIQR' && { thaiqr_data: `SANDBOX ${reference}` }),
    ...(group_code === 'COUNTER_PAYMENT' && { payment_provider: [provider(payment, 1, 'payment.counter.one')] }),
    ...(group_code === 'COUNTER_SERVICE' && { payment_provider: [provider(payment, 2, 'payment.counter.two')] }),
  };
}

const groups = ['CREDIT_CARD', 'THAIQR', 'COUNTER_PAYMENT', 'COUNTER_SERVICE'];

/** The payment service: how a reference can be paid, whether it is, and news of it. */
export const paymentChannels: Service = (app, world) => {
  app.get<{ Querystring: Query }>('/api/payment-channel', async ({ query }) => ({
    data: { id: 1, attributes: populated(paymentChannelLayout(world), query) },
  }));

  app.post<{ Body: { payment_ref?: string } }>('/payment/channel/retrieve', async ({ body, id }) => {
    const payment = world.paymentOrders.find(body.payment_ref ?? '');
    if (!payment) throw new Refusal('PAYMENT', 'There is no such payment', 404);
    // A paid order gets past this even after its time, because `paymentStatus` looks at `paid`
    // first.
    if (paymentStatus(payment) === 'expired')
      throw new Refusal('PAYMENT', JSON.stringify({ errors: [{ param: 'time_expire' }] }), 400);
    const { reference, bookingNumber, amount, expires } = payment;
    return {
      status: 200,
      requestId: id,
      data: groups.map((group) => channel(world, payment, group)),
      order: {
        ref1: reference,
        ref2: bookingNumber,
        order_ref: `T${numberOf(payment).padStart(7, '0')}`,
        amount,
        time_expire: expires.toISOString(),
        lang_code: 'en',
        redirect_url: '',
        secure_hash: '',
        payload: '{}',
      },
    };
  });

  /** Whoever was away when the payment was made hears of it on coming back. */
  app.get<{ Params: { reference: string } }>('/payment/events/:reference', async ({ params }, reply) => {
    const { listeners } = world.paymentOrders;
    const stream = new PassThrough();
    const tell = ({ reference }: Pick<Payment, 'reference'>) => {
      if (reference === params.reference) stream.write('data: {}\n\n');
    };
    // A comment line, which clients of an event stream ignore; it gives them something to read at
    // once.
    stream.write(': listening\n\n');
    // Nothing is awaited between this look and `listeners.add`, so no payment can slip in between
    // and go untold or be told twice.
    if (world.paymentOrders.find(params.reference)?.paid) tell(params);
    listeners.add(tell);
    // The timer keeps a quiet stream in use, and `unref` lets the process end although it is
    // running.
    const beat = setInterval(() => stream.write(':\n\n'), BEAT).unref();
    // Without this, the timer and the listener would outlive every visitor who leaves.
    stream.on('close', () => {
      clearInterval(beat);
      listeners.delete(tell);
    });
    return reply.type('text/event-stream').header('cache-control', 'no-store').send(stream);
  });
};
