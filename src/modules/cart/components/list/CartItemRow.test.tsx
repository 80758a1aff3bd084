import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { ActivitiesCartItem } from '../../models/ActivitiesCartItem';
import { CartItemRow } from './CartItemRow';

test.each([
  ['payable', 1],
  ['expired', 0],
] as const)('a row that is %s takes %i presses on its box, and can be edited', (kind, presses) => {
  const handlers = { onPressItem: vi.fn(), onPressCheckBox: vi.fn(), onEditItem: vi.fn(), onDeleteItem: vi.fn() };
  const item = new ActivitiesCartItem({ id: 1, detail: { activityName: 'Walk' } });
  render(<CartItemRow {...handlers} item={item} kind={kind} isSelected={false} isMember={false} />);
  fireEvent.click(screen.getByRole('checkbox', { name: 'Walk' }));
  fireEvent.click(screen.getByText('cart.button.edit.text'));
  expect(handlers.onPressCheckBox).toHaveBeenCalledTimes(presses);
  expect(handlers.onEditItem).toHaveBeenCalledOnce();
});
