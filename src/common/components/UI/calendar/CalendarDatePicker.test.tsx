/*
 * Tests `CalendarDatePicker` through what it renders: the language of names and years, the month
 * arrows, and the colours and presses of described days. `show` draws January 2025 unless a test
 * passes other props, and holidays come from a stub set up before each test.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { beforeEach, expect, test, vi } from 'vitest';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { HolidayManager } from '@/core/lookups/HolidayManager';
import { CalendarDatePicker, type CalendarDatePickerProps } from './CalendarDatePicker';

beforeEach(() => {
  // The key is month first: 9 January. The text repeats the country asked for, so a label shows
  // which one was looked up.
  vi.spyOn(HolidayManager, 'get').mockImplementation(
    async (country) => new Map([['01-09-2025', `Free in ${country}`]]),
  );
});

const show = (props: Partial<CalendarDatePickerProps> = {}) =>
  render(<CalendarDatePicker month={0} year={2025} dataDescription={{}} {...props} />);

test('Thai names and years, with the holidays of another language', async () => {
  show({ lang: 'th', locale: 'en' });
  // Thai years count from the Buddhist era: 2025 + 543 = 2568.
  expect(screen.getByRole('heading').textContent).toBe('มกราคม2568');
  // Holidays arrive through a promise, so this has to wait for the label.
  await screen.findByLabelText('พฤหัสบดี 9 มกราคม 2568, Free in EN');
});

test('the arrows lead from month to month, and the caller can hold one', async () => {
  const onChangeDateManually = vi.fn();
  const { rerender } = show({ onChangeDateManually });
  await userEvent.click(screen.getByLabelText('calendar.month.previous'));
  expect(screen.getByRole('heading').textContent).toBe('DECEMBER2024');
  expect(onChangeDateManually).toHaveBeenLastCalledWith(new Date(2024, 11, 1));

  // `dateManual` stays at May 2025 (month index 4), since nobody answers the callback. The heading
  // therefore stays too, while the callback is asked for June, index 5.
  const held = { month: 0, year: 2025, dataDescription: {}, dateManual: new Date(2025, 4, 1), onChangeDateManually };
  rerender(<CalendarDatePicker {...held} />);
  await userEvent.click(screen.getByLabelText('calendar.month.next'));
  expect(screen.getByRole('heading').textContent).toBe('MAY2025');
  expect(onChangeDateManually).toHaveBeenLastCalledWith(new Date(2025, 5, 1));
});

/**
 * Computed styles come as decimal `rgb(...)`, so each pair of hex digits is converted: "#FF0080"
 * gives "rgb(255, 0, 128)".
 */
const rgb = (hex: string) =>
  `rgb(${hex
    .match(/\w\w/g)
    ?.map((part) => Number.parseInt(part, 16))
    .join(', ')})`;

// The first case sets all three flags to show that `full` wins over the other two.
test.each([
  ['full, on a Saturday', { full: true, available: true, isSpecial: true }, ColorManager.error],
  ['free', { available: true }, ColorManager.complete],
  ['free at a special price', { available: true, isSpecial: true }, ColorManager.main1],
])('a day that is %s', async (_name, about, color) => {
  const onPressDay = vi.fn();
  show({ dataDescription: { '01-11-2025': { text: '28,900', ...about } }, onPressDay });
  const number = screen.getByText('11');
  expect(getComputedStyle(number)).toMatchObject({ color: rgb(ColorManager.white), backgroundColor: rgb(color) });
  await userEvent.click(screen.getByLabelText('Saturday 11 January 2025, 28,900'));
  expect(onPressDay).toHaveBeenCalledExactlyOnceWith(new Date(2025, 0, 11));
});
