import { makeAutoObservable, runInAction } from 'mobx';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { isUnanswered } from '@/core/network/APIResponse';
import { daysToGoText } from '@/modules/checkout/models/daysToGoText';
import { BookingStatusEnum } from '@/modules/myBooking/models/BookingStatusEnum';
import type { Reservation } from '../../models/booking/Reservation';
import { type BookingStanding, bookingStanding } from '../../models/retrieve/bookingStanding';
import type { FlightBooking } from '../../models/retrieve/FlightBooking';
import { type TicketRow, ticketsByJourney } from '../../models/retrieve/ticketsByJourney';
import type { RetrieveBookingStore } from './RetrieveBookingStore';

const { PENDING, CANCELED } = BookingStatusEnum;

/** The flight booking view. It leaves the cart alone, where another booking may be in progress. */
export class RetrieveBookingUIStore {
  /** The booking's number, which is the title of the view. */
  bookingNumber = '';
  passengerLastname = '';
  uuid?: string = '';
  /** Nothing was found, or not found, yet. */
  isLoading = true;
  isReFetchLoading = false;
  /** The last question failed. */
  isError = false;
  /** The last question failed, but the service has not said that there is no such booking. */
  isUnanswered = false;

  constructor(readonly store: RetrieveBookingStore) {
    makeAutoObservable(this, { store: false });
  }

  /** Shows a booking; gives whether it was found. */
  async fetchRetrieveBooking(number: string, passengerLastname: string, uuid?: string): Promise<boolean> {
    this.clear();
    try {
      const booking = await this.store.retrieveBooking(number, passengerLastname, uuid);
      if (!booking) return false;
      runInAction(() => {
        this.bookingNumber = booking.key;
        this.passengerLastname = passengerLastname;
        this.uuid = uuid;
        this.isLoading = false;
      });
      return true;
    } catch (failure) {
      runInAction(() => {
        this.isLoading = false;
        this.isError = true;
        this.isUnanswered = isUnanswered(failure);
      });
      return false;
    }
  }
  /** Asks again for the booking on show, which stays until the answer is there. */
  async refetchRetrieveBooking({ isUnseen = false } = {}): Promise<void> {
    const { bookingNumber, passengerLastname, uuid } = this;
    if (!uuid && !(bookingNumber && passengerLastname)) return;
    if (!isUnseen) this.isReFetchLoading = true;
    const isError = await this.store.retrieveBooking(bookingNumber, passengerLastname, uuid).then(
      (booking) => (booking ? false : undefined),
      () => true,
    );
    if (isError === undefined) return;
    runInAction(() => {
      this.isReFetchLoading = false;
      this.isError = isError;
    });
  }
  clear(): void {
    this.bookingNumber = '';
    this.passengerLastname = '';
    this.uuid = '';
    this.isLoading = true;
    this.isReFetchLoading = false;
    this.isError = false;
    this.isUnanswered = false;
    this.store.clear();
  }

  get flightBooking(): FlightBooking | undefined {
    return this.store.flightBooking;
  }
  get reservation(): Reservation | undefined {
    return this.flightBooking?.reservation;
  }
  get currency(): string {
    return this.reservation?.currency.code ?? '';
  }
  get paymentExpired(): string | undefined {
    return this.flightBooking?.paymentExpiryDatetime;
  }
  /** What the way of payment took on top. */
  get paymentFee(): number {
    return this.flightBooking?.payment.confirmedPaymentPrice.json.fee ?? 0;
  }
  get receiptDocumentURL(): string {
    return this.flightBooking?.payment.paymentDocuments.receipt ?? '';
  }
  get getTicketByJourney(): readonly TicketRow[] {
    return ticketsByJourney(this.reservation, this.currency);
  }

  private get standing(): BookingStanding {
    const daysAhead = Number.parseInt(ConfigurationManager.get('days.to.show.up.upcoming') ?? '', 10);
    return bookingStanding(this.flightBooking, daysAhead);
  }
  get bookingStatus(): BookingStatusEnum | undefined {
    return this.standing.status;
  }
  get diffInDay(): number {
    return this.standing.diffInDay;
  }
  get renderTextUpcoming(): string {
    return daysToGoText(this.diffInDay);
  }
  /** It can be paid for, or booked again. */
  get showButton(): boolean {
    return this.bookingStatus === PENDING || this.bookingStatus === CANCELED;
  }
  get showButtonViewReceipt(): boolean {
    return !this.showButton && this.receiptDocumentURL !== '';
  }
}
