import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { session } from '@/core/session';
import { SearchManager } from '../../managers/SearchManager';
import { type AirportSuggest, AirportSuggestEnum } from '../../models/search/AirportSuggest';
import type { SearchPlace } from '../../models/search/SearchPlace';

/** What the screen offers on which a place is chosen. What could not be had stays as it was. */
export class FlightSearchAirportUIStore {
  keyword = '';
  /** The places found; those of the last keyword until there is an answer for the present one. */
  airports: readonly SearchPlace[] = [];
  loadingSearch = false;
  /** The search for the present keyword has ended. */
  private isSearched = false;
  /** The search for the present keyword has ended without an answer. */
  hasFailed = false;
  recentAirports: readonly SearchPlace[] = [];
  suggestionsDomestic: readonly AirportSuggest[] = [];
  suggestionsInter: readonly AirportSuggest[] = [];
  loadingSuggestion = true;
  hasSuggestionFailed = false;
  /** The language of the suggestions. */
  locale = '';

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, {
      rootStore: false,
      airports: observableRef,
      recentAirports: observableRef,
      suggestionsDomestic: observableRef,
      suggestionsInter: observableRef,
    });
  }

  setKeyword(keyword: string): void {
    if (keyword !== this.keyword) this.isSearched = false;
    this.keyword = keyword;
  }
  setAirports(airports: readonly SearchPlace[]): void {
    this.airports = airports;
  }
  clearStore(): void {
    this.keyword = '';
    this.airports = [];
    this.loadingSearch = false;
  }

  async searchAirports(keyword: string): Promise<void> {
    this.loadingSearch = true;
    this.isSearched = false;
    const airports = await SearchManager.searchAirports(keyword).catch(() => undefined);
    if (keyword !== this.keyword) return; // a newer one is on its way, or none is wanted any more
    runInAction(() => {
      if (airports) this.airports = airports;
      this.isSearched = true;
      this.hasFailed = !airports;
      this.loadingSearch = false;
    });
  }
  /** There is nothing to list yet. */
  get isWaiting(): boolean {
    return this.airports.length === 0 && !this.isSearched;
  }

  async getResentAirports(): Promise<void> {
    await this.showRecent(SearchManager.getRecentSearchAirport());
  }
  async addRecentAirport(place: SearchPlace): Promise<void> {
    await this.showRecent(SearchManager.addRecentSearchAirport(place));
  }
  private async showRecent(change: Promise<readonly SearchPlace[]>): Promise<void> {
    const recentAirports = await change.catch(() => this.recentAirports);
    runInAction(() => {
      this.recentAirports = recentAirports;
    });
  }

  /** Once for each language. */
  async getSuggestion(): Promise<void> {
    const { locale } = session; // it may change before the answer comes
    const isHeld = this.suggestionsDomestic.length + this.suggestionsInter.length > 0;
    this.loadingSuggestion = !isHeld || this.locale !== locale;
    if (!this.loadingSuggestion) return;
    this.hasSuggestionFailed = false;
    const groups = await SearchManager.fetchSuggestion().catch(() => undefined);
    runInAction(() => {
      this.loadingSuggestion = false;
      this.hasSuggestionFailed = !groups && !isHeld;
      if (!groups) return;
      this.suggestionsDomestic = groups.get(AirportSuggestEnum.domestic) ?? [];
      this.suggestionsInter = groups.get(AirportSuggestEnum.inter) ?? [];
      this.locale = locale;
    });
  }
}
