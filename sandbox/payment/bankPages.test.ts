/*
 * Runs the whole sandbox over HTTP and plays the browser's part: it posts a card, takes the
 * visit's id out of the page, answers and reads where the redirect leads. The orders are created
 * directly in the sandbox's world, so a test can compare the redirect with what was noted on the
 * payment. One sandbox serves all tests, and each payment is created anew so that they don't
 * disturb each other.
 */
import { afterAll, beforeAll, expect, it } from 'vitest';
import { startSandbox } from '../server.ts';

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
beforeAll(async () => {
  sandbox = await startSandbox();
});
afterAll(() => sandbox.stop());

/**
 * Open for one minute, so a payment is still payable during its test unless the test expires it.
 */
const order = () =>
  sandbox.world.paymentOrders.create({
    product: 'flight',
    bookingNumber: 'WF1',
    title: 'Flight BKK-CNX',
    amount: 1290.5,
    currency: 'THB',
    expires: new Date(Date.now() + 60_000),
  });
/**
 * Redirects are not followed, because the tests read the `location` header itself.
 */
const post = (path: string, form: Record<string, string>) =>
  fetch(sandbox.url + path, { method: 'POST', body: new URLSearchParams(form), redirect: 'manual' });
/**
 * The defaults are a Visa number with a right check digit and a date far ahead; `more` replaces
 * single fields to provoke a refusal.
 */
const pay = (orderRef: string, more = {}) =>
  post('/bank/pay', {
    orderRef,
    cardNo: '4111111111111111',
    epMonth: '12',
    epYear: '2099',
    securityCode: '737',
    ...more,
  });
const visitOf = (page: string) => /name="visit" value="([^"]+)"/.exec(page)?.[1] ?? '';
/**
 * The key is random, so only its presence is compared. Without a `location` header the URL can't
 * be built and the test fails.
 */
const endOf = (reply: Response) => {
  const { pathname, searchParams } = new URL(reply.headers.get('location') ?? '');
  return [pathname, searchParams.get('resultCode'), Boolean(searchParams.get('secure_key'))];
};

it('charges an approved card once, however often the button is pressed', async () => {
  const payment = order();
  const page = await (await pay(payment.reference)).text();
  expect(page).toContain('1,316.31 THB');
  const visit = visitOf(page);
  expect(page.replace(visit, '')).not.toMatch(/4111111|737/); // a random id may hold any digits
  // Both presses are sent without waiting for each other. The first to arrive charges and notes
  // the end, and the other is led to the same place.
  const ends = await Promise.all([1, 2].map(() => post('/bank/answer', { visit, answer: '00' })));
  expect(ends.map(endOf)).toEqual([
    ['/bank/success', '00', true],
    ['/bank/success', '00', true],
  ]);
  expect(payment.paid).toMatchObject({ channel: 'CREDIT_CARD', fee: 25.81, cardType: 'VISA' });
  expect(endOf(await pay(payment.reference))[0]).toBe('/bank/success');
  expect(JSON.stringify(sandbox.world)).not.toContain('41111111');
});

it.each([
  ['a refusal', {}, '05', '05'],
  ['too little on the card', {}, '51', '51'],
  ['a wrong number', { cardNo: '4111111111111112' }, undefined, '14'],
  ['an expired card', { epYear: '2020' }, undefined, '54'],
])('names the reason of %s', async (_name, card, answer, code) => {
  const payment = order();
  const page = await pay(payment.reference, card);
  // Without an answer, the card was refused before any question, so the reply to `/bank/pay` is
  // already the redirect.
  const reply = answer ? await post('/bank/answer', { visit: visitOf(await page.text()), answer }) : page;
  expect([...endOf(reply), payment.paid]).toEqual(['/bank/fail', code, true, undefined]);
});

it('ends some payments in the way of another bank, and is heard of late, also beyond the time to pay', async () => {
  const cards = { '5555555555554444': '', '3530111333300000': '?code=01&resultCode=0000' };
  const payments = await Promise.all(
    Object.entries(cards).map(async ([cardNo, query]) => {
      const payment = order();
      const visit = visitOf(await (await pay(payment.reference, { cardNo })).text());
      const reply = await post('/bank/answer', { visit, answer: '00' });
      expect(reply.headers.get('location')).toBe(`${sandbox.url}/bank/success${query}`);
      expect(payment.paid).toBeUndefined();
      // The time runs out before the bank's news arrives after two seconds. `settle` still notes
      // the payment then, where `pay` would refuse it.
      sandbox.world.paymentOrders.expire(payment);
      return payment;
    }),
  );
  await expect.poll(() => payments.every(({ paid }) => paid), { timeout: 10_000 }).toBe(true);
});

it('tells who listens of a payment, also when they come late', async () => {
  const payment = order();
  const listen = async () => {
    const reader = (await fetch(`${sandbox.url}/payment/events/${payment.reference}`))
      .body!.pipeThrough(new TextDecoderStream())
      .getReader();
    let heard = '';
    while (!heard.includes('data:')) heard += (await reader.read()).value;
    await reader.cancel();
    // Lines that begin with a colon are comments of the event stream; without them only the events
    // remain.
    return heard.replace(/^:.*\n\n/gm, '');
  };
  const early = listen();
  // Paying before the listener is registered would turn the early one into a second latecomer.
  await expect.poll(() => sandbox.world.paymentOrders.listeners.size).toBe(1);
  sandbox.world.paymentOrders.pay(payment, 'THAIQR');
  expect([await early, await listen()]).toEqual(['data: {}\n\n', 'data: {}\n\n']);
  await expect.poll(() => sandbox.world.paymentOrders.listeners.size).toBe(0);
});
