/*
 * Drives the slider by keys and by pointer, and compares the numbers its thumbs announce with the
 * ranges it reports.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test, vi } from 'vitest';
import { Slider } from './Slider';

const shown = () => screen.getAllByRole('slider').map((thumb) => Number(thumb.getAttribute('aria-valuenow')));

test('keys move the thumbs step by step and report each range', async () => {
  const onValueChange = vi.fn();
  const { rerender } = render(<Slider min={0} max={1000} value={[100, 900]} onValueChange={onValueChange} />);
  await userEvent.tab();
  await userEvent.keyboard('{ArrowRight}{ArrowRight}{ArrowLeft}');
  await userEvent.tab();
  await userEvent.keyboard('{End}{ArrowRight}');
  // A range of 1000 gives steps of 10. The `value` prop stays at [100, 900] throughout, so the
  // slider has to remember its own range. The last ArrowRight is missing here because the high
  // thumb is already at 1000 and an unchanged range is not reported.
  expect(onValueChange.mock.calls.flat()).toEqual([
    [110, 900],
    [120, 900],
    [110, 900],
    [110, 1000],
  ]);
  rerender(<Slider min={0} max={1000} value={[0, 1000]} onValueChange={onValueChange} />); // "clear the filter"
  expect(shown()).toEqual([0, 1000]);
});

test('a locked thumb stays', async () => {
  const onValueChange = vi.fn();
  render(<Slider min={0} max={24} value={[6, 12]} onValueChange={onValueChange} enabledOne={false} />);
  // Focused directly, since a disabled thumb has a `tabIndex` of -1 and Tab would skip it.
  screen.getAllByRole('slider')[0]!.focus();
  await userEvent.keyboard('{ArrowRight}');
  expect([shown(), onValueChange.mock.calls]).toEqual([[6, 12], []]);
});

test('a browser still scrolls the page by a finger on the slider', () => {
  render(<Slider min={0} max={24} />);
  const touchable = screen.getAllByRole('slider')[0]!.parentElement!;
  expect(touchable.style.touchAction).toBe('pan-y');
});

test('a finger moves the thumb, which goes back when the browser scrolls the page instead', () => {
  render(<Slider min={0} max={100} value={[20, 80]} sliderWidth={100} />);
  const thumb = screen.getAllByRole('slider')[0]!;
  Object.assign(thumb, { setPointerCapture: () => {}, hasPointerCapture: () => true }); // jsdom has none
  fireEvent.pointerDown(thumb, { buttons: 1 });
  // One pixel is one unit here. The drag starts only beyond 3 pixels, at 5, and counts from there,
  // so ending at 10 adds 5: 20 becomes 25, not 30.
  for (const clientX of [1, 5, 10]) fireEvent.pointerMove(thumb, { clientX, buttons: 1 });
  expect(shown()).toEqual([25, 80]);
  fireEvent.pointerCancel(thumb);
  expect(shown()).toEqual([20, 80]);
});
