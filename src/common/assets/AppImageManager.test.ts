/*
 * Checks how pictures are looked up by key, how their size is handed over and how local copies are
 * named and made. The content table is filled with a few records and fetched once, and all tests
 * read that same loaded state. The phone's file storage is replaced by a mock, so a test decides
 * whether keeping a copy succeeds. The app's own pictures are the real ones, which lets the lookup
 * order between app and service be seen.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import { localCopy } from '@/platform/storage/localCopy';
import { tables } from '../../../sandbox/content/tables.ts';
import { startServices } from '../../../test/services';
import { AppImageManager } from './AppImageManager';
import { ImageManager } from './ImageManager';

// Vitest lifts this above the imports. That matters here, because `AppImageManager` is built while
// its module loads and asks for its folder at once. The folder ends in a slash, since the file
// name is appended directly to it.
vi.mock('@/platform/storage/localCopy', () => ({
  localCopy: { folder: (name: string) => `file:///cache/${name}/`, keep: vi.fn(), remove: vi.fn() },
}));
const phone = vi.mocked(localCopy);

/**
 * The nesting is the one that `Image` reads: the key on top, the picture under
 * `image.data.attributes`.
 */
const record = (key: string, attributes: object) => ({ key, image: { data: { attributes } } });
const path = 'default.v2.icon16.Check_16px';
const { Check_16px } = ImageManager.v2.icon16;
/**
 * A key that would climb out of the picture folder if it were put into an address as it is.
 */
const outside = '../../secrets/token';

await startServices();
beforeAll(async () => {
  // The records are chosen for their edges: a key that comes twice, a width of 0 with no height, a
  // key and an extension with slashes, a key that is also a path to an app picture, and a record
  // with nothing in it.
  tables['app-images'] = () => [
    record('twice', { url: '/old.svg' }),
    record('twice', { url: '/new.svg', width: 280, height: 105 }),
    record('plain', { ext: '.png', url: '/plain.png', width: 0 }),
    record(outside, { ext: '/../x', url: '/x.png' }),
    record(path, { url: '/never.svg' }),
    {},
  ];
  // An empty table makes `fetch` clear the picture folder first. The rejection shows that a failed
  // clearing does not stop the loading; without the catch in `fetch` it would surface as an
  // unhandled error.
  phone.remove.mockRejectedValue(new Error('There is no such folder'));
  await AppImageManager.fetch();
});

// Each row gives a key, its fallbacks and the source expected. For each name the app's markup is
// tried before the service's record, and only then comes the next name. So the lower-case
// "check_16px" finds neither and "twice" answers. Followed as plain properties,
// "default.constructor.name" would give the text "Object"; the expected empty `uri` shows that
// inherited members are not reached.
test.each([
  ['the app comes before the content service', path, undefined, { xml: Check_16px }],
  ['the later of two records counts', 'twice', undefined, { uri: '/new.svg' }],
  ['the first picture found wins', 'none', [undefined, 'plain', 'twice'], { uri: '/plain.png' }],
  ['a single fallback', 'none', path, { xml: Check_16px }],
  ['no picture at all', 'none', ['nothing', undefined], { uri: '' }],
  ['a path that ends at a group', 'default.v2.icon16', undefined, { uri: '' }],
  ['a path that ends at no picture', 'default.v2.icon16.check_16px', 'twice', { uri: '/new.svg' }],
  ['a path into the language itself', 'default.constructor.name', undefined, { uri: '' }],
])('%s', (_, key, fallbacks, source) => {
  expect(AppImageManager.getSvgProp(key, fallbacks)).toEqual(source);
});

test('a size comes with a downloaded picture that has one', () => {
  expect(AppImageManager.getSvgPropFullcontent('twice')).toEqual({ uri: '/new.svg', width: 280, height: 105 });
  // The width of 0 and the missing height are both falsy, so neither is passed on.
  expect(AppImageManager.getSvgPropFullcontent('plain')).toEqual({ uri: '/plain.png' });
  // With a fallback given the size is left out, even though the record "twice" has one.
  expect(AppImageManager.getSvgPropFullcontent('none', 'twice')).toEqual({ uri: '/new.svg' });
});

test('a local copy stays in its folder, whatever its key', () => {
  // The extension ".png" brings its own dot beside the one in the file name, hence the two dots.
  expect(AppImageManager.FileUri('plain')).toBe('file:///cache/AppimageDir/image_plain..png');
  // The key is coded twice, so a slash is written as "%252F". Decoding once, as a reader of the
  // address does, leaves "%2F", which is still part of a name. Coded only once it would turn into
  // a slash here and the pattern below would fail. A missing address fails too, as an empty text
  // is no URL.
  const place = decodeURIComponent(new URL(AppImageManager.FileUri(outside) ?? '').pathname);
  expect(place).toMatch(/^\/cache\/AppimageDir\/[^/]+$/);
});

test('without a local copy the picture is taken from its address', async () => {
  // Each answer of the mock serves one call only, so the success here cannot hide the failure set
  // up next.
  phone.keep.mockResolvedValueOnce();
  expect(await AppImageManager.getImageAndSave('plain')).toBe(AppImageManager.FileUri('plain'));
  phone.keep.mockRejectedValueOnce(new Error('The disk is full'));
  // A copy that cannot be kept is no error for the caller, who gets the picture's own address
  // instead.
  expect(await AppImageManager.getImageAndSave('plain')).toBe('/plain.png');
  // A key without a record ends before any copy is tried.
  expect(await AppImageManager.getImageAndSave('none')).toBeUndefined();
});
