/*
 * Keeps read-only references to the root store of the filters and the result store.
 */
import type { FlightFilterRootStore } from './FlightFilterRootStore';
import type { FlightSearchResultStore } from './FlightSearchResultStore';

export class FlightFilterStore {
  constructor(
    readonly flightFilterRootStore: FlightFilterRootStore,
    readonly store: FlightSearchResultStore,
  ) {}
}
