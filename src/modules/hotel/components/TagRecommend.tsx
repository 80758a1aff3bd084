/*
 * A small pill with an icon and the translated word for a recommended hotel. It holds no condition
 * of its own: the caller decides whether to render it, and may place it through `style`.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';

export function TagRecommend({ style }: { style?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation();
  // The icon takes its colour from the text style, so both change together with the theme.
  const styles = useStyles();
  return (
    <View style={[styles.pill, style]}>
      <SVGBase xml={ImageManager.v2.icon16.Recommend_fill_16px} color={styles.text.color} />
      <Text weight="medium" style={styles.text}>
        {t('hotel.list.hotel.recommend')}
      </Text>
    </View>
  );
}

/**
 * `alignSelf` keeps the pill as wide as its content instead of stretching across a column. Its
 * background is a fixed colour, unlike the text's.
 */
const useStyles = themedStyles(({ typography }) => ({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    paddingHorizontal: 6,
    borderRadius: 4,
    backgroundColor: '#EBF5FF',
  },
  text: { fontSize: FontManager.bage, color: typography.textTextLink },
}));
