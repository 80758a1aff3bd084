import { Fields } from '@/core/network/Fields';
import { TourSummary } from '../TourSummary';
import { readMonth, type TravelMonth } from '../TravelMonth';

/** A tour of the list. One without months cannot be opened. */
export class TourListItem extends TourSummary {
  readonly months: readonly TravelMonth[];

  constructor(reply?: unknown) {
    super(reply);
    this.months = new Fields(reply).list('periods').flatMap((month) => readMonth(month) ?? []);
  }
}
