/*
 * Puts the price details of one payment into a popup. `visible` and `onClose` pass straight
 * through, so the caller holds the open state.
 */
import { PricePopup } from '../booking/PricePopup';
import { BookingDetail, type BookingDetailProps } from './BookingDetail';

type Props = BookingDetailProps & { visible: boolean; onClose: () => void };

export const BookingDetailModal = ({ title, total, ...popup }: Props) => (
  <PricePopup {...popup}>
    <BookingDetail title={title} total={total} />
  </PricePopup>
);
