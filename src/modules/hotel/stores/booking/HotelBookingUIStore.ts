import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { moneyText } from '@/core/locale/moneyText';
import { isUnanswered } from '@/core/network/APIResponse';
import { OneAtATime } from '@/core/state/OneAtATime';
import { onMemberLeave } from '@/core/state/onMemberChange';
import { Questions } from '@/core/state/Questions';
import { whileBusy } from '@/core/state/whileBusy';
import type { KudoraDiscount } from '@/modules/loyalty/points/models/KudoraList';
import { DiscountStore } from '@/modules/promotion/discount/DiscountStore';
import type { CouponValue, KudoraValue } from '@/modules/promotion/discount/DiscountStrategy';
import { HotelAPIManager, refusalCode } from '../../api/HotelAPIManager';
import { HotelAlertManager } from '../../managers/HotelAlertManager';
import { type DetailsTotalAmount, detailsTotalAmount, sumOf } from '../../models/booking/detailsTotalAmount';
import { ModelBooking } from '../../models/booking/ModelBooking';
import type { ModelRequestBooking } from '../../models/booking/ModelContactInfo';
import type { ModelRoomBooking } from '../../models/booking/ModelRoomBooking';
import { contactRecord, discountRecords, myBookingRecord } from '../../models/booking/saveRecords';
import type { HotelContactGuestDetailUIStore } from './HotelContactGuestDetailUIStore';
import type { HotelContactUIStore } from './HotelContactUIStore';
import { memberPriceBanner } from './memberPriceBanner';
import { StayPrice } from './StayPrice';

type Booked = readonly [paymentRef: string, booking: ModelBooking, details: DetailsTotalAmount];

/** The confirmation of one stay: from its prebooking to the reference of its payment. */
export class HotelBookingUIStore {
  /** The prebooking that was asked for last. */
  reservationId?: string = undefined;
  /** The prebookings of its open pages. */
  readonly pages: string[] = [];
  status: 'empty' | 'loading' | 'success' | 'error' = 'empty';
  /** The load failed, but the service has not said that there is no such prebooking. */
  isUnanswered = false;
  dataPreBooking = new ModelBooking();
  readonly discounts: DiscountStore;
  /** The special requests, by the `bookingId` of their room. */
  requestNote: ReadonlyMap<string, readonly ModelRequestBooking[]> = new Map();
  /** The room whose requests are being edited. */
  boogkingIDActive = '';

  isOpenDetailSummaryModal = false;
  isOpenDetailsModal = false;
  isOpenSpecialRequests = false;
  visibleKudoraPoint = false;

  private readonly price: StayPrice;
  /** The coupons beside which points were last chosen or taken back: the service is told of either. */
  private pointsChosenWith?: CouponValue = undefined;
  private saving = new OneAtATime();
  private readonly questions = new Questions();

  constructor(
    readonly rootStore: RootStore,
    readonly contactGuestsUIStore: HotelContactGuestDetailUIStore,
    readonly contactUIStore: HotelContactUIStore,
  ) {
    this.discounts = new DiscountStore(rootStore, 'hotel');
    this.price = new StayPrice(this.discounts);
    makeAutoObservable<this, 'price' | 'pointsChosenWith' | 'saving' | 'questions'>(
      this,
      {
        rootStore: false,
        contactGuestsUIStore: false,
        contactUIStore: false,
        pages: false,
        discounts: false,
        price: false,
        questions: false,
        dataPreBooking: observableRef,
        requestNote: observableRef,
        pointsChosenWith: observableRef,
        saving: observableRef,
      },
      { autoBind: true },
    );
    onMemberLeave(rootStore, () => this.forgetPeople());
  }

  /** The page shows as soon as the prebooking is read; the points options follow. */
  async initialize({ reservationId }: { reservationId: string }): Promise<void> {
    const counts = this.questions.ask();
    this.reservationId = reservationId;
    this.status = 'loading';
    let failure: unknown;
    const booking = await HotelAPIManager.getPreBooking(reservationId).catch((reason) => {
      failure = reason;
    });
    if (!counts()) return;
    runInAction(() => {
      this.status = booking ? 'success' : 'error';
      this.isUnanswered = !booking && isUnanswered(failure);
      if (booking) this.takePreBooking(booking);
      this.price.clear(); // the coupons stay, and are priced anew
    });
    if (!booking) return;
    const { bookingMasterId, sellingPrice, couponTag } = booking.bookingHeader;
    await this.discounts.open({ orderRef: bookingMasterId, totalAmount: sellingPrice, productTag: couponTag });
  }

  /** A guest who has signed in gets a prebooking of the same rooms, under other ids: their requests go along. */
  private takePreBooking(booking: ModelBooking): void {
    const { rooms } = this.dataPreBooking;
    const requestOf = (place: number) => this.requestBooking(rooms[place]?.bookingId ?? '');
    this.requestNote = new Map(booking.rooms.map(({ bookingId }, place) => [bookingId, requestOf(place)]));
    this.dataPreBooking = booking;
  }

  /** The page closes. Answers that are still out are dropped. */
  clear(): void {
    this.questions.drop();
    this.reservationId = undefined;
    this.status = 'empty';
    this.dataPreBooking = new ModelBooking();
    this.discounts.clear();
    this.price.clear();
    this.pointsChosenWith = undefined;
    this.boogkingIDActive = '';
    this.saving = new OneAtATime();
    this.isOpenDetailSummaryModal = false;
    this.isOpenDetailsModal = false;
    this.isOpenSpecialRequests = false;
    this.visibleKudoraPoint = false;
    this.forgetPeople();
  }

  /** What was typed of the contact and the guests, with their requests. */
  private forgetPeople(): void {
    this.requestNote = new Map();
    this.contactUIStore.clear();
    this.contactGuestsUIStore.clear();
  }

  get currency(): string {
    return this.dataPreBooking.bookingHeader.currency;
  }
  get detailsTotalAmount(): DetailsTotalAmount {
    return detailsTotalAmount(this.dataPreBooking, this.price.quote);
  }
  /** What is to pay. */
  get totalPriceSubDiscout(): number {
    return this.detailsTotalAmount.price.totalPrice;
  }
  get paymentSummaryDataContent() {
    const { currency, strikethroughPrice, totalPrice } = this.detailsTotalAmount.price;
    const fullPrice = strikethroughPrice ? `(${moneyText(strikethroughPrice)})` : '';
    return { currency, fullPrice, totalPrice: moneyText(totalPrice) };
  }
  get paymentSummaryPromotionMetadata() {
    const discount = sumOf(this.detailsTotalAmount.discounts);
    return memberPriceBanner(this.dataPreBooking.bookingHeader, discount, this.rootStore.AuthStore.isAuthenticated);
  }

  get kudoraPoint(): KudoraValue {
    const { kudora, coupon } = this.discounts;
    return { ...kudora, using: kudora.using || this.pointsChosenWith === coupon };
  }
  onKudoraChange(option: KudoraDiscount): void {
    this.discounts.onKudoraChange(option);
    this.pointsChosenWith = this.discounts.coupon;
  }
  clearKudoraPoint(): void {
    this.pointsChosenWith = undefined;
    this.discounts.discountStrategy.resetKudora();
  }
  /** The points stay, if they are still on offer without it. */
  clearCoupon(): void {
    this.pointsChosenWith = undefined;
    this.discounts.choose(undefined, this.discounts.kudora);
  }

  getRoomBooking(bookingId: string): ModelRoomBooking | undefined {
    return this.dataPreBooking.rooms.find((room) => room.bookingId === bookingId);
  }
  requestBooking(bookingId: string): readonly ModelRequestBooking[] {
    return this.requestNote.get(bookingId) ?? [];
  }
  setRequest(requests: readonly ModelRequestBooking[]): void {
    this.requestNote = new Map(this.requestNote).set(this.boogkingIDActive, requests);
  }

  get loadingSave(): boolean {
    return this.saving.isRunning;
  }
  get disabledSubmit(): boolean {
    const hasPeople = this.contactUIStore.isContactReady && this.contactGuestsUIStore.isContactReady;
    return !hasPeople || this.loadingSave || this.price.isUpdating;
  }

  /** Books the stay. A second press does nothing until `onSaved` has ended; a failure keeps all that was entered. */
  async submit(onSaved?: (...booked: Booked) => unknown): Promise<void> {
    if (this.disabledSubmit) return;
    this.isOpenDetailSummaryModal = false;
    const { AuthStore } = this.rootStore;
    const wasMember = AuthStore.isAuthenticated;
    const counts = this.questions.ask();
    await this.saving.run(async () => {
      try {
        const booked = await whileBusy(this.book);
        if (!counts()) return;
        if (booked) await onSaved?.(...booked);
        else HotelAlertManager.errorPayment();
      } catch (failure) {
        // A member whose sign-in has ended cannot have the member's price, and has been told why.
        if (!counts() || AuthStore.isAuthenticated !== wasMember) return;
        const code = refusalCode(failure);
        if (code) HotelAlertManager.errorConfirmBooking(code);
        else HotelAlertManager.errorPayment();
      }
    });
  }

  onOpenDetailSummaryModal(): void {
    this.isOpenDetailSummaryModal = true;
  }
  onCloseDetailSummaryModal(): void {
    this.isOpenDetailSummaryModal = false;
  }
  onOpenDetailsModal(): void {
    this.isOpenDetailsModal = true;
  }
  onCloseDetailsModal(): void {
    this.isOpenDetailsModal = false;
  }
  onOpemSpecialRequestsModal(bookingId: string): void {
    this.boogkingIDActive = bookingId;
    this.isOpenSpecialRequests = true;
  }
  onCloseSpecialRequestsModal(): void {
    this.isOpenSpecialRequests = false;
  }
  showKudoraPoint(visible: boolean): void {
    this.visibleKudoraPoint = visible;
  }

  /** Gives the booking as the service has made it. Where that cannot be read, it is paid for as it was shown. */
  private async book(): Promise<Booked | undefined> {
    const { dataPreBooking, detailsTotalAmount: shown } = this;
    const paymentRef = await this.saveContactInfo();
    if (!paymentRef) return undefined;
    const made = await HotelAPIManager.getPreBooking(dataPreBooking.bookingHeader.reservationId).catch(() => undefined);
    return made ? [paymentRef, made, detailsTotalAmount(made)] : [paymentRef, dataPreBooking, shown];
  }

  private async saveContactInfo(): Promise<string | undefined> {
    const booking = this.dataPreBooking;
    const [contact, guest] = [this.contactUIStore.contactUser, this.contactGuestsUIStore.contactUser];
    if (!contact || !guest) return undefined;
    return HotelAPIManager.saveContactInfo(
      contactRecord(booking, contact, guest, this.requestBooking),
      myBookingRecord(booking, contact),
      discountRecords(booking, { coupon: this.discounts.coupon, kudora: this.kudoraPoint }),
    );
  }
}
