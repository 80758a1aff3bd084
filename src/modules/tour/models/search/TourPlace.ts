import { Fields } from '@/core/network/Fields';

/** Where to search: a suggestion, a recent place or the chosen one. */
export interface TourPlace {
  /** The name, which is also the keyword of the search. */
  readonly title: string;
  /** The id of a suggestion that is one tour; empty for a place. */
  readonly tourID?: string;
  readonly country?: string;
  readonly countryCode?: string;
  /** "Tour", "Country" or another kind of the operator's. */
  readonly searchType?: string;
}

/** None without a title. */
export function readPlace(reply: unknown): TourPlace | undefined {
  const fields = new Fields(reply);
  const title = fields.text('title');
  if (!title) return undefined;
  return {
    tourID: fields.text('tourID'),
    title,
    country: fields.text('country'),
    countryCode: fields.text('countryCode'),
    searchType: fields.text('searchType'),
  };
}
