/*
 * Draws the points icon and a short text in a row, or nothing at all. Three things must hold
 * before it draws: the caller says the member is signed in, the label has a translation, and the
 * points programme is enabled.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager, type FontWeight } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { Translations } from '@/core/locale/Translations';
import { useTranslation } from '@/core/locale/useTranslation';
import { KudoraManager } from '../managers/KudoraManager';

type Props = {
  /**
   * Counts as false when left out, which hides the tag.
   */
  isAuthen?: boolean;
  /** The label's own text when absent. */
  text?: string;
  textWeight?: FontWeight;
  iconWidth?: number;
  iconHeight?: number;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/**
 * Doubles as a switch: without a translation for this key the tag stays hidden, even where the
 * caller brings its own text.
 */
const LABEL = 'product.use.with.kudora.tag';

/** Tells on a product's card that points can be used. Without the label or the points programme there is nothing. */
export function TagShowUseKudora({ isAuthen, text, textWeight, iconWidth = 16, iconHeight = 16, ...look }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { gold } = useTheme().color.tier;
  // Stays below the hooks, because React needs them to run in the same order on each render.
  if (!isAuthen || !Translations.exists(LABEL) || !KudoraManager.isEnableKudora()) return null;
  // The caller's styles come last in their arrays and so win over the tag's own.
  return (
    <View style={[styles.row, look.style]}>
      <SVGBase xml={ImageManager.v2.icon20.Bonus_Fill_20px} width={iconWidth} height={iconHeight} color={gold} />
      <Text weight={textWeight} style={[styles.text, look.textStyle]}>
        {text || t(LABEL)}
      </Text>
    </View>
  );
}

const useStyles = themedStyles(({ typography }) => ({
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 4 },
  text: { flexShrink: 1, marginLeft: 2, fontSize: FontManager.small, color: typography.textPrimary },
}));
