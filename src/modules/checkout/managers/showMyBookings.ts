import { BottomTab } from '@/core/navigation/BottomTab';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import type { Route } from '@/core/navigation/Navigation';

/** Leaves a payment for one booking's view, a route of the main stack. Home lies beneath it. */
export function showBooking(booking: Route): void {
  DeeplinkManager.navigation.reset(1, [{ name: MainStack.Home }, booking]);
}

/** Leaves a payment for the tab of bookings. */
export function showMyBookings(): void {
  DeeplinkManager.navigation.navigate(BottomTab.MyBookingTab);
}
