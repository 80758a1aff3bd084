import { act, render, screen } from '@testing-library/react';
import { AccessibilityInfo } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { LoadingView } from './LoadingView';

// Shows the animation's `nm` as text, which tells the tests which of the files was chosen.
vi.mock('@/platform/views/LottiePlayer', () => ({
  LottiePlayer: ({ animation, onReady }: { animation: { nm: string }; onReady: () => void }) => (
    <button type="button" onClick={onReady}>
      {animation.nm}
    </button>
  ),
}));

/** The one thing that tells of the wait. */
const mark = () => screen.getByRole('progressbar');
/**
 * Two parents up from the player is the outer box, which takes over the role of the mark once the
 * animation plays.
 */
const frameOf = (animation: string) => screen.getByText(animation).parentElement?.parentElement;
/**
 * Without a navigation state the web form gives up loading.
 */
const started = (isStarted: boolean) =>
  vi.spyOn(DeeplinkManager.navigation, 'getState').mockReturnValue(isStarted ? { routes: [] } : undefined);
/**
 * The timer of 500 ms has to fire first, since only then does the import begin that the second
 * line waits for.
 */
const pass = () =>
  act(async () => {
    await vi.advanceTimersByTimeAsync(500);
    await vi.dynamicImportSettled();
  });

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(AccessibilityInfo, 'isReduceMotionEnabled').mockResolvedValue(false);
});

test.each([
  ['while the app starts', false, false],
  ['with reduced motion', true, true],
])('only the plain mark turns %s', async (_when, isReduced, isStarted) => {
  vi.spyOn(AccessibilityInfo, 'isReduceMotionEnabled').mockResolvedValue(isReduced);
  started(isStarted);
  render(<LoadingView type="loading" />);
  await pass();
  expect(mark()).toBeTruthy();
  expect(screen.queryByRole('button')).toBeNull();
});

// `LoadingView` keeps the loaded player and the fact that one has played in module variables. So
// this test must come after those that expect no player, and its second render needs no `pass`.
test('the mark makes way for the animation of its type, and later ones play at once', async () => {
  started(true);
  const { unmount } = render(<LoadingView type="loading" />);
  await pass();
  expect(mark()).not.toBe(frameOf('Loading'));
  act(() => screen.getByText('Loading').click());
  expect(mark()).toBe(frameOf('Loading'));
  unmount();

  render(<LoadingView type="loading_default" />);
  expect(mark()).toBe(frameOf('Loading default'));
});
