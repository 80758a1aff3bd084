import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test, vi } from 'vitest';
import type { RootStore } from '@/app/RootStore';
import { setRootStore } from '@/core/rootStore';
import { Like } from './Like';

const isRed = () => screen.getByRole('button').querySelector('path')!.getAttribute('fill') === '#FA7361';

test.each([
  ['turns at once', undefined, true],
  ['waits for the list of favourites', true, false],
])('a heart %s', async (_what, isFavCard, red) => {
  const setDataHotelFav = vi.fn(async () => {});
  setRootStore({ HotelRootStore: { HotelFavUIStore: { setDataHotelFav } } } as unknown as RootStore);
  const hotel = { hotelId: 'h1' };
  const { rerender } = render(<Like hotelFavData={hotel} isFavCard={isFavCard} />);
  await userEvent.click(screen.getByRole('button'));
  expect(setDataHotelFav.mock.calls).toEqual([[hotel]]);
  expect(isRed()).toBe(red);
  rerender(<Like hotelFavData={hotel} isFavCard={isFavCard} isLike />);
  expect(isRed()).toBe(true);
  rerender(<Like hotelFavData={hotel} isFavCard={isFavCard} isLike={false} />);
  expect(isRed()).toBe(false);
});
