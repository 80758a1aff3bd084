import { makeAutoObservable, observableRef } from 'mobx';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { t } from '@/core/locale/Translations';
import type { Reservation } from '../../models/booking/Reservation';
import type { SearchResult } from '../../models/results/SearchResult';
import { FareRulesUIStore } from './FareRulesUIStore';
import type { FlightDetailStore } from './FlightDetailStore';
import { PriceDetailUIStore } from './PriceDetailUIStore';
import { TripDetailUIStore } from './TripDetailUIStore';

/** The flight detail: an offer that can still be bought, or a journey of a reservation. */
export class FlightDetailUIStore {
  /** The offer belongs to a reservation: its prices are shown, and nothing is sold. */
  viewOnly = false;
  /** The journey of that reservation. */
  journeyIndex = 0;
  isOpen = false;
  /** What `showOffer` was called with last. */
  shown?: Parameters<FlightDetailUIStore['showOffer']> = undefined;
  visible = false;
  onSelect: (offer: SearchResult) => void = () => {};
  readonly tripDetailUIStore: TripDetailUIStore;
  readonly priceDetailUIStore: PriceDetailUIStore;
  readonly fareRulesUIStore: FareRulesUIStore;

  constructor(readonly store: FlightDetailStore) {
    this.tripDetailUIStore = new TripDetailUIStore(store.tripDetailStore);
    this.priceDetailUIStore = new PriceDetailUIStore(store.priceDetailStore);
    this.fareRulesUIStore = new FareRulesUIStore(this.priceDetailUIStore);
    makeAutoObservable(this, {
      store: false,
      shown: false,
      onSelect: observableRef,
      tripDetailUIStore: false,
      priceDetailUIStore: false,
      fareRulesUIStore: false,
    });
  }

  /**
   * Call it before the detail opens. Without a reservation the offer is priced, which makes one. The offer that was
   * shown last is shown as it was, but for what could not be loaded then.
   */
  showOffer(offer: SearchResult, held?: { reservation: Reservation; journeyIndex: number }): void {
    const { store, tripDetailUIStore, priceDetailUIStore, fareRulesUIStore } = this;
    const isAnother = offer !== store.searchResult;
    this.isOpen = true;
    this.shown = [offer, held];
    this.viewOnly = Boolean(held);
    this.journeyIndex = held?.journeyIndex ?? 0;
    store.searchResult = offer;
    if (isAnother) void tripDetailUIStore.fetchTripDetail(offer.bookingKey);
    else tripDetailUIStore.fetchMissing(offer.bookingKey);
    if (held) {
      store.reservation = held.reservation;
      priceDetailUIStore.init();
    } else if (isAnother || store.priceDetailStore.hasFailed)
      void priceDetailUIStore.fetchQuotation(offer.journeys.map(() => offer.bookingKey));
    if (isAnother) fareRulesUIStore.init();
  }
  /** The detail closes. What it showed is kept. */
  clear(): void {
    this.isOpen = false;
    this.viewOnly = false;
    this.journeyIndex = 0;
  }

  /** The airline's. */
  get color(): string {
    return this.store.airline?.colorCode ?? ColorManager.main1;
  }
  get isLoading(): boolean {
    return !this.store.searchResult;
  }
  get addToCartButtonMetadata(): { visible: boolean; onClick: () => void; text: string; color: string } {
    const { searchResult } = this.store;
    const onClick = () => {
      if (searchResult) this.onSelect(searchResult);
      this.hide();
    };
    const text = t('flight.detail.trip.detail.add.to.cart');
    return { visible: Boolean(searchResult), onClick, text, color: this.color };
  }
  private hide(): void {
    this.visible = false;
  }
}
