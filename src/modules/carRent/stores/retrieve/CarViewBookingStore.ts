import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { OneAtATime } from '@/core/state/OneAtATime';
import { onMemberLeave } from '@/core/state/onMemberChange';
import { Questions } from '@/core/state/Questions';
import { whileBusy } from '@/core/state/whileBusy';
import { showBooking } from '@/modules/checkout/managers/showMyBookings';
import { daysToGoText } from '@/modules/checkout/models/daysToGoText';
import type { BookingStatusEnum } from '@/modules/myBooking/models/BookingStatusEnum';
import { CarAPIManager } from '../../api/CarAPIManager';
import { CarAlertManager } from '../../managers/CarAlertManager';
import type { CarBookingRecord } from '../../models/retrieve/CarBookingRecord';
import { type CarStanding, carStanding, isUnpaid } from '../../models/retrieve/carStanding';
import { Car } from '../../routes';

type Question = readonly [bookingId?: string, lastName?: string];

/** The booking that was retrieved last: where it stands, and its cancellation. */
export class CarViewBookingStore {
  /** A retrieve that fails leaves it. */
  carBooking: CarBookingRecord | null = null;
  isLoading = true;
  isNotFound = false;
  /** The service did not answer the last retrieve, and no held booking can stand in: it may be there. */
  isUnanswered = false;
  /** What was asked for last: whoever opens a page has just asked for its booking. */
  asked: Question = [];
  private readonly questions = new Questions();
  private readonly canceling = new OneAtATime();

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable<this, 'questions' | 'canceling'>(this, {
      rootStore: false,
      carBooking: observableRef,
      asked: false,
      questions: false,
      canceling: false,
    });
    onMemberLeave(rootStore, () => this.forget());
  }

  /** Retrieves a booking under the busy overlay. Never fails. */
  setViewBooking(bookingId?: string, lastName?: string): Promise<void> {
    return whileBusy(() => this.retrieve(bookingId, lastName));
  }

  /** Retrieves the same booking again. */
  retry(): Promise<void> {
    return this.setViewBooking(...this.asked);
  }

  /** A page above may have asked for another booking: the one that comes back to the front gets its own again. */
  async takeBack(own: Question): Promise<void> {
    const [bookingId] = this.asked; // none once the member has left
    if (bookingId !== undefined && bookingId !== own[0]) await this.setViewBooking(...own);
  }

  /** The same for a caller that is busy already. */
  async retrieve(bookingId = '', lastName?: string): Promise<void> {
    const counts = this.questions.ask('booking', 'renewal');
    this.asked = [bookingId, lastName];
    this.isLoading = true;
    this.isNotFound = false;
    const booking = await CarAPIManager.CarRetrieve(bookingId, lastName).catch(() => null);
    if (!counts()) return;
    runInAction(() => {
      this.carBooking = booking ?? this.carBooking;
      this.isNotFound = booking === undefined;
      this.isUnanswered = booking === null && !this.canShowHeld(bookingId, lastName);
      this.isLoading = false;
    });
  }

  /** Retrieves the booking on show again, unseen. After a failure it stays as it is. */
  async renew({ bookingNo, contact }: CarBookingRecord): Promise<void> {
    const counts = this.questions.ask('renewal');
    const booking = await CarAPIManager.CarRetrieve(bookingNo, contact.familyName).catch(() => undefined);
    if (booking && counts() && this.held(bookingNo)) this.carBooking = booking;
  }

  /** Leaves the steps of a booking, or its payment, for the page of the booking that was retrieved. */
  show(bookingId: string): void {
    showBooking({ name: MainStack.CarStack, state: { routes: [{ name: Car.CarViewBooking, params: { bookingId } }] } });
  }

  /** The held booking, if it is this one. */
  held(bookingNo?: string): CarBookingRecord | undefined {
    return this.carBooking && this.carBooking.bookingNo === bookingNo ? this.carBooking : undefined;
  }

  /** The time to pay for this booking is over. It may have been paid just before. */
  async timeout(booking: CarBookingRecord): Promise<void> {
    await this.renew(booking);
    const newest = this.held(booking.bookingNo);
    if (newest && isUnpaid(newest)) this.showCanceled(newest.bookingNo);
  }

  /** Asks, and then cancels the booking that was asked about. */
  cancelBooking(booking = this.carBooking): void {
    if (booking) CarAlertManager.askToCancel(() => this.canceling.run(() => this.cancel(booking)));
  }

  get bookingStatus(): BookingStatusEnum | undefined {
    return this.standing?.status;
  }

  get diffInDay(): number {
    return this.standing?.diffInDay ?? -1;
  }

  get renderTextUpcoming(): string {
    return daysToGoText(this.diffInDay);
  }

  private get standing(): CarStanding | undefined {
    const upcomingDays = ConfigurationManager.getNumber('days.to.show.up.upcoming');
    return this.carBooking ? carStanding(this.carBooking, upcomingDays) : undefined;
  }

  /** An unpaid one may have been paid since: it must not ask for the money again. */
  private canShowHeld(bookingId: string, lastName = ''): boolean {
    const booking = this.held(bookingId);
    return !!booking && !isUnpaid(booking) && booking.contact.familyName.toLowerCase() === lastName.toLowerCase();
  }

  private async cancel({ bookingNo, requestKey, contact }: CarBookingRecord): Promise<void> {
    try {
      await whileBusy(() =>
        CarAPIManager.CarRetrieveCancel(requestKey).catch(async (failure) => {
          // The reply to this press or to an earlier one may be all that was lost.
          const booking = await CarAPIManager.CarRetrieve(bookingNo, contact.familyName);
          if (!booking?.canceled) throw failure;
        }),
      );
    } catch {
      return CarAlertManager.failure();
    }
    this.questions.drop('renewal'); // its answer may be older
    this.showCanceled(bookingNo);
    CarAlertManager.canceled(() => {
      const { navigation } = DeeplinkManager;
      if (navigation.getCurrentRoute()?.name === Car.CancelBooking) navigation.pop();
    });
  }

  /** Shows the booking as the service would tell of it now. */
  private showCanceled(bookingNo: string): void {
    const booking = this.held(bookingNo);
    if (booking) this.carBooking = { ...booking, canceled: true, isCancelEnabled: false };
  }

  private forget(): void {
    this.questions.drop();
    this.asked = [];
    this.carBooking = null;
    this.isNotFound = true;
    this.isUnanswered = false;
    this.isLoading = false;
  }
}
