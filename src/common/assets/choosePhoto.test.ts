/*
 * Covers the way of a photo from the permission to the address that is handed back. The phone's
 * photo functions are mocked, with answers that make the way visible: a resized picture gets
 * "small/" before its address, and its kind follows from the extension. The tests go through the
 * wishes passed to the picker, the shape of the answer for one or several pictures, failures on
 * the way and the arithmetic of shrinking.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { photos } from '@/platform/photos/photos';
import { choosePhotoFromLibrary, resizeImage } from './choosePhoto';

vi.mock('@/platform/photos/photos', () => ({
  photos: { ask: vi.fn(), pick: vi.fn(), resize: vi.fn(), typeOf: vi.fn() },
}));
const phone = vi.mocked(photos);

/**
 * The default of 100 by 100 is 10,000 pixels, far below the limit, so only the size tests meet the
 * shrinking loop.
 */
const photo = (uri: string, width = 100, height = 100) => ({ uri, width, height });
const types: Record<string, string> = { png: 'image/png', jpg: 'image/jpeg', gif: 'image/gif' };

// The usual answers are set again before every test, because several tests replace them for good
// and not just for one call.
beforeEach(() => {
  phone.ask.mockResolvedValue(true);
  phone.pick.mockResolvedValue([photo('a.jpg')]);
  phone.resize.mockImplementation(async (uri, size) => ({ uri: `small/${uri}`, ...size }));
  // The kind is asked of the resized picture, so the address is "small/a.jpg"; the part after the
  // dot still gives "jpg". An extension outside the table rejects, as a phone that cannot tell the
  // kind would.
  phone.typeOf.mockImplementation(
    async (uri) => types[uri.split('.')[1] ?? ''] ?? Promise.reject(new Error('unknown')),
  );
});

test('the picker opens only for a traveller who lets the app see their photos', async () => {
  phone.ask.mockResolvedValue(false);
  expect(await choosePhotoFromLibrary()).toBeNull();
  expect(phone.pick).not.toHaveBeenCalled();
});

// Without options the default object turns editing off. Any object that is passed replaces that
// default as a whole, so options that do not mention editing turn it on.
test.each([
  ['by default', undefined, { editing: false, several: false }],
  ['with options that say nothing of it', { resizeImage: true }, { editing: true, several: false }],
  ['for several', { allowsMultipleSelection: true, selectionLimit: 3 }, { editing: true, several: true, limit: 3 }],
])('what the picker offers %s', async (_, options, wish) => {
  await choosePhotoFromLibrary(options);
  expect(phone.pick).toHaveBeenCalledWith(expect.objectContaining(wish));
});

const several = { allowsMultipleSelection: true };
// A picture of another kind becomes null. Alone it makes the whole answer null; among several it
// is dropped and the others keep their order, so "c.png", "a.gif" and "b.jpg" leave two addresses.
// Without `resizeImage` the kind is not looked at, and the GIF passes.
test.each([
  ['a closed picker', null, {}, null],
  ['one picture', ['a.gif'], {}, 'a.gif'],
  ['several pictures', ['a.gif', 'b.jpg'], several, ['a.gif', 'b.jpg']],
  ['one picture, shrunk', ['a.jpg'], { resizeImage: true }, 'small/a.jpg'],
  ['one picture of a kind that is not taken', ['a.gif'], { resizeImage: true }, null],
  [
    'the fitting ones of several',
    ['c.png', 'a.gif', 'b.jpg'],
    { ...several, resizeImage: true },
    ['small/c.png', 'small/b.jpg'],
  ],
])('the answer for %s', async (_, picked, options, answer) => {
  phone.pick.mockResolvedValue(picked?.map((uri) => photo(uri)) ?? null);
  expect(await choosePhotoFromLibrary(options)).toEqual(answer);
});

// Only an unfitting kind is turned into null. An error of the phone reaches the caller, even when
// it concerns one picture of several.
test.each([
  ['a resizer', () => phone.resize.mockRejectedValue(new Error('broken'))],
  ['a look at the kind', () => phone.typeOf.mockRejectedValue(new Error('broken'))],
])('%s that fails, fails the whole', async (_, fail) => {
  fail();
  await expect(choosePhotoFromLibrary({ resizeImage: true })).rejects.toThrow('broken');
});

// Each step takes both sides times 0.9 until 1,500,000 pixels are not exceeded. 4000 by 3000 needs
// ten steps, a factor of about 0.3487, which gives 1394.7 by 1046. 1501 by 1000 is just over and
// takes one step; 1500 by 1000 is exactly the limit and stays. A given size is taken as it is,
// even if the proportions change.
test.each([
  [photo('a.jpg', 4000, 3000), undefined, 1394.7, 1046],
  [photo('a.jpg', 1501, 1000), undefined, 1350.9, 900],
  [photo('a.jpg', 1500, 1000), undefined, 1500, 1000],
  [photo('a.jpg', 4000, 3000), { width: 300, height: 300 }, 300, 300],
])('the new size of %o with %o', async (picture, size, width, height) => {
  const small = await resizeImage(picture, size);
  // With a precision of 0 a side may be off by less than half a pixel, which allows for the
  // repeated multiplication.
  expect([small.width, small.height]).toEqual([expect.closeTo(width, 0), expect.closeTo(height, 0)]);
});
