/*
 * Builds the stores of the flight product in one constructor and links them to each other. A store
 * is given the app's root, this root or stores made just before it, so the order of construction
 * follows the dependencies. The lookup lists of the booking forms are not loaded here: that waits
 * until somebody calls fetchMasterData.
 */
import type { RootStore } from '@/app/RootStore';
import { NationalityManager } from '@/core/lookups/NationalityManager';
import { PhoneCodeCountryManager } from '@/core/lookups/PhoneCodeCountryManager';
import { CountryCodeManager } from '@/modules/checkout/managers/CountryCodeManager';
import { MileageManager } from '@/modules/checkout/managers/MileageManager';
import { PassengerManager } from '@/modules/checkout/managers/PassengerManager';
import { AddonUIStore } from '../addons/stores/AddonUIStore';
import { BookingInformationStore } from './booking/BookingInformationStore';
import { CartStore } from './booking/CartStore';
import { ReservationConfirmStore } from './booking/ReservationConfirmStore';
import { ReservationConfirmUIStore } from './booking/ReservationConfirmUIStore';
import { FlightDetailStore } from './detail/FlightDetailStore';
import { FlightDetailUIStore } from './detail/FlightDetailUIStore';
import { FlightFilterRootStore } from './results/FlightFilterRootStore';
import { FlightFilterStore } from './results/FlightFilterStore';
import { FlightFilterUIStore } from './results/FlightFilterUIStore';
import { FlightSearchResultStore } from './results/FlightSearchResultStore';
import { FlightSearchResultUIStore } from './results/FlightSearchResultUIStore';
import { RetrieveBookingStore } from './retrieve/RetrieveBookingStore';
import { RetrieveBookingUIStore } from './retrieve/RetrieveBookingUIStore';
import { FlightSearchAirportUIStore } from './search/FlightSearchAirportUIStore';
import { FlightSearchUIStore } from './search/FlightSearchUIStore';
import { FlightSelectTravelerUIStore } from './search/FlightSelectTravelerUIStore';

/**
 * Everything the flight product remembers during a run: the search form, the offers found, the cart and the booking.
 * While these stores are made, `rootStore.FlightRootStore` does not exist yet: read it when it is needed.
 */
export class FlightRootStore {
  readonly FlightSearchUIStore: FlightSearchUIStore;
  /**
   * One cart for the whole product: the confirmation store and the add-on store are given this
   * same instance.
   */
  readonly CartStore: CartStore;
  readonly FlightSearchAirportUIStore: FlightSearchAirportUIStore;
  readonly FlightSelectTravelerUIStore: FlightSelectTravelerUIStore;
  readonly FlightSearchResultStore: FlightSearchResultStore;
  readonly FlightSearchResultUIStore: FlightSearchResultUIStore;
  readonly FlightFilterRootStore: FlightFilterRootStore;
  readonly FlightFilterStore: FlightFilterStore;
  readonly FlightFilterUIStore: FlightFilterUIStore;
  readonly FlightDetailStore: FlightDetailStore;
  readonly FlightDetailUIStore: FlightDetailUIStore;
  readonly BookingInformationStore: BookingInformationStore;
  readonly ReservationConfirmStore: ReservationConfirmStore;
  readonly ReservationConfirmUIStore: ReservationConfirmUIStore;
  readonly AddonUIStore: AddonUIStore;
  readonly RetrieveBookingStore: RetrieveBookingStore;
  readonly RetrieveBookingUIStore: RetrieveBookingUIStore;

  /**
   * The order of these lines matters. An argument such as this.CartStore is read at the moment of
   * the call, so a store has to be made after those it is given.
   */
  constructor(readonly rootStore: RootStore) {
    this.FlightSearchUIStore = new FlightSearchUIStore(rootStore);
    this.CartStore = new CartStore(rootStore);
    this.FlightSearchAirportUIStore = new FlightSearchAirportUIStore(rootStore);
    this.FlightSelectTravelerUIStore = new FlightSelectTravelerUIStore(rootStore);
    // Receives this root while it is still being filled. At this point the four stores above exist
    // and the later ones, such as FlightDetailStore, are still undefined, so a constructor that
    // gets `this` may keep the reference but must not read the later stores from it yet.
    this.FlightSearchResultStore = new FlightSearchResultStore(this);
    this.FlightSearchResultUIStore = new FlightSearchResultUIStore(rootStore, this.FlightSearchResultStore);
    // The filters are built as a chain: their root is given the result list, the filter store is
    // given that root, and the filter UI store is given both.
    this.FlightFilterRootStore = new FlightFilterRootStore(rootStore, this.FlightSearchResultUIStore);
    this.FlightFilterStore = new FlightFilterStore(this.FlightFilterRootStore);
    this.FlightFilterUIStore = new FlightFilterUIStore(this.FlightFilterRootStore, this.FlightFilterStore);
    this.FlightDetailStore = new FlightDetailStore(this);
    this.FlightDetailUIStore = new FlightDetailUIStore(this.FlightDetailStore);
    this.BookingInformationStore = new BookingInformationStore(this);
    // Needs the cart as well as this root, and so do the add-ons two lines below.
    this.ReservationConfirmStore = new ReservationConfirmStore(this, this.CartStore);
    this.ReservationConfirmUIStore = new ReservationConfirmUIStore(this.ReservationConfirmStore);
    this.AddonUIStore = new AddonUIStore(this, this.CartStore);
    this.RetrieveBookingStore = new RetrieveBookingStore(rootStore);
    this.RetrieveBookingUIStore = new RetrieveBookingUIStore(this.RetrieveBookingStore);
  }

  /** What the booking forms offer. Each list is fetched once for each language; fails with the first that fails. */
  async fetchMasterData(): Promise<void> {
    // The order of the lists has no meaning, as they are all started together. A list added here
    // needs an init method that can be called more than once.
    const lists = [
      NationalityManager,
      CountryCodeManager,
      PassengerManager,
      PhoneCodeCountryManager,
      MileageManager,
    ] as const;
    // All five start at once and the call ends when the last is done. If one fails, the promise
    // rejects at once, but the other four run on and may still load. A later call runs init on all
    // five again, including those that succeeded.
    await Promise.all(lists.map((list) => list.init()));
  }
}
