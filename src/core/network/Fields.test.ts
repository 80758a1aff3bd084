/*
 * Pins how `Fields` treats replies of any shape: a path that breaks off at any step ends in the
 * default, and few loose kinds are converted.
 */
import { expect, test } from 'vitest';
import { Fields } from './Fields';

test.each([undefined, null, 'text', 7, [], { icon: null }, { icon: 'x' }, { icon: { data: null } }])(
  'a reply of %j gives defaults',
  (reply) => {
    const fields = new Fields(reply);
    expect(fields.text('icon.data.url')).toBe('');
    expect(fields.number('icon.data.size', 3)).toBe(3);
    expect(fields.flag('icon.data.visible')).toBe(false);
    expect(fields.list('icon.data.rows')).toEqual([]);
    expect(fields.record('icon.data').optionalText('url')).toBeUndefined();
  },
);

test('values of a loose kind are read, wrong ones are not', () => {
  const fields = new Fields({ id: 12, price: '1290.50', blank: ' ', odd: '12 baht', flag: 'true', rows: { 0: 'a' } });
  expect(fields.text('id')).toBe('12');
  expect(fields.number('price')).toBe(1290.5);
  // Blank text is not turned into a number; this 0 is the default, as it is for '12 baht'.
  expect(fields.number('blank')).toBe(0);
  expect(fields.number('odd')).toBe(0);
  expect(fields.flag('flag')).toBe(false);
  expect(fields.list('rows')).toEqual([]);
  // Own fields alone are read, so what a record inherits from Object.prototype stays out of reach.
  expect(fields.value('constructor.name')).toBeUndefined();
});

test.each([
  [0, 0],
  [7, 7],
  ['07', '07'],
  ['', undefined],
  [null, undefined],
  [{}, undefined],
])('an id of %j is read as %j', (id, expected) => {
  // 0 survives because it is tested as the text '0', which is truthy, while '' is not.
  expect(new Fields({ id }).id('id')).toBe(expected);
});

test('a list is read as texts without what is none, or as records of which nothing is certain', () => {
  const fields = new Fields({ rows: ['a', null, 3, { name: 'b' }] });
  expect(fields.texts('rows')).toEqual(['a']);
  expect(fields.records('rows').map((row) => row.text('name'))).toEqual(['', '', '', 'b']);
});
