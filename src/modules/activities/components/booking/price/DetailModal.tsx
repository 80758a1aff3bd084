/*
 * Lays out a sheet with a box for each item, its price lines, then the discounts, and the total in
 * the footer. The amounts come ready in `prices`, except for the lines by kind of visitor, which
 * are worked out from the item.
 */
import { Fragment } from 'react';
import { useTranslation } from '@/core/locale/useTranslation';
import { AmountRow } from '@/modules/checkout/components/AmountRow';
import { amountText } from '@/modules/checkout/components/price/amountText';
import { PriceSheet } from '@/modules/checkout/components/price/PriceSheet';
import { TotalRow } from '@/modules/checkout/components/price/TotalRow';
import type { BookedItem } from '../../../models/booking/BookedItem';
import type { BookingLabels } from '../../../models/booking/BookingLabels';
import type { PriceBreakdown } from '../../../models/booking/PriceBreakdown';
import { DiscountRows } from './DiscountRows';
import { ItemBox } from './ItemBox';
import { VisitorPriceRows } from './VisitorPriceRows';

/**
 * Lets the price bar accept the same display options and pass them on without declaring them
 * again.
 */
export type DetailLines = Pick<Props, 'byKind' | 'listedAs'>;

type Props = {
  visible: boolean;
  onClose: () => void;
  items: readonly BookedItem[];
  /**
   * Must be made from the same `items` in the same order, as an item finds its row by position.
   */
  prices: PriceBreakdown;
  labels: BookingLabels;
  /** A line for each kind of visitor, in place of one for them all. */
  byKind?: boolean;
  /** The name that an item is listed under; the package's when absent. */
  listedAs?: 'activityName' | 'packageName';
};

/** What the amount on the price bar is made of. */
export function DetailModal({ items, prices, labels, byKind, listedAs = 'packageName', ...sheet }: Props) {
  const { t } = useTranslation();
  const title = t(labels.information.total);
  // `visible` and `onClose` reach the sheet through the spread. An amount already covers all of an
  // item's visitors: three visitors and a row of 1500 show as `3 x ` and 1500, with no multiplying
  // here. An item without a row shows zero.
  return (
    <PriceSheet {...sheet} title={title} footer={<TotalRow title={title} total={prices.total} />}>
      {items.map((item, place) => (
        <Fragment key={item.key}>
          <ItemBox description={item[listedAs]} date={item.serviceDate} />
          {byKind ? (
            <VisitorPriceRows item={item} />
          ) : (
            <AmountRow
              title={`${item.visitors.length} x `}
              subTitle={t(labels.price.visitor)}
              value={amountText(prices.rows[place]?.amount ?? 0)}
            />
          )}
        </Fragment>
      ))}
      <DiscountRows prices={prices} labels={labels.price} />
    </PriceSheet>
  );
}
