/*
 * Builds a sheet with the tour's title, a foldable group for each counted line, the discounts, and
 * a footer with the total and the terms. Lines come from the cart and the total from the
 * confirmation store, while acceptance of the terms is local state shared by the tick and the
 * footer.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { CM } from '@/common/components/Base/theme/CM';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { AcceptFooter } from '@/modules/checkout/components/price/AcceptFooter';
import { PriceSheet } from '@/modules/checkout/components/price/PriceSheet';
import { TermConditionPolicy } from '@/modules/checkout/components/TermConditionPolicy';
import { countedLines } from '../../../models/booking/cartLines';
import { FramedText } from '../FramedText';
import { ToggleTravelerDetailGroup } from './ToggleTravelerDetailGroup';
import { TourDiscountRows } from './TourDiscountRows';

type Props = { visible: boolean; onClose: () => void; onPress: () => void };

/** The last look before the reservation: what it costs, and what the traveller agrees to. */
export const TourPriceDetailComfirm = observer(function TourPriceDetailComfirm({ visible, onClose, onPress }: Props) {
  const { TourCart, TourDetail, TourConfirmationStore } = useStores().TourRootStore;
  const { t } = useTranslation();
  // Hiding the sheet through visible doesn't untick this; only a new mount starts at false again.
  const [isAccept, setIsAccept] = useState(false);
  const title = t('tour.detail.summary.modal.title');
  // onPress is handed on as it is, with isAccept beside it for the footer to use.
  const footer = (
    <AcceptFooter
      title={title}
      total={TourConfirmationStore.totalAmount}
      text={t('tour.confirmation.booking.button.text')}
      isAccept={isAccept}
      onClose={onClose}
      onPress={onPress}
    >
      <TermConditionPolicy context="hotel" isAccept={isAccept} onToggleAccept={() => setIsAccept(!isAccept)} />
    </AcceptFooter>
  );
  // Without tour data the framed text is empty, and the rest of the sheet still shows.
  return (
    <PriceSheet visible={visible} onClose={onClose} title={title} footer={footer} maxHeight={CM.screenHeight() / 2}>
      <FramedText text={TourDetail.data?.title ?? ''} />
      {countedLines(TourCart.items).map((line) => (
        <ToggleTravelerDetailGroup key={line.key} line={line} />
      ))}
      <TourDiscountRows showsIdleCoupon />
    </PriceSheet>
  );
});
