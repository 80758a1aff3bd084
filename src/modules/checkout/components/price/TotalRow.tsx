/*
 * Sets a title, the currency and an amount on one line, with the amount largest. The currency is
 * read from `CurrencyManager` at each render and nothing is converted, so `total` must already be
 * in it.
 */
import { View } from 'react-native';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { moneyText } from '@/core/locale/moneyText';
import { CurrencyManager } from '@/core/lookups/CurrencyManager';

/** The last line of a price list. */
export function TotalRow({ title, total, isGrey }: { title: string; total: number; isGrey?: boolean }) {
  const styles = useStyles();
  // `grey` comes last in its lists because later styles win: put before `amount`, it would lose to
  // that style's own colour. The currency keeps its colour in a grey row.
  return (
    <View style={styles.row}>
      <Text weight="semibold" style={[styles.title, isGrey && styles.grey]}>
        {title}
      </Text>
      <Text weight="semibold" style={styles.currency}>
        {CurrencyManager.currency}
      </Text>
      <Text weight="bold" style={[styles.amount, isGrey && styles.grey]}>
        {moneyText(total)}
      </Text>
    </View>
  );
}

const useStyles = themedStyles(({ typography }) => ({
  row: { flexDirection: 'row', alignItems: 'baseline', gap: 6, paddingHorizontal: 16, paddingVertical: 12 },
  grey: { color: typography.textDisable },
  title: { flex: 1 },
  currency: { fontSize: FontManager.extraSmall, color: typography.textBody },
  // With a padding of its own it gets no other one: the row goes by baselines.
  amount: { fontSize: FontManager.header, lineHeight: 32, paddingTop: 0, color: typography.textComplete },
}));
