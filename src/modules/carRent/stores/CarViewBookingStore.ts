/*
 * Keeps the root store; `setViewBooking` ignores its arguments and resolves at once.
 */
import type { RootStore } from '@/app/RootStore';

export class CarViewBookingStore {
  constructor(readonly rootStore: RootStore) {}

  async setViewBooking(_bookingId?: string, _lastName?: string): Promise<void> {}
}
