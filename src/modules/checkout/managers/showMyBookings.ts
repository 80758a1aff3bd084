import { BottomTab } from '@/core/navigation/BottomTab';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import type { Route } from '@/core/navigation/Navigation';
import { rootStore } from '@/core/rootStore';

/** Leaves a payment for one booking's view, a route of the main stack. Home lies beneath it. */
export function showBooking(booking: Route): void {
  DeeplinkManager.navigation.reset(1, [{ name: MainStack.Home }, booking]);
}

/** Leaves a payment for the tab of bookings, and there for the list of the booking that was just paid. */
export function showMyBookings(_isPaid?: boolean, bookingId?: string): void {
  rootStore().MyBookingRootStore.myBookingUIStore.seek(bookingId);
  DeeplinkManager.navigation.navigate(BottomTab.MyBookingTab);
}
