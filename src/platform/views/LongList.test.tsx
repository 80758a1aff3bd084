/*
 * Scrolls the browser's list with sizes set by hand, as nothing is laid out here, and counts how
 * often it tells of its end.
 */
import { act, fireEvent, render } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { LongList } from './LongList';

const keyOf = (row: string) => row;
const renderRow = (row: string) => <Text>{row}</Text>;

test('the end is told once for the same rows, and again to one who turns back to it for a page that failed', () => {
  vi.useFakeTimers();
  const onEndReached = vi.fn();
  const list = (rows: string) => (
    <LongList rows={[...rows]} rowHeight={500} keyOf={keyOf} renderRow={renderRow} onEndReached={onEndReached} />
  );
  const { container, rerender } = render(list(''));
  const view = container.firstElementChild!;
  for (const [name, value] of Object.entries({ offsetWidth: 390, clientHeight: 800, scrollHeight: 3000 }))
    Object.defineProperty(view, name, { value });
  const toldAt = (y: number) => {
    view.scrollTop = y;
    fireEvent.scroll(view);
    act(() => void vi.advanceTimersByTime(500));
    return onEndReached.mock.calls.length;
  };
  expect(toldAt(2200)).toBe(0);
  rerender(list('abcdef'));
  // The end starts where 3000 - y is at most 800 * 1.5 = 1200, so 1799 is just short of it and
  // 1800 tells.
  expect([1799, 1800, 2200].map(toldAt)).toEqual([0, 1, 1]);
  rerender(list('abcdef'));
  expect([2100, 1000, 2200].map(toldAt)).toEqual([1, 1, 2]);
  // Turning down again at 2195 is enough to be told anew, though the end was never left.
  expect([2190, 2195, 2200].map(toldAt)).toEqual([2, 3, 3]);
  rerender(list('uvwxyz'));
  // Still six rows, but another last key makes this a new end, even on the way up.
  expect(toldAt(2100)).toBe(4);
});
