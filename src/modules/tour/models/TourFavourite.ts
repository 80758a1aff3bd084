/*
 * Turns an untyped record into a favourite. The same constructor reads stored records and the
 * object that `TourSummary` builds, so the field names must match in both.
 */
import { Fields } from '@/core/network/Fields';
import { readMonth, type TravelMonth } from './TravelMonth';

/** What the phone keeps of a favourite tour. */
export class TourFavourite {
  readonly tourID: string;
  readonly title: string;
  readonly coverImage: string;
  readonly tourCode: string;
  readonly rating: number;
  /** 0: the price is given on request. */
  readonly minPrice: number;
  readonly periods: readonly TravelMonth[];

  constructor(record?: unknown) {
    const fields = new Fields(record);
    this.tourID = fields.text('tourID');
    this.title = fields.text('title');
    this.coverImage = fields.text('coverImage');
    this.tourCode = fields.text('tourCode');
    this.rating = fields.number('rating');
    this.minPrice = fields.number('minPrice');
    // `flatMap` drops what `readMonth` refuses: a month of 13 vanishes and the other months stay.
    this.periods = fields.list('periods').flatMap((month) => readMonth(month) ?? []);
  }
}
