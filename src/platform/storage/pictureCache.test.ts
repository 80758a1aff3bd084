/*
 * Runs the picture cache and the phone's copy code over a map that plays the disk: a download
 * writes an entry, a move renames it and a delete drops it. The map is emptied before each test,
 * but the cache's own memory of found pictures lasts through the run, so each case takes an
 * address of its own.
 */
import * as files from 'expo-file-system/legacy';
import { beforeEach, expect, test, vi } from 'vitest';
import { pictureCache } from './pictureCache.ts';

const kept = new Map<string, string>();
vi.mock('expo-file-system/legacy', () => ({
  cacheDirectory: 'file:///cache/',
  makeDirectoryAsync: vi.fn(async () => {}),
  getInfoAsync: async (file: string) => ({ exists: kept.has(file) }),
  deleteAsync: async (file: string) => void kept.delete(file),
  moveAsync: async ({ from, to }: { from: string; to: string }) => {
    kept.set(to, kept.get(from) ?? '');
    kept.delete(from);
  },
  downloadAsync: vi.fn(async (address: string, file: string) => {
    // The entry is there before the connection breaks, so only the clean-up after a failed
    // download can remove it.
    kept.set(file, address);
    if (address.endsWith('cut')) throw new Error('connection lost');
    return { status: address.endsWith('missing') ? 404 : 200 };
  }),
}));
vi.mock('./localCopy', () => vi.importActual('./localCopy.ts')); // the phone's, not the browser's twin
beforeEach(() => kept.clear());

test('a picture is downloaded once, also for two that ask at the same time', async () => {
  const address = 'https://x.test/beach.jpg';
  const places = await Promise.all([pictureCache.find(address, 'image'), pictureCache.find(address, 'image')]);
  expect(new Set(places).size).toBe(1);
  expect(places[0]).toMatch(/^file:\/\/\/cache\/image\/\w+$/);
  // No call is under way by now: this one starts anew and stops at the copy that already exists.
  expect(await pictureCache.find(address, 'image')).toBe(places[0]);
  expect(files.downloadAsync).toHaveBeenCalledTimes(1);
  expect(pictureCache.known(address)).toBe(places[0]);
});

test.each(['missing', 'cut'])('a download that fails (%s) leaves no copy behind', async (how) => {
  const address = `https://x.test/${how}`;
  expect(await pictureCache.find(address, 'image')).toBe(address);
  expect([...kept.keys()].filter((file) => file.includes('/image/'))).toEqual([]);
  expect(pictureCache.known(address)).toBeUndefined();
});
