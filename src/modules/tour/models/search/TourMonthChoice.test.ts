/*
 * Checks that a month period is read and written out as text.
 */
import { expect, test } from 'vitest';
import { chosenMonths, genSearchMonth, readMonthPeriod } from './TourMonthChoice';

// Thai years are Buddhist ones, 543 ahead: 2025 shows as 2568, or 68. "2025-13" and "soon" are no
// months and drop out.
test.each([
  ['2025-04,2025-03', 'en', 'Apr, Mar (2025)', 'April(25)', 'Apr(25)'],
  ['2025-12,2026-01', 'en', 'Dec (25), Jan (26)', 'December(25)', 'Dec(25)'],
  ['2025-03,2025-13,soon', 'th', 'มี.ค. (2568)', 'มีนาคม(68)', 'มี.ค.(68)'],
])('%s in %s reads %s', (period, locale, text, long, short) => {
  const { months, monthGroups, subMonthYearTH } = chosenMonths(readMonthPeriod(period, locale), locale);
  expect([genSearchMonth(months, locale), monthGroups[0], subMonthYearTH[0]]).toEqual([text, long, short]);
});
