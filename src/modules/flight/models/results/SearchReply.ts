import { Fields } from '@/core/network/Fields';
import { AirlineManager } from '../../managers/AirlineManager';
import { AirportManager } from '../../managers/AirportManager';
import { AirportInfo } from '../search/AirportInfo';
import { Airline } from '../trip/Airline';
import { RouteFare } from './RouteFare';
import { SearchResult } from './SearchResult';

/** Whether the service still says the same of an offer. Its flights belong to its key; price and seats may change. */
function isUnchanged({ availability, fareDetail: { routeFare } }: SearchResult, entry: Fields): boolean {
  const now = new RouteFare(entry.record('fareDetail').value('routeFare'));
  const names = Object.keys(now) as (keyof RouteFare)[];
  return availability === entry.number('availability') && names.every((name) => now[name] === routeFare[name]);
}

/** The offers by the entries that they were built from: in a browser an entry that is repeated is the same object again. */
const built = new WeakMap<object, SearchResult>();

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
  /** Builds only what is new: an offer that is held, and has not changed, stays the record it is. */
  readOffers(shown: readonly SearchResult[] = []): readonly SearchResult[] {
    const known = new Map(shown.map((offer) => [offer.bookingKey, offer]));
    return this.data
      .list('data_list')
      .map((reply) => {
        const isRecord = typeof reply === 'object' && reply !== null;
        const same = isRecord && built.get(reply);
        if (same && known.get(same.bookingKey) === same) return same;
        const entry = new Fields(reply);
        const held = known.get(entry.text('bookingKey'));
        const offer = held?.bookingKey && isUnchanged(held, entry) ? held : new SearchResult(reply);
        if (isRecord) built.set(reply, offer);
        return offer;
      })
      .filter((offer) => offer.isUsable);
  }
  /** Makes the airlines and airports that the offers name known to the app. */
  register(): void {
    AirlineManager.setAirlines(this.data.list('dataMapping.airlines').map((entry) => new Airline(entry)));
    AirportManager.setAirports(this.data.list('dataMapping.airports').map((entry) => new AirportInfo(entry)));
  }
}
