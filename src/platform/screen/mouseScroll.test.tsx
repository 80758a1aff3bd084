/*
 * Plays whole presses on a button inside a wide list, and compares how far the list has moved with
 * how many clicks the button got.
 */
import { fireEvent } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { scrollByMouse } from './mouseScroll.web';

test('a mouse draws a list sideways, and the release presses nothing', () => {
  const list = document.body.appendChild(document.createElement('div'));
  const chip = list.appendChild(document.createElement('button'));
  list.style.overflowX = 'auto';
  // Set by hand, so that 900 against 300 makes the list one that scrolls sideways.
  Object.defineProperties(list, { scrollWidth: { value: 900 }, clientWidth: { value: 300 } });
  list.scrollBy = vi.fn();
  const onClick = vi.fn();
  chip.onclick = onClick;
  scrollByMouse();
  scrollByMouse();

  const drag = (pointerType: string, to: number) => {
    for (const type of ['pointerdown', 'pointermove', 'pointerup']) {
      const event = new MouseEvent(type, { bubbles: true, clientX: type === 'pointerdown' ? 200 : to });
      fireEvent(chip, Object.assign(event, { pointerType }));
    }
    fireEvent.click(chip);
  };
  // Two pixels are less than the 6 that begin a drag, so the click goes through.
  drag('mouse', 198);
  expect([list.scrollLeft, onClick.mock.calls.length]).toEqual([0, 1]);
  // From 200 to 80 the mouse goes 120 to the left, and `scrollLeft` grows by as much.
  drag('mouse', 80);
  expect([list.scrollLeft, onClick.mock.calls.length]).toEqual([120, 1]);
  drag('touch', 20);
  expect(list.scrollLeft).toBe(120);
  list.remove();
});
