import type { RootStore } from '@/app/RootStore';
import { isUnanswered } from '@/core/network/APIResponse';
import { OneAtATime } from '@/core/state/OneAtATime';
import { whileBusy } from '@/core/state/whileBusy';
import { HotelAPIManager } from '../../api/HotelAPIManager';
import { HotelAlertManager } from '../../managers/HotelAlertManager';
import { bookingRecord } from '../../models/rooms/bookingRecord';
import type { ModelRatePlan } from '../../models/rooms/ModelRatePlan';
import type { RoomsListStore } from './RoomsListStore';

export type Prebooking = { reservationId: string; prebookingAgain: () => Promise<string> };
type Outcomes = {
  onSuccess: (prebooking: Prebooking) => void;
  /** The service no longer sells the rate. Called when the traveller has closed the alert. */
  onError: () => void;
};

/** Reserves a rate of the rooms on show. */
export class HotelCartStore {
  private readonly reserving = new OneAtATime();

  constructor(
    readonly rootStore: RootStore,
    private readonly rooms: RoomsListStore,
  ) {}

  /** While another stay is loading, the rates on show are not those of the days in the header. */
  get canReserve(): boolean {
    return !this.reserving.isRunning && !this.rooms.isChangingStay;
  }

  async booknow(rate: ModelRatePlan, { onSuccess, onError }: Outcomes): Promise<void> {
    if (!this.canReserve) return;
    const stay = this.rooms.roomList.searchCriteria;
    const { AuthStore } = this.rootStore;
    const wasMember = AuthStore.isAuthenticated;
    // The record is made at each call: a guest who has signed in since gets the member's price.
    const prebookingAgain = async () => {
      const record = bookingRecord(rate, stay, AuthStore.isAuthenticated);
      return (await HotelAPIManager.preBooking([record], '')).reservationId;
    };
    await this.reserving.run(async () => {
      let failure: unknown;
      const reservationId = await whileBusy(prebookingAgain).catch((reason) => {
        failure = reason;
      });
      if (reservationId) onSuccess({ reservationId, prebookingAgain });
      else if (isUnanswered(failure)) HotelAlertManager.errorSavePreBooking('connection');
      // A member whose sign-in has ended was refused the member's price only, and has been told why.
      else if (AuthStore.isAuthenticated === wasMember) HotelAlertManager.errorSavePreBooking('priceChange', onError);
    });
  }
}
