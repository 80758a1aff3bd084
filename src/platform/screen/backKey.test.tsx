import { expect, test, vi } from 'vitest';
import { backKey } from './backKey';

test('a step back after a frame has closed adds no entry: the browser would pass over it, and leave the app', async () => {
  let depth = 2;
  backKey.leadThrough({ depth: () => depth, goBack: () => void depth--, onChange: () => {} });
  document.body.click();
  backKey.afterFrame();
  const addEntry = vi.spyOn(history, 'pushState');
  history.back();
  await expect.poll(() => depth).toBe(1);
  expect(addEntry).not.toHaveBeenCalled();
});
