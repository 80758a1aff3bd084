/*
 * Checks saving and sharing a picture of a view, with the phone's steps mocked: permission,
 * drawing, then keeping or handing on. The rows of each table let one step fail at a time, in the
 * order the code takes them, and end with the case where all succeed.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { share } from '@/platform/links/share';
import { capture } from '@/platform/photos/capture';
import { maySavePhotos, savePhoto } from '@/platform/photos/savePhoto';
import { tell } from '@/platform/screen/alert';
import { PermissionsManager } from './PermissionsManager';

vi.mock('@/platform/screen/alert', () => ({ tell: vi.fn() }));
vi.mock('@/platform/photos/capture', () => ({ capture: vi.fn() }));
vi.mock('@/platform/photos/savePhoto', () => ({ maySavePhotos: vi.fn(), savePhoto: vi.fn() }));
vi.mock('@/platform/links/share', () => ({ share: { file: vi.fn() } }));

/**
 * The mocked `capture` never draws, so an empty reference will do as a view.
 */
const view = { current: null };
beforeEach(() => {
  // Without this, messages from earlier rows would still be among the calls of `tell` that the
  // second table compares.
  vi.clearAllMocks();
});

test.each([
  ['refused by the traveller', false, 'slip.png', true, undefined],
  ['that cannot be drawn', true, null, true, false],
  ['that cannot be kept', true, 'slip.png', false, false],
  ['among the photos', true, 'slip.png', true, true],
])('a picture %s', async (_name, isAllowed, picture, isSaved, result) => {
  vi.mocked(maySavePhotos).mockResolvedValue(isAllowed);
  vi.mocked(capture).mockResolvedValue(picture);
  vi.mocked(savePhoto).mockResolvedValue(isSaved);
  // A refusal gives undefined and a failure false, which `toBe` keeps apart.
  expect(await PermissionsManager.captureViewContentToGallery(view)).toBe(result);
});

test.each([
  ['refused by the traveller', false, 'slip.jpg', true, []],
  ['that cannot be drawn', true, null, true, [['error']]],
  ['that cannot be handed on', true, 'slip.jpg', false, [['error']]],
  ['on its way', true, 'slip.jpg', true, []],
])('sharing a picture %s', async (_name, isAllowed, picture, isShared, told) => {
  vi.mocked(maySavePhotos).mockResolvedValue(isAllowed);
  vi.mocked(capture).mockResolvedValue(picture);
  vi.mocked(share.file).mockResolvedValue(isShared);
  await PermissionsManager.shareImage(view);
  // A refusal stays silent, while a picture that cannot be drawn or handed on brings up one
  // message.
  expect(vi.mocked(tell).mock.calls).toEqual(told);
});
