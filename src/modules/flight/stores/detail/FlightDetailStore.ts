import { makeAutoObservable, observableRef } from 'mobx';
import type { Reservation } from '../../models/booking/Reservation';
import type { SearchResult } from '../../models/results/SearchResult';
import type { Airline } from '../../models/trip/Airline';
import type { FlightRootStore } from '../FlightRootStore';
import { PriceDetailStore } from './PriceDetailStore';
import { TripDetailStore } from './TripDetailStore';

/** The offer that the flight detail shows. `showOffer` of `FlightDetailUIStore` sets it. */
export class FlightDetailStore {
  searchResult?: SearchResult = undefined;
  /** The one that the offer belongs to, or else the one that its quotation made. */
  reservation?: Reservation = undefined;
  readonly tripDetailStore = new TripDetailStore();
  readonly priceDetailStore = new PriceDetailStore(this);

  constructor(readonly rootStore: FlightRootStore) {
    makeAutoObservable(this, {
      rootStore: false,
      tripDetailStore: false,
      priceDetailStore: false,
      searchResult: observableRef,
      reservation: observableRef,
    });
  }

  /** The airline of the offer's first flight. */
  get airline(): Airline | undefined {
    return this.searchResult?.airline;
  }
}
