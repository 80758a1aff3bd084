import { makeAutoObservable, observableRef } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { whileBusy } from '@/core/state/whileBusy';
import { tellAmount } from '@/modules/checkout/managers/acceptsAmount';
import { CarAPIManager } from '../../api/CarAPIManager';
import { CarAlertManager } from '../../managers/CarAlertManager';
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
    this.comfirmData = await CarAPIManager.carConfirmBooking(reservation).catch(async (failure) => {
      // The reply to this press or to an earlier one may be all that was lost.
      const made = await this.findMade(reservation).catch(() => undefined);
      if (!made) throw failure;
      return made;
    });
    return this.comfirmData;
  }

  /** Finds the booking that was made of this order, at any price: the traveller is told of one that was not agreed. */
  private async findMade({ bookingId, contact, paymentKey }: CarReservation) {
    const booking = await CarAPIManager.CarRetrieve(bookingId, contact.familyName);
    if (!booking || booking.canceled || booking.paymentChannel.type !== paymentKey) return undefined;
    const { bookingNo, paymentChannel } = booking;
    return { bookingId: bookingNo, paymentRef: paymentChannel.paymentRef, lastName: booking.contact.familyName };
  }

  /** Reserves a car that is paid at the counter, and shows it. Never fails. */
  async setComfirmData(reservation: CarReservation, due: { amountDue: number; currency: string }): Promise<void> {
    const { CarViewBookingStore } = this.rootStore.CarRootStore;
    const params: CarParams['CarPaymented'] = { ...due, contact: reservation.contact, driver: reservation.driver };
    try {
      const booked = await whileBusy(async () => {
        const { bookingId, lastName } = await this.paymentCar(reservation);
        await CarViewBookingStore.retrieve(bookingId, lastName);
        const amountDue = CarViewBookingStore.held(bookingId)?.pricedCar.total || due.amountDue;
        DeeplinkManager.navigation.navigate(Car.CarPaymented, { ...params, amountDue });
        return amountDue;
      });
      tellAmount({ agreed: due.amountDue, booked });
    } catch {
      CarAlertManager.failure();
    }
  }
}
