import { Fields } from '@/core/network/Fields';
import { sumOf } from '@/core/sumOf';
import { SearchResult } from '../results/SearchResult';
import { BookingInfo } from './BookingInfo';
import { SSRCategoryEnum } from './SSRCategoryEnum';

/** One booked offer or leg of a reservation. */
export class ReservationJourney {
  readonly bookingKey: string;
  readonly journeyIndex: number;
  /** The whole offer as it was quoted. */
  readonly flight: SearchResult;
  readonly hasSplittedFlight: boolean;
  /** The offer of this leg alone; the very record of `flight` when the leg was not part of a larger one. */
  readonly splittedFlight: SearchResult;
  /** One a passenger, in the passengers' order. */
  readonly bookingInfo: readonly BookingInfo[];

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.bookingKey = fields.text('bookingKey');
    this.journeyIndex = fields.number('journeyIndex');
    this.flight = new SearchResult(fields.value('flight'));
    this.hasSplittedFlight = fields.has('splittedFlight');
    this.splittedFlight = this.hasSplittedFlight ? new SearchResult(fields.value('splittedFlight')) : this.flight;
    this.bookingInfo = fields.list('bookingInfo').map((entry) => new BookingInfo(entry));
  }

  get kudoraFarePrice(): number {
    return this.sum((info) => info.kudoraPrice);
  }
  get appliedKudoraDiscount(): number {
    return this.sum((info) => info.appliedKudoraDiscount);
  }
  get totalKudoraDiscount(): number {
    return this.sum((info) => info.totalKudoraDiscount);
  }
  get fullFarePrice(): number {
    return this.sum((info) => info.fullFarePrice);
  }
  get fullPrice(): number {
    return this.sum((info) => info.fullPrice);
  }
  get fullPriceWithSSR(): number {
    return this.sum((info) => info.fullPriceWithSSR);
  }
  get sellingFarePrice(): number {
    return this.sum((info) => info.sellingFarePrice);
  }
  get sellingPriceWithSSR(): number {
    return this.sum((info) => info.sellingPriceWithSSR);
  }
  get sellingFarePriceWithSSR(): number {
    return this.sum((info) => info.sellingFarePriceWithSSR);
  }
  get availableBaggage(): boolean {
    return this.bookingInfo.some((info) => SSRCategoryEnum.BAGGAGE in info.availableSSRsToPurchaseGroupedByCategory);
  }

  /** A passenger's value below 0 counts as none. */
  private sum(value: (info: BookingInfo) => number): number {
    return sumOf(this.bookingInfo, (info) => Math.max(0, value(info)));
  }
}
