/*
 * Looks up a booking by its order reference and the contact's last name and keeps it for others to
 * read, with a flag that is true only while a booking has been set and not cleaned away.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { Questions } from '@/core/state/Questions';
import { HotelAPIManager } from '../../api/HotelAPIManager';
import { ModelBooking } from '../../models/booking/ModelBooking';

/** Holds the booking that was looked up last. */
export class HotelRetrieveBookingStore {
  HotelBooking = new ModelBooking();
  isReady = false;
  private readonly questions = new Questions();

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable<this, 'questions'>(this, { rootStore: false, questions: false, HotelBooking: observableRef });
  }

  /** A failure changes nothing. */
  async retrieveBooking(orderIdRef: string, contactLastName: string): Promise<void> {
    const counts = this.questions.ask();
    // A rejection goes on to the caller before anything is set.
    const booking = await HotelAPIManager.getBookingDetail(orderIdRef, contactLastName);
    // A reply whose question was dropped in the meantime, as clean does, is not stored.
    if (counts()) this.setHotelBooking(booking);
  }

  setHotelBooking(booking: ModelBooking): void {
    this.HotelBooking = booking;
    this.isReady = true;
  }

  clean(): void {
    this.questions.drop();
    this.HotelBooking = new ModelBooking();
    this.isReady = false;
  }
}
