/*
 * Prices the items and shows the total on a bar beside the submit button. The bar and the detail
 * sheet are fed from the same breakdown, so their totals can't differ. Whether the sheet is open
 * is kept here, set by a press on the amount and cleared by the sheet's `onClose`.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { MainPriceBar } from '@/common/components/UI/priceBars/MainPriceBar';
import { useStores } from '@/common/functions/hook/useStores';
import { moneyText } from '@/core/locale/moneyText';
import { useTranslation } from '@/core/locale/useTranslation';
import { CurrencyManager } from '@/core/lookups/CurrencyManager';
import type { BookedItem } from '../../../models/booking/BookedItem';
import type { BookingLabels } from '../../../models/booking/BookingLabels';
import { priceBreakdown } from '../../../models/booking/PriceBreakdown';
import { type DetailLines, DetailModal } from './DetailModal';

/**
 * The options from `DetailLines` are not used by the bar; they are gathered in `lines` and passed
 * on to the sheet.
 */
type Props = DetailLines & {
  items: readonly BookedItem[];
  labels: BookingLabels;
  textButton: string;
  disabled?: boolean;
  onSubmit: () => void;
};

/** The way on, with what the items cost. A press on the amount opens the sheet that explains it. */
export const BookingPriceBar = observer(function BookingPriceBar({
  items,
  labels,
  textButton,
  disabled,
  onSubmit,
  ...lines
}: Props) {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  // Worked out again at each render, and being signed in is one of its inputs. As the component is
  // an observer, signing in or out updates the price. With no items the amount can't be pressed,
  // as there would be nothing to explain.
  const prices = priceBreakdown(items, useStores().AuthStore.isAuthenticated);
  return (
    <>
      <MainPriceBar
        dataContent={{
          value: moneyText(prices.total),
          currency: CurrencyManager.currency,
          subValue: t(labels.information.total),
          visibled: true,
          onPress: items.length > 0 ? () => setIsOpen(true) : undefined,
        }}
        textButton={textButton}
        disabledSubmit={disabled}
        onSubmit={onSubmit}
      />
      <DetailModal
        {...lines}
        visible={isOpen}
        onClose={() => setIsOpen(false)}
        items={items}
        prices={prices}
        labels={labels}
      />
    </>
  );
});
