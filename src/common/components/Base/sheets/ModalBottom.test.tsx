/*
 * Checks when a sheet asks to be closed, where it is placed in the page, and what happens to the
 * focus around it. The sheets share one `onClose` spy that hides nothing, so a sheet stays until
 * the test renders it again with `visible` off. `swipe` clears that spy first and returns the
 * calls of its own gesture, which lets one test swipe several times.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import type { ReactNode } from 'react';
import { expect, test, vi } from 'vitest';
import { Text } from '../Text';
import { ModalBottom, type ModalBottomProps } from './ModalBottom';
import { ModalTop } from './ModalTop';

const onClose = vi.fn();
const sheet = (props: Partial<ModalBottomProps>, content: ReactNode = <Text>Sort by</Text>) => (
  <ModalBottom visible onClose={onClose} {...props}>
    {content}
  </ModalBottom>
);

/**
 * Plays a drag with the mouse in three moves, at 20, 60 and 100 per cent of the distance. A
 * positive `dy` goes down, a negative one up.
 */
async function swipe(dy: number, target = screen.getByText('Sort by')) {
  onClose.mockClear();
  fireEvent.mouseDown(target, { buttons: 1, clientY: 0 });
  for (const part of [0.2, 0.6, 1]) {
    await new Promise((next) => setTimeout(next, 3)); // moves of the same moment count as one
    fireEvent.mouseMove(target, { buttons: 1, clientY: dy * part });
  }
  fireEvent.mouseUp(target, { clientY: dy });
  return onClose.mock.calls.length;
}

// With the sheet's own settings 80 is too short and 120 is enough, while a threshold of 50 lets 80
// through. Content scrolled by 30 keeps a downward swipe for itself; at offset 0 the swipe closes
// the sheet.
test.each<[number, Partial<ModalBottomProps>, number]>([
  [80, {}, 0],
  [120, {}, 1],
  [-120, {}, 0],
  [80, { modalProps: { swipeThreshold: 50 } }, 1],
  [120, { modalProps: { swipeDirection: null } }, 0],
  [-120, { modalProps: { swipeDirection: 'up' } }, 1],
  [120, { modalProps: { scrollTo: () => {}, scrollOffset: 30 } }, 0],
  [120, { modalProps: { scrollTo: () => {}, scrollOffset: 0 } }, 1],
])('a swipe by %i with %o', async (distance, props, closes) => {
  render(sheet(props));
  expect(await swipe(distance)).toBe(closes);
  expect(screen.queryByText('Sort by')).not.toBeNull(); // the caller hides it, nobody else
});

test('a swipe over a list scrolls the list', async () => {
  render(sheet({}, <div data-testid="list" style={{ overflowY: 'auto' }} />));
  const list = screen.getByTestId('list');
  expect(await swipe(120, list)).toBe(1);
  // Until now the list had nothing to scroll, so the swipe went to the sheet. A content height of
  // 900 makes it scrollable.
  Object.defineProperty(list, 'scrollHeight', { value: 900 });
  expect(await swipe(120, list)).toBe(0);
});

test.each([
  ['over the app', undefined],
  ['inside its screen', true],
  ['inside its screen, too', false],
])('a sheet %s closes by a press outside and by Escape', async (_where, coverScreen) => {
  const onModalHide = vi.fn();
  const { container, rerender } = render(sheet({ coverScreen, onModalHide }));
  // A sheet over the app is rendered outside the container, whose text is therefore empty. Both
  // true and false keep it inside, since only `undefined` counts as not given.
  expect(container.textContent).toBe(coverScreen === undefined ? '' : 'Sort by');
  onClose.mockClear();
  await userEvent.click(screen.getByTestId('backdrop'));
  await userEvent.keyboard('{Escape}');
  // One call comes from the backdrop and one from Escape; neither may report the sheet as gone.
  expect(onClose).toHaveBeenCalledTimes(2);
  expect(onModalHide).not.toHaveBeenCalled();
  rerender(sheet({ visible: false, coverScreen, onModalHide }));
  expect(screen.queryByText('Sort by')).toBeNull();
  expect(onModalHide).toHaveBeenCalledTimes(1);
});

test.each([
  ['over the app', undefined],
  ['inside its screen', false],
])('no box around a sheet %s can be scrolled', (_where, coverScreen) => {
  render(sheet({ coverScreen }));
  const overflows = new Set<string>();
  const content = screen.getByText('Sort by').closest('[tabindex="-1"]');
  // Climbs from the sheet's parent to the root of the page. A box with `hidden` would fail here,
  // since focus or a script can still scroll it, which `clip` rules out.
  for (let box = content?.parentElement; box; box = box.parentElement) overflows.add(getComputedStyle(box).overflowY);
  expect(overflows).toEqual(new Set(['visible', 'clip']));
});

test('a sheet that was never shown does not say that it is gone', () => {
  const onModalHide = vi.fn();
  render(sheet({ visible: false, onModalHide }));
  expect(onModalHide).not.toHaveBeenCalled();
});

test('the upper sheet closes by a swipe up', async () => {
  render(
    <ModalTop visible onClose={onClose}>
      <Text>Sort by</Text>
    </ModalTop>,
  );
  expect([await swipe(120), await swipe(-120)]).toEqual([0, 1]);
});

test('a sheet inside its screen has the focus to itself, and gives it back', async () => {
  const form = (visible: boolean) => (
    <>
      <button type="button" aria-label="Pay" />
      {sheet({ visible, coverScreen: false }, <button type="button" aria-label="Accept" />)}
    </>
  );
  const { rerender } = render(form(false));
  const pay = screen.getByLabelText('Pay');
  pay.getClientRects = () => [{}] as unknown as DOMRectList; // it is drawn
  pay.focus();
  rerender(form(true));
  expect(pay.inert).toBe(true);
  expect(document.activeElement?.contains(screen.getByLabelText('Accept'))).toBe(true);
  // The page body contains both buttons and would pass the check above; this one proves that the
  // focus lies within the sheet.
  expect(document.activeElement?.contains(pay)).toBe(false);
  rerender(form(false));
  // The focus returns some time after the sheet has closed, hence the polling.
  await expect.poll(() => document.activeElement).toBe(pay);
  expect(pay.inert).toBe(false);
});
