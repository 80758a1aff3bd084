/*
 * Mounts the hook twice over a mocked phone setting and follows the one shared listener from the
 * first view to the last.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import { AccessibilityInfo } from 'react-native';
import { expect, test, vi } from 'vitest';
import { useReducedMotion } from './useReducedMotion';

test('views share one listener, which tells all that are left and goes with the last', async () => {
  const remove = vi.fn();
  vi.spyOn(AccessibilityInfo, 'isReduceMotionEnabled').mockResolvedValue(false);
  const listen = vi.spyOn(AccessibilityInfo, 'addEventListener').mockReturnValue({ remove } as never);
  const [first, second] = [renderHook(useReducedMotion), renderHook(useReducedMotion)];
  await waitFor(() => expect(second.result.current).toBe(false));
  expect(listen).toHaveBeenCalledOnce();

  first.unmount();
  expect(remove).not.toHaveBeenCalled();
  // The second argument of the registration is the hook's own callback, so calling it plays a
  // change of the setting; the view that is left must still hear it.
  const tell = listen.mock.lastCall?.[1] as unknown as (isReduced: boolean) => void;
  act(() => tell(true));
  expect(second.result.current).toBe(true);
  second.unmount();
  expect(remove).toHaveBeenCalledOnce();
});
