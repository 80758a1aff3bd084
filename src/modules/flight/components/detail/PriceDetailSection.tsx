/*
 * Prints the price table of the price store: one row for each passenger type, then discounts and
 * taxes, then the total below a divider. The amounts are shown as the store gives them, and
 * nothing is added up here, so a new kind of charge has to reach both the rows and the total in
 * the store.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { Divider } from '@/common/components/Base/Divider';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import type { PriceDetailUIStore } from '../../stores/detail/PriceDetailUIStore';
import { DetailSection } from './DetailSection';

/** What all travellers pay together, line by line. */
export const PriceDetailSection = observer(function PriceDetailSection({ uiStore }: { uiStore: PriceDetailUIStore }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { tableMetadata, totalDiscountMetadata, totalTaxMetadata, priceSummaryMetadata: total } = uiStore;
  // Discounts and taxes share one list, with discounts first, and are told apart by their type,
  // which colours a discount's title and value. Since the title is the key, it has to be unique
  // across both lists, not just within one. Passenger rows use their type as key, so each type may
  // appear once, with its count in the unit: two adults are one row with "x 2".
  return (
    <DetailSection title={t('flight.detail.fare.detail.price.detail.title')}>
      {tableMetadata.map(({ passengerType, unit, totalPrice }) => (
        <View key={passengerType} style={styles.row}>
          <Text weight="semibold" style={styles.value}>{`x ${unit}`}</Text>
          <Text numberOfLines={1} style={styles.title}>
            {passengerType}
          </Text>
          <Text weight="semibold" style={styles.value}>
            {totalPrice}
          </Text>
        </View>
      ))}
      {[...totalDiscountMetadata, ...totalTaxMetadata].map(({ type, title, value }) => (
        <View key={title} style={styles.row}>
          <Text numberOfLines={1} style={[styles.title, type === 'discount' && styles.discount]}>
            {title}
          </Text>
          <Text weight="semibold" style={[styles.value, type === 'discount' && styles.discount]}>
            {value}
          </Text>
        </View>
      ))}
      <Divider />
      <View style={styles.row}>
        <Text weight="semibold" style={[styles.title, styles.totalTitle]}>
          {total.title}
        </Text>
        <Text weight="bold" style={styles.total}>
          {total.value}
        </Text>
      </View>
    </DetailSection>
  );
});

/**
 * The title takes the free width, which pushes the amounts to the right edge. The discount and
 * total title styles carry a colour alone and must follow the base style in the array to take
 * effect.
 */
const useStyles = themedStyles(({ typography }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1, fontSize: FontManager.extraSmall, color: typography.textBody },
  value: { fontSize: FontManager.extraSmall, color: typography.textPrimary },
  discount: { color: typography.textError },
  totalTitle: { color: typography.textPrimary },
  total: { fontSize: FontManager.small, color: typography.textButton },
}));
