/*
 * Opens the month card with one past and one future month, presses OK, and checks that only the
 * future one is handed over.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { monthChoice } from '../../models/search/TourMonthChoice';
import { ModalSelectMonth } from './ModalSelectMonth';

test('months that are over by now are no longer chosen', async () => {
  RootStore.create();
  // Taken from next year, so it lies ahead on whatever day the test runs.
  const ahead = monthChoice({ year: new Date().getFullYear() + 1, month: 3 }, 'en');
  const months = [monthChoice({ year: 2020, month: 5 }, 'en'), ahead];
  const change = vi.fn();
  render(<ModalSelectMonth isVisible months={months} onClose={() => {}} onMonthGroupChange={change} />);
  fireEvent.click(await screen.findByText('tour.btn.ok'));
  expect(change).toHaveBeenCalledWith(expect.objectContaining({ months: [ahead] }));
});
