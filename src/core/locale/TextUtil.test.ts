/*
 * Checks that trimming touches only the ends and accepts a missing text.
 */
import { expect, test } from 'vitest';
import { TextUtil } from './TextUtil';

test('a name loses the blanks around it, not those within', () => {
  expect(TextUtil.removeSpace('  Anna Maria ')).toBe('Anna Maria');
  expect(TextUtil.removeSpace()).toBe('');
});
