import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { Questions } from '@/core/state/Questions';
import { FlightBookingManager } from '../../managers/FlightBookingManager';
import type { FlightBooking } from '../../models/retrieve/FlightBooking';

/** The booking on show. */
export class RetrieveBookingStore {
  flightBooking?: FlightBooking = undefined;
  private readonly questions = new Questions();

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable<this, 'questions'>(this, { rootStore: false, flightBooking: observableRef, questions: false });
  }

  /**
   * Holds a booking once it is there with what is free on board. Fails as the request does; gives none when the answer is
   * not wanted any more.
   */
  async retrieveBooking(number: string, lastname: string, id?: string): Promise<FlightBooking | undefined> {
    const counts = this.questions.ask();
    try {
      const booking = await FlightBookingManager.fetch(number, lastname, id);
      await Promise.all(booking.reservation.journeys.map(({ splittedFlight }, n) => splittedFlight.fetchFacility(n)));
      if (!counts()) return undefined;
      runInAction(() => {
        this.flightBooking = booking;
      });
      return booking;
    } catch (error) {
      if (counts()) throw error;
      return undefined;
    }
  }

  clear(): void {
    this.flightBooking = undefined;
    this.questions.drop();
  }
}
