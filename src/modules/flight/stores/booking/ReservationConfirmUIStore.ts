import { makeAutoObservable, runInAction } from 'mobx';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { ReservationManager } from '../../managers/ReservationManager';
import type { FlightBooking } from '../../models/retrieve/FlightBooking';
import type { ReservationConfirmStore } from './ReservationConfirmStore';

/** The state of the confirm screen. */
export class ReservationConfirmUIStore {
  loading = false;
  /** From the press on "pay" to its end: a second press does nothing. */
  isReserving = false;

  constructor(readonly store: ReservationConfirmStore) {
    makeAutoObservable(this, { store: false });
  }

  async init(): Promise<void> {
    this.loading = true;
    await this.store.init(this.store.reservation);
    runInAction(() => {
      this.loading = false;
    });
  }

  /**
   * Gives the booking, or none: then the traveller was told why. The travellers are copied first, so that nobody has to
   * write them again after a failure.
   */
  async onReservePress(): Promise<FlightBooking | undefined> {
    const { reservation } = this.store;
    if (this.isReserving || !reservation) return undefined;
    this.isReserving = true;
    try {
      await ReservationManager.saveReservationToStorage(reservation);
      const booking = await this.store.reserve();
      if (ConfigurationManager.get('should.save.reservation.to.storage.always') !== '1')
        await ReservationManager.removeReservationToStorage();
      return booking;
    } catch {
      return undefined;
    } finally {
      runInAction(() => {
        this.isReserving = false;
      });
    }
  }
}
