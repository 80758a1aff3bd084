/*
 * Checks with a real HotelModelStore that a press on the content leaves the panel open, that a
 * press on the backdrop closes it, and that the content outlasts the store's.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Animated } from 'react-native';
import { expect, test, vi } from 'vitest';
import { setRootStore } from '@/core/rootStore';
import type { RootStore } from '../RootStore';
import { HotelModelStore } from '../stores/HotelModelStore';
import { FromTopModalHost } from './FromTopModalHost';

test('a press beside the content closes it for good, and it keeps its content on the way out', () => {
  vi.spyOn(Animated, 'timing').mockReturnValue({ start() {}, stop() {}, reset() {} }); // always on the way
  const store = new HotelModelStore({} as RootStore);
  setRootStore({ ModalStore: store } as RootStore);
  render(<FromTopModalHost />);
  store.childrenComponent = 'Your filters';
  store.constVisible = true;
  act(() => store.setVisible('fromTop', true));
  fireEvent.click(screen.getByText('Your filters'));
  expect(store.visibleFromTopModal).toBe(true);

  // The store's content is gone before the closing press, so the words found at the end can only
  // be those that Kept held.
  store.childrenComponent = undefined;
  fireEvent.click(screen.getByTestId('backdrop'));
  expect([store.visibleFromTopModal, store.constVisible]).toEqual([false, false]);
  expect(screen.getByText('Your filters')).toBeTruthy();
});
