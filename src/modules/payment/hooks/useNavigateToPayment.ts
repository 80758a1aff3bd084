import { AuthManager } from '@/core/auth/AuthManager';
import { ACTIVITY_BUY_PRODUCTS } from '@/core/constants';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { rootStore } from '@/core/rootStore';
import { PAYMENTSTACK, type PaymentHandOver, type PaymentMainParams, type PaymentViews } from '../routes';

/** Opens the payment of one reference, over whatever payment was open. */
function open({ BookingDetail, BookingInformation, ...rest }: PaymentHandOver & PaymentViews): void {
  const { PaymentUIStore } = rootStore();
  const params: PaymentMainParams = { ...rest, handOver: PaymentUIStore.begin() };
  PaymentUIStore.setBookingInformation(BookingInformation);
  PaymentUIStore.setBookingDetail(BookingDetail);
  DeeplinkManager.navigation.navigate(MainStack.PaymentStack, { screen: PAYMENTSTACK.PaymentMain, params, pop: true });
}

/**
 * Hands a booking over to be paid. A member who locked buying is asked for the pincode first; without it the booking
 * stays payable under "my bookings".
 */
export async function toPayment(handOver: PaymentHandOver & PaymentViews): Promise<void> {
  const isLocked =
    AuthManager.isActiveSecurity() && (await AuthManager.checkActivity(ACTIVITY_BUY_PRODUCTS).catch(() => true));
  if (!isLocked) open(handOver);
  else
    DeeplinkManager.navigation.navigate(MainStack.ConfirmPincode, {
      disableBiometric: true,
      callFunction: () => open(handOver),
    });
}

/** For screens; managers and stores call `toPayment` itself. */
export const useNavigateToPayment = () => toPayment;
