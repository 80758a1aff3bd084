/*
 * Draws a centred text link with an arrow, or nothing at all. The visible label is the given text
 * or a translated default, and a subject is added just for screen readers: "See more: Rooms".
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Touchable } from '@/common/components/Base/Touchable';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { useTranslation } from '@/core/locale/useTranslation';

type Props = {
  /**
   * Must be passed as true: left out, it hides the button.
   */
  isShow?: boolean;
  text?: string;
  /** What it shows more of: a screen reader hears many of these buttons on one page. */
  subject?: string;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
};

export function ButtonSeeMore({ isShow, text, subject, style, onPress }: Props) {
  const { t } = useTranslation();
  const { icon } = useTheme().color;
  // Stays below the hooks, which have to run in the same order on every render, shown or not.
  if (!isShow) return null;
  // `||` rather than `??`, so that an empty text gets the default too.
  const label = text || t('hotel.button.seeMore.Detail');
  return (
    <Touchable
      accessibilityLabel={subject ? `${label}: ${subject}` : label}
      hitSlop={10}
      onPress={onPress}
      style={[styles.row, style]}
    >
      <TextStyled color="textButton" size="extraBage">
        {label}
      </TextStyled>
      <SVGBase xml={ImageManager.v2.icon16.Right_S_16px} width={16} height={16} color={icon.fillPrimary} />
    </Touchable>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center' } });
