/*
 * Draws a small rounded tag with a bonus icon and one line of text. Its look is built in layers:
 * the base style, then the outline variant, then a colour of the caller's, then the caller's
 * style. A later layer wins over an earlier one, so their order in the array matters.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Row } from '@/common/components/Base/layout/Row';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

type Props = {
  text?: string;
  type?: 'default' | 'outline';
  /** Fill and border, whatever the type. */
  tagColor?: string;
  textColor?: string;
  style?: StyleProp<ViewStyle>;
};

/** A pill that tells a number of points. */
export function BonusTagUnit({ text, type, tagColor, textColor = 'textWhite', style }: Props) {
  const styles = useStyles();
  const { strokeWhite } = useTheme().color.icon;
  // Sets fill and border together, which is why it comes after the outline style and replaces its
  // transparent fill. With no colour, or an empty one, it is false, and React Native skips false
  // entries in a style array.
  const own = !!tagColor && { backgroundColor: tagColor, borderColor: tagColor };
  return (
    <Row style={[styles.tag, type === 'outline' && styles.outline, own, style]}>
      <SVGBase xml={ImageManager.v2.icon16.Bonus_Fill_16px} color={strokeWhite} />
      <TextStyled weight="semibold" size="bage" color={textColor} numberOfLines={1}>
        {text}
      </TextStyled>
    </Row>
  );
}

/**
 * The base style has a transparent border of 1, so filled and outlined tags keep the same inner
 * space. The radius of 12 is half the height of 24, which makes the ends round.
 */
const useStyles = themedStyles(({ typography }) => ({
  tag: {
    alignItems: 'center',
    gap: 4,
    height: 24,
    paddingHorizontal: 8,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: 'transparent',
    backgroundColor: typography.textComplete,
  },
  outline: { backgroundColor: 'transparent', borderColor: typography.textWhite },
}));
