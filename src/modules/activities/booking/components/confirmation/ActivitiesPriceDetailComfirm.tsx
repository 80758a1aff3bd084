/*
 * Shows the final price sheet: each item with its visitors' prices, then the discounts, and a
 * footer with terms, total and button. The caller draws the terms, but their accepted state lives
 * here, and the button stays disabled until they are accepted.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { useTranslation } from '@/core/locale/useTranslation';
import { PriceSheet } from '@/modules/checkout/components/price/PriceSheet';
import { TotalRow } from '@/modules/checkout/components/price/TotalRow';
import type { BookedItem } from '../../models/BookedItem';
import type { BookingLabels } from '../../models/BookingLabels';
import type { PriceBreakdown } from '../../models/PriceBreakdown';
import { DiscountRows } from '../price/DiscountRows';
import { ItemBox } from '../price/ItemBox';
import { ToggleVisitorDetailGroup } from './ToggleVisitorDetailGroup';

/**
 * Handed to whatever draws the terms. It can flip the acceptance and also close the sheet.
 */
export type TermsProps = { isAccept: boolean; onToggleAccept: () => void; closeSheet: () => void };

type Props = {
  visible: boolean;
  onClose: () => void;
  items: readonly BookedItem[];
  /**
   * Its rows must follow the order of the items: the amount for the item at place 1 is taken from
   * row 1. An item without a row shows 0.
   */
  prices: PriceBreakdown;
  labels: BookingLabels;
  renderTerms: (terms: TermsProps) => ReactNode;
  onPress: () => void;
};

/** The last look before the booking: what it costs, and what the traveller agrees to. */
export function ActivitiesPriceDetailComfirm({ visible, onClose, items, prices, labels, renderTerms, onPress }: Props) {
  const { t } = useTranslation();
  // Starts as not accepted. Hiding the sheet does not reset it, as the state belongs to this
  // component and lasts as long as it is mounted.
  const [isAccept, setIsAccept] = useState(false);
  const { confirmation } = labels;
  const footer = (
    <>
      {renderTerms({ isAccept, onToggleAccept: () => setIsAccept(!isAccept), closeSheet: onClose })}
      <TotalRow title={t(confirmation.summaryTotal)} total={prices.total} />
      <Button
        type="outline"
        size="large"
        text={t(confirmation.summaryButton)}
        disabled={!isAccept}
        onPress={() => {
          // Closes before confirming. In the other order, a caller whose onPress opens something
          // through the same state would have it closed again at once.
          onClose();
          onPress();
        }}
        containerStyle={styles.button}
      />
    </>
  );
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

const styles = StyleSheet.create({ item: { gap: 4 }, button: { padding: 16, paddingTop: 0 } });
