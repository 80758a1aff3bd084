/*
 * Checks that the browser's history and the open screens keep step through `backKey`. The number
 * `depth` plays the screens: `goBack` lowers it, and each test goes back in the history and polls
 * until the number follows.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, test, vi } from 'vitest';
import { Touchable } from '@/common/components/Base/Touchable';
import { backKey } from './backKey';

afterEach(() => backKey.rest());

test('a step back after a frame has closed adds no entry: the browser would pass over it, and leave the app', async () => {
  let depth = 2;
  backKey.leadThrough({ depth: () => depth, goBack: () => void depth--, onChange: () => {} });
  document.body.click();
  backKey.afterFrame();
  // Watched only from here, so that entries added by the click or by `afterFrame` do not count.
  const addEntry = vi.spyOn(history, 'pushState');
  history.back();
  await expect.poll(() => depth).toBe(1);
  expect(addEntry).not.toHaveBeenCalled();
});

test('the back button closes one by one what the space bar has opened', async () => {
  history.pushState(null, ''); // as a page that has just been opened
  let depth = 0;
  backKey.leadThrough({ depth: () => depth, goBack: () => void depth--, onChange: () => {} });
  render(<Touchable onPress={() => depth++} />);
  screen.getByRole('button').focus();
  // Three spaces are three separate presses, which take `depth` from 0 to 3.
  await userEvent.keyboard('   ');
  expect(depth).toBe(3);
  for (const left of [2, 1, 0]) {
    history.back();
    // The browser goes back asynchronously, so each step must land before the next one starts.
    await expect.poll(() => depth).toBe(left);
  }
});
