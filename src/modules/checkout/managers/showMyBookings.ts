import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { BottomTab } from '@/core/navigation/BottomTab';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import type { Route } from '@/core/navigation/Navigation';

/** Leaves a payment for one booking's view, a route of the main stack. Home lies beneath it. */
export function showBooking(booking: Route): void {
  DeeplinkManager.navigation.reset(1, [{ name: MainStack.Home }, booking]);
}

/** Leaves a payment for the tab of bookings. While there is no such tab, the booking itself is shown, or else home. */
export function showMyBookings(booking?: Route): void {
  const { navigation } = DeeplinkManager;
  if (AppMenuConfigManager.get('tab.bar.my_booking').visible) navigation.navigate(BottomTab.MyBookingTab);
  else if (booking) showBooking(booking);
  else navigation.reset(0, [{ name: MainStack.Home }]);
}
