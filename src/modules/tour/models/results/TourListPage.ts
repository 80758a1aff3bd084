import { Fields } from '@/core/network/Fields';
import { TourListItem } from './TourListItem';

export class TourListPage {
  readonly tourList: readonly TourListItem[];
  /** The lowest and the highest price of the whole search. */
  readonly min: number;
  readonly max: number;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.tourList = fields.list('tourList').map((tour) => new TourListItem(tour));
    this.min = fields.number('min');
    this.max = fields.number('max');
  }
}
