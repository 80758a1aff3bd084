import { Fields } from '@/core/network/Fields';
import { TourAirline } from './TourAirline';
import { TourDiscount } from './TourDiscount';
import { TourFavourite } from './TourFavourite';
import type { TravelMonth } from './TravelMonth';

/** What the list and the detail both tell of a tour. */
export abstract class TourSummary {
  readonly tourID: string;
  readonly tourCode: string;
  readonly title: string;
  readonly coverImage: string;
  /** 0 to 5, in halves. */
  readonly rating: number;
  /** The lowest price for one traveller; 0: it is given on request. */
  readonly minPrice: number;
  readonly discount: TourDiscount;
  /** The most that points take off, unless the discount names an amount. */
  readonly maxKudoraDiscount: number;
  readonly numDay: number;
  readonly numNight: number;
  readonly mealAmount: number;
  /** It travels over a holiday. */
  readonly festival: boolean;
  readonly airline: TourAirline | undefined;
  /** The months with departures. */
  abstract readonly months: readonly TravelMonth[];

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.tourID = fields.text('tourID');
    this.tourCode = fields.text('tourCode');
    this.title = fields.text('title');
    this.coverImage = fields.text('coverImage');
    this.rating = fields.number('rating');
    this.minPrice = fields.number('minPrice');
    this.discount = new TourDiscount(fields.value('discount'));
    this.maxKudoraDiscount = fields.number('maxKudoraDiscount');
    this.numDay = fields.number('numDay');
    this.numNight = fields.number('numNight');
    this.mealAmount = fields.number('mealAmount');
    this.festival = Boolean(fields.value('festival'));
    const airline = new TourAirline(fields.value('airline'));
    this.airline = airline.airlineCode || airline.airlineLogo ? airline : undefined;
  }

  /** The favourite with the price that this tour's card and page show. */
  get favorite(): TourFavourite {
    const minPrice = this.minPrice && (this.discount.salePrice ?? this.minPrice);
    return new TourFavourite({ ...this, minPrice, periods: this.months });
  }
}
