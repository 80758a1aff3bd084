/*
 * Draws up to three discount rows in one box: the tour's own, the coupons and the points. It works
 * out first which rows apply, so the box and its caption go away together with the last row.
 */
import { observer } from 'mobx-react-lite';
import { useStores } from '@/common/functions/hook/useStores';
import { NumberFormat } from '@/core/locale/NumberFormat';
import { useTranslation } from '@/core/locale/useTranslation';
import { PriceBox } from '@/modules/checkout/components/price/PriceBox';
import { DiscountRow } from '../DiscountRow';

type Props = {
  caption?: string;
  /** A coupon is named even where it takes nothing off. */
  showsIdleCoupon?: boolean;
};

/** What is taken off the list price; nothing when nothing is. */
export const TourDiscountRows = observer(function TourDiscountRows({ caption, showsIdleCoupon }: Props) {
  const { TourCart, TourConfirmationStore: store } = useStores().TourRootStore;
  const { t } = useTranslation();
  const { coupon, kudora } = store.discounts;
  const hasOwn = store.totalDiscountFromWND !== 0;
  // With showsIdleCoupon, a coupon in use is listed even at a discount of 0; without it the amount
  // must be above 0. A coupon not in use stays out either way.
  const hasCoupon = coupon.using && (showsIdleCoupon || coupon.totalDiscount > 0);
  const hasPoints = kudora.using && kudora.discount > 0;
  if (!hasOwn && !hasCoupon && !hasPoints) return null;
  // The count of points for the text; the money they take off is kudora.discount.
  const value = NumberFormat.numberWithCommas(kudora.pointToUse, false);
  return (
    <PriceBox caption={caption}>
      {hasOwn && (
        <DiscountRow
          text={t('tour.discount.all.person', { quantity: TourCart.totalQuantity })}
          amount={store.totalDiscountFromWND}
        />
      )}
      {hasCoupon && (
        <DiscountRow
          text={`${t('coupon.code.use.text.placeholder')} ${coupon.codes.join(', ')}`}
          amount={coupon.totalDiscount}
        />
      )}
      {hasPoints && <DiscountRow text={t('common.use.kudora.text', { value })} amount={kudora.discount} />}
    </PriceBox>
  );
});
