/*
 * Builds the request that books a tour out of the cart, the chosen departure, the travellers, the
 * contact and the invoice. From the same getters it derives the text by which
 * TourConfirmationStore recognises a repeated trip. That store looks up the reference of an
 * earlier try by trip, asks for a new one if there is none, and hands it to body. As the getters
 * read live stores, it takes the body before its first pause, so that later edits do not mix into
 * the request.
 */
import { AuthManager } from '@/core/auth/AuthManager';
import { DeviceManager } from '@/core/device/DeviceManager';
import { PassengerTypeEnum } from '@/modules/checkout/models/PassengerTypeEnum';
import { cartOrder } from '../../models/booking/cartLines';
import {
  ChildBed,
  ChildBedless,
  ExCludeTicket,
  InCludeTicket,
  OneAdult,
  occupancyCodes,
  ThreeAdult,
  TwoAdult,
} from '../../models/occupancy';
import type { TourRootStore } from '../TourRootStore';

/**
 * The names under which pax_data sends the headcounts; rooms without a ticket get the same name
 * with _NT behind it.
 */
const typeInPax = {
  [TwoAdult]: 'twin',
  [OneAdult]: 'single',
  [ThreeAdult]: 'triple',
  [ChildBed]: 'child_bed',
  [ChildBedless]: 'child_no_bed',
};

/** Writes a booking in the operator's words. It keeps nothing: every read tells what the other stores hold then. */
export class TourReservationStore {
  readonly _booking_type = 'Wendora App';
  readonly server = 'LIVE';

  constructor(readonly tourRootStore: TourRootStore) {}

  /** "A1-77-3|<device>_<time>|2-1-0-0-0" */
  newOrderRef(): string {
    const { TourDetail: detail, TourCart: cart } = this.tourRootStore;
    // The || passes over a zero as well as a missing count: a twin with 0 in the first variant and
    // 2 in the other is written as 2.
    const counts = occupancyCodes.map(
      (code) => cart.count(code, InCludeTicket) || cart.count(code, ExCludeTicket) || 0,
    );
    // In the example above, A1 is the tour code, 77 the departure and 3 the headcount over both
    // variants, which the last part splits into 2 in a twin and 1 in a single.
    const order = [detail.data?.tourCode, detail.selectedPeriodId, cart.totalQuantity];
    // The time makes every call give another reference, even for an unchanged trip. Whoever wants
    // to repeat an order must keep the reference, as TourConfirmationStore does in its tries.
    return `${order.join('-')}|${DeviceManager.deviceRef}_${Date.now()}|${counts.join('-')}`;
  }

  /**
   * The reference comes from the caller and is not made here, so that a second try of the same
   * trip can carry the first one's.
   */
  body(order_ref: string) {
    const { pax_data, booking_data, programtour_data, marking_prices, customer_id, server, taxInvoice } = this;
    return {
      pax_data,
      booking_data,
      programtour_data,
      marking_prices,
      customer_id,
      bookingCode: '',
      server,
      taxInvoice,
      order_ref,
      product_tag: this.tourRootStore.TourCart.productTag,
      ...this.discountItem,
    };
  }

  /**
   * Tells one trip from another: the tour, within which departures are numbered, the departure, who travels in which
   * rooms, whom the operator contacts, and the invoice. What was typed for an invoice that is not wanted makes no other
   * trip.
   */
  get trip(): string {
    const { pax_data, booking_data, taxInvoice } = this;
    const invoice = taxInvoice.taxInvoiceNeeded && taxInvoice;
    const { data: tour, selectedPeriodId } = this.tourRootStore.TourDetail;
    // Prices, coupon and points are left out on purpose of comparison: a retry with another
    // discount is still the same trip and keeps its reference. A changed remark or phone number
    // does make another trip, since booking_data is part of the text.
    return JSON.stringify([tour?.tourID, selectedPeriodId, pax_data, booking_data, invoice]);
  }

  get paxList() {
    return [...this.tourRootStore.TourBookingStore.travelersInformations.values()].map((traveler) => {
      // Only the first word counts as first name: "Anna Maria Lee" gives "Anna" and the middle
      // name "Maria Lee". A blank name gives two empty texts.
      const [firstName = '', ...middleNames] = traveler.firstName.trim().split(/\s+/);
      return {
        type: traveler.type === PassengerTypeEnum.CHILD ? 'Child' : 'Adult',
        title: traveler.title.title,
        firstName,
        middlename: middleNames.join(' '),
        lastName: traveler.lastName.trim(),
        passport: traveler.passportNumbers.trim(),
        nationality: traveler.nationality?.name ?? '',
      };
    });
  }
  get pax_data() {
    const counts = this.lines.map(({ code, variant, quantity }) => [
      typeInPax[code] + (variant === ExCludeTicket ? '_NT' : ''),
      quantity,
    ]);
    // Lines with nobody in them are sent too: two people in a twin with ticket give twin: 2 and
    // twin_NT: 0. An empty cart leaves only pax.
    return { pax: this.paxList, ...Object.fromEntries(counts) };
  }

  get booking_data() {
    const { contractInformation: contact, dialCode, specialReq } = this.tourRootStore.TourBookingStore;
    // With no title selected, the index finds no entry in the list and the title is sent as an
    // empty text.
    return {
      booking_type: this._booking_type,
      contact_fName: contact.firstName,
      contact_lName: contact.lastName,
      contact_title: contact.titleList[contact.selectedTitleIndex]?.label ?? '',
      contact_phone: contact.phoneNumber.value,
      contact_fax: '',
      contact_email: contact.email,
      contact_country: '',
      contact_country_code: dialCode,
      contact_remark: specialReq,
      contact_lineID: contact.lineID,
      contact_platform: DeviceManager.getPlatform(),
    };
  }

  get programtour_data() {
    const { data: tour, selectedPeriodId, selectedPeriodData: period } = this.tourRootStore.TourDetail;
    // An id that is no number stays a text, because NaN falls through the ||. The prices are per
    // person and sent as texts, and only for occupied lines: a twin at 900 with 2 travellers gives
    // "900", with none "0".
    return {
      // The operator's ids are numbers; the app reads them as texts.
      tour_id: Number(tour?.tourID) || tour?.tourID,
      period_id: selectedPeriodId,
      original_code: tour?.tourCode,
      original_name: tour?.tourCode,
      tour_name_th: tour?.title,
      tour_name_en: '',
      location: null,
      meal_amount: tour?.mealAmount,
      airline: tour?.airline?.reply ?? null,
      duration_day: String(tour?.numDay ?? ''),
      duration_night: String(tour?.numNight ?? ''),
      airline_code: tour?.airline ? [tour.airline.airlineCode] : [],
      departure: period?.dateFrom,
      arrived: period?.dateTo,
      price_1A1C_HT: '0',
      price_1A1C_NT: '0',
      ...Object.fromEntries(this.lines.map(({ key, price, quantity }) => [key, String(quantity > 0 ? price : 0)])),
    };
  }

  get marking_prices() {
    // Unlike programtour_data, this keeps the price of lines without travellers; only their sums
    // are 0. A price of 900 with a discount of 500 for 2 people gives a final price of 400 and
    // sums of 1800, 1000 and 800.
    return this.lines.map(({ key, price, discount, quantity }) => ({
      type: key,
      base_price: price,
      discount,
      final_price: price - discount,
      pax_amount: quantity,
      SumBasePrice: price * quantity,
      SumDiscount: discount * quantity,
      SumFinalPrice: (price - discount) * quantity,
    }));
  }

  get customer_id(): string {
    return AuthManager.customerId ?? '';
  }
  get taxInvoice() {
    const { taxInvoiceNeeded, legalPersonNumbers, legalPersonName, taxAddress } =
      this.tourRootStore.TourConfirmationStore;
    return { taxInvoiceNeeded, number: legalPersonNumbers, recipientName: legalPersonName, address: taxAddress };
  }
  get discountItem() {
    const { couponCode, kudora } = this.tourRootStore.TourConfirmationStore.discounts;
    // An empty coupon code becomes null, and the points are named only while they are in use.
    return { coupon_code: couponCode || null, kudora_id: kudora.using ? kudora.id : null };
  }

  /**
   * Joins each key, code and variant with its line in the cart. The order is that of cartOrder,
   * whatever the order in the map, and keys that the cart lacks are dropped, so a cleared cart
   * gives an empty list.
   */
  private get lines() {
    return cartOrder.flatMap((occupancy) => {
      const line = this.tourRootStore.TourCart.items.get(occupancy.key);
      return line ? { ...occupancy, ...line } : [];
    });
  }
}
