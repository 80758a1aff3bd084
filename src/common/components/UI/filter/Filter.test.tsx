/*
 * Renders the strip with a single chip and checks its text, its colour and its press, along with a
 * count of zero.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test, vi } from 'vitest';
import { Filter } from './Filter';

const GREEN = 'rgb(71, 199, 92)';
const GREY = 'rgb(148, 157, 164)';

// Green needs a value and no `isInfomation`: "Any" has a value but stays grey, and an empty value
// gives way to the placeholder.
test.each([
  [{ value: 'Under 900', placeholder: 'Price' }, 'Under 900', GREEN],
  [{ value: 'Any', placeholder: 'Price', isInfomation: true }, 'Any', GREY],
  [{ value: '', placeholder: 'Price' }, 'Price', GREY],
])('the chip of %o', async (chip, text, colour) => {
  const onPress = vi.fn();
  render(<Filter filterList={[{ ...chip, onPress }]} totalValue={0} />);
  expect(screen.getByText('(0)')).toBeTruthy();
  expect(getComputedStyle(screen.getByText(text)).color).toBe(colour);
  await userEvent.click(screen.getByRole('button'));
  expect(onPress).toHaveBeenCalledTimes(1);
});
