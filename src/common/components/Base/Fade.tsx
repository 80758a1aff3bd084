/*
 * Keeps two things in step: the animated opacity, and a state for whether the content is mounted,
 * which turns on before a fade in and off after a fade out.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { motion } from './theme/motion';

type Props = { visible: boolean; style?: StyleProp<ViewStyle>; children?: ReactNode };

/** Fades its content in and out, and takes it off the screen once it is out. */
export function Fade({ visible, style, children }: Props) {
  const [opacity] = useState(() => new Animated.Value(visible ? 1 : 0));
  const [shown, setShown] = useState(visible);
  const first = useRef(true);
  if (visible && !shown) setShown(true);

  useEffect(() => {
    // The opacity already starts at its goal, so nothing runs on mount.
    if (first.current) {
      first.current = false;
      return;
    }
    const run = Animated.timing(opacity, { toValue: visible ? 1 : 0, ...motion.fade });
    // A fade out that is stopped ends unfinished, so content that is shown again meanwhile is not
    // removed.
    run.start(({ finished }) => finished && !visible && setShown(false));
    return () => run.stop();
  }, [visible, opacity]);

  return <Animated.View style={[shown && style, { opacity }]}>{shown && children}</Animated.View>;
}
