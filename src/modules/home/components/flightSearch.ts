import type { RootStore } from '@/app/RootStore';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { SearchManager } from '@/modules/flight/managers/SearchManager';

type Place = { readonly type?: string };
export type FlightSuggestion = {
  readonly type?: string;
  readonly title?: string;
  readonly subTitle?: string;
  readonly image?: string;
  /** The airport or city; without one there is nothing to fly to. */
  readonly data?: Place;
};

// The members of the flight search that are used here. It may not have them all yet.
type Suggestions = {
  deeplinkSearch: unknown;
  fetchSuggestion?(): Promise<ReadonlyMap<string, readonly FlightSuggestion[]>>;
};
type FlightStores = {
  FlightSearchUIStore: { init: unknown; to?: Place; toPreferCity?: boolean };
  FlightSearchAirportUIStore?: { addRecentAirport(place: Place): Promise<void> };
};

/** Places to fly to: those in the country first. */
export async function fetchPlaces(): Promise<readonly FlightSuggestion[]> {
  const manager: Suggestions = SearchManager;
  const groups = await manager.fetchSuggestion?.();
  return ['domestic', 'inter'].flatMap((group) => groups?.get(group) ?? []);
}

/** Opens the flight search with the place as its destination. */
export function flyTo(place: Place, { FlightRootStore }: RootStore): void {
  const { FlightSearchUIStore, FlightSearchAirportUIStore }: FlightStores = FlightRootStore;
  FlightSearchUIStore.to = place;
  FlightSearchUIStore.toPreferCity = place.type === 'city';
  void FlightSearchAirportUIStore?.addRecentAirport(place);
  DeeplinkManager.navigation.navigate(MainStack.FlightStack);
}
