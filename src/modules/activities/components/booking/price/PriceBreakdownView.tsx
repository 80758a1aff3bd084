/*
 * Lays out a finished breakdown from top to bottom: a heading, the packages, an optional fee, the
 * discounts and the total. The packages come in one of two layouts, chosen by `itemsLabel`: single
 * lines in one shared box, or a box for each with its visitor count. Everything between the
 * heading and the total scrolls.
 */
import { StyleSheet, View } from 'react-native';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { useTranslation } from '@/core/locale/useTranslation';
import { AmountRow } from '@/modules/checkout/components/AmountRow';
import { amountText } from '@/modules/checkout/components/price/amountText';
import { PriceBox } from '@/modules/checkout/components/price/PriceBox';
import { TotalRow } from '@/modules/checkout/components/price/TotalRow';
import type { BookingLabels } from '../../../models/booking/BookingLabels';
import type { PriceBreakdown } from '../../../models/booking/PriceBreakdown';
import { DiscountRows } from './DiscountRows';

/**
 * `rowIcon` has an effect only in the layout with a box for each package, so it does nothing when
 * `itemsLabel` is given.
 */
type Props = {
  prices: PriceBreakdown;
  labels: BookingLabels['price'];
  /** With it, the packages are one line each under this caption. */
  itemsLabel?: string;
  /** Without it there is no box of fees. */
  fee?: number;
  /** Stands at the end of each package's name. */
  rowIcon?: string;
};

/** How a total comes about, for a pop-up. */
export function PriceBreakdownView({ prices, labels, itemsLabel, fee, rowIcon }: Props) {
  const { t } = useTranslation();
  // The position is kept as the React key, because two packages may have the same title: two equal
  // rows still get 0 and 1.
  const rows = prices.rows.map((row, place) => ({ ...row, place }));
  // A fee of 0 still gets its box, as the test is for `undefined`. The fee is not added to
  // anything here, and the last row shows `prices.total` as it came.
  return (
    <View style={styles.shrink}>
      <Text role="heading" aria-level={2} weight="bold" centered style={styles.heading}>
        {t(labels.heading)}
      </Text>
      <ScrollViewWapper style={styles.shrink} contentContainerStyle={styles.boxes}>
        {itemsLabel ? (
          <PriceBox caption={t(itemsLabel)}>
            {rows.map(({ place, title, amount }) => (
              <AmountRow key={place} subTitle={title} value={amountText(amount)} />
            ))}
          </PriceBox>
        ) : (
          rows.map(({ place, title, count, amount }) => (
            <PriceBox key={place}>
              <View style={styles.caption}>
                <View style={styles.name}>
                  <Title type="normal" text={title} />
                </View>
                {!!rowIcon && <SVGBase xml={rowIcon} width={22} height={22} />}
              </View>
              <AmountRow title={`${count} x `} subTitle={t(labels.visitor)} value={amountText(amount)} />
            </PriceBox>
          ))
        )}
        {fee !== undefined && (
          <PriceBox caption={t(labels.fees)}>
            <AmountRow subTitle={t(labels.fee)} value={amountText(fee)} />
          </PriceBox>
        )}
        <DiscountRows prices={prices} labels={labels} caption={t(labels.discounts)} />
      </ScrollViewWapper>
      <TotalRow title={t(labels.total)} total={prices.total} />
    </View>
  );
}

/**
 * `shrink` is on both the outer view and the scroll view. When height is short, the list gives way
 * and scrolls while the heading and the total stay in sight; when there is room, neither grows
 * beyond its content.
 */
const styles = StyleSheet.create({
  shrink: { flexGrow: 0, flexShrink: 1 },
  heading: { padding: 16 },
  caption: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
  boxes: { gap: 8, paddingHorizontal: 16 },
});
