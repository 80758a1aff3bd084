/*
 * Renders the bar of payment channels in both of its modes and checks what it shows and whom a tap
 * reaches. An idle bar reports the index of the tapped channel to the payment store; a tab bar
 * hands the route's key to `jumpTo`. The three routes and the mocked store action are shared by
 * both tests.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { Animated } from 'react-native';
import { expect, test, vi } from 'vitest';
import type { RootStore } from '@/app/RootStore';
import { setRootStore } from '@/core/rootStore';
import type { PaymentChannel } from '../models/PaymentChannel';
import { Tabbar } from './Tabbar';

const setIndexMethodPayment = vi.fn();
// Only the action that an idle bar calls is supplied; the cast stands in for the rest of the
// store.
setRootStore({ PaymentUIStore: { setIndexMethodPayment } } as unknown as RootStore);
const routes = ['THAIQR', 'CREDIT_CARD', 'COUNTER_PAYMENT'].map((key) => ({
  key,
  group_code: key,
  cms: { iconkey: '' },
})) as unknown as PaymentChannel[];
const buttons = () => screen.getAllByRole('button');
/** How much of its chosen look each button shows. */
const chosenLooks = () => buttons().map((button) => Number(getComputedStyle(button.lastElementChild!).opacity));

test('chooses a channel, and shows none as chosen before that', async () => {
  render(<Tabbar type="idle" navigationState={{ routes, index: -1 }} />);
  expect(chosenLooks()).toEqual([0, 0, 0]);
  await userEvent.click(buttons()[1]!);
  expect(setIndexMethodPayment).toHaveBeenCalledExactlyOnceWith(1);
});

test('follows the pages, and turns them', async () => {
  const jumpTo = vi.fn();
  // 195 of a width of 390 gives 0.5, halfway between the first page and the second, so both
  // buttons show half their chosen look.
  const position = Animated.divide(new Animated.Value(195), 390);
  render(<Tabbar type="tab" navigationState={{ routes, index: 0 }} position={position} jumpTo={jumpTo} />);
  expect(chosenLooks()).toEqual([0.5, 0.5, 0]);
  await userEvent.click(buttons()[2]!);
  expect(jumpTo).toHaveBeenCalledExactlyOnceWith('COUNTER_PAYMENT');
});
