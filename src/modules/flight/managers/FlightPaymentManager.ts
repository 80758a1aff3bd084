import { whileBusy } from '@/core/state/whileBusy';
import { toPayment } from '@/modules/payment/hooks/useNavigateToPayment';
import { flightPayment } from '../components/booking/flightPayment';
import { FlightBookingManager } from './FlightBookingManager';

export const FlightPaymentManager = {
  /** Opens the payment of the booking that a link names. A booking that cannot be found opens nothing. */
  async getToPayment({ id }: Readonly<Record<string, string | undefined>>): Promise<void> {
    if (!id) return;
    const booking = await whileBusy(() => FlightBookingManager.fetch('', '', id).catch(() => undefined));
    if (booking) await toPayment(flightPayment(booking));
  },
};
