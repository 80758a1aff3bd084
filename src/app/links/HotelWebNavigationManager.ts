/*
 * Reads a hotel address into a route key, the named parts of its path and its query. The path is
 * tried against each entry of the route tables in turn, and the first that fits gives the key; the
 * query is parsed separately and added to the result. An address that fits none gives undefined,
 * which lets the caller try something else.
 */
import { parse } from 'qs';
import { decode, splitLink } from '@/core/navigation/splitLink';

export const ROUTESKEY = {
  HOME: 'HOME',
  SEARCH: 'SEARCH',
  BOOKING_CONFIRM: 'BOOKING_CONFIRM',
  HOTEL_CONTENT: 'HOTEL_CONTENT',
  RETRIEVE: 'RETRIEVE',
  PATMENT_FAIL: 'PATMENT_FAIL',
  PATMENT_SUCCESS: 'PATMENT_SUCCESS',
} as const;
export type RouteKey = keyof typeof ROUTESKEY;

export const ROUTESPATH: Record<RouteKey, string> = {
  HOME: 'hotel',
  SEARCH: 'hotel/search',
  BOOKING_CONFIRM: 'hotel/booking',
  HOTEL_CONTENT: 'hotel/detail',
  RETRIEVE: 'hotel/retrieve',
  PATMENT_FAIL: 'hotel/payment/fail',
  PATMENT_SUCCESS: 'hotel/payment/success',
};

/** The parts of the path that follow, each by its name. */
export const ROUTESKEYSLUG: Record<RouteKey, string> = {
  HOME: '',
  SEARCH: ':keyword',
  BOOKING_CONFIRM: ':reservationId',
  HOTEL_CONTENT: ':hotelId',
  RETRIEVE: '',
  PATMENT_FAIL: ':bookingMasterId',
  PATMENT_SUCCESS: ':bookingMasterId',
};

type Texts = Record<string, string>;
export type HotelQuery = Record<string, unknown>;

/** Reads the addresses of the hotel web site, which are told apart in lower case only. */
export const HotelWebNavigationManager = {
  parse(link: string): { routeKey: RouteKey; params: Texts; query: HotelQuery } | undefined {
    // Only the bare detail path takes its id from the query; 'hotel/detail/123' is matched by its
    // path below. A repeated `hotelId` is parsed as an array and is not accepted here.
    const [{ path }, query] = [splitLink(link), this.parseQuery(link)];
    // A link that was shared names its hotel in the query.
    if (path === ROUTESPATH.HOTEL_CONTENT && query.hotelId && typeof query.hotelId === 'string')
      return { routeKey: ROUTESKEY.HOTEL_CONTENT, params: { hotelId: query.hotelId }, query };
    const route = this.getRouteFromPathname(path);
    return route && { ...route, query };
  },

  getRouteFromPathname(path: string): { routeKey: RouteKey; params: Texts } | undefined {
    for (const routeKey of Object.values(ROUTESKEY)) {
      const { isMatch, params } = this.matchRoute(ROUTESPATH[routeKey], ROUTESKEYSLUG[routeKey], path);
      if (isMatch) return { routeKey, params };
    }
    return undefined;
  },

  matchRoute(routePath: string, slug: string, path: string): { isMatch: boolean; params: Texts } {
    const names = slug.split('/').filter(Boolean);
    // A route without named parts must equal the whole path, so 'hotel' does not swallow
    // 'hotel/search/x'.
    if (names.length === 0) return { isMatch: path === routePath, params: {} };
    if (!path.startsWith(`${routePath}/`)) return { isMatch: false, params: {} };
    // The path is split before it is decoded, so an encoded slash stays inside its part: 'R%2F1'
    // becomes the one id 'R/1'.
    const segments = path
      .slice(routePath.length + 1)
      .split('/')
      .map(decode);
    // Each named part must be there and not empty. Further segments are ignored:
    // 'hotel/booking/R1/x' still gives the reservation id 'R1'.
    return {
      isMatch: names.every((_name, n) => segments[n]),
      params: Object.fromEntries(names.map((name, n) => [name.slice(1), segments[n] ?? ''])),
    };
  },

  /** Dotted names are nested records: "criteria.city=x". */
  parseQuery(link: string): HotelQuery {
    // The query begins after the last question mark, and a link without one gives an empty record.
    // The parser keeps indexed lists such as agesChildren[0]=4 as arrays only up to its limit.
    const query = link.includes('?') ? link.slice(link.lastIndexOf('?') + 1) : '';
    return parse(query, { allowDots: true, arrayLimit: 30 });
  },
};
