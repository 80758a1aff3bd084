/*
 * Draws a short text in a small rounded box that is only as wide as its text, since it aligns
 * itself to the start instead of stretching.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { TextStyled } from '@/common/components/Base/TextStyled';
import type { FontWeight } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

/**
 * `isExpired` is handed on as the text's `disable`; `style` comes after the chip's own style and
 * so wins, for instance over its bottom margin of 4.
 */
type Props = { text: string; weight?: FontWeight; isExpired?: boolean; style?: StyleProp<ViewStyle> };

/** A time, a distance or a small heading on a tint. */
export const ValueChip = ({ text, weight = 'semibold', isExpired, style }: Props) => (
  <View style={[useStyles().chip, style]}>
    <TextStyled color="textTextLink" size="extraBage" weight={weight} disable={isExpired}>
      {text}
    </TextStyled>
  </View>
);

const useStyles = themedStyles(({ background }) => ({
  chip: {
    alignSelf: 'flex-start',
    marginBottom: 4,
    paddingVertical: 2,
    paddingHorizontal: 4,
    borderRadius: 4,
    backgroundColor: background.whiteOverlay,
  },
}));
