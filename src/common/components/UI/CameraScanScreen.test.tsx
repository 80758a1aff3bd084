import { act, fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import type { CameraHandle } from '@/platform/views/Camera';
import { CameraScanScreen } from './CameraScanScreen';

let ready: (camera: CameraHandle) => void;
vi.mock('@/platform/views/Camera', () => ({
  Camera: ({ onReady }: { onReady: typeof ready }) => {
    ready = onReady;
    return null;
  },
}));

test('the first saved photo is handed back before the screen closes; later ones close nothing more', async () => {
  vi.useFakeTimers();
  const events: unknown[] = [];
  vi.spyOn(DeeplinkManager, 'goBack').mockImplementation(() => void events.push('closed'));
  render(<CameraScanScreen route={{ params: { onTakePicture: (photo) => events.push(photo.uri) } }} />);
  const shoot = () => fireEvent.click(screen.getByRole('button'));

  shoot(); // the camera is not ready: only the flash shows
  expect(screen.queryByTestId('flash')).toBeTruthy();
  await act(() => vi.advanceTimersByTimeAsync(130));
  expect(screen.queryByTestId('flash')).toBeNull();
  expect(events).toEqual([]);

  // Three presses take these in turn: the first yields no photo and changes nothing, "first" is
  // delivered and closes, "second" arrives after that and is dropped.
  const photos = [undefined, 'first', 'second'];
  const takePhoto = async () => {
    const uri = photos.shift();
    return uri ? { uri, width: 4, height: 3 } : undefined;
  };
  act(() => ready({ takePhoto }));
  for (let press = 0; press < 3; press++) shoot();
  await act(() => vi.advanceTimersByTimeAsync(500));
  expect(events).toEqual(['first', 'closed']);
});
