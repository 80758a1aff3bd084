import { makeAutoObservable, runInAction } from 'mobx';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { isUnanswered } from '@/core/network/APIResponse';
import { Questions } from '@/core/state/Questions';
import { PassengerTypeEnum } from '@/modules/checkout/models/PassengerTypeEnum';
import { FlightAlertManager } from '../../managers/FlightAlertManager';
import { ReservationManager } from '../../managers/ReservationManager';
import type { Reservation } from '../../models/booking/Reservation';
import { Flight } from '../../routes';
import type { FlightRootStore } from '../FlightRootStore';
import { BookingInformationUIStore } from './BookingInformationUIStore';
import type { CartStore } from './CartStore';
import { ContactInformationStore } from './ContactInformationStore';
import { ContactInformationUIStore } from './ContactInformationUIStore';
import { PassengerDetailItemUIStore } from './PassengerDetailItemUIStore';
import { PassengerDetailUIStore } from './PassengerDetailUIStore';
import { reportTrouble } from './reportTrouble';

/** The first step of a booking: who travels, and whom the airline writes to. */
export class BookingInformationStore {
  loading = false;
  readonly UIStore: BookingInformationUIStore;
  readonly PassengerDetailItemUIStore: PassengerDetailItemUIStore;
  readonly PassengerDetailUIStore: PassengerDetailUIStore;
  readonly ContactInformationStore: ContactInformationStore;
  readonly ContactInformationUIStore: ContactInformationUIStore;
  private readonly questions = new Questions();

  constructor(readonly flightRootStore: FlightRootStore) {
    this.UIStore = new BookingInformationUIStore(this);
    this.PassengerDetailItemUIStore = new PassengerDetailItemUIStore(this);
    this.PassengerDetailUIStore = new PassengerDetailUIStore(this, this.PassengerDetailItemUIStore);
    this.ContactInformationStore = new ContactInformationStore(this);
    this.ContactInformationUIStore = new ContactInformationUIStore(this.ContactInformationStore);
    makeAutoObservable<this, 'questions'>(this, {
      flightRootStore: false,
      UIStore: false,
      PassengerDetailItemUIStore: false,
      PassengerDetailUIStore: false,
      ContactInformationStore: false,
      ContactInformationUIStore: false,
      questions: false,
    });
  }

  /**
   * Opens the step for a quoted reservation. Never fails: the traveller is told. The cart is emptied when the reservation
   * is no longer good; without an answer, it can be asked for again.
   */
  async init(reservationId: string): Promise<void> {
    const { cartStore, flightRootStore, ContactInformationStore: contact } = this;
    const counts = this.questions.ask();
    this.loading = true;
    contact.clearFields();
    contact.stage = 'active';
    try {
      await flightRootStore.fetchMasterData();
      if (!counts()) return;
      contact.init();
      const reservation = await cartStore.fetchReservation(reservationId);
      if (!counts()) return;
      if (reservation.reserved) return this.expire();
      await ReservationManager.getReservationStorage();
      if (!hasSameTravellers(ReservationManager.reservationStorage, reservation))
        await ReservationManager.removeReservationToStorage();
      if (counts()) contact.restart(reservation); // an unfitting copy may have filled it by now
    } catch (failure) {
      if (!counts()) return;
      if (isUnanswered(failure)) reportTrouble('flight.reservation.try.again', () => this.init(reservationId));
      else this.expire();
    } finally {
      if (counts())
        runInAction(() => {
          this.loading = false;
        });
    }
  }
  private expire(): void {
    FlightAlertManager.errorExpriedReservetion();
    this.cartStore.clean();
  }
  /** The step closes: an answer that is still awaited is nobody's concern then. */
  leave(): void {
    this.questions.drop();
    this.loading = false;
    this.cartStore.visibleTotalAmount = false;
    this.ContactInformationStore.clearFields();
  }

  /** Goes on to the extras, if there are any to buy, or else to the confirmation. */
  async submit(): Promise<void> {
    if (!this.isAllSaved) return;
    DeeplinkManager.navigation.navigate(
      this.isAvailableSSRsToPurchase() ? Flight.AddonStack : Flight.ReservationConfirm,
    );
  }
  isAvailableSSRsToPurchase(): boolean {
    return ReservationManager.checkAvailableSSRsToPurchase(this.reservation);
  }

  get cartStore(): CartStore {
    return this.flightRootStore.CartStore;
  }
  get reservation(): Reservation | undefined {
    return this.cartStore.reservation;
  }
  get isAllSaved(): boolean {
    const { reservation } = this;
    if (!reservation?.contactInfo) return false;
    return reservation.passengers.every(({ title, firstname, lastname }) => title && firstname && lastname);
  }
  get isDomestic(): boolean {
    return this.reservation?.legOneJourney?.isDomestic ?? false;
  }
}

/** Only then does the copy of an earlier booking fill the forms of this one. No copy fits always. */
function hasSameTravellers(copy: Reservation | undefined, reservation: Reservation): boolean {
  if (!copy) return true;
  const [before, now] = [copy.passengersByType, reservation.passengersByType];
  return Object.values(PassengerTypeEnum).every((type) => before[type].length === now[type].length);
}
