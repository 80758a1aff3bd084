/*
 * Draws the widths from code128 as an image and has a scanner read it back, so the tests compare
 * texts and not tables of bars.
 */
import { expect, test } from 'vitest';
import { scan } from '../../../../test/scan';
import { code128 } from './code128';

/** What a scanner reads off the bars. */
function read(widths: readonly number[]) {
  // Even places are bars and odd ones gaps: the widths 2, 1, 2 become 1 1 0 1 1. Twenty equal rows
  // then give the bars their height.
  const row = widths.flatMap((width, at) => Array<number>(width).fill(at % 2 === 0 ? 1 : 0));
  return scan(Array<number[]>(20).fill(row), 'Code128');
}

/**
 * The 95 printable ASCII signs, from the space (32) to ~ (126), split over two barcodes below.
 */
const signs = String.fromCharCode(...Array.from({ length: 95 }, (_, at) => at + 32));
test.each([
  '0001234567',
  '1099000000001',
  '7',
  'AB12345C',
  '1234x56789',
  signs.slice(0, 48),
  signs.slice(48),
  '|099400016550100\r12345678\r20270115\r103050',
])('a scanner reads %j', async (text) => {
  expect(await read(code128(text))).toBe(text);
});

test('a scanner reads every pair of digits', async () => {
  // Each text joins 25 pairs, 50 digits, so four barcodes cover 00 to 99.
  const pairs = Array.from({ length: 100 }, (_, at) => String(at).padStart(2, '0'));
  for (const start of [0, 25, 50, 75]) {
    const text = pairs.slice(start, start + 25).join('');
    expect(await read(code128(text))).toBe(text);
  }
});

test.each(['', 'ไทย'])('there is no barcode for %j', (text) => {
  expect(code128(text)).toEqual([]);
});
