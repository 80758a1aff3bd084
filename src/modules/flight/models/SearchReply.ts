import { Fields } from '@/core/network/Fields';
import { AirlineManager } from '../managers/AirlineManager';
import { AirportManager } from '../managers/AirportManager';
import { Airline } from './Airline';
import { AirportInfo } from './AirportInfo';
import { SearchResult } from './SearchResult';

/** A message of the live search, or the reply with the returns of a split departure: all offers found so far. */
export class SearchReply {
  /** The leg it belongs to, when one connection serves both: a `JourneyDirectionEnum` value. */
  readonly room: string;
  private readonly data: Fields;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.room = fields.text('room');
    this.data = fields.record('data');
  }

  /** Known without building the offers: a list shorter than the one held is not worth it. */
  get count(): number {
    return this.data.list('data_list').length;
  }
  /** Builds them anew on every call. */
  readOffers(): readonly SearchResult[] {
    return this.data
      .list('data_list')
      .map((entry) => new SearchResult(entry))
      .filter((offer) => offer.isUsable);
  }
  /** Makes the airlines and airports that the offers name known to the app. */
  register(): void {
    AirlineManager.setAirlines(this.data.list('dataMapping.airlines').map((entry) => new Airline(entry)));
    AirportManager.setAirports(this.data.list('dataMapping.airports').map((entry) => new AirportInfo(entry)));
  }
}
