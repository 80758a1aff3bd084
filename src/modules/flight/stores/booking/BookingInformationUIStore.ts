import { makeAutoObservable } from 'mobx';
import type { BookingInformationStore } from './BookingInformationStore';

/** The way on from the traveller step, for the price bars. */
export class BookingInformationUIStore {
  constructor(readonly bookingInformationStore: BookingInformationStore) {
    makeAutoObservable(this, { bookingInformationStore: false });
  }

  /** The price bar has a label of its own. */
  get submitButtonProps(): { text: string; onPress: () => Promise<void>; disabled: boolean } {
    const { bookingInformationStore: store } = this;
    return { text: 'Continue', onPress: () => store.submit(), disabled: !store.isAllSaved };
  }
}
