/*
 * Reads one page of results: the search first, then its hotels, with the reply's status beside
 * them.
 */
import { Fields } from '@/core/network/Fields';
import { ModelHotel } from './ModelHotel';
import { ModelSearch } from './ModelSearch';

export class ModelHotelListData {
  readonly search: ModelSearch;
  readonly hotels: readonly ModelHotel[];

  constructor(envelope?: unknown) {
    const fields = new Fields(envelope);
    // Must come before the hotels, since each takes its check-in day, rooms and nights from
    // `this.search`.
    this.search = new ModelSearch(fields.value('data.search'));
    this.hotels = fields.list('data.hotels').map((hotel) => new ModelHotel(hotel, this.search));
  }
}

/** One page of a search's hotels. */
export class ModelHotelList {
  readonly data: ModelHotelListData;
  readonly status: number;

  constructor(envelope?: unknown) {
    this.data = new ModelHotelListData(envelope);
    this.status = new Fields(envelope).number('status');
  }
}
