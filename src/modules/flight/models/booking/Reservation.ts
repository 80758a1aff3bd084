/*
 * Parses a reservation reply once into read-only fields and answers questions about its legs,
 * passengers and prices from them. Each entry of `journeys` carries its offer and one
 * `BookingInfo` a passenger; the leg getters choose among the offers, and the money getters add up
 * the booking infos through the private `sum`. The getters recompute on each call, and nothing
 * changes after construction. A one-way trip has one entry and a return has two, even when a
 * single fare covers both directions, and much of the leg logic serves to tell those cases apart.
 */
import { Fields, type Id } from '@/core/network/Fields';
import { sumOf } from '@/core/sumOf';
import type { SearchResult } from '../results/SearchResult';
import { CabinClassUtil } from '../search/CabinClassUtil';
import { FlightTypeEnum } from '../search/FlightTypeEnum';
import { Currency } from '../trip/Currency';
import type { Journey } from '../trip/Journey';
import type { BookingInfo } from './BookingInfo';
import { ContactInfo } from './ContactInfo';
import type { Passenger } from './Passenger';
import { passengersByType } from './passengersByType';
import { ReservationJourney } from './ReservationJourney';

/**
 * Accepts the flag as a boolean or as the text "true"; 1 and "TRUE" count as false.
 */
const isTrue = (value: unknown): boolean => value === true || value === 'true';

/** What the flight service holds for the traveller from the quotation on. Money sums stand as they are, not rounded. */
export class Reservation {
  /** The reply itself, for keeping a copy that this reader can read again. */
  readonly json: unknown;
  readonly id: string;
  readonly currency: Currency;
  /** The total without the processing fee. */
  readonly totalAmount: number;
  readonly processingFee: number;
  readonly paid: boolean;
  readonly passportRequired: boolean;
  readonly reserved: boolean;
  readonly journeys: readonly ReservationJourney[];
  readonly contactInfo: ContactInfo | null;
  /** The discounts that were recorded when it was reserved: an amount of 0 stands for none. */
  readonly couponDiscount: { readonly code: string | readonly string[]; readonly discountedAmount: number };
  readonly kudoraDiscount: { readonly id: Id; readonly discountedAmount: number; readonly usedPoint: number };
  /** An app link that searches the same trip again. */
  readonly fallbackUrl: string;
  /** What coupons ask for. */
  readonly productTag: string;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    const codes = fields.texts('couponDiscount.code');
    // The same object as was passed in, not a copy, so changing it later would make it disagree
    // with the parsed fields.
    this.json = reply;
    this.id = fields.text('id');
    this.currency = new Currency(fields.value('currency'));
    this.totalAmount = fields.number('totalAmount');
    this.processingFee = fields.number('processingFee');
    this.paid = isTrue(fields.value('paid'));
    this.passportRequired = isTrue(fields.value('passportRequired'));
    this.reserved = isTrue(fields.value('reserved'));
    this.journeys = fields.list('journeys').map((entry) => new ReservationJourney(entry));
    // Null means that no contact was recorded, as opposed to a contact with empty fields.
    this.contactInfo = fields.has('contactInfo') ? new ContactInfo(fields.value('contactInfo')) : null;
    // A non-empty list of codes is kept as a list; otherwise the code is read as a single text
    // from the same path.
    this.couponDiscount = {
      code: codes.length > 0 ? codes : fields.text('couponDiscount.code'),
      discountedAmount: fields.number('couponDiscount.discountedAmount'),
    };
    // An `id` of -1 stands for a reply that names no discount.
    this.kudoraDiscount = {
      id: fields.id('kudoraDiscount.id') ?? -1,
      discountedAmount: fields.number('kudoraDiscount.discountedAmount'),
      usedPoint: fields.number('kudoraDiscount.usedPoint'),
    };
    this.fallbackUrl = fields.text('fallbackUrl');
    this.productTag = fields.text('productTag');
  }

  /** One fare for both directions, booked as two legs. */
  get isSplitFlight(): boolean {
    const [first, second] = this.journeys;
    // The check for a second entry matters when there are no journeys: both keys would then be
    // undefined and compare as equal.
    return Boolean(second) && first?.bookingKey === second?.bookingKey;
  }
  get flightType(): FlightTypeEnum {
    return this.journeys.length === 1 ? FlightTypeEnum.OW : FlightTypeEnum.RT;
  }
  /**
   * Judged by the first leg alone; without one the answer is "inter".
   */
  get flightPlan(): 'domestic' | 'inter' {
    return this.legOneJourney?.isDomestic ? 'domestic' : 'inter';
  }
  get cabinClassString(): string {
    return CabinClassUtil.getCabinClassText(this.legOneJourney?.firstSegment.cabinClass);
  }

  /**
   * Read from the first journey only, as going through each leg would list the same travellers
   * again.
   */
  get passengers(): readonly Passenger[] {
    return this.journeys[0]?.bookingInfo.map((info) => info.passenger) ?? [];
  }
  get passengersByType() {
    return passengersByType(this.passengers);
  }
  get passengerLastname(): string {
    return this.passengers[0]?.lastname ?? '';
  }

  get legOneJourney(): Journey | null {
    return this.journeys[0]?.flight.legOne ?? null;
  }
  get legTwoJourney(): Journey | undefined {
    const { secondLeg } = this;
    // Entries of one fare share a key and each hold both journeys, so the way back is at index 1.
    // With separate fares the second entry's offer holds only its own journey, at index 0.
    const isOneFare = secondLeg?.bookingKey === this.journeys[0]?.bookingKey;
    return secondLeg?.flight.journeys[isOneFare ? 1 : 0];
  }
  /**
   * The offer narrowed to this leg, unlike `legOneJourney`, which takes the journey out of the
   * whole offer.
   */
  get legOneJourneySearchResult(): SearchResult | null {
    return this.journeys[0]?.splittedFlight ?? null;
  }
  get legTwoJourneySearchResult(): SearchResult | undefined {
    return this.secondLeg?.splittedFlight;
  }
  /** Date-times as the service writes them: show them by `FlightDatetime`. */
  get firstFlyDate(): string | undefined {
    return this.legOneJourney?.firstSegment.flightDetail.departureDatetime;
  }
  /**
   * Falls back to the first leg on a one-way trip, where it equals `firstFlyDate`.
   */
  get lastFlyDate(): string | undefined {
    return (this.legTwoJourney ?? this.legOneJourney)?.firstSegment.flightDetail.departureDatetime;
  }

  /** What every passenger of the journey may do. */
  conditions(journeyIndex: number): { refundable: boolean; changable: boolean } {
    // An unknown index gives an empty list, for which `every` answers true on both counts.
    const infos = this.journeys[journeyIndex]?.bookingInfo ?? [];
    return {
      refundable: infos.every((info) => info.refundable),
      changable: infos.every((info) => info.changable),
    };
  }

  get totalTaxAndFee(): number {
    return this.sum((info) => info.taxAndFee);
  }
  get totalTax(): number {
    return this.sum((info) => info.tax);
  }
  get totalFee(): number {
    return this.sum((info) => info.fee);
  }
  /**
   * Fares only: taxes and fees are in `totalTaxAndFee`.
   */
  get totalSellingPrice(): number {
    return this.sum((info) => info.sellingFarePrice);
  }
  get totalFullPrice(): number {
    return this.sum((info) => info.fullFarePrice);
  }
  get totalFullPriceWithSSR(): number {
    return this.sum((info) => info.fullPriceWithSSR);
  }
  get discountFarePrice(): number {
    return this.sum((info) => info.discountFarePrice);
  }
  get appliedKudoraDiscount(): number {
    return this.sum((info) => info.appliedKudoraDiscount);
  }
  get totalDiscount(): number {
    return this.sum((info) => info.totalDiscount);
  }

  /**
   * A lone entry must not count as its own second leg, hence the length check before the last one
   * is taken.
   */
  private get secondLeg(): ReservationJourney | undefined {
    return this.journeys.length > 1 ? this.journeys.at(-1) : undefined;
  }
  /**
   * Adds the value over every passenger of every journey. Negative values reduce the total, unlike
   * in `ReservationJourney`, where they count as 0: 1000 and -200 give 800 here and 1000 there.
   */
  private sum(value: (info: BookingInfo) => number): number {
    return sumOf(this.journeys, (journey) => sumOf(journey.bookingInfo, value));
  }
}
