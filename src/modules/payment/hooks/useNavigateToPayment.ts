import { behindPincode } from '@/core/auth/behindPincode';
import { ACTIVITY_BUY_PRODUCTS } from '@/core/constants';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { rootStore } from '@/core/rootStore';
import { acceptsAmount } from '@/modules/checkout/managers/acceptsAmount';
import { showMyBookings } from '@/modules/checkout/managers/showMyBookings';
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
 * Hands a booking over to be paid. A price that is not the confirmed one has to be accepted first, and a member who
 * locked buying is asked for the pincode; without them the booking stays payable under "my bookings".
 */
export async function toPayment(handOver: PaymentHandOver & PaymentViews): Promise<void> {
  const { totalAmount: booked = 0, agreedAmount: agreed = booked } = handOver;
  // A reply without a total says nothing of the price.
  if (booked > 0 && !(await acceptsAmount({ agreed, booked }))) return showMyBookings();
  return behindPincode(ACTIVITY_BUY_PRODUCTS, () => open(handOver));
}

/** Called by screens; managers and stores call `toPayment` itself. */
export const useNavigateToPayment = () => toPayment;
