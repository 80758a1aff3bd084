/*
 * Lists what is being paid for in a sheet: the package, date and visitor rows of each item, then
 * the discounts once for all items together, with the total in the footer. `visible` and `onClose`
 * pass straight through to the sheet.
 */
import { Fragment } from 'react';
import { useTranslation } from '@/core/locale/useTranslation';
import { PriceSheet } from '@/modules/checkout/components/price/PriceSheet';
import { TotalRow } from '@/modules/checkout/components/price/TotalRow';
import type { BookedItem } from '../../models/BookedItem';
import type { BookingLabels } from '../../models/BookingLabels';
import type { PriceBreakdown } from '../../models/PriceBreakdown';
import { DiscountRows } from './DiscountRows';
import { ItemBox } from './ItemBox';
import { VisitorPriceRows } from './VisitorPriceRows';

type Props = {
  visible: boolean;
  onClose: () => void;
  items: readonly BookedItem[];
  /**
   * The total is shown as it comes from here; it is not added up from the item rows.
   */
  prices: PriceBreakdown;
  labels: BookingLabels;
};

/** What the amount on the price bar is made of. */
export function DetailModal({ items, prices, labels, ...sheet }: Props) {
  const { t } = useTranslation();
  // Serves both as the heading of the sheet and as the label of the total row.
  const title = t(labels.information.total);
  return (
    <PriceSheet {...sheet} title={title} footer={<TotalRow title={title} total={prices.total} />}>
      {items.map((item) => (
        <Fragment key={item.key}>
          <ItemBox description={item.packageName} date={item.serviceDate} />
          <VisitorPriceRows item={item} />
        </Fragment>
      ))}
      <DiscountRows prices={prices} labels={labels.price} />
    </PriceSheet>
  );
}
