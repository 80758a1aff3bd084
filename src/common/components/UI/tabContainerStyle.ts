import type { ViewStyle } from 'react-native';

/** The root of a filter page fills its tab. */
export const tabContainerStyle: ViewStyle = { flex: 1 };
