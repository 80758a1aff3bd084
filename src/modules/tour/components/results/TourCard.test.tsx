/*
 * Renders a discounted tour's card and checks the order of its amounts and the label of its heart.
 */
import { render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { TourListItem } from '../../models/results/TourListItem';
import { TourCard } from './TourCard';

test('a card tells what is saved and what a tour costs, and its heart whose it is', () => {
  // The stores must exist before rendering, because the heart reads the favourites from them.
  RootStore.create();
  const tour = new TourListItem({
    tourID: 7,
    title: 'Bali',
    minPrice: 9900,
    periods: [{ year: 2031, month: 3 }],
    discount: { normalPrice: 9900, salePrice: 8900, discountPrice: 1000, type: 'baht' },
  });
  // The single period gives the card a month, and so a press handler.
  render(<TourCard isMember tour={tour} onOpen={() => {}} />);
  const [card, heart] = screen.getAllByRole('button');
  // Only non-digits may stand between 9,900 and 8,900, so no other number can slip in.
  expect(card?.textContent).toMatch(/1,000common.promotion.tag.active\D+9,900 \D+8,900$/);
  expect(heart?.ariaLabel).toBe('hotel.favourite, Bali');
});
