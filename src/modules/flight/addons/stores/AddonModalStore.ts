import { makeAutoObservable, observableRef } from 'mobx';
import type { BookingInfo } from '../../models/booking/BookingInfo';
import type { JourneyDirectionEnum } from '../../models/trip/JourneyDirectionEnum';

/** The passenger whose dialog was opened last. Whether it is shown is its screen's business. */
export class AddonModalStore {
  passengerKey?: string = undefined;
  currentFlightType?: JourneyDirectionEnum = undefined;
  bookingInfo?: BookingInfo = undefined;
  tabtitle?: string = undefined;
  /** The place among the passengers; -1 until a dialog was opened. */
  selectedIndex = -1;

  constructor() {
    makeAutoObservable(this, { bookingInfo: observableRef });
  }

  onAddonModalOpen(
    passengerKey: string,
    currentFlightType: JourneyDirectionEnum,
    bookingInfo: BookingInfo,
    tabtitle: string,
    selectedIndex: number,
  ): void {
    this.passengerKey = passengerKey;
    this.currentFlightType = currentFlightType;
    this.bookingInfo = bookingInfo;
    this.tabtitle = tabtitle;
    this.selectedIndex = selectedIndex;
  }
}
