/*
 * Describes the ways to pay: card types, counters, banks and the texts for refused cards. Short
 * lists hold the facts, and functions of the world turn them into records, since the picture
 * addresses depend on it. The same card and counter records are used twice: flat in paymentTables,
 * and wrapped by inside() in the layout.
 */
import { pictureUrl } from '../pictures/pictureUrl.ts';
import type { World } from '../world.ts';
import { picture, type Table } from './table.ts';

/**
 * Position decides the order shown: visa gets 1 and amex 4. The patterns are strings with their
 * slashes, not RegExp objects, so they survive being sent as JSON. The amex format groups 4, 6 and
 * 5 digits, which add up to its length of 15. Any field added here, other than key and color, ends
 * up in the validate part of the record.
 */
const cards = [
  { key: 'visa', pattern: '/^4/', format: '/(\\d{1,4})/g', length: [16], cvcLength: [3], color: '1434CB' },
  {
    key: 'mastercard',
    pattern: '/^(5[1-5]|2[2-7])/',
    format: '/(\\d{1,4})/g',
    length: [16],
    cvcLength: [3],
    color: 'EB001B',
  },
  { key: 'jcb', pattern: '/^35/', format: '/(\\d{1,4})/g', length: [16], cvcLength: [3], color: '0B4EA2' },
  {
    key: 'amex',
    pattern: '/^3[47]/',
    format: '/(\\d{1,4})(\\d{1,6})?(\\d{1,5})?/',
    length: [15],
    cvcLength: [4],
    color: '016FD0',
  },
];

/**
 * The ext beside the address tells that the picture is an SVG.
 */
const logo = (world: World, kind: 'card' | 'counter', name: string, color: string) =>
  picture(pictureUrl(world, kind, name, { width: 48, height: 32, color }), { ext: '.svg' });

/** The card types by the key that the payment service names them with. */
export const cardTypes = (world: World) =>
  cards.map(({ key, color, ...validate }, n) => ({
    key,
    order: n + 1,
    validate,
    icon: logo(world, 'card', key, color),
    icon_in_active: logo(world, 'card', key, 'B6BECB'),
  }));

/**
 * The key serves both as the name of the counter and as the name its logo is drawn for.
 */
export const counters = (world: World) =>
  [
    { key: 'payment.counter.one', color: '0E9F6E' },
    { key: 'payment.counter.two', color: 'E4572E' },
  ].map(({ key, color }, n) => ({ key, order: n + 1, logo: logo(world, 'counter', key, color) }));

/**
 * Puts each record under its own "attributes" and the list under "data", the same nesting that
 * picture() gives a single picture.
 */
const inside = (records: readonly object[]) => ({ data: records.map((attributes) => ({ attributes })) });

/** How the app lays out the ways to pay. */
export const paymentChannelLayout = (world: World) => ({
  THAIQR: {
    order: 1,
    isDisable: false,
    thai_qr_payment: picture(pictureUrl(world, 'payment', 'thaiqr', { width: 280, height: 105 }), { ext: '.svg' }),
    banks: inside(
      [
        { key: 'bank.one', color: '5B3FA6' },
        { key: 'bank.two', color: '0E7C52' },
        { key: 'bank.three', color: 'D98A00' },
      ].map(({ key, color }, n) => ({
        key,
        order: n + 1,
        icon: picture(pictureUrl(world, 'icon', 'bank', { width: 40, height: 40, color }), { ext: '.svg' }),
      })),
    ),
  },
  CREDIT_CARD: { order: 2, isDisable: false, cards: inside(cardTypes(world)) },
  COUNTER_PAYMENT: {
    order: 3,
    isDisable: false,
    isMatchOnly: false,
    not_found_image: logo(world, 'counter', 'other', '66728A'),
    counters: inside(counters(world)),
  },
});

/**
 * Each entry is read by position: code, Thai, English. Swapping the two texts would type-check and
 * show the wrong language.
 */
const responses = [
  [
    '05',
    'ธนาคารไม่อนุมัติรายการนี้ ลองใช้บัตรใบอื่นหรือติดต่อธนาคารของคุณ',
    'Your bank did not approve this payment. Try another card or call your bank.',
  ],
  ['14', 'หมายเลขบัตรไม่ถูกต้อง ตรวจสอบแล้วลองอีกครั้ง', 'That card number is not right. Check it and try again.'],
  ['51', 'วงเงินในบัตรไม่พอ ลองใช้บัตรใบอื่น', 'There is not enough left on this card. Try another one.'],
  ['54', 'บัตรหมดอายุแล้ว ลองใช้บัตรใบอื่น', 'This card has expired. Try another one.'],
];

/**
 * Description follows the locale, with English for everything but "th"; internal_description stays
 * English.
 */
export const paymentTables: Record<string, Table> = {
  'payment-credit-cards': cardTypes,
  'payment-counter-pays': counters,
  'payment-response-codes': (_world, locale) =>
    responses.map(([SRC, th, en]) => ({ SRC, description: locale === 'th' ? th : en, internal_description: en })),
};
