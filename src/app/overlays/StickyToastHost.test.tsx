/*
 * Drives a real StickyStore with fake timers and reads the alert that the host renders: how long
 * it stays, how it looks and what a tap does. A new store and host are made before each test, so
 * no toast carries over.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { setRootStore } from '@/core/rootStore';
import type { RootStore } from '../RootStore';
import { StickyStore } from '../stores/StickyStore';
import { StickyToastHost } from './StickyToastHost';

let store: StickyStore;
beforeEach(() => {
  vi.useFakeTimers();
  store = new StickyStore({} as RootStore);
  setRootStore({ StickyStore: store } as RootStore);
  render(<StickyToastHost />);
});
const show = (message: string, success: boolean) => act(() => store.show({ message, success }));
const pass = (ms: number) => act(() => vi.advanceTimersByTime(ms));
const toast = () => screen.queryByRole('alert');

test.each([
  [undefined, 3000],
  ['', 3000],
  ['5', 5000],
  ['1.5', 1500],
  ['soon', 0],
])('with "sticky.seconds" %j it stays for %i ms', (seconds, ms) => {
  vi.spyOn(ConfigurationManager, 'get').mockReturnValue(seconds);
  show('Saved', true);
  // One millisecond before the end the toast must still be there: for '5' that is after 4999 ms.
  // With 0 there is no earlier moment, so it is looked at right after showing.
  if (ms) pass(ms - 1);
  expect(toast()?.textContent).toBe('Saved');
  pass(1);
  expect(toast()).toBeNull();
});

test.each([
  [true, 'rgb(71, 199, 92)', 1],
  [false, 'rgb(255, 96, 74)', 0],
])('its look with success %s', (success, color, icons) => {
  show('', success);
  expect(getComputedStyle(toast()!).backgroundColor).toBe(color);
  expect(toast()!.querySelectorAll('svg')).toHaveLength(icons);
});

test('a tap hides it, and the next one has its own full time', () => {
  show('First', false);
  pass(2000);
  fireEvent.click(toast()!);
  expect(toast()).toBeNull();
  show('Second', false);
  // The first toast had 1000 ms left when it was tapped. Had its timer lived on, the second one
  // would be gone well before these 2999 ms are over.
  pass(2999);
  expect(toast()?.textContent).toBe('Second');
  pass(1);
  expect(toast()).toBeNull();
});
