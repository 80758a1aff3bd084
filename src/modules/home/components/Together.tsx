import { createContext, type ReactNode, useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { motion } from '@/common/components/Base/theme/motion';

/** Called by a part when it begins to load and, with the function it gets, when it is done. */
export const Loading = createContext<() => () => void>(() => () => {});

/** How long (ms) the parts wait for the slowest of them. */
const PATIENCE = 600;

function makeCurtain() {
  const opacity = new Animated.Value(0);
  const lift = () => Animated.timing(opacity, { toValue: 1, ...motion.quick }).start();
  let underWay = 0;
  const begin = () => {
    underWay++;
    return () => {
      if (--underWay === 0) lift();
    };
  };
  return { opacity, lift, begin };
}

/**
 * Parts that load at the same time and appear at the same time: one after the other they would push each other about.
 */
export function Together({ children }: { children: ReactNode }) {
  const [{ opacity, lift, begin }] = useState(makeCurtain);
  useEffect(() => {
    const timer = setTimeout(lift, PATIENCE);
    return () => clearTimeout(timer);
  }, [lift]);
  return (
    <Loading value={begin}>
      <Animated.View style={{ opacity }}>{children}</Animated.View>
    </Loading>
  );
}
