/*
 * Puts the price details in a popup: visible and onClose stay with the popup, and the cart store
 * goes on to the details.
 */
import { Popup } from '@/common/components/UI/Popup';
import type { Prices } from '../../stores/booking/bookedPrices';
import { FlightPriceDetails } from './FlightPriceDetails';

type Props = { visible: boolean; onClose: () => void; cartStore: Prices };

export const FlightPriceDetailsPopup = ({ visible, onClose, ...rest }: Props) => (
  <Popup visible={visible} onClose={onClose}>
    <FlightPriceDetails {...rest} />
  </Popup>
);
