import type { FlightFilterRootStore } from './FlightFilterRootStore';
import type { FlightFilterStore } from './FlightFilterStore';

export class FlightFilterUIStore {
  constructor(
    readonly flightFilterRootStore: FlightFilterRootStore,
    readonly store: FlightFilterStore,
  ) {}

  /** Puts the filters and the order of both legs back to their defaults. */
  clearAllFilter(): void {}
}
