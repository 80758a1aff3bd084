/*
 * Plays the queue of `useTurn` through one series of renders, with windows that count themselves
 * through `ModalWindow`. The steps build on each other, since the count and the queue live in the
 * module.
 */
import { act, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { ModalWindow } from './ModalWindow';
import { useTurn } from './useTurn';

const Window = ({ name }: { name: string }) => (
  <ModalWindow onRequestClose={() => {}}>
    <p data-testid="window">{name}</p>
  </ModalWindow>
);
const Uninvited = ({ name, wanted }: { name: string; wanted: readonly string[] }) =>
  useTurn(wanted.includes(name)) && <Window name={name} />;
const App = ({ wanted }: { wanted: readonly string[] }) => (
  <>
    {wanted.includes('coupon') && <Window name="coupon" />}
    <Uninvited name="campaign" wanted={wanted} />
    <Uninvited name="advertisement" wanted={wanted} />
  </>
);

test('windows that open by themselves wait for the open one, and for each other', async () => {
  vi.useFakeTimers();
  const { rerender } = render(<App wanted={['coupon']} />);
  // One second outlasts the 300 ms that `countWindow` waits before it calls the next in line.
  const shownOf = async (...wanted: string[]) => {
    rerender(<App wanted={wanted} />);
    await act(() => vi.advanceTimersByTimeAsync(1000));
    return screen.queryAllByTestId('window').map(({ textContent }) => textContent);
  };
  expect(await shownOf('coupon', 'campaign', 'advertisement')).toEqual(['coupon']);
  // Both waiting windows are called, in the order they joined; the first raises the count at once,
  // so the second finds it above 0 and stays in the queue.
  expect(await shownOf('campaign', 'advertisement')).toEqual(['campaign']);
  expect(await shownOf('advertisement')).toEqual(['advertisement']);
  // A wish that comes back joins behind: the open window is not replaced, although `campaign`
  // stands first in `App`.
  expect(await shownOf('campaign', 'advertisement')).toEqual(['advertisement']);
  expect(await shownOf()).toEqual([]);
});
