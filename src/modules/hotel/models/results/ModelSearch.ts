import { Fields } from '@/core/network/Fields';
import { Search } from '../search/Search';
import { nightsBetween } from '../stayDays';

/** The state of a search, which comes with every page of its hotels. */
export class ModelSearch extends Search {
  readonly currency: string;
  readonly placeId: string;
  readonly featuresType: string;
  readonly countryCode: string;
  /** How many hotels it has found so far. */
  readonly totals: number;
  readonly isPriceAdded: boolean;
  /** Whether all of them have their prices. */
  readonly isCompleted: boolean;
  readonly numberOfNights: number;

  constructor(reply?: unknown) {
    super(reply);
    const fields = new Fields(reply);
    this.currency = fields.text('currency');
    this.placeId = fields.text('placeId');
    this.featuresType = fields.text('featuresType');
    this.countryCode = fields.text('countryCode');
    this.totals = fields.number('totals');
    this.isPriceAdded = fields.flag('isPriceAdded');
    this.isCompleted = fields.flag('isCompleted');
    this.numberOfNights = nightsBetween(this.checkIn, this.checkOut);
  }
}
