import { useState } from 'react';
import { Platform } from 'react-native';
import {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { CM } from '@/common/components/Base/theme/CM';
import { draggedClamp, restingClamp } from './headerClamp';
import { type DragHandlers, useBrowserDrags } from './useBrowserDrags';

/** `startY`: where the drag began; `goal`: where the header was last sent when it was let go. */
type Drag = { startY?: number; goal?: number };

const CEILING = 2 * CM.screenHeight();
const FADE = [0.9 * CEILING, CEILING];
const SPRING = { damping: 2000 };

const useDrags = (Platform.OS === 'web' ? useBrowserDrags : useAnimatedScrollHandler) as (
  handlers: DragHandlers<Drag>,
) => ReturnType<typeof useAnimatedScrollHandler>;

/**
 * A header that makes way while a list is dragged down, and a small one that takes its place. Call it as a hook: the
 * list is an animated one and takes `handleScroll` as `onScroll`; the full header lies over its top with `StyleOpacity`
 * and `StyleTranslateY`, the small one over that with `StyleSeachDrop`.
 *
 * A page too short for long drags names two offsets, `between` which the headers change places, however it got there.
 */
function useChangingHeaders(HEADER_HEIGHT: number, between?: readonly [number, number]) {
  const scrollClamp = useSharedValue(0);

  const handleScroll = useDrags({
    onBeginDrag: ({ contentOffset }, drag) => {
      'worklet';
      drag.startY = contentOffset.y;
    },
    onScroll: ({ contentOffset }, drag) => {
      'worklet';
      if (between) {
        scrollClamp.value = interpolate(contentOffset.y, between, [0, CEILING], Extrapolation.CLAMP);
        return;
      }
      const before = drag.goal ?? scrollClamp.value; // a spring that is interrupted is as good as done
      const after = draggedClamp(before, contentOffset.y, drag.startY, CEILING);
      if (after === before && contentOffset.y > 0) return;
      drag.goal = undefined;
      scrollClamp.value = after;
    },
    onEndDrag: (_event, drag) => {
      'worklet';
      const clamp = drag.goal ?? scrollClamp.value;
      const goal = restingClamp(clamp, CEILING);
      if (between || goal === clamp) return;
      drag.goal = goal;
      scrollClamp.value = withSpring(goal, SPRING);
    },
  });

  const StyleTranslateY = useAnimatedStyle(() => ({
    transform: [{ translateY: interpolate(scrollClamp.value, [0, CEILING], [0, -HEADER_HEIGHT], Extrapolation.CLAMP) }],
  }));
  const StyleOpacity = useAnimatedStyle(() => ({
    opacity: interpolate(scrollClamp.value, FADE, [1, 0], Extrapolation.CLAMP),
  }));
  const StyleSeachDrop = useAnimatedStyle(() => ({
    opacity: interpolate(scrollClamp.value, FADE, [0, 1], Extrapolation.CLAMP),
  }));
  return { scrollClamp, handleScroll, StyleTranslateY, StyleOpacity, StyleSeachDrop };
}
export const AnimatedScroll = useChangingHeaders;

/** Whether the small header is the one in sight: for two headers that both have buttons. */
export function useIsCollapsed(scrollClamp: SharedValue<number>): boolean {
  const [isCollapsed, setCollapsed] = useState(false);
  useAnimatedReaction(
    () => scrollClamp.value > 0.95 * CEILING,
    (now, before) => {
      if (now !== before) scheduleOnRN(setCollapsed, now);
    },
  );
  return isCollapsed;
}
