/*
 * Lays a nearly opaque white cover with an icon and a translated text over its parent's box. The
 * caller may replace the icon, its size and the styles; the defaults apply where nothing is given.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';

export type ImageNotFoundProps = {
  /**
   * Replaces the default icon, which `??` brings back only for null or undefined.
   */
  xml?: string;
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** Covers the box of a picture that is missing. */
export function ImageNotFound({ xml, width = 60, height = 60, style, textStyle }: ImageNotFoundProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  // The caller's styles come last in each array, so they win over the defaults.
  return (
    <View style={[styles.cover, style]}>
      <SVGBase xml={xml ?? ImageManager.v2.icon32.Filter_Toggle_Hotel} width={width} height={height} />
      <Text weight="bold" centered style={[styles.text, textStyle]}>
        {t('hotel.image.notfound')}
      </Text>
    </View>
  );
}

/**
 * `absoluteFill` takes the cover out of the layout, so the picture beneath keeps its size, and 0.9
 * lets a tenth of it show through.
 */
const useStyles = themedStyles(({ typography }) => ({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 5,
    backgroundColor: 'rgba(255, 255, 255, 0.9)',
  },
  text: { fontSize: FontManager.bage, color: typography.textDisable },
}));
