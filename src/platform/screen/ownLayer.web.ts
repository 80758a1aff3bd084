import type { ViewStyle } from 'react-native';

/** A browser keeps such a view as a picture of its own, and paints nothing again when it moves or fades. */
export const ownLayer = { willChange: 'transform, opacity' } as ViewStyle;
