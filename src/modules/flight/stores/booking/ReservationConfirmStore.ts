import { t } from '@/core/locale/Translations';
import { APIResponse } from '@/core/network/APIResponse';
import { Fields } from '@/core/network/Fields';
import { showMyBookings } from '@/modules/checkout/managers/showMyBookings';
import { FlightAlertManager } from '../../managers/FlightAlertManager';
import { ReservationManager } from '../../managers/ReservationManager';
import type { Reservation } from '../../models/booking/Reservation';
import type { FlightBooking } from '../../models/retrieve/FlightBooking';
import type { FlightRootStore } from '../FlightRootStore';
import type { CartStore } from './CartStore';
import { reportTrouble } from './reportTrouble';

/** The last step before the payment: what can still be taken off, and the booking itself. */
export class ReservationConfirmStore {
  constructor(
    readonly flightRootStore: FlightRootStore,
    readonly CartStore: CartStore,
  ) {}

  get reservation(): Reservation | undefined {
    return this.CartStore.reservation;
  }

  /** Never fails: what could not be loaded is not offered. */
  async init(reservation: Reservation | undefined): Promise<void> {
    const { discounts, discountOrder } = this.CartStore;
    const lists = this.flightRootStore.fetchMasterData();
    await Promise.allSettled([lists, reservation && discounts.open(discountOrder)]);
  }

  /**
   * Makes the booking. If it is made and only its reply was lost, it is in "my bookings", where it can be paid: they open.
   * Fails as the request does, once the traveller was told.
   */
  async reserve(): Promise<FlightBooking | undefined> {
    const { AppStore, TaxInvoiceGlobalStore } = this.flightRootStore.rootStore;
    const { reservation, coupon, kudoraPoint } = this.CartStore;
    const id = reservation?.id ?? '';
    void AppStore.show(t('alert.modal.flight.reservation.text'));
    try {
      const taxInvoiceKey = await TaxInvoiceGlobalStore.keyForReservation();
      const booking = await ReservationManager.reserve(id, coupon.code, kudoraPoint.id, taxInvoiceKey);
      await AppStore.hide();
      return booking;
    } catch (failure) {
      const isMade = await ReservationManager.isReserved(id); // by this press, or by an earlier one
      await AppStore.hide();
      if (isMade) {
        showMyBookings();
        return undefined;
      }
      // Only a refusal says where to go on; after a lost connection the traveller may try again.
      const link = new Fields(failure instanceof APIResponse ? failure.data : undefined).text('fallbackUrl');
      if (link) FlightAlertManager.errorExpriedReservetion(link);
      else reportTrouble('alert.button.back');
      throw failure;
    }
  }
}
