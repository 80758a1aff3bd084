import { makeAutoObservable, runInAction } from 'mobx';
import { isUnanswered } from '@/core/network/APIResponse';
import { OneAtATime } from '@/core/state/OneAtATime';
import { pause } from '@/core/state/pause';
import { Questions } from '@/core/state/Questions';
import { whileBusy } from '@/core/state/whileBusy';
import { HotelAPIManager } from '../../api/HotelAPIManager';
import { HotelAlertManager } from '../../managers/HotelAlertManager';
import { paymentRefOf } from '../../managers/paymentRefOf';
import { BooingStatusDetail, HotelBookingStatusEnum } from '../../models/booking/bookingEnums';
import { daysUntil } from '../../models/booking/bookingStates';
import { type DetailsTotalAmount, detailsTotalAmount } from '../../models/booking/detailsTotalAmount';
import type { ModelBookingHeader } from '../../models/booking/ModelBookingHeader';
import type { HotelRetrieveBookingStore } from './HotelRetrieveBookingStore';

/** The pauses between two questions whether the hotel has answered (s). */
const PAUSES = [2, 4, 8, 16, 32, 64];

const { WAITINGFORPAYMENT, UPCOMING, PASSED, CANCELED, CANCELEDREFUND, CANCELEDNOTCOMPLETED } = BooingStatusDetail;
const isSameKey = (a: string, b: string) => a.trim().toUpperCase() === b.trim().toUpperCase();

/** The view of one booked stay: finding it, where it stands, and paying for it. */
export class HotelRetrieveBookingUIStore {
  status: 'idle' | 'pending' | 'success' | 'error' = 'idle';
  /** The last question failed, but the service has not said that there is no such booking. */
  isUnanswered = false;
  isReFetchLoading = false;
  /** What was asked for last. */
  bookingNumber = '';
  contactLastName = '';

  /** The countdown has run out. */
  private _isExpired = false;
  private readonly paying = new OneAtATime();
  private readonly questions = new Questions();

  constructor(readonly store: HotelRetrieveBookingStore) {
    makeAutoObservable<this, 'paying' | 'questions'>(
      this,
      { store: false, paying: false, questions: false },
      { autoBind: true },
    );
  }

  /** Whether `status` and the booking held are those of this number and name. */
  isAbout(orderIdRef: string, contactLastName: string): boolean {
    const isSame = isSameKey(orderIdRef, this.bookingNumber) && isSameKey(contactLastName, this.contactLastName);
    return isSame && this.status !== 'idle';
  }

  /** Never fails: gives whether the booking was read. One that was just paid can wait for the hotel's answer. */
  async fetchRetrieveBooking(orderIdRef: string, contactLastName: string, isWaitingConfirm = false): Promise<boolean> {
    if (!this.isAbout(orderIdRef, contactLastName)) this.clear();
    const counts = this.questions.ask();
    this.status = 'pending';
    this.bookingNumber = orderIdRef;
    this.contactLastName = contactLastName;
    if (isWaitingConfirm) await this.checkWaitingConfirm(orderIdRef, contactLastName, counts);
    if (!counts()) return false;
    let failure: unknown;
    const isRead = await this.store.retrieveBooking(orderIdRef, contactLastName).then(
      () => true,
      (reason) => {
        failure = reason;
        return false;
      },
    );
    if (!counts()) return false;
    runInAction(() => {
      this.isUnanswered = !isRead && isUnanswered(failure);
      // A refresh that was lost takes nothing away.
      this.status = isRead || (this.isReFetchLoading && this.isUnanswered) ? 'success' : 'error';
      this.isReFetchLoading = false;
    });
    return isRead;
  }

  /** The booking stays on show meanwhile, and after a lost reply. */
  async refetchRetrieveBooking(): Promise<void> {
    if (!this.store.isReady) return;
    this.isReFetchLoading = true;
    await this.fetchRetrieveBooking(this.bookingNumber, this.contactLastName);
  }

  /** Reads the booking on show again, unseen. After a failure it stays as it is. */
  async renew(): Promise<void> {
    await this.store.retrieveBooking(this.bookingNumber, this.contactLastName).catch(() => {});
  }

  /** Ends the waiting too. Answers that are still out are dropped. */
  clear(): void {
    this.questions.drop();
    this.status = 'idle';
    this.isReFetchLoading = false;
    this.bookingNumber = '';
    this.contactLastName = '';
    this._isExpired = false;
    this.store.clean();
  }

  /** The time to pay is over. It may have been paid just before: only a booking that still waits then is cancelled. */
  async setTimerExpired(): Promise<void> {
    const counts = this.questions.ask('expiry');
    await this.renew();
    if (!counts()) return;
    runInAction(() => {
      this._isExpired = true;
    });
  }

  /** Gets a payment for the booking held. A second press does nothing until `onPayment` has ended. */
  async payNow(onPayment: (paymentRef: string) => unknown): Promise<void> {
    await this.paying.run(async () => {
      const counts = this.questions.ask('payment');
      const paymentRef = await whileBusy(async () => {
        const reference = await this.getPaymentIdRef().catch(() => undefined);
        if (!reference && counts()) await this.renew(); // it may have been paid in another app
        return reference;
      });
      if (!counts()) return;
      if (paymentRef) await onPayment(paymentRef);
      else if (this.booingStatusDetail === WAITINGFORPAYMENT) HotelAlertManager.errorPayment();
    });
  }

  get bookingHeader(): ModelBookingHeader {
    return this.store.HotelBooking.bookingHeader;
  }
  /** Cancelled, for whatever reason. */
  get isExpired(): boolean {
    const { statusAppDetail, expiredSecond } = this.bookingHeader;
    if (statusAppDetail === WAITINGFORPAYMENT) return this._isExpired || expiredSecond <= 0;
    return statusAppDetail === CANCELEDNOTCOMPLETED;
  }
  get bookingStatus(): HotelBookingStatusEnum | undefined {
    return this.isExpired ? HotelBookingStatusEnum.CANCELED : this.bookingHeader.statusApp;
  }
  get booingStatusDetail(): BooingStatusDetail | undefined {
    return this.isExpired ? CANCELED : this.bookingHeader.statusAppDetail;
  }
  /** The guests have checked in. */
  get isUnderWay(): boolean {
    const { checkInDate } = this.store.HotelBooking.hotelBookingDetail;
    return this.booingStatusDetail === UPCOMING && !!checkInDate && daysUntil(checkInDate) < 0;
  }
  /** The stay is over or will not be. */
  get isDimmed(): boolean {
    return [PASSED, CANCELED, CANCELEDREFUND].some((detail) => detail === this.booingStatusDetail);
  }
  get isPAID(): boolean | undefined {
    return this.isExpired ? false : this.bookingHeader.isPAID;
  }
  get expiredISOString(): string {
    return this.bookingHeader.expired;
  }
  get detailsTotalAmount(): DetailsTotalAmount {
    return detailsTotalAmount(this.store.HotelBooking, { receivedTotalAmount: this.bookingHeader.receivedTotalAmount });
  }

  /** A question that fails counts as no answer yet. */
  private async checkWaitingConfirm(orderIdRef: string, contactLastName: string, counts: () => boolean): Promise<void> {
    for (const seconds of [0, ...PAUSES]) {
      if (seconds > 0) await pause(seconds * 1000);
      if (!counts()) return;
      const reply = await HotelAPIManager.getBookingStatus(orderIdRef, contactLastName).catch(() => undefined);
      if (reply?.waitingConfirm === false) return;
    }
  }

  private async getPaymentIdRef(): Promise<string | undefined> {
    return paymentRefOf(await HotelAPIManager.getPreBooking(this.bookingHeader.reservationId), 'th');
  }
}
