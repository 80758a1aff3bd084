import { makeAutoObservable } from 'mobx';
import { t } from '@/core/locale/Translations';
import { OneAtATime } from '@/core/state/OneAtATime';
import { onMemberLeave } from '@/core/state/onMemberChange';
import { whileBusy } from '@/core/state/whileBusy';
import { RegularExpression } from '@/core/validation/RegularExpression';
import { tellAmount } from '@/modules/checkout/managers/acceptsAmount';
import { sheetPause } from '@/modules/checkout/managers/sheetPause';
import { amountToPay } from '@/modules/checkout/models/amountToPay';
import { formField, isReady } from '@/modules/checkout/models/formField';
import { DiscountStore } from '@/modules/promotion/discount/DiscountStore';
import { TourAPIServices } from '../../api/TourAPIServices';
import { TourBookingRecord } from '../../models/booking/TourBookingRecord';
import type { TourRootStore } from '../TourRootStore';

const NOT_BLANK = /\S/;

/** The last step of a booking: its discounts, its tax invoice, and the reservation itself. */
export class TourConfirmationStore {
  readonly discounts: DiscountStore;
  /** Ties calculations and reservation together. */
  orderRef = '';
  taxInvoiceNeeded = false;
  /** The three fields are locked. */
  taxSaved = false;
  legalPersonNumbers = '';
  legalPersonName = '';
  taxAddress = '';

  private readonly reserving = new OneAtATime();
  /** References by trip. No answer has said that they booked, but they may have: the same trip repeats its own. */
  private readonly tries = new Map<string, string>();

  constructor(readonly tourRootStore: TourRootStore) {
    this.discounts = new DiscountStore(tourRootStore.rootStore, 'tour');
    makeAutoObservable<this, 'reserving' | 'tries'>(
      this,
      { tourRootStore: false, discounts: false, reserving: false, tries: false },
      { autoBind: true },
    );
    onMemberLeave(tourRootStore.rootStore, () => this.tries.clear());
  }

  /** Begins a new order, or takes up the one that was tried for this trip. Only members have points to ask for. */
  async init(): Promise<void> {
    const { TourCart, TourReservationStore, rootStore } = this.tourRootStore;
    this.clearDiscount();
    this.orderRef = this.tries.get(TourReservationStore.trip) ?? TourReservationStore.newOrderRef();
    const order = {
      orderRef: this.orderRef,
      totalAmount: TourCart.totalSellingAmount,
      productTag: TourCart.productTag,
    };
    if (!rootStore.AuthStore.isAuthenticated) return this.discounts.setOrder(order);
    await Promise.allSettled([this.discounts.open(order), rootStore.ProfileStore.setupAddress()]);
  }
  clearDiscount(): void {
    this.discounts.clear();
  }

  get loading(): boolean {
    return this.discounts.loading;
  }
  get totalAmount(): number {
    const { coupon, kudora } = this.discounts;
    return amountToPay(
      this.tourRootStore.TourCart.totalSellingAmount,
      { ...coupon, discount: coupon.totalDiscount },
      kudora,
    );
  }
  /** The tour's own discount, over all travellers. */
  get totalDiscountFromWND(): number {
    return this.tourRootStore.TourCart.totalDiscountAmount;
  }
  get submitAllow(): boolean {
    return (!this.taxInvoiceNeeded || this.allowSave) && !this.reserving.isRunning;
  }

  /** Books what stands at the press. A failure is told and keeps everything; it and a second press give nothing. */
  reserve(): Promise<TourBookingRecord | undefined> {
    const { TourReservationStore, rootStore } = this.tourRootStore;
    return this.reserving.run(async () => {
      const { trip } = TourReservationStore;
      // An invoice may have been ticked, or given up, since the last try.
      const isTried = [...this.tries.values()].includes(this.orderRef);
      this.orderRef = this.tries.get(trip) ?? (isTried ? TourReservationStore.newOrderRef() : this.orderRef);
      const { orderRef, totalAmount: agreed } = this;
      const body = TourReservationStore.body(orderRef);
      this.tries.set(trip, orderRef);
      await sheetPause();
      const { error, data, isUnanswered } = await whileBusy(async () => {
        const answer = await TourAPIServices().reservationBooking(body);
        await sheetPause();
        return answer;
      });
      if (error) {
        rootStore.StickyStore.show({ message: t('tour.booking.error.message'), success: false });
        // A try under another reference may have spent the discounts: then they are checked again.
        const { order } = this.discounts;
        if (order && !isUnanswered) this.discounts.setOrder({ ...order, orderRef });
        return undefined;
      }
      this.tries.clear();
      const booking = new TourBookingRecord(data);
      // An earlier try may have booked, without the discounts of this one. A reply without a total says nothing of it.
      if (booking.total > 0) tellAmount({ agreed, booked: booking.total });
      return booking;
    });
  }

  get metaData() {
    const { citizenNumber } = RegularExpression.regEx;
    return {
      legalPersonNumbers: formField('tour.tax.invoice.field.numbers', this.legalPersonNumbers, citizenNumber),
      legalPersonName: formField('tour.tax.invoice.field.name', this.legalPersonName, NOT_BLANK),
      taxAddress: formField('tour.tax.invoice.field.address', this.taxAddress, NOT_BLANK),
    };
  }
  get allowSave(): boolean {
    return this.taxSaved || Object.values(this.metaData).every(isReady);
  }
  toggleTaxInvoice(): void {
    this.taxInvoiceNeeded = !this.taxInvoiceNeeded;
  }
  onLegalPersonNumbersChange(text: string): void {
    this.legalPersonNumbers = text;
  }
  onLegalPersonNameChange(text: string): void {
    this.legalPersonName = text;
  }
  onTaxAddressChange(text: string): void {
    this.taxAddress = text;
  }
  /** Locks the fields, or opens them again. */
  taxSubmit(): void {
    this.taxSaved = !this.taxSaved && this.allowSave;
  }
  clearTaxInvoice(): void {
    this.taxInvoiceNeeded = this.taxSaved = false;
    this.legalPersonNumbers = this.legalPersonName = this.taxAddress = '';
  }
}
