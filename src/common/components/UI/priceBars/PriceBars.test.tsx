/*
 * Renders the price bars and the member price banner, presses what a user would press, and counts
 * the calls that reach the handlers. Labels are matched as translation keys such as
 * `common.button.pay`, so a renamed key fails here too. The tables pair props with the texts or
 * number of switches that must come out of them.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { SpecialUnlockBanner } from '../SpecialUnlockBanner';
import { MainPriceBar } from './MainPriceBar';
import { PaymentSummaryBar } from './PaymentSummaryBar';

/**
 * With the check at 0, user-event clicks even where a style says `pointer-events: none`; otherwise
 * it would throw at such an element instead of showing that the handler stays silent.
 */
const press = (element: Element) => userEvent.click(element, { pointerEventsCheck: 0 });
const buttons = () => screen.getAllByRole('button').map((button) => button.textContent);

test('a price bar opens its details and goes on', async () => {
  const [onPress, onSubmit] = [vi.fn(), vi.fn()];
  const price = { value: '12,890.50', currency: 'THB', subValue: 'For 3 travellers' };
  const { unmount } = render(<MainPriceBar dataContent={{ ...price, onPress }} onSubmit={onSubmit} />);
  await press(screen.getByText(/12,890.50/));
  await press(screen.getByText('flight.price.bar.button.continue'));
  expect([onPress.mock.calls.length, onSubmit.mock.calls.length]).toEqual([1, 1]);

  // Without this the first bar would stay in the document, and `getByRole('button')` below throws
  // when it finds more than one.
  unmount();
  const { rerender } = render(<MainPriceBar dataContent={price} onSubmit={onSubmit} disabledSubmit />);
  expect(buttons()).toEqual(['flight.price.bar.button.continue']); // the amount opens nothing
  await press(screen.getByRole('button'));
  // Still the one call from the first bar: the press on the disabled button added none.
  expect(onSubmit).toHaveBeenCalledTimes(1);

  // `rerender` replaces all props, so `disabledSubmit` is gone and the press counts again, even
  // while `loading` hides the amount.
  rerender(<MainPriceBar dataContent={price} onSubmit={onSubmit} textButton="" loading />);
  expect(screen.queryByText(/12,890.50/)).toBeNull();
  await press(screen.getByRole('button'));
  expect(onSubmit).toHaveBeenCalledTimes(2);
});

// The promotion's title needs `useTopContent`; a `renderTop` is shown with or without it and takes
// the title's place.
test.each([
  [{}, []],
  [{ useTopContent: true }, ['Member price']],
  [{ useTopContent: true, renderTop: <Text>Own</Text> }, ['Own']],
  [{ renderTop: <Text>Own</Text> }, ['Own']],
])('on top of a price bar with %o: %o', (props, expected) => {
  render(<MainPriceBar dataPromotion={{ title: 'Member price' }} {...props} />);
  expect(screen.queryAllByText(/Own|Member price/).map((text) => text.textContent)).toEqual(expected);
});

test.each([
  ['inactive', 1],
  ['active', 0],
  [undefined, 0],
])('a member price of the type %s has %i switches', async (type, count) => {
  const onPress = vi.fn();
  render(<SpecialUnlockBanner type={type} title="Member price" valueSwitch onPress={onPress} />);
  const switches = screen.queryAllByRole('switch', { name: 'Member price' });
  for (const one of switches) await press(one);
  // `valueSwitch` is true, so the handler must receive the opposite, `false`: the value to change
  // to, not the present one.
  expect([switches.length, onPress.mock.calls]).toEqual([count, count ? [[false]] : []]);
  await press(screen.getByText('Member price')); // the whole bar answers as its switch does
  // For "inactive" this makes 2 calls, one from the switch and one from the text; the other types
  // have no switch and stay at 0.
  expect(onPress).toHaveBeenCalledTimes(2 * count);
});

// An empty `fullPrice` must leave no gap or brackets between the currency and the total.
test.each([
  [{ totalPrice: '900', fullPrice: '(1,000)', currency: 'THB' }, 'THB (1,000) 900'],
  [{ totalPrice: '900', fullPrice: '', currency: 'THB' }, 'THB 900'],
])('the total of %o', async (dataContent, text) => {
  const [onPress, onSubmit] = [vi.fn(), vi.fn()];
  render(
    <PaymentSummaryBar dataContent={dataContent} onPress={onPress} onSubmit={onSubmit} textBtn="" useKudoraPoint />,
  );
  // Found in document order: the total, which opens the details, stands before the pay button.
  const [total, pay] = screen.getAllByRole('button');
  // Runs of white space are collapsed first, so spacing between the nested texts does not matter.
  expect(total!.textContent!.replace(/\s+/g, ' ').trim()).toBe(`common.total.amount${text}`);
  expect(screen.getByText('0 flight.point')).toBeTruthy();
  await press(total!);
  expect([onPress.mock.calls.length, onSubmit.mock.calls.length]).toEqual([1, 0]);
  await press(screen.getByText('common.button.pay'));
  // An empty `textBtn` falls back to the translated pay label.
  expect([pay!.textContent, onSubmit.mock.calls.length]).toEqual(['common.button.pay', 1]);
});
