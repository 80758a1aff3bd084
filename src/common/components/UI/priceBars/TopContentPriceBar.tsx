/*
 * Pads its children, 16 at the sides and 12 above and below; a caller's `style` comes last and
 * wins over these values.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

/** The white block on top of a price bar. */
export const TopContentPriceBar = ({ style, children }: { style?: StyleProp<ViewStyle>; children?: ReactNode }) => (
  <View style={[useStyles().block, style]}>{children}</View>
);

/**
 * The upper corners have the same radius of 16 as `PriceBarFrame`.
 */
const useStyles = themedStyles(({ button }) => ({
  block: {
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: button.white,
  },
}));
