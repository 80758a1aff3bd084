/*
 * Checks what lies over a picture after the load events it reports: a shimmer, a notice or
 * nothing. The real picture view is replaced by a stub that keeps its latest props, so a test
 * fires the events itself, in the order it wants, and then reads the cover.
 */
import { act, render, screen } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import * as pictures from '@/platform/views/RemotePicture';
import type { RemotePictureProps } from '@/platform/views/RemotePicture.types';
import { HotelListImageManager } from './HotelListImageManager';
import { ImageError } from './ImageError';

type Report = 'onLoadStart' | 'onLoad' | 'onError';

/**
 * Overwritten at each render, so `report` calls the handlers of the latest one.
 */
let picture: RemotePictureProps;
/**
 * The `?.` matters: an untracked picture gets no `onLoadStart` or `onLoad`, and reporting them
 * must then do nothing.
 */
const report = (name: Report) => act(() => void picture[name]?.());
const cover = () =>
  screen.queryByTestId('skeleton') ? 'shimmer' : screen.queryByText('hotel.image.notfound') ? 'notice' : 'none';

beforeEach(() => {
  vi.spyOn(pictures, 'RemotePicture').mockImplementation((props) => {
    picture = props;
    return <span />;
  });
  // Fetched addresses are kept in a shared object that outlives a test, so `a` must not succeed in
  // any of them.
  vi.spyOn(pictures, 'prefetchPicture').mockImplementation(async (uri) => uri === 'ahead');
});

test.each<[string, string, boolean, Report[], string]>([
  ['without an address', '', true, [], 'notice'],
  ['on its way', 'a', true, ['onLoadStart'], 'shimmer'],
  ['on its way, not tracked', 'a', false, ['onLoadStart'], 'none'],
  ['that has come', 'a', true, ['onLoadStart', 'onLoad'], 'none'],
  ['that failed', 'a', true, ['onLoadStart', 'onError'], 'notice'],
  ['that failed, not tracked', 'a', false, ['onError', 'onLoadStart', 'onLoad'], 'notice'],
  ['fetched ahead, not drawn yet', 'ahead', true, ['onLoadStart'], 'shimmer'],
  ['fetched ahead, loading again', 'ahead', true, ['onLoad', 'onLoadStart'], 'none'],
  ['that could not be fetched ahead, loading again', 'a', true, ['onLoad', 'onLoadStart'], 'shimmer'],
])('over a picture %s', async (_name, uri, isLoading, reports, expected) => {
  expect(await HotelListImageManager.addImage(uri)).toBe(uri === 'ahead');
  render(<ImageError uri={uri} isLoading={isLoading} />);
  for (const name of reports) report(name);
  expect(cover()).toBe(expected);
});

// The failure is stored together with the address `a`, so it no longer matches once `b` is shown.
test('a failure does not cover the next picture in the same place', () => {
  const { rerender } = render(<ImageError uri="a" />);
  report('onError');
  rerender(<ImageError uri="b" />);
  expect(cover()).toBe('none');
});
