/*
 * Opens the slider on a fake store and reads its counter, first for several start indexes, then
 * during a swipe. The store and the screen width must be set before rendering, since the slider
 * takes its start page and its width at mount.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import type { RootStore } from '@/app/RootStore';
import { CM } from '@/common/components/Base/theme/CM';
import { setRootStore } from '@/core/rootStore';
import { ModalImageSlider } from './ModalImageSlider';

/**
 * The width of a page on a screen of 390, less the side padding: 358.
 */
const PAGE = 390 - 32;
const pictures = (count: number) => Array.from({ length: count }, (_, n) => ({ imageUrl: `https://x.test/${n}.jpg` }));
const counter = () => screen.getByText(/^\d+\/\d+$/).textContent;

// Index 6 of two pictures is cut to the last one, 1, hence `2/2`.
test.each([
  [5, 2, '3/5'],
  [5, undefined, '1/5'],
  [2, 6, '2/2'],
])('%i pictures opened at %s', (count, indexCurrent, expected) => {
  vi.spyOn(CM, 'screenWidth').mockReturnValue(390);
  setRootStore({ ModalStore: { ImageArray: pictures(count), indexCurrent } } as unknown as RootStore);
  render(<ModalImageSlider />);
  expect(counter()).toBe(expected);
});

test('the counter changes when a swipe has settled', () => {
  vi.spyOn(CM, 'screenWidth').mockReturnValue(390);
  setRootStore({ ModalStore: { ImageArray: pictures(5), indexCurrent: 0 } } as unknown as RootStore);
  render(<ModalImageSlider />);
  // Climbs from the first image to the nearest ancestor that scrolls sideways, which is the list.
  let list = document.querySelector('img')!.parentElement!;
  while (getComputedStyle(list).overflowX !== 'auto') list = list.parentElement!;
  vi.useFakeTimers();
  // The offsets are 214.8, 358 and 501.2: only the second lies on a page boundary, so only it
  // moves the counter.
  const seen = [0.6, 1, 1.4].map((page) => {
    vi.advanceTimersByTime(20); // events of the same moment count as one
    list.scrollLeft = page * PAGE;
    fireEvent.scroll(list);
    return counter();
  });
  expect(seen).toEqual(['1/5', '2/5', '2/5']);
});
