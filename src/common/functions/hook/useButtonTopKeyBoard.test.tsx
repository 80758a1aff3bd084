/*
 * Draws the bar with the real hook and calls the keyboard handlers by hand, reading from the drawn
 * style how far the bar has moved on each platform.
 */
import { act, render, screen } from '@testing-library/react';
import { Animated, type KeyboardEvent, Platform } from 'react-native';
import { afterEach, expect, test, vi } from 'vitest';
import { useButtonTopKeyBoard } from './useButtonTopKeyBoard';

const system = Platform.OS;
afterEach(() => {
  Platform.OS = system;
});

const keyboard = (height?: number) => ({ endCoordinates: height && { height } }) as unknown as KeyboardEvent;
let handlers: ReturnType<typeof useButtonTopKeyBoard>['propsKeyboardAwareScrollViewWapper'];
function Screen() {
  const { AnimationWrapFixBottomView, propsKeyboardAwareScrollViewWapper } = useButtonTopKeyBoard();
  handlers = propsKeyboardAwareScrollViewWapper;
  return <AnimationWrapFixBottomView testID="bar" />;
}
/**
 * The bar moves up by a negative translateY, hence the absolute value; a bar without a transform,
 * as on Android, counts as 0.
 */
const lift = () => Math.abs(Number(/translateY\((.*)px\)/.exec(screen.getByTestId('bar').style.transform)?.[1] ?? 0));

test.each([
  ['ios', 268],
  ['android', 0],
] as const)('the bar follows the keyboard on %s', (os, lifted) => {
  // without the time that a move takes
  vi.spyOn(Animated, 'timing').mockImplementation((value, { toValue }) => {
    const start = () => act(() => (value as Animated.Value).setValue(toValue as number));
    return { start } as Animated.CompositeAnimation;
  });
  // The platform has to be set before the first render, because the hook reads it once when it
  // makes the bar.
  Platform.OS = os as typeof system;
  render(<Screen />);
  handlers.onKeyboardWillShow(keyboard(300));
  expect(lift()).toBe(lifted);
  handlers.onKeyboardDidShow(keyboard(20)); // a bar of shortcuts: no reason to move
  // An event without coordinates counts as height 0, so the bar stays at 268 instead of moving to
  // NaN.
  handlers.onKeyboardDidShow(keyboard());
  expect(lift()).toBe(lifted);
  handlers.onKeyboardWillHide();
  expect(lift()).toBe(0);
});
