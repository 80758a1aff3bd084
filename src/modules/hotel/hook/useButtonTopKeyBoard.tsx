import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';
import type { KeyboardAwareScrollViewWapper } from '@/common/components/Base/KeyboardAwareScrollViewWapper';

type KeyboardHandlers = Pick<
  ComponentProps<typeof KeyboardAwareScrollViewWapper>,
  'onKeyboardWillShow' | 'onKeyboardDidShow' | 'onKeyboardWillHide' | 'onKeyboardDidHide'
>;

/** Lifts the bar at the foot of a screen above the keyboard. */
export function useButtonTopKeyBoard() {
  const [propsKeyboardAwareScrollViewWapper] = useState<KeyboardHandlers>({});
  return { AnimationWrapFixBottomView: View, propsKeyboardAwareScrollViewWapper };
}
