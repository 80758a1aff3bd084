/*
 * Renders the host over a real HotelModelStore placed in the root store, then opens and closes it
 * as a user would. A press on the content must leave the window open, while the close button hides
 * it and resets the picture index.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { setRootStore } from '@/core/rootStore';
import type { RootStore } from '../RootStore';
import { HotelModelStore } from '../stores/HotelModelStore';
import { ImageSlideModalHost } from './ImageSlideModalHost';

test('only the close button closes the pictures, and the next ones begin with the first', () => {
  const store = new HotelModelStore({} as RootStore);
  setRootStore({ ModalStore: store } as RootStore);
  render(<ImageSlideModalHost />);
  store.childrenComponent = 'Beach';
  // Any index but 0 will do here, so that the 0 expected later can only come from closing.
  store.indexCurrent = 3;
  act(() => store.setVisible('imageSlide', true));
  fireEvent.click(screen.getByText('Beach'));
  expect(store.visibleImageModal).toBe(true);
  fireEvent.click(screen.getByRole('button', { name: 'common.close' }));
  expect([store.visibleImageModal, store.indexCurrent]).toEqual([false, 0]);
  expect(screen.queryByText('Beach')).toBeNull();
});
