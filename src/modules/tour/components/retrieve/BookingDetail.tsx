/*
 * Draws the price details of a single payment: one captioned box with one row. That row and the
 * surrounding PriceDetails are both given the same `total`, so the two amounts agree.
 */
import { useTranslation } from '@/core/locale/useTranslation';
import { AmountRow } from '@/modules/checkout/components/AmountRow';
import { amountText } from '@/modules/checkout/components/price/amountText';
import { PriceBox } from '@/modules/checkout/components/price/PriceBox';
import { PriceDetails } from '../booking/PriceDetails';

export type BookingDetailProps = { title: string; total: number };

/** What a payment is for. */
export function BookingDetail({ title, total }: BookingDetailProps) {
  const { t } = useTranslation();
  return (
    <PriceDetails total={total}>
      <PriceBox caption={t('tour.reservation.booking.detail.popup.installment.title')}>
        <AmountRow subTitle={title} value={amountText(total)} />
      </PriceBox>
    </PriceDetails>
  );
}
