/*
 * Holds the two places of the car search form and the lists they are chosen from: suggested
 * cities, suggested airports and past places. Setup starts the history read and the suggestion
 * request side by side, so neither waits for the other. Each history operation passes its promise
 * to one private method that publishes the resulting list, and a failure leaves the old values on
 * show.
 */
import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { CarAPIManager } from '../../api/CarAPIManager';
import { CarAlertManager } from '../../managers/CarAlertManager';
import { HistoryCarManager } from '../../managers/HistoryCarManager';
import type { CarAutoCompleteModels as Place } from '../../models/search/CarAutoCompleteModels';
import type { CarContentSuggest } from '../../models/search/CarContentSuggest';

/** The places of the search form, and what they are chosen from. Nothing in it fails outward. */
export class CarSearchUIStore {
  searchDataPick?: Place = undefined;
  searchDataDrop?: Place = undefined;
  contentsCity: readonly CarContentSuggest[] = [];
  contentsAirposts: readonly CarContentSuggest[] = [];
  historyCar: readonly Place[] = [];
  /** The next place that is chosen is the pick-up place. */
  isPick = false;

  constructor(readonly rootStore: RootStore) {
    // The lists and places are tracked by reference, so they have to be replaced, not changed in
    // place. isPick is not tracked, so a change to it redraws nothing.
    makeAutoObservable(this, {
      rootStore: false,
      searchDataPick: observableRef,
      searchDataDrop: observableRef,
      contentsCity: observableRef,
      contentsAirposts: observableRef,
      historyCar: observableRef,
      isPick: false,
    });
  }

  async setupContentData(): Promise<void> {
    void this.getCarHistory(); // it is on the phone, and of most use when the service is not there
    const suggestions = await CarAPIManager.getCarContentSuggest().catch(() => undefined);
    // A failed request ends here and keeps the suggestions of an earlier call.
    if (!suggestions) return;
    runInAction(() => {
      this.contentsCity = suggestions.filter(({ type }) => type === 'city');
      this.contentsAirposts = suggestions.filter(({ type }) => type === 'airport');
    });
  }

  /**
   * isPick has to be set before this call, as the place itself does not say which end it is for.
   */
  setupSearchData(place: Place): void {
    if (this.isPick) this.searchDataPick = place;
    else this.searchDataDrop = place;
  }

  getCarHistory(): Promise<void> {
    return this.showHistory(HistoryCarManager.getHistoryCar());
  }

  addCarHistor(place: Place): Promise<void> {
    return this.showHistory(HistoryCarManager.setHistoryCar(place));
  }

  removeHistoryHotel(key: string): Promise<void> {
    return this.showHistory(HistoryCarManager.removeHistoryHotel(key));
  }

  alertRemoveHistory(): void {
    CarAlertManager.clearHistory();
  }

  removeCarHistor(): Promise<void> {
    // The list is emptied only after the removal has succeeded.
    return this.showHistory(HistoryCarManager.removeHistoryCar().then(() => []));
  }

  private async showHistory(history: Promise<readonly Place[]>): Promise<void> {
    this.historyCar = await history.catch(() => this.historyCar);
  }
}
