import { readStay, type Stay } from './stay.ts';

/** What was searched for. */
export interface Search {
  readonly stay: Stay;
  readonly placeId: string;
  readonly placeName: string;
  readonly placeType: string;
  readonly lat: number;
  readonly long: number;
  readonly createdAt: number;
}

/** The id holds the search, so that it outlives a restart: the app keeps it for half an hour. */
export const searchIdOf = (search: Search): string => Buffer.from(JSON.stringify(search)).toString('base64url');

export function searchById(searchId: unknown): Search | undefined {
  try {
    const search = JSON.parse(Buffer.from(String(searchId), 'base64url').toString()) as Search;
    return search.stay ? { ...search, stay: readStay(search.stay) } : undefined;
  } catch {
    return undefined;
  }
}

/** The stay of a call whose criteria may be blank: the gaps are filled from its search, or with the usual stay. */
export const stayOf = (criteria: unknown, searchId: unknown): Stay => readStay(criteria, searchById(searchId)?.stay);

/** The search form's hidden switch leads to the second. */
export const searchBases = ['/hotel/green/search/v2/api', '/hotel/search/v2/api'];
