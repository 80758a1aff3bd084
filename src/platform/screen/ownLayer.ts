import type { ViewStyle } from 'react-native';

/** The style of a view that moves or fades as a whole. Phones need not be told. */
export const ownLayer: ViewStyle = {};
