import { makeAutoObservable, observableRef } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { onMemberLeave } from '@/core/state/onMemberChange';
import { whileBusy } from '@/core/state/whileBusy';
import { tellAmount } from '@/modules/checkout/managers/acceptsAmount';
import { CarAPIManager } from '../../api/CarAPIManager';
import { CarAlertManager } from '../../managers/CarAlertManager';
import type { CarReservation, CarReservationResult } from '../../models/booking/CarReservation';
import { isBookedAs } from '../../models/booking/isBookedAs';
import type { CarBookingRecord } from '../../models/retrieve/CarBookingRecord';
import { Car, type CarParams } from '../../routes';

const nothingSent = () => ({ bookingId: '', surnames: new Set<string>() });

/** The reservation that was made last. */
export class CarPaymentedUIStore {
  comfirmData: CarReservationResult | null = null;
  /** The order that was sent last, and the contact's surnames in its tries: a booking is found by the one it was made with. */
  private sent = nothingSent();

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable<this, 'sent'>(this, { rootStore: false, comfirmData: observableRef, sent: false });
    onMemberLeave(rootStore, () => {
      this.sent = nothingSent();
    });
  }

  /** Reserves the car, or fails. None when the order was booked with other people or extras: that booking is shown. */
  async paymentCar(reservation: CarReservation): Promise<CarReservationResult | undefined> {
    const { bookingId, contact } = reservation;
    if (this.sent.bookingId !== bookingId) this.sent = { ...nothingSent(), bookingId };
    this.sent.surnames.add(contact.familyName);
    try {
      this.comfirmData = await CarAPIManager.carConfirmBooking(reservation);
    } catch (failure) {
      // The reply to this press or to an earlier one may be all that was lost.
      const made = await this.findMade();
      if (!made) throw failure;
      const { bookingNo, paymentChannel } = made;
      const lastName = made.contact.familyName;
      if (!isBookedAs(made, reservation)) {
        const { CarViewBookingStore } = this.rootStore.CarRootStore;
        await CarViewBookingStore.retrieve(bookingNo, lastName);
        CarViewBookingStore.show(bookingNo);
        return undefined;
      }
      this.comfirmData = { bookingId: bookingNo, paymentRef: paymentChannel.paymentRef, lastName };
    }
    return this.comfirmData;
  }

  /**
   * Finds the booking that was made of this order, at any price: the traveller is told of one that was not agreed. There
   * may be one all the same when a look-up fails; the next try sends the same order, which is booked only once.
   */
  private async findMade(): Promise<CarBookingRecord | undefined> {
    const { bookingId, surnames } = this.sent;
    for (const surname of surnames) {
      const booking = await CarAPIManager.CarRetrieve(bookingId, surname).catch(() => undefined);
      if (booking) return booking.canceled ? undefined : booking;
    }
    return undefined;
  }

  /** Reserves a car that is paid at the counter, and shows it. Never fails. */
  async setComfirmData(reservation: CarReservation, due: { amountDue: number; currency: string }): Promise<void> {
    const { CarViewBookingStore } = this.rootStore.CarRootStore;
    const params: CarParams['CarPaymented'] = { ...due, contact: reservation.contact, driver: reservation.driver };
    try {
      const booked = await whileBusy(async () => {
        const made = await this.paymentCar(reservation);
        if (!made) return due.amountDue;
        const { bookingId, lastName } = made;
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
