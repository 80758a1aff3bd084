import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { isUnanswered } from '@/core/network/APIResponse';
import { whileBusy } from '@/core/state/whileBusy';
import { toPayment } from '@/modules/payment/hooks/useNavigateToPayment';
import { flightPayment } from '../components/booking/flightPayment';
import { FlightBookingManager } from './FlightBookingManager';

export const FlightPaymentManager = {
  /**
   * Opens the payment of the booking that a link names. A booking that cannot be found opens nothing; without an answer
   * its view opens, where it can be asked for again.
   */
  async getToPayment({ id }: Readonly<Record<string, string | undefined>>): Promise<void> {
    if (!id) return;
    try {
      const booking = await whileBusy(() => FlightBookingManager.fetch('', '', id));
      await toPayment(flightPayment(booking));
    } catch (failure) {
      if (isUnanswered(failure)) DeeplinkManager.openAbove(MainStack.FlightRetrieveBooking, { id });
    }
  },
};
