/*
 * Checks how `seatElements` joins neighbouring cells of a row, by the widths alone.
 */
import { expect, it } from 'vitest';
import { SeatData } from './AncillarySeat';
import { seatElements } from './seatElements';

// A joined cell adds its gap and itself, 8 + 36 = 44: three toilets make 36 + 44 + 44 = 124, two
// galleys 80. Seats and spaces stay single, and a galley after a space starts anew.
it.each([
  ['SEAT SEAT EXIT SEAT', [36, 36, 36, 36]],
  ['TOILET TOILET TOILET', [124]],
  ['GALLEY GALLEY SPACE SPACE GALLEY TOILET', [80, 36, 36, 36, 36]],
])('the row %s is drawn in these widths', (row, widths) => {
  const cells = row.split(' ').map((type) => new SeatData({ type }));
  expect(seatElements(cells).map(({ width }) => width)).toEqual(widths);
});
