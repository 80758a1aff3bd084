/*
 * Lists the cart's lines and its whole discount in a price sheet, with the selling total in the
 * footer. The amounts are read from the TourCart store inside an observer, while visible and
 * onClose stay with the caller and pass through to the sheet.
 */
import { observer } from 'mobx-react-lite';
import { CM } from '@/common/components/Base/theme/CM';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { PriceBox } from '@/modules/checkout/components/price/PriceBox';
import { PriceSheet } from '@/modules/checkout/components/price/PriceSheet';
import { TotalRow } from '@/modules/checkout/components/price/TotalRow';
import { DiscountRow } from '../DiscountRow';
import { FramedText } from '../FramedText';
import { LineRows } from '../LineRows';

type Props = { visible: boolean; onClose: () => void; description: string };

/** What the amount on the price bar is made of. */
export const PriceDetailModal = observer(function PriceDetailModal({ description, ...sheet }: Props) {
  const { TourCart: cart } = useStores().TourRootStore;
  const { t } = useTranslation();
  const title = t('tour.detail.summary.modal.title');
  const footer = <TotalRow title={title} total={cart.totalSellingAmount} />;
  // The copied Map gives LineRows a new reference on each render, so entries changed in place in
  // the cart still arrive as a new prop. The discount box is left out at exactly 0, so no empty
  // frame remains.
  return (
    <PriceSheet {...sheet} title={title} footer={footer} maxHeight={CM.screenHeight() * 0.38}>
      <FramedText text={description} />
      <LineRows items={new Map(cart.items)} />
      {cart.totalDiscountAmount !== 0 && (
        <PriceBox>
          <DiscountRow
            text={t('tour.discount.all.person', { quantity: cart.totalQuantity })}
            amount={cart.totalDiscountAmount}
          />
        </PriceBox>
      )}
    </PriceSheet>
  );
});
