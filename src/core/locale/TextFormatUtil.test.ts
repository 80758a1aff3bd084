/*
 * Pins down the exact output of the fixed forms for contact details, dates, names and codes,
 * including what missing or unreadable input gives. The date tests depend on a stubbed zone and a
 * Thai session, which show what follows the phone's clock and what follows the language.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { session } from '../session';
import { Datetime } from './Datetime';
import { TextFormatUtil } from './TextFormatUtil';
import { Translations } from './Translations';

describe('contact details', () => {
  // A digit is starred only if a hyphen comes somewhere after it, so a number without hyphens
  // stays whole.
  test.each([
    ['081-234-5678', '***-***-5678'],
    ['0812345678', '0812345678'],
    ['', ''],
  ])('the phone %s is shown as %s', (phone, shown) => {
    expect(TextFormatUtil.FormatSensorPhone(phone)).toBe(shown);
  });

  // Four characters stay, up to three more are starred and the rest is shown. Anything from a
  // second @ on is dropped.
  test.each([
    ['abcdefghij@mail.com', 'abcd***hij@mail.com'],
    ['abcde@mail.com', 'abcd*@mail.com'],
    ['abcd@mail.com', 'abcd@mail.com'],
    ['abcde@mail.com@else', 'abcd*@mail.com'],
    ['abcdefgh', 'abcd***h'],
    ['', ''],
  ])('the address %s is shown as %s', (email, shown) => {
    expect(TextFormatUtil.FormatSensorEmail(email)).toBe(shown);
  });

  test('the contact choices', () => {
    expect(TextFormatUtil.maskMobileNumber('0812345678')).toBe('* 5678');
    expect(TextFormatUtil.maskMobileNumber('567')).toBe('* 567');
    expect(TextFormatUtil.maskEmail('somchai@mail.com')).toBe('somchai');
    expect(TextFormatUtil.maskEmail('somchai')).toBe('somchai');
  });

  test.each([
    ['cnumberFormat', '+6681-234-5678'],
    ['phoneFormatInterNational', '+66 81 234 5678'],
    ['phoneFormatNational', '081 234 5678'],
    ['phoneFormatNationalAndCallingCode', '+66 081-234-5678'],
  ] as const)('%s', (form, text) => {
    expect(TextFormatUtil[form]('+66812345678')).toBe(text);
    // The local '0812345678' counts as unreadable because no country is given along with it.
    for (const unreadable of ['', undefined, 'call me', '0812345678'])
      expect(TextFormatUtil[form](unreadable)).toBe('');
  });
});

describe('dates', () => {
  beforeEach(async () => {
    vi.stubEnv('TZ', 'Asia/Bangkok');
    session.locale = 'th';
    // With Thai as the language, 'Mar' below shows that the short months stay English; only the
    // full month of `dateTimeFormat4` is Thai.
    await Datetime.init();
  });

  test.each([
    ['dateFormat', '05-Mar-2025', '05-Mar-2005'],
    ['dateTimeFormat', '05 Mar 2025 | 09.05', '05 Mar 2005 | 09.05'],
    ['dateTimeFormat2', '05 Mar 25 09.05', '05 Mar 5 09.05'],
    ['dateTimeFormat3', '05-3-25 09.05', '05-3-5 09.05'],
    ['dateTimeFormat4', '05 มีนาคม 2025', '05 มีนาคม 2005'],
    ['dateTimeFormat5', '05 Mar', '05 Mar'],
  ] as const)('%s is on the clock of the phone', (form, text, textOf2005) => {
    // 02:05 UTC is 09:05 in Bangkok.
    expect(TextFormatUtil[form]('2025-03-05T02:05:00Z')).toBe(text);
    // The short year is a remainder without padding: 2005 gives 5, not 05.
    expect(TextFormatUtil[form](new Date(2005, 2, 5, 9, 5))).toBe(textOf2005);
    for (const missing of [undefined, '', 'soon']) expect(TextFormatUtil[form](missing)).toBe('');
  });

  test('a notification is dated the finer the nearer it is', () => {
    // A Monday shows where the week begins: Sunday the 2nd still belongs to it and gets its
    // weekday, Saturday the 1st does not and gets its date.
    vi.useFakeTimers({ now: new Date(2025, 2, 3, 20, 0) }); // a Monday
    expect(TextFormatUtil.dateTimeFormat5(new Date(2025, 2, 3, 9, 5))).toBe('09:05');
    expect(TextFormatUtil.dateTimeFormat5(new Date(2025, 2, 2, 9, 5))).toBe('อา.');
    expect(TextFormatUtil.dateTimeFormat5(new Date(2025, 2, 1, 9, 5))).toBe('01 Mar');
  });
});

describe('names and codes', () => {
  test.each([
    [10, undefined, 10],
    [18, undefined, 18],
    [19, undefined, 19],
    [25, undefined, 20],
    [10, 10, 10],
    [11, 10, 11],
    [15, 10, 12],
  ])('of a name of %i characters with the limit %s, %i stay', (length, limit, kept) => {
    // Over the limit, two characters more than the limit stay. A name of 19 with the limit 18
    // therefore loses nothing and still gets its dots, while one of 25 keeps 20.
    const isCut = length > (limit ?? 18);
    expect(TextFormatUtil.renderShortName('n'.repeat(length), limit)).toBe('n'.repeat(kept) + (isCut ? '...' : ''));
  });

  test('a text of 15 characters is marked as cut, a shorter one is not', () => {
    expect(TextFormatUtil.textLength15Format('n'.repeat(14))).toBe('n'.repeat(14));
    // Exactly 15 characters are all kept, yet the dots are added.
    expect(TextFormatUtil.textLength15Format('n'.repeat(15))).toBe(`${'n'.repeat(15)}...`);
  });

  test('the authenticator key stands in groups of four', () => {
    // Every group is followed by a blank, the short last one too.
    expect(TextFormatUtil.secretCodeBase32('ABCDEFGHIJ')).toBe('ABCD EFGH IJ ');
  });

  test('the first letter alone changes', () => {
    expect(TextFormatUtil.firstLetterUpperCase('new York')).toBe('New York');
    expect(TextFormatUtil.firstLetterUpperCase('')).toBe('');
  });

  test('baht is named in the language of the app', () => {
    // Added under 'en' because `t` goes by the language of Translations, which starts as English,
    // and not by `session.locale`.
    Translations.addResource({ lng: 'en', ns: 'translation', resources: { 'my.coupon.badge.unit': 'Baht' } });
    expect(['BAHT', 'baht', 'USD'].map((unit) => TextFormatUtil.getLocaleCurrency(unit))).toEqual([
      'Baht',
      'Baht',
      'USD',
    ]);
  });
});
