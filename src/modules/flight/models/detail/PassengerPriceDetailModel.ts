/*
 * Adds up the amounts of one kind of traveller, either for the whole group or as a mean for one of
 * them. The group getters sum one field over the held infos. The others hand a reader of a field
 * to `each`, which divides such a sum by the head count taken in the constructor. No result is
 * kept, so a getter works its sum out again at every read.
 */
import { sumOf } from '@/core/sumOf';
import type { PassengerTypeEnum } from '@/modules/checkout/models/PassengerTypeEnum';
import type { BookingInfo } from '../booking/BookingInfo';

/** What the travellers of one kind pay. Without any, every amount is 0. */
export class PassengerPriceDetailModel {
  readonly numberOfUnit: number;

  constructor(
    readonly passengerType: PassengerTypeEnum,
    private readonly infos: readonly BookingInfo[],
  ) {
    this.numberOfUnit = infos.length;
  }

  // These amounts are for all of them.
  get totalFullFarePrice(): number {
    return sumOf(this.infos, (info) => info.fullFarePrice);
  }
  get totalFareSellingPrice(): number {
    return sumOf(this.infos, (info) => info.sellingFarePrice);
  }
  get totalDiscount(): number {
    return sumOf(this.infos, (info) => info.totalDiscount);
  }

  // These amounts are for each, whatever the names say.
  get totalFullFarePricePerUnit(): number {
    return this.each((info) => info.fullFarePrice);
  }
  get totalFareSellingPricePerUnit(): number {
    return this.each((info) => info.sellingFarePrice);
  }
  /**
   * Goes by another field than `totalDiscount`, so this times `numberOfUnit` need not equal it.
   */
  get discountPerUnit(): number {
    return this.each((info) => info.discountedFromFullPrice);
  }
  get taxAndFeePerUnit(): number {
    return this.each((info) => info.taxAndFee);
  }
  get totalSellingPrice(): number {
    return this.each((info) => info.totalSellingPrice);
  }
  get appliedKudoraDiscountPerUnit(): number {
    return this.each((info) => info.appliedKudoraDiscount);
  }
  get taxPerUnit(): number {
    return this.each((info) => info.tax);
  }
  get appServiceFee(): number {
    return this.each((info) => info.fee);
  }
  get totalKudoraDiscountPerUnit(): number {
    return this.each((info) => info.totalKudoraDiscount);
  }
  get kudoraPricePerUnit(): number {
    return this.each((info) => info.kudoraPrice);
  }

  /**
   * Infos of 100 and 120 give 220 / 2 = 110, unrounded. Without the check an empty group would
   * give 0 / 0, which is NaN.
   */
  private each(value: (info: BookingInfo) => number): number {
    return this.numberOfUnit > 0 ? sumOf(this.infos, value) / this.numberOfUnit : 0;
  }
}
