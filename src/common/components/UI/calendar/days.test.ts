/*
 * Checks the month grid and the band of a range by the keys of their days. The grids are tested
 * for length and corners, and for a clock change; the bands also for the neighbouring months'
 * cells at the edges.
 */
import { expect, test, vi } from 'vitest';
import { dayKey, isInBand, monthMatrix } from './days';

// The number of weeks follows from the first weekday: February 2026 starts on a Sunday and fills 4
// weeks, while March 2025 starts on a Saturday, and 6 + 31 cells need 6.
test.each([
  ['2026-02', 4, '02-01-2026', '02-28-2026'],
  ['2025-03', 6, '02-23-2025', '04-05-2025'],
  ['2024-02', 5, '01-28-2024', '03-02-2024'],
  ['2025-12', 5, '11-30-2025', '01-03-2026'],
])('the grid of %s has %i weeks, from %s to %s', (month, weeks, first, last) => {
  const grid = monthMatrix(new Date(`${month}-15T12:00`));
  expect([grid.length, grid[0]?.[0]?.key, grid.at(-1)?.[6]?.key]).toEqual([weeks, first, last]);
});

test('no day is lost or doubled where the clocks change at midnight', () => {
  vi.stubEnv('TZ', 'America/Santiago');
  // September 2025 starts on a Monday: 1 + 30 cells make 5 weeks, hence 35 different keys.
  const days = monthMatrix(new Date(2025, 8, 1)).flat();
  expect(new Set(days.map(({ key }) => key)).size).toBe(35);
});

/** The days of the grid of a month that the band covers. */
const banded = (month: string, start: string, end?: string) =>
  monthMatrix(new Date(`${month}-01T00:00`))
    .flat()
    .filter(({ date }) =>
      isInBand(
        date,
        { start: new Date(`${start}T10:00`), end: end ? new Date(`${end}T09:00`) : undefined },
        new Date(`${month}-20T00:00`),
      ),
    )
    .map(({ date }) => dayKey(date).slice(0, 5));
/**
 * Both ends are included.
 */
const days = (month: string, from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, index) => `${month}-${String(from + index).padStart(2, '0')}`);

// The ends themselves are not in the band. The rows for December 2025 and January 2025 show that
// the year counts too.
test.each([
  ['2025-03', '2025-03-20', '2025-04-01', [...days('03', 21, 31), ...days('04', 1, 5)]],
  ['2025-04', '2025-03-20', '2025-04-01', ['03-30', '03-31']],
  ['2025-04', '2025-03-31', '2025-05-02', ['03-30', '03-31', ...days('04', 1, 30), ...days('05', 1, 3)]],
  ['2025-05', '2025-05-05', '2025-05-08', ['05-06', '05-07']],
  ['2025-05', '2025-05-05', '2025-05-05', []],
  ['2025-05', '2025-05-05', undefined, []],
  ['2025-12', '2024-12-28', '2025-01-02', []],
  ['2025-01', '2024-12-28', '2025-01-02', ['12-29', '12-30', '12-31', '01-01']],
])('in the grid of %s, a range from %s to %s', (month, start, end, expected) => {
  expect(banded(month, start, end)).toEqual(expected);
});
