/*
 * Turns the service's reply about a booking into read-only values: its identifiers, amounts,
 * discount lines and state. The constructor reads everything once, and `bookingState` needs the
 * days of the stay there, so the stay has to be read before the header is built. Afterwards
 * `detailsTotalAmount` takes its price lines from here, `paymentRecord` the amount and hash to pay
 * with, and the save records the identifiers and the expiry.
 */
import type { Fields } from '@/core/network/Fields';
import { HotelPriceManager } from '../../managers/HotelPriceManager';
import { readList } from '../content/readList';
import type { BooingStatusDetail, HotelBookingStatusEnum } from './bookingEnums';
import { bookingState, type StayDays } from './bookingStates';

export class ModelDiscounts {
  /** The key of its label, which shows `discountDetail`. */
  readonly key: string;
  readonly discountName: string;
  readonly discountDetail: string;
  readonly amount: number;
  readonly currency: string;
  readonly createdAt: string;

  constructor(fields: Fields) {
    // Lower case matters: `COUPON` becomes `hotel.booking.discount.coupon`, which has to equal a
    // label in `enumKeyLabelDiscount` exactly for `detailsTotalAmount` to give the row its place.
    // A code without such a label is sorted last.
    this.key = `hotel.booking.discount.${fields.text('discountTypeCode').toLowerCase()}`;
    this.discountName = fields.text('discountName');
    this.discountDetail = fields.text('discountDetail');
    this.amount = fields.number('amount');
    this.currency = fields.text('currency');
    this.createdAt = fields.text('createdAt');
  }
}

/** What the hotel asks for besides, in the service's words. */
export interface ModelSurcharge {
  readonly included: string;
  readonly excluded: string;
  readonly isSurcharge: boolean;
}

/** What a booking is called, what it costs and where it stands. */
export class ModelBookingHeader {
  readonly bookingMasterId: string;
  readonly orderIdRef: string;
  readonly reservationId: string;
  readonly secureHash: string;
  readonly couponTag: string;
  readonly paymentIdRef: string;
  /** The receipt. */
  readonly urlBookingDetail: string;
  readonly isVoucher: boolean;
  /** The time left to pay when it was read, and the moment at which that ends on this phone's clock. */
  readonly expiredSecond: number;
  readonly expired: string;

  readonly currency: string;
  /** What is to pay. A payment is created for `netPrice`. */
  readonly sellingPrice: number;
  readonly netPrice: number;
  readonly memberPrice: number;
  readonly strikethroughPrice: number;
  readonly totalPrice: number;
  readonly subtotal: number;
  readonly discount: number;
  readonly discounts: readonly ModelDiscounts[];
  readonly vat: number;
  readonly vatPCT: number;
  readonly operationFee: number;
  readonly operationFeePCT: number;
  readonly totalTaxesAndFeesIncluded: number;
  readonly processingFee: number;
  readonly totalPriceAndFree: number;
  /** What was paid, with the fee. */
  readonly receivedTotalAmount: number;
  readonly surcharge: ModelSurcharge;

  /** No value before any payment. */
  readonly isPAID?: boolean;
  readonly statusApp?: HotelBookingStatusEnum;
  readonly statusAppDetail?: BooingStatusDetail;

  constructor(fields: Fields, stay: StayDays = {}) {
    this.bookingMasterId = fields.text('bookingMasterId');
    this.orderIdRef = fields.text('orderIdRef');
    this.reservationId = fields.text('reservationId');
    this.secureHash = fields.text('secureHash');
    this.couponTag = fields.text('couponTag');
    this.paymentIdRef = fields.text('paymentIdRef');
    this.urlBookingDetail = fields.text('uRLBookingDetail');
    this.isVoucher = this.urlBookingDetail !== '';
    this.expiredSecond = fields.number('expiredSecond');
    // 900 seconds read at 10:00:00Z give 10:15:00.000Z. `toJSON` returns null for a date out of
    // range, where `toISOString` would throw, so such a number ends as the empty text.
    this.expired = new Date(Date.now() + this.expiredSecond * 1000).toJSON() ?? '';

    this.currency = fields.text('currency');
    this.sellingPrice = fields.number('sellingPrice');
    this.netPrice = fields.number('netPrice');
    this.memberPrice = fields.number('memberPrice');
    // The reply's `sellingPriceMarkup` is the price to strike through here, while
    // `ModelRoomBooking` keeps the field of that name as its `sellingPrice`.
    this.strikethroughPrice = fields.number('sellingPriceMarkup');
    this.totalPrice = fields.number('totalPrice');
    this.subtotal = fields.number('subtotal');
    this.discount = fields.number('discount');
    this.discounts = readList(fields, 'discounts', (line) => new ModelDiscounts(line));
    this.vat = fields.number('vat');
    this.vatPCT = fields.number('vatPCT');
    this.operationFee = fields.number('operationFee');
    this.operationFeePCT = fields.number('operationFeePCT');
    this.totalTaxesAndFeesIncluded = fields.number('totalTaxesAndFeesIncluded');
    // This is the fee for paying. The `processingFee` of a room is something else: its operation
    // fee plus its VAT.
    this.processingFee = fields.number('paymentFee');
    this.totalPriceAndFree = this.processingFee + this.totalPrice;
    // The amount is looked for as a plain number first, then as the first entry of a list.
    const received = fields.optionalNumber('receivedTotalAmount') ?? fields.number('receivedTotalAmount.0');
    // A negative amount is raised to 0.
    this.receivedTotalAmount = Math.max(received, 0);
    const excluded = fields.text('surchargeExcluded');
    this.surcharge = { included: '', excluded, isSurcharge: excluded !== '' };

    const paymentStatus = fields.text('paymentStatus');
    // Three answers are possible: undefined without a payment status, true for `PAID` and
    // `PENDING`, false for the rest. A check for falsy values therefore mixes "no payment yet"
    // with "not paid".
    this.isPAID = paymentStatus ? paymentStatus === 'PAID' || paymentStatus === 'PENDING' : undefined;
    // Both stay undefined for an unknown status. A confirmed booking is `UPCOMING` with a check-in
    // 2 days away but `COMPLETED` with one 3 days away; without a `stay` there is no day to
    // compare, so it remains `COMPLETED`.
    [this.statusApp, this.statusAppDetail] = bookingState(fields.text('status'), paymentStatus, stay);
  }

  get strikethroughPriceDisplay(): number {
    return this.strikethroughAbove(this.sellingPrice);
  }

  /** The price to strike through beside this one; 0 for none. */
  strikethroughAbove(sellingPrice: number): number {
    // The flag is read at each call, so the result follows the current way of showing prices.
    const tax = HotelPriceManager.isWithoutTax ? this.totalTaxesAndFeesIncluded : 0;
    // With 1200.5 to strike through and taxes of 100 taken off, this is 1100. It is shown beside a
    // selling price of 1000, but beside 1100 the answer is 0, since only a higher price is struck
    // through.
    const price = Math.floor(this.strikethroughPrice - tax);
    return price > sellingPrice ? price : 0;
  }
}
