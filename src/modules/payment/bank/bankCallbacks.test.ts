/*
 * Checks what surrounds a bank's page: which addresses end it and with what result, what the
 * card's form sends, and which addresses may receive a card. Addresses are given as plain text, so
 * no page is opened. The list of response codes is replaced by a spy, while ServiceURLs is changed
 * directly by the last test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { ServiceURLs } from '@/core/network/ServiceURLs';
import { PaymentResponseCodeManager } from '../managers/PaymentResponseCodeManager';
import { bankCallbacks } from './bankCallbacks';
import type { CardForm } from './cardAtHand';
import { formBody } from './formBody';
import { isBankAddress } from './isBankAddress';

const ends = { successCallback: 'https://pay.example/done', failCallback: 'https://pay.example/failed?lang=th' };
const refused = { resultCode: '05', isApproved: false };
beforeEach(() => {
  // Only 05 is a known refusal here. That is why 0000 at the address of success is read as
  // approved, and 05 at the same address is not.
  vi.spyOn(PaymentResponseCodeManager, 'has').mockImplementation((code) => code === '05');
});

test.each([
  ['approved', 'https://pay.example/done?code=00&secure_key=a&resultCode=00', { resultCode: '00', isApproved: true }],
  ['refused', 'https://other.example/?secure_key=a&code=05&resultCode=05', refused],
  ['the bare address of success', 'https://pay.example/done', { isApproved: true }],
  [
    "success with the bank's own codes",
    'https://pay.example/done?code=01&resultCode=0000',
    { resultCode: '0000', isApproved: true },
  ],
  ['a refusal at the address of success', 'https://pay.example/done?code=01&resultCode=05', refused],
  ['the bare address of a cancelled payment', 'https://pay.example/failed', { isApproved: false }],
  ['a code alone', 'https://bank.example/step?code=05', undefined],
  ['the same path elsewhere', 'https://bank.example/done', undefined],
  ['no address', 'about', undefined],
])('the end of a bank page: %s', (_name, address, expected) => {
  // Every row gets a reader of its own, so no row is swallowed as a repetition of the one before.
  // toEqual ignores undefined fields, which lets { isApproved: true } match a result whose
  // resultCode is undefined.
  expect(bankCallbacks(ends)(address)).toEqual(expected);
});

test('an address that success and failure share says nothing of either', () => {
  const successCallback = 'https://pay.example/end?success=1';
  const read = bankCallbacks({ successCallback, failCallback: 'https://pay.example/end?success=0' });
  expect(read(successCallback)).toEqual({ isApproved: false });
});

test('every address counts once, however often it is reported', () => {
  const read = bankCallbacks(ends);
  const pages = ['https://bank.example/pay', 'https://pay.example/failed?resultCode=05&secure_key=k'];
  // Each page is read twice in a row, as the reader compares an address with the latest visit
  // only.
  const heard = pages.flatMap((page) => [read(page), read(page)]);
  expect(heard).toEqual([undefined, undefined, refused, undefined]);
});

test('the bank is sent the named fields alone, encoded and in order', () => {
  // The extra field steps and action_url must not turn up in the body, and failCallback is left
  // out because it is undefined.
  const card: CardForm & { steps: string } = {
    cardNo: '4111111111111111',
    epMonth: 3,
    epYear: 2027,
    securityCode: '123',
    cardHolder: "MALI (O'N) & CO*!",
    brandIdentifier: 'b',
    productIdentifier: 'p',
    action_url: 'https://bank.example',
    orderRef: 'PAY1',
    steps: 'x',
    successCallback: ends.successCallback,
    failCallback: undefined,
    success_url: ends.successCallback,
  };
  // Splitting at & is reliable because an & inside a value is written as %26, as in the holder's
  // name.
  expect(formBody(card).split('&')).toEqual([
    'brandIdentifier=b',
    'cardHolder=MALI%20%28O%27N%29%20%26%20CO%2A%21',
    'cardNo=4111111111111111',
    'epMonth=3',
    'epYear=2027',
    'orderRef=PAY1',
    'productIdentifier=p',
    'securityCode=123',
    'successCallback=https%3A%2F%2Fpay.example%2Fdone',
    'success_url=https%3A%2F%2Fpay.example%2Fdone',
  ]);
});

test('cards go to encrypted pages, or to a sandbox', () => {
  const addresses = ['https://bank.example', 'http://bank.example', 'javascript:alert(1)', ''];
  // isBankAddress reads this setting on each call, so the same four addresses can be judged twice.
  // Only the http one changes its answer.
  ServiceURLs.sabuypayRetrieve = 'https://pay.example/retrieve';
  expect(addresses.map(isBankAddress)).toEqual([true, false, false, false]);
  ServiceURLs.sabuypayRetrieve = 'http://localhost:4000/retrieve';
  expect(addresses.map(isBankAddress)).toEqual([true, true, false, false]);
});
