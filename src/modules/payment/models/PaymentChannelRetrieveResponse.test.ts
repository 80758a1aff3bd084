/*
 * Feeds small hand-made replies and layouts through the response models and checks what comes out:
 * how counters are merged and sorted, which channels are offered, which payment counts as made,
 * which card types survive and how redirects are read. The helpers build the nested shapes that
 * the models expect, so each test states only the fields it is about.
 */
import { describe, expect, test } from 'vitest';
import { offeredChannels } from './offeredChannels';
import { PaymentChannelRetrieveResponse } from './PaymentChannelRetrieveResponse';
import { PaymentChannelSupportResponse } from './PaymentChannelSupportResponse';

/**
 * Wraps records the way the content service nests them, each under its own `attributes`.
 */
const list = (...records: object[]) => ({ data: records.map((attributes) => ({ attributes })) });
const layout = (attributes: object = {}) => new PaymentChannelSupportResponse({ attributes });
const provider = (key_label: string) => ({ id: 1, key_label, barcode_encode: '123', barcode_display: '1 2 3' });
const entry = (group_code: string, ...labels: string[]) => ({ group_code, payment_provider: labels.map(provider) });
const merge = (data: unknown, laidOut = layout()) =>
  new PaymentChannelRetrieveResponse({ status: '200', data }, laidOut);

/**
 * One row for each channel: its key, then the labels of its providers in order.
 */
const counters = (entries: object[], laidOut?: PaymentChannelSupportResponse) =>
  merge(entries, laidOut).channels.map(({ key, payment_provider }) => [
    key,
    ...payment_provider.map(({ key_label }) => key_label),
  ]);

describe('counters', () => {
  const own = entry('COUNTER_PAYMENT', 'a');
  const service = entry('COUNTER_SERVICE', 'b');
  // The service's counters come first although its entry came second, and they stand under
  // COUNTER_PAYMENT even when they are alone.
  test.each([
    ['two kinds are one channel, the service first', [own, service], [['COUNTER_PAYMENT', 'b', 'a']]],
    ['one kind alone', [service], [['COUNTER_PAYMENT', 'b']]],
    ['a group that nobody knows', [entry('WALLET'), own], [['COUNTER_PAYMENT', 'a']]],
  ])('%s', (_name, entries, expected) => expect(counters(entries)).toEqual(expected));

  // "first" has order 1, an unknown counter is given 99, "late" has 100, and "last", which has no
  // order, comes after them all.
  test('follow the layout; others stand between, or are left out', () => {
    const known = list({ key: 'last' }, { key: 'late', order: 100 }, { key: 'first', order: 1 });
    const entries = [entry('COUNTER_PAYMENT', 'last', 'late', 'other', 'first')];
    expect(counters(entries, layout({ COUNTER_PAYMENT: { counters: known } }))[0]?.slice(1)).toEqual([
      ...['first', 'other', 'late', 'last'],
    ]);
    // With `isMatchOnly` the unknown "other" is dropped instead of being given 99.
    const matched = layout({ COUNTER_PAYMENT: { counters: known, isMatchOnly: true } });
    expect(counters(entries, matched)[0]?.slice(1)).toEqual(['first', 'late', 'last']);
  });
});

describe('the channels on offer', () => {
  // This order differs from each expected result, so a list passed through unsorted would fail.
  const all = [entry('COUNTER_PAYMENT'), entry('CREDIT_CARD'), entry('THAIQR')];
  // In the first case the QR code and the counters share order 2, and the QR code still goes
  // first.
  test.each([
    [
      'as laid out',
      { THAIQR: { order: 2 }, CREDIT_CARD: { order: 1 }, COUNTER_PAYMENT: { order: 2 } },
      'card qr counter',
    ],
    ['in their own order without a layout', { THAIQR: { order: 0 } }, 'qr card counter'],
    ['without one that is switched off', { CREDIT_CARD: { isDisable: true } }, 'qr counter'],
  ])('%s', (_name, attributes, expected) => {
    const short = { THAIQR: 'qr', CREDIT_CARD: 'card', COUNTER_PAYMENT: 'counter' };
    const offered = offeredChannels(merge(all, layout(attributes)).channels);
    expect(offered.map(({ key }) => short[key]).join(' ')).toBe(expected);
  });
});

// WALLET is missing from the channels, yet its status "y" makes it the payment, and the text
// "99.50" is read as 99.5.
test('a payment through a channel that the app does not offer is seen, too', () => {
  const { channels, paid } = merge([entry('THAIQR'), { ...entry('WALLET'), status: 'y', amount: '99.50' }]);
  expect([channels.length, paid?.group_code, paid?.amount]).toEqual([1, 'WALLET', 99.5]);
});

test('a card type without usable expressions does not take the others with it', () => {
  const rule = { pattern: '/^4/', format: '/(\\d{1,4})/g', length: [16], cvcLength: [3] };
  // The pattern of "plain" has three slashes and so splits into four pieces, not three, and stays
  // a text. "none" has no rule at all, and "broken" holds an unclosed group that `RegExp` refuses;
  // both are left out. "visa" has an order and moves ahead of "plain", which has none.
  const { cardTypes } = layout({
    CREDIT_CARD: {
      cards: list(
        { key: 'plain', validate: { ...rule, pattern: '^5/a/b/c' } },
        { key: 'none' },
        { key: 'broken', validate: { ...rule, pattern: '/(/' } },
        { key: 'visa', order: 1, validate: rule },
      ),
    },
  }).CREDIT_CARD;
  expect(cardTypes.map(({ key }) => key)).toEqual(['visa', 'plain']);
  expect(cardTypes.map(({ validate }) => validate.pattern)).toEqual([/^4/, '^5/a/b/c']);
  expect(cardTypes[0]?.validate).toMatchObject({ type: 'visa', format: /(\d{1,4})/g, length: [16], cvcLength: [3] });
});

// The payload is JSON within a text. A redirect it lacks becomes an empty text, while a payload
// that is absent or cannot be parsed gives undefined instead of an error.
test.each([
  [
    '{"callback":{"payment_success_web_redirect":"https://a.example"}}',
    { successRedirect: 'https://a.example', failRedirect: '' },
  ],
  ['not json', undefined],
  [undefined, undefined],
])('the redirects of the payload %s', (payload, expected) => {
  const { order } = new PaymentChannelRetrieveResponse({ order: { payload } }, layout());
  expect(order.payload).toEqual(expected);
});
