/*
 * Gives the module its two card looks, one on PlainCard and one on a bare tinted view. Both put
 * the caller's style last, so it wins over the defaults, as when ListBlock sets marginTop to 0.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { PlainCard } from '@/common/components/Base/Card';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

type Props = { style?: StyleProp<ViewStyle>; children?: ReactNode };

/** The raised white card. */
export const CardShadow = ({ style, children }: Props) => (
  <PlainCard style={[useStyles().raised, style]}>{children}</PlainCard>
);

/** The flat, light one. */
export const CardWhiteBg = ({ style, children }: Props) => <View style={[useStyles().light, style]}>{children}</View>;

/**
 * Defined below the cards that call it, which works because they call it only while rendering.
 */
const useStyles = themedStyles(({ background }) => ({
  raised: { marginTop: 12, gap: 8 },
  light: { marginTop: 8, padding: 12, gap: 4, borderRadius: 16, backgroundColor: background.whiteOverlay },
}));
