import { makeAutoObservable, runInAction } from 'mobx';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { OneAtATime } from '@/core/state/OneAtATime';
import { ReservationManager } from '../../managers/ReservationManager';
import type { Reservation } from '../../models/booking/Reservation';
import type { FlightBooking } from '../../models/retrieve/FlightBooking';
import type { ReservationConfirmStore } from './ReservationConfirmStore';

/** The state of the confirm screen. */
export class ReservationConfirmUIStore {
  loading = false;
  private readonly booking = new OneAtATime();

  constructor(readonly store: ReservationConfirmStore) {
    makeAutoObservable<this, 'booking'>(this, { store: false, booking: false });
  }

  async init(): Promise<void> {
    this.loading = true;
    await this.store.init(this.store.reservation);
    runInAction(() => {
      this.loading = false;
    });
  }

  /** True from the press on "pay" to its end. */
  get isReserving(): boolean {
    return this.booking.isRunning;
  }
  /**
   * Gives the booking, or none: then the traveller was told why, or led to it. The travellers are copied meanwhile, so
   * that nobody has to write them again after a failure.
   */
  async onReservePress(): Promise<FlightBooking | undefined> {
    const { reservation } = this.store;
    return reservation && this.booking.run(() => this.reserve(reservation).catch(() => undefined));
  }
  private async reserve(reservation: Reservation): Promise<FlightBooking | undefined> {
    const copied = ReservationManager.saveReservationToStorage(reservation);
    const [booking] = await Promise.all([this.store.reserve(), copied]);
    if (ConfigurationManager.get('should.save.reservation.to.storage.always') !== '1')
      await ReservationManager.removeReservationToStorage();
    return booking;
  }
}
