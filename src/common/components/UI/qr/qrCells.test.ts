/*
 * Encodes a text, blanks the middle of the code and has it decoded again.
 */
import { expect, test } from 'vitest';
import { scan } from '../../../../../test/scan';
import { qrCells } from './qrCells';

test.each([
  ['a short text', 'SANDBOX PAY00001'],
  ['a banking payload', `00020101021230${'0123456789ABCDEF'.repeat(10)}5802TH6304A1B2`],
])('%s is read under the sign in the middle', async (_name, text) => {
  const cells = qrCells(text);
  // In a code 25 cells wide this is 10, so cells 10 to 14 are cleared both ways: a fifth of the
  // width.
  const from = Math.floor(cells.length * 0.4);
  const covered = cells.map((row, y) =>
    row.map((cell, x) => (Math.min(x, y) >= from && Math.max(x, y) < cells.length - from ? 0 : cell)),
  );
  expect(await scan(covered, 'QRCode')).toBe(text);
});

// The encoder throws for both; `qrCells` turns that into an empty array.
test.each([
  ['no text', ''],
  ['more than a code can hold', 'x'.repeat(3000)],
])('there is no code for %s', (_name, text) => {
  expect(qrCells(text)).toEqual([]);
});
