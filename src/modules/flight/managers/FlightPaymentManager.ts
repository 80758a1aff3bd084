import { rootStore } from '@/core/rootStore';
import { toPayment } from '@/modules/payment/useNavigateToPayment';
import { flightPayment } from '../components/flightPayment';
import { FlightBookingManager } from './FlightBookingManager';

export const FlightPaymentManager = {
  /** Opens the payment of the booking that a link names. A booking that cannot be found opens nothing. */
  async getToPayment({ id }: Readonly<Record<string, string | undefined>>): Promise<void> {
    if (!id) return;
    const { AppStore } = rootStore();
    void AppStore.show();
    const booking = await FlightBookingManager.fetch('', '', id).catch(() => undefined);
    await AppStore.hide();
    if (booking) await toPayment(flightPayment(booking));
  },
};
