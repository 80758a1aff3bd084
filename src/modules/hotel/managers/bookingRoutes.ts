import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';

/** Leaves whatever is open for the hotels' landing page, over the home tabs. */
export const startOver = (): void =>
  DeeplinkManager.navigation.reset(1, [{ name: MainStack.Home }, { name: MainStack.HotelStack }]);

/** The view of a booking. The service knows it by the last name of its contact, not of its guest. */
export const bookingView = (orderIdRef: string, contactLastName: string, isWaitingConfirm = false) => ({
  name: MainStack.HotelRetrieveBooking,
  params: { orderIdRef, contactLastName, isWaitingConfirm },
});
