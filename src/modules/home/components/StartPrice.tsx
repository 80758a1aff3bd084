/*
 * Shows a bolt, the translated lead-in and the price with its currency in the error colour, on one
 * line at the foot of a card.
 */
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { useTranslation } from '@/core/locale/useTranslation';
import { wholeAmount } from '@/core/locale/wholeAmount';

/** The foot of a card: "From 1,290 THB". */
export function StartPrice({ price, currency }: { price?: number; currency: string }) {
  const { t } = useTranslation();
  const { icon, typography } = useTheme().color;
  // Tests for undefined and not for a falsy value, so a price of 0 is still shown.
  if (price === undefined) return null;
  // The amount is nested in the outer Text, so both parts form one line and shrink together when a
  // long amount does not fit.
  return (
    <View style={styles.row}>
      <SVGBase xml={ImageManager.v2.icon24.Bolt_24px} width={20} height={20} color={icon.error} />
      <Text weight="semibold" numberOfLines={1} adjustsFontSizeToFit style={styles.text}>
        {`${t('home.content.text.start')} `}
        <Text weight="semibold" style={[styles.text, { color: typography.textError }]}>
          {`${wholeAmount(price)} ${currency}`}
        </Text>
      </Text>
    </View>
  );
}

/**
 * The text may shrink within the row; this gives it a bounded width to fit its type to.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 2, height: 36, paddingHorizontal: 8 },
  text: { flexShrink: 1, fontSize: FontManager.bage },
});
