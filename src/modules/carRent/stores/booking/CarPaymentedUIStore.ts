import { makeAutoObservable, observableRef } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { whileBusy } from '@/core/state/whileBusy';
import { CarAlertManager } from '../../managers/CarAlertManager';
import { CarAPIManager } from '../../managers/CarAPIManager';
import type { CarReservation, CarReservationResult } from '../../models/booking/CarReservation';
import { Car, type CarParams } from '../../routes';

/** The reservation that was made last. */
export class CarPaymentedUIStore {
  comfirmData: CarReservationResult | null = null;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false, comfirmData: observableRef });
  }

  /** Reserves the car, or fails. */
  async paymentCar(reservation: CarReservation): Promise<CarReservationResult> {
    this.comfirmData = await CarAPIManager.carConfirmBooking(reservation);
    return this.comfirmData;
  }

  /** Reserves a car that is paid at the counter, and shows it. Never fails. */
  async setComfirmData(reservation: CarReservation, due: { amountDue: number; currency: string }): Promise<void> {
    const params: CarParams['CarPaymented'] = { ...due, contact: reservation.contact, driver: reservation.driver };
    try {
      await whileBusy(async () => {
        const { bookingId, lastName } = await this.paymentCar(reservation);
        await this.rootStore.CarRootStore.CarViewBookingStore.retrieve(bookingId, lastName);
        DeeplinkManager.navigation.navigate(Car.CarPaymented, params);
      });
    } catch {
      CarAlertManager.failure();
    }
  }
}
