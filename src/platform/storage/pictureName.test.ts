/*
 * Checks that names made from picture addresses stay distinct and fit a file system.
 */
import { expect, test } from 'vitest';
import { fileNameOf } from './pictureName';

test('addresses that differ only in marks or foreign letters have files of their own', () => {
  const addresses = ['1-11.jpg', '11-1.jpg', '111.jpg', 'ภูเก็ต.jpg', 'กระบี่.jpg'].map((name) => `https://x.test/${name}`);
  expect(new Set(addresses.map(fileNameOf)).size).toBe(addresses.length);
});

test('a name fits any file system and stays in its folder', () => {
  // At most 120 letters and digits, an underscore and seven base-36 digits of a 32-bit hash make
  // 128.
  const name = fileNameOf(`https://x.test/../../${'a'.repeat(900)}?signature=%2F..%2F`);
  expect(name).toMatch(/^\w{1,140}$/);
});
