/*
 * Prunes a folder that lives in a map from file name to change time; the spies on `cacheFolder`
 * list, date and delete its entries.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { cacheFolder } from '@/platform/storage/cacheFolder';
import { CacheImageManager } from './CacheImageManager';

const files = new Map<string, number>();
beforeEach(() => {
  files.clear();
  vi.spyOn(cacheFolder, 'list').mockImplementation(async () => [...files.keys()]);
  vi.spyOn(cacheFolder, 'remove').mockImplementation(async (_folder, name = '') => files.delete(name));
});

test.each([
  [500, 0],
  [501, 1],
  [1200, 700],
])('of %i pictures the %i oldest go', async (count, removed) => {
  // 7919 is prime and larger than the counts, so each time from 0 to count - 1 comes up once: of
  // 501 files, `picture1` gets 7919 % 501 = 404.
  for (let n = 0; n < count; n++) files.set(`picture${n}`, (n * 7919) % count); // the files are in no order of age
  let [reading, most] = [0, 0];
  vi.spyOn(cacheFolder, 'changedAt').mockImplementation(async (_folder, name) => {
    // Counts the reads under way at one moment, to show that they go in batches.
    most = Math.max(most, ++reading);
    await Promise.resolve();
    reading--;
    return files.get(name) ?? 0;
  });
  await CacheImageManager.cleanupCache();
  expect([...files.values()].sort((a, b) => a - b)).toEqual(
    Array.from({ length: count - removed }, (_, n) => n + removed),
  );
  expect(most).toBeLessThanOrEqual(10);
});

test('a folder that cannot be read is left alone', async () => {
  for (let n = 0; n < 501; n++) files.set(`picture${n}`, n);
  // Removal starts after the times are read, so a failed read deletes nothing.
  vi.spyOn(cacheFolder, 'changedAt').mockRejectedValue(new Error('gone'));
  await CacheImageManager.cleanupCache();
  expect(files.size).toBe(501);
});
