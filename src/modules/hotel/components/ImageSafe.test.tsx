import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import type { RemotePictureProps } from '@/platform/views/RemotePicture.types';
import { ImageSafe } from './ImageSafe';

// A plain `img` passes `onError` through, so the tests decide when loading fails.
vi.mock('@/platform/views/RemotePicture', () => ({
  RemotePicture: ({ uri, onError }: RemotePictureProps) => <img alt="room" src={uri} onError={onError} />,
}));

/**
 * A pair: the address in view, and whether the watermark is written over it.
 */
const shown = () => [screen.queryByAltText('room')?.getAttribute('src'), !!screen.queryByText(/stand-in/)];
const fail = () => fireEvent.error(screen.getByAltText('room'));

test('a picture that fails gives way to its stand-ins, which say what they are, and then to a notice', () => {
  const onErroUri = vi.fn();
  render(<ImageSafe uri="/own" tryUri={['/a', { imageUrl: '/b' }]} textWatermark="stand-in" onErroUri={onErroUri} />);
  expect(shown()).toEqual(['/own', false]);
  fail();
  expect(shown()).toEqual(['/a', true]);
  fail();
  expect(shown()).toEqual(['/b', true]);
  fail();
  expect(shown()).toEqual([undefined, false]);
  screen.getByText('hotel.image.notfound');
  expect(onErroUri.mock.calls).toEqual([[0], [1]]);
});

test('a room without a picture begins with the first stand-in', () => {
  render(<ImageSafe tryUri={['/a']} textWatermark="stand-in" />);
  expect(shown()).toEqual(['/a', true]);
});
