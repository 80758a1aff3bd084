/*
 * Reads one passenger's share of a journey from a reply and derives its prices and chosen extras.
 * The constructor parses everything once, and the getters then calculate from those fields on each
 * read. Charges fall into three parts by category: the fare, the service fee, and all the rest as
 * tax. The fare getters add up one price each over the fare charges, and the discounts are
 * differences between those sums.
 */
import { Fields } from '@/core/network/Fields';
import { sumOf } from '@/core/sumOf';
import { Charge } from '../trip/Charge';
import { ChargeCategoryEnum } from '../trip/ChargeCategoryEnum';
import { Passenger } from './Passenger';
import { SSRCategoryEnum } from './SSRCategoryEnum';
import { SSRModel } from './SSRModel';

const { FARE, APP_SERVICE_FEE } = ChargeCategoryEnum;

type ExtrasByCategory = Partial<Record<SSRCategoryEnum, readonly SSRModel[]>>;

/**
 * Keeps the given order within a category. A category without extras has no key at all, so a
 * lookup can give undefined.
 */
function byCategory(extras: readonly SSRModel[]): ExtrasByCategory {
  const groups: ExtrasByCategory = {};
  for (const extra of extras) {
    const { category } = extra.structure;
    groups[category] = [...(groups[category] ?? []), extra];
  }
  return groups;
}

/** One passenger on one journey of a reservation: what it costs and which extras go with it. */
export class BookingInfo {
  readonly id: string;
  readonly passenger: Passenger;
  readonly ancillaryKeys: readonly string[];
  readonly seatSelectionKey: string;
  readonly basePrice: number;
  readonly netPrice: number;
  readonly markupPrice: number;
  readonly vat: number;
  readonly purchasedSSRsSellingPrice: number;
  readonly refundable: boolean;
  readonly changable: boolean;
  readonly cancellable: boolean;
  readonly charges: readonly Charge[];
  readonly availableSSRsToPurchase: readonly SSRModel[];
  readonly availableSSRsToPurchaseGroupedByCategory: ExtrasByCategory;
  readonly purchasedSSRs: readonly SSRModel[];
  /**
   * The reply's own `sellingPrice`, held under another name because the getter of that name
   * prefers a price worked out from the charges.
   */
  private readonly publicSellingPrice: number;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.id = fields.text('id');
    this.passenger = new Passenger(fields.value('passenger'));
    this.ancillaryKeys = fields.texts('ancillaryKeys');
    this.seatSelectionKey = fields.text('seatSelectionKey');
    this.basePrice = fields.number('basePrice');
    this.netPrice = fields.number('netPrice');
    this.markupPrice = fields.number('markupPrice');
    this.vat = fields.number('vat');
    this.purchasedSSRsSellingPrice = fields.number('purchasedSSRsSellingPrice');
    this.refundable = fields.flag('refundable');
    this.changable = fields.flag('changable');
    this.cancellable = fields.flag('cancellable');
    this.charges = fields.list('charges').map((entry) => new Charge(entry));
    this.availableSSRsToPurchase = fields.list('availableSSRsToPurchase').map((entry) => new SSRModel(entry));
    // Needs the list assigned just above, so the two lines cannot change places.
    this.availableSSRsToPurchaseGroupedByCategory = byCategory(this.availableSSRsToPurchase);
    this.purchasedSSRs = fields.list('purchasedSSRs').map((entry) => new SSRModel(entry));
    this.publicSellingPrice = fields.number('sellingPrice');
  }

  /** Everything but the fare and our own fee. */
  get tax(): number {
    // Works by exclusion: a charge of any category other than these two counts as tax, and so none
    // drops out of the total.
    const taxes = this.charges.filter(({ category }) => category !== FARE && category !== APP_SERVICE_FEE);
    return sumOf(taxes, (charge) => charge.sellingPrice);
  }
  get fee(): number {
    const fees = this.charges.filter(({ category }) => category === APP_SERVICE_FEE);
    return sumOf(fees, (charge) => charge.sellingPrice);
  }
  get taxAndFee(): number {
    return this.tax + this.fee;
  }

  get sellingFarePrice(): number {
    return sumOf(this.fares, (charge) => charge.sellingPrice);
  }
  get baseFarePrice(): number {
    return sumOf(this.fares, (charge) => charge.basePrice);
  }
  get markupFarePrice(): number {
    return sumOf(this.fares, (charge) => charge.markupPrice);
  }
  get netFarePrice(): number {
    return sumOf(this.fares, (charge) => charge.netPrice);
  }
  get fullFarePrice(): number {
    return sumOf(this.fares, (charge) => charge.fullPrice);
  }
  get customerSellingFarePrice(): number {
    return sumOf(this.fares, (charge) => charge.customerSellingPrice);
  }
  get kudoraPrice(): number {
    return sumOf(this.fares, (charge) => charge.kudoraPrice);
  }
  /**
   * Covers all charges, taxes and fees included, where `fullFarePrice` takes the fare charges
   * only.
   */
  get fullPrice(): number {
    return sumOf(this.charges, (charge) => charge.fullPrice);
  }

  /** The price with taxes and fees. */
  get sellingPrice(): number {
    // With a customer fare of 900, taxes of 150 and a fee of 50 this gives 1100. When the customer
    // fare adds up to 0, the reply's price is used as it is, with no taxes or fees added to it.
    const fare = this.customerSellingFarePrice;
    return fare > 0 ? fare + this.taxAndFee : this.publicSellingPrice;
  }
  /** The fare alone. */
  get totalSellingPrice(): number {
    return this.customerSellingFarePrice > 0 ? this.customerSellingFarePrice : this.sellingFarePrice;
  }
  get discountFarePrice(): number {
    return this.discountedFromFullPrice;
  }
  get discountedFromFullPrice(): number {
    return this.fullFarePrice - this.sellingFarePrice;
  }
  /**
   * A selling fare of 1000 and a customer fare of 900 give 100. Without a customer fare both sides
   * are the selling fare, and the result is 0.
   */
  get appliedKudoraDiscount(): number {
    return this.sellingFarePrice - this.totalSellingPrice;
  }
  /**
   * A sum of 0 means that there is no such price; without this check the whole fare would count as
   * a discount.
   */
  get totalKudoraDiscount(): number {
    return this.kudoraPrice === 0 ? 0 : this.sellingFarePrice - this.kudoraPrice;
  }
  /**
   * From a full fare of 1200, a selling fare of 1000 and a customer fare of 900 come 200 + 100 =
   * 300, which is the full fare less `totalSellingPrice`.
   */
  get totalDiscount(): number {
    return this.discountedFromFullPrice + this.appliedKudoraDiscount;
  }

  /**
   * The price of the extras is the reply's figure, not a sum over `purchasedSSRs`.
   */
  get fullPriceWithSSR(): number {
    return this.fullPrice + this.purchasedSSRsSellingPrice;
  }
  get sellingPriceWithSSR(): number {
    return this.sellingPrice + this.purchasedSSRsSellingPrice;
  }
  get sellingFarePriceWithSSR(): number {
    return this.sellingFarePrice + this.purchasedSSRsSellingPrice;
  }

  /**
   * Takes the first one bought in its category, or undefined when there is none; further ones are
   * not seen here. The single-extra getters below work the same way.
   */
  get selectedBaggageSSR(): SSRModel | undefined {
    return this.bought(SSRCategoryEnum.BAGGAGE)[0];
  }
  get selectedBaggageSpecialSSR(): SSRModel | undefined {
    return this.bought(SSRCategoryEnum.BAGGAGE_SPECIAL)[0];
  }
  get selectedMealSSR(): SSRModel | undefined {
    return this.bought(SSRCategoryEnum.MEAL)[0];
  }
  get selectedInsuranceSSR(): SSRModel | undefined {
    return this.bought(SSRCategoryEnum.INSURANCE)[0];
  }
  get selectedPriorityCheckinSSR(): SSRModel | undefined {
    return this.bought(SSRCategoryEnum.PRIORITY_BOARDING)[0];
  }
  get selectedFlexibleSSR(): SSRModel | undefined {
    return this.bought(SSRCategoryEnum.FLEXIBLE)[0];
  }
  get selectedRefundSSR(): SSRModel | undefined {
    return this.bought(SSRCategoryEnum.REFUND)[0];
  }
  get selectedInfantSSR(): SSRModel | undefined {
    return this.bought(SSRCategoryEnum.INFANT)[0];
  }
  /** One for each flight, in flying order. */
  get selectedSeatSSR(): readonly SSRModel[] {
    // Sorting in place leaves `purchasedSSRs` in its order, because `bought` hands out a new array
    // each time.
    return this.bought(SSRCategoryEnum.SEAT).sort((a, b) => a.structure.segmentIndex - b.structure.segmentIndex);
  }

  private get fares(): readonly Charge[] {
    return this.charges.filter(({ category }) => category === FARE);
  }
  private bought(category: SSRCategoryEnum): SSRModel[] {
    return this.purchasedSSRs.filter(({ structure }) => structure.category === category);
  }
}
