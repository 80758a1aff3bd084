/*
 * Shows the price sheet that stands between the confirmation step and the booking. The body lists
 * the items with their amounts and then the discounts, and the footer holds the total, the terms
 * and the final button. Acceptance is kept in state here and goes both to the footer and to the
 * terms that the caller renders.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/locale/useTranslation';
import { AcceptFooter } from '@/modules/checkout/components/price/AcceptFooter';
import { PriceSheet } from '@/modules/checkout/components/price/PriceSheet';
import type { BookedItem } from '../../../models/booking/BookedItem';
import type { BookingLabels } from '../../../models/booking/BookingLabels';
import type { PriceBreakdown } from '../../../models/booking/PriceBreakdown';
import { DiscountRows } from '../price/DiscountRows';
import { ItemBox } from '../price/ItemBox';
import { ToggleVisitorDetailGroup } from './ToggleVisitorDetailGroup';

export type TermsProps = { isAccept: boolean; onToggleAccept: () => void; closeSheet: () => void };

type Props = {
  visible: boolean;
  onClose: () => void;
  items: readonly BookedItem[];
  prices: PriceBreakdown;
  labels: BookingLabels;
  /**
   * Called on each render with the current acceptance. It can also close the sheet, for terms that
   * lead somewhere else.
   */
  renderTerms: (terms: TermsProps) => ReactNode;
  onPress: () => void;
};

/** The last look before the booking: what it costs, and what the traveller agrees to. */
export function ActivitiesPriceDetailComfirm({ visible, onClose, items, prices, labels, renderTerms, onPress }: Props) {
  const { t } = useTranslation();
  // Held outside the sheet's contents, so closing and reopening the sheet keeps the tick for as
  // long as this component stays mounted.
  const [isAccept, setIsAccept] = useState(false);
  const { confirmation } = labels;
  const footer = (
    <AcceptFooter
      title={t(confirmation.summaryTotal)}
      total={prices.total}
      text={t(confirmation.summaryButton)}
      isAccept={isAccept}
      onClose={onClose}
      onPress={onPress}
    >
      {renderTerms({ isAccept, onToggleAccept: () => setIsAccept(!isAccept), closeSheet: onClose })}
    </AcceptFooter>
  );
  // Amounts are matched to items by position, so prices must have been worked out from the same
  // items in the same order. An item without a row shows 0.
  return (
    <PriceSheet visible={visible} onClose={onClose} title={t(confirmation.summary)} footer={footer}>
      {items.map((item, place) => (
        <View key={item.key} style={styles.item}>
          <ItemBox description={item.activityName} date={item.serviceDate} />
          <ToggleVisitorDetailGroup
            item={item}
            total={prices.rows[place]?.amount ?? 0}
            listTitle={t(confirmation.summaryPrices)}
          />
        </View>
      ))}
      <DiscountRows prices={prices} labels={labels.price} />
    </PriceSheet>
  );
}

const styles = StyleSheet.create({ item: { gap: 4 } });
