import { type ReactNode, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { SPRING, useSpringHeight } from '../components/sections/WrapView';

/** The room below a list at rest. */
export const CONTENT_INSET = 64;

/** The way of a card from closed (0) to open (1). Meanwhile its list has more room below, so that it does not jump. */
export function useDropdown(open: boolean, contentInsetBottomValue: SharedValue<number>) {
  const content = useSpringHeight();
  const { height } = content;
  const progress = useSharedValue(Number(open));
  useEffect(() => {
    if (open || progress.value > 0) progress.value = withSpring(Number(open), SPRING);
  }, [open, progress]);
  useAnimatedReaction(
    () => progress.value > 0 && progress.value < 1,
    (isMoving, wasMoving) => {
      if (isMoving && !wasMoving) contentInsetBottomValue.value = Math.max(5.5 * height.value, CONTENT_INSET);
      else if (!isMoving && wasMoving) contentInsetBottomValue.value = withSpring(CONTENT_INSET, { damping: 13_000 });
    },
  );
  return { content, progress };
}

/** Turns its arrow up while the card opens. */
export function WrapArrowRotate({ progress, children }: { progress: SharedValue<number>; children: ReactNode }) {
  const turn = useAnimatedStyle(() => ({ transform: [{ rotate: `${progress.value * Math.PI}rad` }] }));
  return <Animated.View style={[styles.arrow, turn]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({ arrow: { width: 16, height: 16 } });
