import { Easing, Platform } from 'react-native';

// Opacity and transform are animated beside the app's own code. A browser has no such driver and would warn.
const useNativeDriver = Platform.OS !== 'web';

/** The pace of every animation: calm, and out of the way soon. */
export const motion = {
  fade: { duration: 300, easing: Easing.linear, useNativeDriver },
  slide: { duration: 300, easing: Easing.out(Easing.cubic), useNativeDriver },
  quick: { duration: 160, easing: Easing.out(Easing.cubic), useNativeDriver },
  spring: { useNativeDriver },
};
