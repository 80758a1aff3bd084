import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import type { MemberPrice } from '@/common/components/UI/SpecialUnlockBanner';
import { moneyText } from '@/core/locale/moneyText';
import { t } from '@/core/locale/Translations';
import { wholeAmount } from '@/core/locale/wholeAmount';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { isUnanswered } from '@/core/network/APIResponse';
import { onMemberChange, onMemberLeave } from '@/core/state/onMemberChange';
import { Questions } from '@/core/state/Questions';
import { sumOf } from '@/core/sumOf';
import { signInAndReturn } from '@/modules/checkout/managers/signInAndReturn';
import { amountToPay } from '@/modules/checkout/models/amountToPay';
import { type DiscountOrder, DiscountStore } from '@/modules/promotion/discount/DiscountStore';
import type { KudoraValue } from '@/modules/promotion/discount/DiscountStrategy';
import { QuotationURLQuery } from '../../api/QuotationURLQuery';
import { QuotationManager } from '../../managers/QuotationManager';
import { ReservationManager } from '../../managers/ReservationManager';
import type { BookingInfo } from '../../models/booking/BookingInfo';
import { FlightCartModel } from '../../models/booking/FlightCartModel';
import type { QuotationResponse } from '../../models/booking/QuotationResponse';
import type { Reservation } from '../../models/booking/Reservation';
import type { SearchResult } from '../../models/results/SearchResult';
import { type TicketRow, ticketsByJourney } from '../../models/retrieve/ticketsByJourney';
import { ticketsByType } from '../../models/retrieve/ticketsByType';
import { FlightTypeEnum } from '../../models/search/FlightTypeEnum';
import { JourneyDirectionEnum } from '../../models/trip/JourneyDirectionEnum';
import { memberPriceBar } from '../memberPriceBar';
import { type CouponChoice, recordedCoupon, recordedPoints } from './checkoutChoices';
import { reportTrouble } from './reportTrouble';

const { DEPARTURE, RETURN } = JourneyDirectionEnum;
const TRY_AGAIN = 'flight.reservation.try.again';

/** The one flight cart: what is being booked, from the quotation to the payment, and what there is to pay for it. */
export class CartStore {
  /** The chosen offers; with a reservation, the offer of each of its journeys. */
  searchResults: readonly SearchResult[] = [];
  quotation?: QuotationResponse = undefined;
  adultCount = 1;
  childCount = 0;
  infantCount = 0;
  currency = 'THB';
  /** The journeys of the cart, at most two. */
  cartModels: readonly FlightCartModel[] = [];
  readonly discounts: DiscountStore;

  // What is open.
  visibleSummary = false;
  visibleTotalAmount = false;
  visibleDetail = false;
  visibleDetailSummary = false;
  visibleKudoraPoint = false;

  private held?: Reservation = undefined;
  private readonly questions = new Questions();
  private pricing?: { readonly keys: string; readonly done: Promise<void> } = undefined;

  constructor(readonly rootStore: RootStore) {
    this.discounts = new DiscountStore(rootStore, 'flight');
    makeAutoObservable<this, 'held' | 'questions' | 'pricing'>(this, {
      rootStore: false,
      searchResults: observableRef,
      quotation: observableRef,
      cartModels: observableRef,
      held: observableRef,
      discounts: false,
      questions: false,
      pricing: observableRef,
    });
    onMemberChange(rootStore, () => {
      void this.refetchReservation();
      // The next on this phone can be anybody, also when the sign-in has ended by itself.
      if (!rootStore.AuthStore.isAuthenticated) void ReservationManager.forgetTravellers();
    });
    onMemberLeave(rootStore, () => void ReservationManager.forgetTravellers());
  }

  /** A search starts: who travels, and the currency. What was chosen in an earlier one is not priced any more. */
  init(adultCount: number, childCount: number, infantCount: number, currency: string): void {
    this.adultCount = adultCount;
    this.childCount = childCount;
    this.infantCount = infantCount;
    this.currency = currency;
    if (this.isPricing) this.questions.drop();
    this.pricing = undefined;
    this.visibleSummary = false;
  }

  /**
   * Prices the chosen offers, departure first, and holds them. Never fails: the traveller is told. A second call for the
   * same offers waits for the first.
   */
  addItemsToCart(results: readonly SearchResult[]): Promise<void> {
    const keys = results.map(({ bookingKey }) => bookingKey).join();
    if (this.pricing?.keys !== keys) {
      const done = this.price(results).finally(() =>
        runInAction(() => {
          if (this.pricing?.done === done) this.pricing = undefined;
        }),
      );
      this.pricing = { keys, done };
    }
    return this.pricing.done;
  }
  get isPricing(): boolean {
    return Boolean(this.pricing);
  }
  private async price(results: readonly SearchResult[]): Promise<void> {
    const { AppStore, AlertStore } = this.rootStore;
    if (results.length === 1 || results.length === 2) {
      this.clear();
      // One offer for both directions stands for each of them.
      const isForBoth = results.length === 1 && results[0]?.flightType === FlightTypeEnum.RT;
      this.searchResults = isForBoth ? [...results, ...results] : results;
    }
    const { searchResults, adultCount, childCount, infantCount, currency } = this;
    const bookingKeys = searchResults.map(({ bookingKey }) => bookingKey);
    const counts = this.questions.ask();
    void AppStore.show();
    try {
      const quotation = await QuotationManager.fetchQuotation(
        new QuotationURLQuery({ bookingKeys, adultCount, childCount, infantCount, currency }),
      );
      const reservation = await ReservationManager.fetch(quotation.reservationId);
      const isWanted = counts();
      runInAction(() => {
        if (!isWanted) return;
        this.reservation = reservation;
        this.quotation = quotation;
      });
      await AppStore.hide();
      if (isWanted) this.toggleSummary(true);
    } catch (failure) {
      const isWanted = counts();
      await AppStore.hide();
      const [header, title] = isUnanswered(failure)
        ? ['flight.alert.quotation.failed', 'load.failed.message']
        : ['flight.alert.quotation.header', 'flight.alert.quotation.title'];
      if (isWanted)
        AlertStore.show({
          iconCommon: 'error',
          header: t(header),
          title: t(title),
          actions: [{ text: t('common.close'), onPress: AlertStore.close }],
        });
    }
  }

  /** Reads a reservation into the cart. Fails as the request does. */
  async fetchReservation(id: string): Promise<Reservation> {
    const counts = this.questions.ask();
    const reservation = await ReservationManager.fetch(id);
    if (counts()) this.reservation = reservation;
    return reservation;
  }
  /** Loads the reservation again after something was saved in it. Never fails: the traveller is told. */
  async refetchReservation(): Promise<void> {
    const { reservation } = this;
    if (!reservation || this.isPricing) return; // another one is on its way
    const counts = this.questions.ask();
    try {
      const changed = await ReservationManager.fetch(reservation.id);
      if (counts()) this.reservation = changed;
    } catch {
      if (counts()) reportTrouble(TRY_AGAIN, () => this.refetchReservation());
    }
  }

  clear(): void {
    this.searchResults = [];
    this.cartModels = [];
    this.discounts.clear();
  }
  /** Closes every sheet of the cart. */
  clearModal(): void {
    this.visibleSummary = false;
    this.visibleTotalAmount = false;
    this.visibleDetail = false;
    this.visibleDetailSummary = false;
    this.visibleKudoraPoint = false;
  }
  /** Drops the flights held and what was chosen with them. */
  clean(): void {
    this.reservation = undefined;
    this.questions.drop();
    this.pricing = undefined;
    this.clear();
  }
  toggleSummary(isVisible: boolean): void {
    this.visibleSummary = isVisible;
  }

  get reservation(): Reservation | undefined {
    return this.held;
  }
  set reservation(reservation: Reservation | undefined) {
    if (reservation === this.held) return;
    this.held = reservation;
    this.questions.drop();
    if (reservation) this.setupReservation(reservation);
  }
  /**
   * The service learns of coupon and points only with the booking: until then a choice stays, unless the total that it
   * was made for is another one.
   */
  setupReservation(reservation: Reservation): void {
    const { adult, child, infant } = reservation.passengersByType;
    this.adultCount = adult.length;
    this.childCount = child.length;
    this.infantCount = infant.length;
    this.currency = reservation.currency.code;
    this.discounts.setOrder(this.discountOrder);
    this.takeRecordedDiscounts(reservation);
    this.setupCartModels();
    this.setupCartItems();
  }
  /** A reservation that is not booked yet may come with a choice of its own. */
  private takeRecordedDiscounts(reservation: Reservation): void {
    const { discountStrategy } = this.discounts;
    const [{ code, discount, using }, points] = [recordedCoupon(reservation), recordedPoints(reservation)];
    // It records one amount for all its codes.
    const applied = (code: string, n: number) => ({
      code,
      discount: n ? 0 : discount,
      using,
      availableWithKudora: true,
    });
    if (using) discountStrategy.setCoupon([code].flat().map(applied));
    if (points.using) discountStrategy.changeKudora(points);
  }
  setupCartModels(): void {
    const { journeys = [], currency } = this.held ?? {};
    if (journeys.length === 0) return;
    this.cartModels = journeys
      .slice(0, journeys.length === 2 ? 2 : 1)
      .map((journey, n) => new FlightCartModel(journey, n === 0 ? DEPARTURE : RETURN, currency?.code ?? '', n));
  }
  setupCartItems(): void {
    if (this.held) this.searchResults = this.held.journeys.map(({ splittedFlight }) => splittedFlight);
  }

  get discountOrder(): DiscountOrder {
    const { id, productTag } = this.held ?? {};
    return { orderRef: id, totalAmount: this.totalPriceWithoutCouponDiscount, productTag };
  }
  get coupon(): CouponChoice {
    if (this.held?.reserved) return recordedCoupon(this.held);
    const { couponCode, coupon } = this.discounts;
    return { code: couponCode, discount: coupon.totalDiscount, using: coupon.using };
  }
  get kudoraPoint(): KudoraValue {
    return this.held?.reserved ? recordedPoints(this.held) : this.discounts.kudora;
  }

  // Money. Sums stand as they are, not rounded.

  get totalPriceWithoutCouponDiscount(): number {
    return (this.held?.totalAmount ?? 0) + this.processingFee;
  }
  /** What there is to pay: the same on every screen. */
  get totalPrice(): number {
    return amountToPay(this.totalPriceWithoutCouponDiscount, this.coupon, this.kudoraPoint);
  }
  get processingFee(): number {
    return this.held?.processingFee ?? 0;
  }
  get sellingPriceWithSSR(): number {
    return sumOf(this.held?.journeys ?? [], (journey) => journey.sellingPriceWithSSR);
  }
  /** The price before any discount. */
  get fullPrice(): number {
    return sumOf(this.held?.journeys ?? [], (journey) => journey.fullPriceWithSSR);
  }
  /** What is struck through beside the total; 0 when nothing was taken off. */
  get totalFullPrice(): number {
    return this.fullPrice > this.totalPrice ? this.fullPrice : 0;
  }
  /** What members save. */
  get totalKudoraDiscount(): number {
    return sumOf(this.infos(), (info) => info.totalKudoraDiscount);
  }

  get passengerCount(): number {
    return this.adultCount + this.childCount + this.infantCount;
  }
  get selectedFlight(): readonly SearchResult[] {
    return this.searchResults;
  }
  get isSplitFlight(): boolean {
    return this.held?.isSplitFlight ?? false;
  }

  /** What the price bars show; none without a reservation. */
  get priceBarMetadata(): { totalPrice: string; fullPrice: string; currency: string; title: string } | undefined {
    if (!this.held) return undefined;
    const { passengerCount: count } = this;
    const title = t('flight.modal.summary.total.amount', { totalPassenger: count, count });
    return {
      totalPrice: moneyText(this.totalPrice),
      fullPrice: moneyText(this.fullPrice),
      currency: this.currency,
      title,
    };
  }
  /** What members save, or a guest would, for the same bars. */
  get promotionMetadata(): MemberPrice | undefined {
    const { totalKudoraDiscount: discount, currency } = this;
    // Members pay the lower price already: it is told from which one.
    const price = this.sellingPriceWithSSR + sumOf(this.infos(), (info) => info.appliedKudoraDiscount);
    const fares = sumOf(this.held?.journeys ?? [], (journey) => journey.sellingFarePrice);
    if (discount <= 0 || discount >= fares) return undefined;
    const bar = memberPriceBar({ discount, price, memberPrice: price - discount, currency }, signIn);
    // After the sign-in a guest's coupon may no longer fit: beside it no price can be promised.
    const isUnsure = bar?.type === 'inactive' && this.coupon.using;
    return bar && { ...bar, value: `-${wholeAmount(discount)}`, subValue: isUnsure ? undefined : bar.subValue };
  }

  get getTicketGroupByType(): readonly TicketRow[] {
    return ticketsByType(this.held);
  }
  get getTicketByJourney(): readonly TicketRow[] {
    return ticketsByJourney(this.held, this.currency);
  }

  private infos(): readonly BookingInfo[] {
    return this.held?.journeys.flatMap(({ bookingInfo }) => bookingInfo) ?? [];
  }
}

/** The bars are on several screens. */
function signIn(): void {
  const here = DeeplinkManager.navigation.getCurrentRoute();
  if (here) signInAndReturn(here.name, here.params);
}
