/*
 * Draws a small filled circle in the theme's colour; a given `color` is laid on last and wins over
 * a background in `style`.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { themedStyles } from './theme/themedStyles';

/** A round dot, 4 by 4. */
export const Dot = ({ color, style }: { color?: string; style?: StyleProp<ViewStyle> }) => (
  <View style={[useStyles().dot, style, !!color && { backgroundColor: color }]} />
);

const useStyles = themedStyles(({ button }) => ({
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: button.primaryNormal },
}));
