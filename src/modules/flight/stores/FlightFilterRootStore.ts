/*
 * Keeps read-only references to the app's root store and the result store.
 */
import type { RootStore } from '@/app/RootStore';
import type { FlightSearchResultStore } from './FlightSearchResultStore';

export class FlightFilterRootStore {
  constructor(
    readonly rootStore: RootStore,
    readonly store: FlightSearchResultStore,
  ) {}
}
