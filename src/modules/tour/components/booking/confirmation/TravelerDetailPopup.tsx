/*
 * Fills a price popup with the cart's lines, a fee box and the discounts, under the confirmation's
 * total. The figures are read from the stores inside an observer, while visible and onClose belong
 * to the caller and pass through.
 */
import { observer } from 'mobx-react-lite';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { AmountRow } from '@/modules/checkout/components/AmountRow';
import { amountText } from '@/modules/checkout/components/price/amountText';
import { PriceBox } from '@/modules/checkout/components/price/PriceBox';
import { LineRows } from '../LineRows';
import { PriceDetails } from '../PriceDetails';
import { PricePopup } from '../PricePopup';
import { TourDiscountRows } from './TourDiscountRows';

/** What the total of the confirmation is made of. Tours have no booking fee, and it says so. */
export const TravelerDetailPopup = observer(function TravelerDetailPopup(popup: {
  visible: boolean;
  onClose: () => void;
}) {
  const { TourCart, TourConfirmationStore } = useStores().TourRootStore;
  const { t } = useTranslation();
  // The fee is a 0 written here, not read from a store. TourDiscountRows comes without
  // showsIdleCoupon, so a coupon that takes nothing off isn't listed, unlike in
  // TourPriceDetailComfirm.
  return (
    <PricePopup {...popup}>
      <PriceDetails total={TourConfirmationStore.totalAmount}>
        <PriceBox caption={t('tour.confirmation.booking.detail.popup.traveler.count.title')}>
          <LineRows items={new Map(TourCart.items)} />
        </PriceBox>
        <PriceBox caption={t('tour.confirmation.booking.detail.popup.fee.title')}>
          <AmountRow subTitle={t('tour.confirmation.booking.detail.popup.booking.fee.text')} value={amountText(0)} />
        </PriceBox>
        <TourDiscountRows caption={t('flight.modal.details.special.offer')} />
      </PriceDetails>
    </PricePopup>
  );
});
