/*
 * Clicks the heart and then sets `isLike` from outside: `isFavCard` decides whether the click
 * alone colours it, but the value from outside counts in both cases.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test, vi } from 'vitest';
import { Like } from './Like';

/**
 * Goes by the fill of the first path in the button's picture.
 */
const isRed = () => screen.getByRole('button').querySelector('path')!.getAttribute('fill') === '#FA7361';

test.each([
  ['turns at once', undefined, true],
  ['waits for the list of favourites', true, false],
])('a heart %s', async (_what, isFavCard, red) => {
  const onPress = vi.fn();
  const { rerender } = render(<Like onPress={onPress} isFavCard={isFavCard} />);
  await userEvent.click(screen.getByRole('button'));
  expect(onPress).toHaveBeenCalledOnce();
  expect(isRed()).toBe(red);
  rerender(<Like onPress={onPress} isFavCard={isFavCard} isLike />);
  expect(isRed()).toBe(true);
  rerender(<Like onPress={onPress} isFavCard={isFavCard} isLike={false} />);
  expect(isRed()).toBe(false);
});
