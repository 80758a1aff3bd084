import { useState } from 'react';
import { Animated, type KeyboardEvent, Platform, type ViewProps } from 'react-native';
import { motion } from '@/common/components/Base/theme/motion';
import { MAIN_PADDINGBOTTOM } from '@/core/constants';

function makeLift() {
  const lift = new Animated.Value(0);
  const moveTo = (toValue: number) => Animated.timing(lift, { toValue, ...motion.quick }).start();
  const up = (event: KeyboardEvent) => {
    const height = Number(event.endCoordinates?.height) || 0;
    if (height > MAIN_PADDINGBOTTOM) moveTo(height - MAIN_PADDINGBOTTOM);
  };
  const down = () => moveTo(0);
  // Android makes room for the keyboard by itself.
  const moved = Platform.OS === 'ios' && { transform: [{ translateY: Animated.multiply(lift, -1) }] };
  return {
    // biome-ignore lint/correctness/noComponentHookFactories: made once for a screen and kept as long as it is drawn
    AnimationWrapFixBottomView: ({ style, ...rest }: ViewProps) => <Animated.View {...rest} style={[style, moved]} />,
    propsKeyboardAwareScrollViewWapper: {
      onKeyboardWillShow: up,
      onKeyboardDidShow: up,
      onKeyboardWillHide: down,
      onKeyboardDidHide: down,
    },
  };
}

/** Lifts the bar at the foot of a screen above the keyboard. */
export const useButtonTopKeyBoard = () => useState(makeLift)[0];
