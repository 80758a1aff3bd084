/*
 * Draws one summary line as a head with label, count and total, and under it a dropdown with one
 * price box per traveller. A press on the head flips local state, which turns the arrow, sets
 * aria-expanded and opens the dropdown. Each group keeps its own state, so several can be open at
 * once. The amounts come ready with the line: the head shows total, each box shows price, and
 * nothing is multiplied here.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { CM } from '@/common/components/Base/theme/CM';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { AnimatedDropdown } from '@/common/components/UI/AnimatedDropdown';
import { moneyText } from '@/core/locale/moneyText';
import { useTranslation } from '@/core/locale/useTranslation';
import { CurrencyManager } from '@/core/lookups/CurrencyManager';
import { AmountRow } from '@/modules/checkout/components/AmountRow';
import { amountText } from '@/modules/checkout/components/price/amountText';
import { PriceBox } from '@/modules/checkout/components/price/PriceBox';
import { isChildCode, type SummaryLine } from '../../../models/booking/cartLines';

/** A line's list price, which opens to that of each of its travellers. */
export function ToggleTravelerDetailGroup({ line: { code, label, price, quantity, total } }: { line: SummaryLine }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { icon } = useTheme().color;
  // Starts closed, and is lost when the group unmounts, for example when its line leaves the list.
  const [isOpen, setIsOpen] = useState(false);
  const { Up_16px, Down_16px } = ImageManager.v2.icon16;
  // A child code picks the child wording and every other code falls to the adult one, so a new
  // kind reads as adult until isChildCode knows it.
  const count = t(`tour.confirmation.booking.${isChildCode(code) ? 'child' : 'adult'}.traveler.count`, {
    count: quantity,
  });
  // Counts from 1 to serve as both key and shown number: a quantity of 3 gives 1, 2, 3, and 0
  // gives no boxes at all. The boxes differ only in this number, as they share one label and
  // price.
  const numbers = Array.from({ length: quantity }, (_, place) => place + 1);
  return (
    <View>
      <Touchable aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} style={styles.head}>
        <View style={styles.names}>
          <Text weight="semibold">{t(label)}</Text>
          <Text style={styles.note}>{`(${count})`}</Text>
        </View>
        <View>
          <Text right weight="semibold" style={styles.total}>
            {moneyText(total)}
          </Text>
          <Text right style={styles.note}>
            {CurrencyManager.currency}
          </Text>
        </View>
        <SVGBase xml={isOpen ? Up_16px : Down_16px} color={icon.black} />
      </Touchable>
      <AnimatedDropdown open={isOpen} style={styles.list}>
        {numbers.map((number) => (
          <PriceBox key={number}>
            <Text style={styles.note}>{t(label)}</Text>
            <AmountRow title={t('tour.confirmation.booking.traveler.number', { number })} value={amountText(price)} />
          </PriceBox>
        ))}
      </AnimatedDropdown>
    </View>
  );
}

/**
 * The list's width comes from CM and not from its parent, so it doesn't follow a narrower
 * container.
 */
const useStyles = themedStyles(({ typography }) => ({
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  names: { flex: 1 },
  note: { marginVertical: 0, fontSize: FontManager.bage, color: typography.textBody },
  total: { color: typography.textTextLink },
  list: { width: CM.getScreenWidthWithMainPadding(), gap: 8, paddingTop: 8 },
}));
