/*
 * Turns two dates, already formatted, into one line: a single date if they are equal, otherwise
 * each behind its translated label. Given `onPress`, the line becomes a touchable with an arrow
 * after it. Without it, the line is grey and marked as disabled for assistive tools.
 */
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import type { Product } from '../../models/PRODUCTS';

type Props = {
  /**
   * Serves only to pick the labels: `Activities` in lower case gives
   * `cart.activities.date.start.title`.
   */
  productType: Product;
  startStr: string;
  /**
   * May be empty, and then the line names just the start.
   */
  endStr: string;
  numberOfLines?: number;
  /** Without it the dates cannot be changed. */
  onPress?: () => void;
};

/** When an item begins and ends, or its one day. */
export function DateTimeSelect({ productType, startStr, endStr, numberOfLines = 1, onPress }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { black } = useTheme().color.icon;
  // The line breaks between its two dates, never inside one.
  const dated = (end: 'start' | 'end', date: string) =>
    `${t(`cart.${productType.toLowerCase()}.date.${end}.title`)}: ${date}`.replaceAll(' ', '\u00a0');
  // An empty `endStr` stays an empty string here and is filtered out, so no comma is left behind.
  // If both dates are empty they are equal, and the line is empty rather than a label without a
  // date.
  const dates = [dated('start', startStr), endStr && dated('end', endStr)].filter(Boolean);
  const line = (
    <Text numberOfLines={numberOfLines} style={[styles.text, !onPress && styles.grey]}>
      {startStr === endStr ? startStr : dates.join(', ')}
    </Text>
  );
  // A plain view takes no touch, so a press on the dates reaches the button that holds them, as in
  // a cart row.
  if (!onPress) return <View aria-disabled>{line}</View>;
  return (
    <Touchable onPress={onPress} style={styles.row}>
      {line}
      <SVGBase xml={ImageManager.v2.icon16.Down_S_16px} width={16} height={16} color={black} />
    </Touchable>
  );
}

const useStyles = themedStyles(({ typography }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { flexShrink: 1, marginVertical: 0, fontSize: FontManager.bage, color: typography.textBody },
  grey: { color: typography.textDisable },
}));
