/*
 * Presses the two choices of the photo sheet and checks what its opener is told, and in which
 * order. The device modules are mocked, and the fake cutting and shrinking each put a prefix
 * before the address, so the final string shows which steps ran and in what order. The callbacks
 * all write to one list.
 */
import { render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { beforeEach, expect, test, vi } from 'vitest';
import { cutTo, newPhoto } from '@/platform/photos/newPhoto';
import { photos } from '@/platform/photos/photos';
import { ModalPicture } from './ModalPicture';

// Vitest hoists these mocks above the imports, so the sheet gets them as well.
vi.mock('@/platform/photos/photos', () => ({
  photos: { ask: vi.fn(), pick: vi.fn(), resize: vi.fn(), typeOf: vi.fn() },
}));
vi.mock('@/platform/photos/newPhoto', () => ({ newPhoto: { ask: vi.fn(), take: vi.fn() }, cutTo: vi.fn() }));
const [library, camera] = [vi.mocked(photos), vi.mocked(newPhoto)];
const SIZE = { width: 352, height: 352 };
const steps: string[] = [];

beforeEach(() => {
  steps.length = 0;
  library.ask.mockResolvedValue(true);
  library.resize.mockImplementation(async (uri, size) => ({ uri: `small/${uri}`, ...size }));
  library.typeOf.mockImplementation(async (uri) => (uri.endsWith('gif') ? 'image/gif' : 'image/jpeg'));
  vi.mocked(cutTo).mockImplementation(async ({ uri }) => ({ uri: `cut/${uri}`, ...SIZE }));
  render(
    <ModalPicture
      visible
      onClose={() => steps.push('closed')}
      onError={({ granted }) => steps.push(`granted: ${granted}`)}
      setImage={(address) => steps.push(address)}
      resize={SIZE}
    />,
  );
});
/**
 * The text on the screen is the translation key itself here.
 */
const press = (name: string) => userEvent.click(screen.getByText(`modal.bottom.picture.${name}`));

// 900 by 600 has a ratio of 1.5 against the wanted 1, so it is cut first and shrunk after:
// `small/cut/a.jpg`. For the gif `setImage` is not called, yet the sheet closes.
test.each([
  ['a square one', { uri: 'a.jpg', width: 900, height: 900 }, ['small/a.jpg', 'closed']],
  ['a wide one, of which the middle is kept', { uri: 'a.jpg', width: 900, height: 600 }, ['small/cut/a.jpg', 'closed']],
  ['one of a kind that no service takes', { uri: 'a.gif', width: 9, height: 9 }, ['closed']],
])('a picture is handed over: %s', async (_, picture, expected) => {
  library.pick.mockResolvedValue([picture]);
  await press('image');
  await waitFor(() => expect(steps).toEqual(expected));
});

// The first press gets permission but no picture, so no callback runs and the choices are enabled
// again. The second is refused: the sheet closes first and the refusal is reported after.
test('the traveller may close the camera and choose again, or not let the app use it', async () => {
  camera.ask.mockResolvedValueOnce(true).mockResolvedValueOnce(false);
  camera.take.mockResolvedValue(undefined);
  await press('photo');
  expect(steps).toEqual([]);
  await press('photo');
  await waitFor(() => expect(steps).toEqual(['closed', 'granted: false']));
});
