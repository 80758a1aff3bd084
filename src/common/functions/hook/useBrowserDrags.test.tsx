/*
 * Plays five scroll events on fake time and compares the whole order of begin, scroll and end
 * steps, each noted with its offset.
 */
import { act, renderHook } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { useBrowserDrags } from './useBrowserDrags';

test('scrolling without a rest or a turn is one drag, which began where the list stood', () => {
  vi.useFakeTimers();
  const steps: string[] = [];
  const step = (name: string) => (event: { contentOffset: { y: number } }) => {
    steps.push(`${name} ${event.contentOffset.y}`);
  };
  const { result, unmount } = renderHook(() =>
    useBrowserDrags({ onBeginDrag: step('begin'), onScroll: step('scroll'), onEndDrag: step('end') }),
  );
  const scroll = (y: number, rest: number) => {
    act(() => result.current({ nativeEvent: { contentOffset: { x: 0, y } } } as Parameters<typeof result.current>[0]));
    vi.advanceTimersByTime(rest);
  };
  scroll(40, 100);
  scroll(300, 200);
  scroll(250, 100);
  // An unchanged offset has no direction, so the way from 300 to 250 still holds and nothing
  // begins; 280 then turns it, and that drag begins at 250.
  scroll(250, 100);
  scroll(280, 100);
  // Unmounting clears the timer that is still running, so no "end 280" follows.
  unmount();
  vi.advanceTimersByTime(1000);
  expect(steps).toEqual([
    'begin 0',
    'scroll 40',
    'scroll 300',
    'end 300',
    'begin 300',
    'scroll 250',
    'scroll 250',
    'begin 250',
    'scroll 280',
  ]);
});
