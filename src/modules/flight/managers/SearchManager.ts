/*
 * Keeps two recent lists on the phone, one of searches and one of airports, fetches the places to
 * choose from, and turns a link into a search with its screens. What is read back from the phone
 * passes through a reader first, which for searches also sorts out those of past days. Both place
 * requests go through one helper that either gives the raw list or rejects, and their callers turn
 * its entries into models. The link's path shares the flight stores with the rest of the app, so
 * it empties them before it fills them again.
 */
import { FLIGHT_RECENT_SEARCH, FLIGHT_RECENT_SEARCH_AIRPORT } from '@/core/constants';
import { RecentList } from '@/core/device/RecentList';
import { Datetime } from '@/core/locale/Datetime';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { splitLink } from '@/core/navigation/splitLink';
import { APIManager } from '@/core/network/APIManager';
import type { APIRequest } from '@/core/network/APIRequest';
import { requiredList } from '@/core/network/required';
import { rootStore } from '@/core/rootStore';
import { AirportAPIRequest, GetFlightAirportSuggestAPIRequest } from '../api/placeRequests';
import { AirportSuggest } from '../models/search/AirportSuggest';
import { DeeplinkSearchQuery } from '../models/search/DeeplinkSearchQuery';
import { SearchCriteria } from '../models/search/SearchCriteria';
import { readPlace, readStoredPlace, type SearchPlace } from '../models/search/SearchPlace';
import { JourneyDirectionEnum } from '../models/trip/JourneyDirectionEnum';
import { Flight } from '../routes';
import { departureList } from './departureList';

/** Searches whose day has passed are forgotten; a day alone compares as text. */
function readSearch(stored: unknown): SearchCriteria | undefined {
  const search = SearchCriteria.fromStored(stored);
  const today = Datetime.formatToYYYYMMDDString(new Date());
  // A search without a departure date is measured as if it were for today, and so is kept. If
  // today is "2026-03-05", a search for that day stays and one for "2026-03-04" gives undefined.
  // Both texts need the same year-month-day layout for this to hold.
  return search && (search.departureDate || today) >= today ? search : undefined;
}

const searches = new RecentList(FLIGHT_RECENT_SEARCH, readSearch, 10);
const places = new RecentList(FLIGHT_RECENT_SEARCH_AIRPORT, readStoredPlace, 5);

const hasSameCode = (a: SearchPlace, b: SearchPlace) => a.code === b.code;

/**
 * The key alone decides: adding and removing both use this test, so they agree on which searches
 * are the same.
 */
const isSameSearch = (a: SearchCriteria, b: SearchCriteria) => a.key === b.key;

async function askForList(request: APIRequest, path: string): Promise<readonly unknown[]> {
  const reply = await APIManager.fetch(request);
  // Rejects with an empty array, not an Error, so whoever catches it finds no message to show.
  if (!reply.success) throw [];
  return requiredList(reply, path);
}

/** Where flights can go, what was searched for before, and the searches that links ask for. */
export const SearchManager = {
  /** Gives `otherwise` when the phone's store cannot be read. */
  getRecentSearch: (otherwise: readonly SearchCriteria[] = []) => searches.get().catch(() => otherwise),
  addRecentSearch: (criteria: SearchCriteria) => searches.add(criteria, isSameSearch),
  // The index counts in the list that the caller shows, not in the stored one, so the search is
  // looked up here and then removed by its key. An index outside the list returns that same list
  // and leaves the store alone.
  async removeRecentSearch(list: readonly SearchCriteria[], index: number): Promise<readonly SearchCriteria[]> {
    const gone = list[index];
    return gone ? searches.remove((search) => isSameSearch(search, gone)) : list;
  },
  removeAllRecentSearch: () => searches.clear(),

  getRecentSearchAirport: () => places.get(),
  addRecentSearchAirport: (place: SearchPlace) => places.add(place, hasSameCode),

  /** The suggested places by their `AirportSuggestEnum` group. */
  async fetchSuggestion(): Promise<ReadonlyMap<string, readonly AirportSuggest[]>> {
    const places = await askForList(new GetFlightAirportSuggestAPIRequest(), 'data');
    const groups = new Map<string, readonly AirportSuggest[]>();
    // Places keep the order of the reply within their group, and groups stand in the order in
    // which their type first appears: types A, B, A give A two places and then B one.
    for (const place of places.map((entry) => new AirportSuggest(entry)))
      groups.set(place.type, [...(groups.get(place.type) ?? []), place]);
    return groups;
  },

  async searchAirports(keyword: string): Promise<readonly SearchPlace[]> {
    if (!keyword) return [];
    const places = await askForList(new AirportAPIRequest(keyword), 'data.data_list');
    // An entry that gives no place becomes an empty list, which flatMap drops, so the result can
    // be shorter than the reply.
    return places.flatMap((entry) => readPlace(entry) ?? []);
  },

  /**
   * Starts the search that a link such as "search?from=BKK&to=CNX..." asks for. Without a search that the form accepts,
   * the form itself is shown. The flights held and found before are dropped in any case.
   */
  deeplinkSearch(link = ''): void {
    const { CartStore, FlightFilterUIStore, FlightSearchResultUIStore, FlightSearchUIStore } =
      rootStore().FlightRootStore;
    // Clearing comes before the query is read into the stores; done later, it could wipe what the
    // new search has put there.
    CartStore.clearModal();
    CartStore.clean();
    FlightSearchResultUIStore.clear(JourneyDirectionEnum.RETURN);
    FlightSearchResultUIStore.clear(JourneyDirectionEnum.DEPARTURE);
    FlightFilterUIStore.clearAllFilter();

    const query = new DeeplinkSearchQuery(splitLink(link).queryParams);
    // An invalid query never reaches the form's store, and a valid one can still be turned down by
    // it.
    const isAccepted = query.isValid && FlightSearchUIStore.initBySearchQuery(query);
    if (isAccepted) FlightSearchUIStore.onSearch();
    const list = { name: Flight.FlightSearchResult, params: departureList() };
    // Index 1 puts the result list in front with the search form beneath it, so that going back
    // leads to the form.
    const results = { index: 1, routes: [{ name: Flight.FlightSearch }, list] };
    DeeplinkManager.navigation.reset(1, [
      { name: MainStack.Home },
      { name: MainStack.FlightStack, ...(isAccepted && { state: results }) },
    ]);
  },
};
