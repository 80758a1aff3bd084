/*
 * Shows one booked package as a pressable header, with its name, its duration and an amount, above
 * a dropdown of prices. A press flips the local open state, which sets the arrow, `aria-expanded`
 * and the dropdown together. The amount in the header is handed in, while the rows inside are
 * worked out from the item itself.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { AnimatedDropdown } from '@/common/components/UI/AnimatedDropdown';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { amountText } from '@/modules/checkout/components/price/amountText';
import { PriceBox } from '@/modules/checkout/components/price/PriceBox';
import type { BookedItem } from '../../../models/booking/BookedItem';
import { duration_format_string } from '../../../models/duration_format_string';
import { VisitorPriceRows } from '../price/VisitorPriceRows';

/**
 * `total` should equal the sum of the rows for `item`, as both are on view once the group is open.
 * With two visitors at 500 and one at 300, the rows come to 1000 and 300, so `total` should be
 * 1300.
 */
type Props = { item: BookedItem; total: number; listTitle: string };

/** A package's list price, which opens to the prices of its visitors. */
export function ToggleVisitorDetailGroup({ item, total, listTitle }: Props) {
  const styles = useStyles();
  const { black } = useTheme().color.icon;
  const [isOpen, setIsOpen] = useState(false);
  const { Up_S_16px, Down_S_16px } = ImageManager.v2.icon16;
  // An empty result leaves the note out, brackets included.
  const duration = duration_format_string(item.duration, LocaleManager.locale);
  return (
    <View>
      <Touchable aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} style={styles.header}>
        <View style={styles.names}>
          <Text weight="semibold" numberOfLines={2} style={styles.text}>
            {item.packageName}
          </Text>
          {!!duration && <Text style={styles.note}>({duration})</Text>}
        </View>
        <Text weight="semibold" style={[styles.text, styles.amount]}>
          {amountText(total)}
        </Text>
        <SVGBase xml={isOpen ? Up_S_16px : Down_S_16px} width={16} height={16} color={black} />
      </Touchable>
      <AnimatedDropdown open={isOpen} isFull>
        <PriceBox caption={listTitle}>
          <VisitorPriceRows item={item} />
        </PriceBox>
      </AnimatedDropdown>
    </View>
  );
}

/**
 * The names take the free width, which keeps the amount and the arrow at the right edge. `amount`
 * adds just a colour, as it is laid over `text`.
 */
const useStyles = themedStyles(({ typography }) => ({
  header: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
  names: { flex: 1 },
  text: { marginVertical: 0, fontSize: FontManager.textSmall },
  note: { marginVertical: 0, fontSize: FontManager.bage, color: typography.textBody },
  amount: { color: typography.textTextLink },
}));
