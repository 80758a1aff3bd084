/*
 * Checks how a key becomes a text: by value, variant, plural, default or the key itself. All tests
 * share one Translations, and texts added by one remain for those after it, so each sets the
 * language it needs or puts English back.
 */
import { expect, test, vi } from 'vitest';
import { Translations, t } from './Translations';

const add = (lng: string, resources: Record<string, string>) =>
  Translations.addResource({ lng, ns: 'translation', resources });

// The ending after the underscore picks the variant: `_hotel` answers the context 'hotel', `_one`
// and `_other` answer the count.
add('en', {
  'trip.title': 'Trip: {{name}}',
  'trip.title_hotel': 'Stay at {{name}}',
  'trip.days_one': '{{count}} day',
  'trip.days_other': '{{count}} days',
  'Billing Address': 'Bill to',
});
Translations.changeLanguage({ lang: 'en' });

test.each([
  ['values as they are', 'trip.title', { name: '<b>Krabi & co</b>' }, 'Trip: <b>Krabi & co</b>'],
  ['a variant by context', 'trip.title', { context: 'hotel', name: 'Sala' }, 'Stay at Sala'],
  ['the plain text when the variant is missing', 'trip.title', { context: 'car', name: 'Sala' }, 'Trip: Sala'],
  ['one', 'trip.days', { count: 1 }, '1 day'],
  ['many', 'trip.days', { count: 3 }, '3 days'],
  ['a plain phrase as key', 'Billing Address', undefined, 'Bill to'],
  ['a missing key as it is', 'trip.missing', undefined, 'trip.missing'],
  ['a service text with colons as it is', 'Note: check-in 14:00', undefined, 'Note: check-in 14:00'],
  ['the default in place of a missing text', 'trip.missing', 'Your trip', 'Your trip'],
])('gives %s', (_name, key, values, text) => {
  expect(t(key, values)).toBe(text);
});

test('a missing text can be told from one that equals its key', () => {
  add('en', { same: 'same' });
  // `t` alone could not tell: it gives the key back for a missing text, just as it gives 'same'
  // for 'same'.
  expect([Translations.exists('same'), Translations.exists('other')]).toEqual([true, false]);
});

test('new texts join the old ones, and no language lends its texts to another', () => {
  add('en', { 'trip.days_one': 'A day' });
  // Only the added key is replaced; `trip.days_other` from the first texts still serves the count
  // 2.
  expect(t('trip.days', { count: 1 })).toBe('A day');
  expect(t('trip.days', { count: 2 })).toBe('2 days');
  expect(Translations.getDataByLanguage('th')).toBeUndefined();
  add('th', { same: 'เหมือนกัน' });
  // Asks for the text inside the callback, to show that the new language is already in force when
  // listeners are called.
  const heard = vi.fn(() => t('same'));
  const stop = Translations.onChange(heard);
  Translations.changeLanguage({ lang: 'th' });
  expect(heard).toHaveReturnedWith('เหมือนกัน');
  // There is no fallback language, so Thai gives the key rather than the English 'Bill to'.
  expect(t('Billing Address')).toBe('Billing Address');
  stop();
  Translations.changeLanguage({ lang: 'en' });
  expect(heard).toHaveBeenCalledOnce();
});

test('a text that was asked for before follows a new wording and another language', () => {
  Translations.changeLanguage({ lang: 'en' });
  // Asked for while missing, so the key itself is now remembered as its text. Both adding texts
  // and changing the language have to clear that memory, or 'trip.book' would come back each time.
  const texts = [t('trip.book')];
  add('en', { 'trip.book': 'Book' });
  add('th', { 'trip.book': 'จอง' });
  texts.push(t('trip.book'));
  Translations.changeLanguage({ lang: 'th' });
  expect([...texts, t('trip.book')]).toEqual(['trip.book', 'Book', 'จอง']);
});
