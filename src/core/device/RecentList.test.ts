/*
 * Tests a list of words with room for three, kept in phone storage under one key that the tests
 * share and clear before each run. A second list from `make` has nothing but the stored text to go
 * by, so it shows what outlives the first.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { storage } from '@/platform/storage/storage';
import { RecentList } from './RecentList';

/**
 * Words with the same first letter count as one entry, so 'apple' finds 'ant'.
 */
const isSame = (a: string, b: string) => a[0] === b[0];
const make = () => new RecentList('words', (word) => (word === 'old' ? undefined : String(word)), 3);
const stored = async () => storage.get('words');
beforeEach(() => storage.remove(['words']));

test('newest first, each once and as it was first kept, and no more than fit', async () => {
  const list = make();
  // After 'cat' the list is cat, bee, ant. 'apple' brings 'ant' to the front unchanged, and 'dog'
  // then pushes out 'bee'.
  for (const word of ['ant', 'bee', 'cat', 'apple', 'dog']) await list.add(word, isSame);
  expect(await list.get()).toEqual(['dog', 'ant', 'cat']);
  expect(await make().get()).toEqual(['dog', 'ant', 'cat']);
});

test('changes at the same time lose nothing, also after one that failed', async () => {
  const list = make();
  vi.spyOn(storage, 'set').mockRejectedValueOnce(new Error('full'));
  // The changes are asked for without waiting. The first write fails, so 'bee' starts from an
  // empty list and 'ant' is gone.
  const changes = ['ant', 'bee', 'cat'].map((word) => list.add(word, isSame));
  await expect(changes[0]).rejects.toThrow('full');
  expect(await Promise.all([...changes.slice(1), list.remove((word) => word === 'bee'), list.get()])).toEqual([
    ['bee'],
    ['cat', 'bee'],
    ['cat'],
    ['cat'],
  ]);
});

test('what is over is forgotten on the phone too, and an empty list leaves no trace', async () => {
  await storage.set([['words', '["old","bee"]']]);
  expect(await make().get()).toEqual(['bee']);
  expect(await stored()).toBe('["bee"]');
  await make().remove(() => true);
  expect(await stored()).toBeUndefined();
});

test('a list that could not be read is not written over', async () => {
  await storage.set([['words', '["ant","bee"]']]);
  vi.spyOn(storage, 'get').mockRejectedValueOnce(new Error('no answer'));
  const list = make();
  // The failed read ends the change before it writes, so the next one still finds both words.
  await expect(list.add('cat', isSame)).rejects.toThrow('no answer');
  expect(await list.add('dog', isSame)).toEqual(['dog', 'ant', 'bee']);
});

test('a text that is no list counts as empty', async () => {
  await storage.set([['words', '{"broken']]);
  expect(await make().get()).toEqual([]);
  await make().clear();
  expect(await stored()).toBeUndefined();
});
