/*
 * Checks which prices a favourite card shows and that its heart and its body act separately. Each
 * test calls draw, which installs a stub root store, renders one card and returns the mocks to
 * inspect.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import type { ComponentProps } from 'react';
import { expect, test, vi } from 'vitest';
import type { RootStore } from '@/app/RootStore';
import { setRootStore } from '@/core/rootStore';
import { HotelFavCard } from './HotelFavCard';

/**
 * The store must be set before render, because the card reads it while rendering.
 */
function draw(prices: object = {}) {
  const [push, setDataHotelFav] = [vi.fn(), vi.fn()];
  setRootStore({ HotelRootStore: { HotelFavUIStore: { setDataHotelFav } } } as unknown as RootStore);
  const seen = { searchId: 's', checkIn: '2999-01-01' };
  const record = { hotelId: '7', ...seen, hotelName: 'Baan Rim Nam', currencySymbol: '฿', ...prices };
  const item = record as ComponentProps<typeof HotelFavCard>['item'];
  render(<HotelFavCard item={item} navigation={{ push }} />);
  return { item, push, setDataHotelFav };
}

// 999.5 is rounded to 1,000; equal prices show once; a selling price of 0 leaves the old price
// alone.
test.each([
  [1200, 999.5, ['฿1,200', '฿1,000']],
  [900, 900, ['฿900']],
  [500, 0, ['฿500']],
  [0, 0, []],
])('the prices of a hotel that cost %d and costs %d', (strikethroughPrice, sellingPrice, expected) => {
  draw({ strikethroughPrice, sellingPrice });
  // queryAllByText gives an empty list when nothing matches, which the last row needs;
  // getAllByText would throw.
  expect(screen.queryAllByText(/฿/).map((price) => price.textContent)).toEqual(expected);
});

test('the heart takes the hotel out without opening it, and the card opens it', async () => {
  const { item, push, setDataHotelFav } = draw();
  await userEvent.click(screen.getByRole('button', { name: 'hotel.favourite, Baan Rim Nam' }));
  await userEvent.click(screen.getByText('Baan Rim Nam'));
  // Comparing whole call lists also proves that neither press triggered the other's action.
  expect(setDataHotelFav.mock.calls).toEqual([[item]]);
  expect(push.mock.calls).toEqual([['HotelContent_Tab', { hotelId: '7', searchId: 's', title: 'Baan Rim Nam' }]]);
});
