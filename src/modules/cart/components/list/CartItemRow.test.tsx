/*
 * Renders a row into a DOM and finds its parts by role and accessible name, so a changed label
 * fails these tests just as a changed press does.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { ActivitiesCartItem } from '../../models/ActivitiesCartItem';
import { CartItemRow } from './CartItemRow';

/**
 * Both cases below share these spies, so their exact counts hold only if the calls are cleared
 * between tests.
 */
const handlers = { onPressItem: vi.fn(), onPressCheckBox: vi.fn(), onEditItem: vi.fn(), onDeleteItem: vi.fn() };

test.each([
  ['payable', 1],
  ['expired', 0],
] as const)('a row that is %s takes %i presses on its box, and can be edited', (kind, presses) => {
  const item = new ActivitiesCartItem({ id: 1, detail: { activityName: 'Walk' } });
  render(<CartItemRow {...handlers} item={item} kind={kind} isSelected={false} isMember={false} />);
  fireEvent.click(screen.getByRole('checkbox', { name: 'Walk' }));
  fireEvent.click(screen.getByText('cart.button.edit.text'));
  expect(handlers.onPressCheckBox).toHaveBeenCalledTimes(presses);
  expect(handlers.onEditItem).toHaveBeenCalledOnce();
});

test('a row says its price with its name, and which price is the old one', () => {
  const totalPaxAmount = { sellingDashPrice: 1500, sellingLoginPrice: 1400 };
  // As a member's row it must sell at the login price of 1400, with the 1500 struck out. The label
  // below joins name, start date and selling price, and leaves the old price to the `deletion`
  // element.
  const item = new ActivitiesCartItem({ totalPaxAmount, detail: { activityName: 'Walk', startDate: '2031-05-01' } });
  render(<CartItemRow {...handlers} item={item} isSelected={false} isMember />);
  screen.getByRole('button', { name: 'Walk, 1 May 2031, THB1,400' });
  screen.getByRole('button', { name: 'cart.button.edit.text, Walk' });
  expect(screen.getByRole('deletion').textContent).toBe('THB1,500');
});
