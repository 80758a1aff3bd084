import type { BookingInformationStore } from './BookingInformationStore';
import type { PassengerDetailItemUIStore } from './PassengerDetailItemUIStore';

/** The traveller whose form was opened last. */
export class PassengerDetailUIStore {
  stage = 'active';
  /** Counted in the reservation; -1 for none. */
  activeIndex = -1;

  constructor(
    readonly BookingInformationStore: BookingInformationStore,
    readonly PassengerDetailItemUIStore: PassengerDetailItemUIStore,
  ) {}

  init(): void {
    this.stage = 'active';
  }
}
