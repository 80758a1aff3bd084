/*
 * Draws a down arrow that springs half a turn when its flag changes. One shared angle drives both
 * rotation and opacity.
 */
import { useEffect } from 'react';
import Animated, { interpolate, useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';

/**
 * Closed is 360, not 0, so that the angle runs between 180 and 360, the range the opacity steps
 * below cover.
 */
const angleOf = (open: boolean) => (open ? 180 : 360);

/** Points up while something is open, and pales as it turns. */
export function TurningChevron({ open, color }: { open: boolean; color: string }) {
  const angle = useSharedValue(angleOf(open));
  useEffect(() => {
    // Damping this heavy lets the spring settle without swinging past its end.
    angle.value = withSpring(angleOf(open), { damping: 3000 });
  }, [open, angle]);
  // At 190 degrees the opacity is halfway from 1 to 0.3, thus 0.65.
  const turn = useAnimatedStyle(() => ({
    opacity: interpolate(angle.value, [180, 200, 300, 360], [1, 0.3, 0.3, 1]),
    transform: [{ rotate: `${angle.value}deg` }],
  }));
  return (
    <Animated.View style={turn}>
      <SVGBase xml={ImageManager.v2.icon16.Down_16px} width={16} height={16} color={color} />
    </Animated.View>
  );
}
