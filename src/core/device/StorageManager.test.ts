/*
 * Shows that instances hold no data of their own: what one writes through `storage`, another
 * reads.
 */
import { expect, test, vi } from 'vitest';
import { storage } from '@/platform/storage/storage';
import { StorageManager } from './StorageManager';

test('what one instance writes every other reads, until it is removed', async () => {
  const other = new StorageManager();
  expect(
    await StorageManager.default.setData([
      ['a', '1'],
      ['b', ''],
    ]),
  ).toBe(true);
  // An empty text is a stored value, unlike a key that was never written.
  expect([await other.getData('a'), await other.getData('b'), await other.getData('c')]).toEqual(['1', '', undefined]);
  await other.removeData([]);
  await other.removeData(['a', 'never there']);
  expect(await StorageManager.default.getAllKey()).toEqual(['b']);
});

test('a write that fails is no success', async () => {
  vi.spyOn(storage, 'set').mockRejectedValue(new Error('full'));
  // The result `true` comes after the write, so a failed write rejects instead.
  await expect(StorageManager.default.setData([['a', '2']])).rejects.toThrow('full');
});
