import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { FlightBookingManager } from '../../managers/FlightBookingManager';
import type { FlightBooking } from '../../models/retrieve/FlightBooking';

/** The booking on show. */
export class RetrieveBookingStore {
  flightBooking?: FlightBooking = undefined;
  /** Marks the newest question to the service: only its answer counts. */
  private question?: object = undefined;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable<this, 'question'>(this, { rootStore: false, flightBooking: observableRef, question: false });
  }

  /**
   * Holds a booking once it is there with what is free on board. Fails as the request does; gives none when the answer is
   * not wanted any more.
   */
  async retrieveBooking(number: string, lastname: string, id?: string): Promise<FlightBooking | undefined> {
    const question = {};
    this.question = question;
    try {
      const booking = await FlightBookingManager.fetch(number, lastname, id);
      await Promise.all(booking.reservation.journeys.map(({ splittedFlight }, n) => splittedFlight.fetchFacility(n)));
      if (this.question !== question) return undefined;
      runInAction(() => {
        this.flightBooking = booking;
      });
      return booking;
    } catch (error) {
      if (this.question === question) throw error;
      return undefined;
    }
  }

  clear(): void {
    this.flightBooking = undefined;
    this.question = undefined;
  }
}
