/*
 * Keeps the chosen place of the hotel search, the suggested contents and the places chosen before.
 * setupContentData loads the contents and starts the history load beside them, while
 * setupSearchData sets the place first and stores it afterwards. The history methods pass the
 * manager's promise to show, which swaps in the list that comes back.
 */
import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { Questions } from '@/core/state/Questions';
import { HotelAPIManager } from '../../api/HotelAPIManager';
import { HistoryHotelManager } from '../../managers/HistoryHotelManager';
import type { HotelPlace } from '../../models/search/HotelPlace';
import type { SuggestContent } from '../../models/search/SuggestContent';

/** The place of the hotel search, and what it can be chosen from. What cannot be loaded stays as it was. */
export class SearchUIStore {
  contents: readonly SuggestContent[] = [];
  /** The place chosen. */
  searchData?: HotelPlace = undefined;
  searchDataHistory: readonly HotelPlace[] = [];
  private readonly questions = new Questions();

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable<this, 'questions'>(this, {
      rootStore: false,
      questions: false,
      contents: observableRef,
      searchData: observableRef,
      searchDataHistory: observableRef,
    });
  }

  async setupContentData(): Promise<void> {
    // Taken before the request goes out, so that an answer which no longer counts is dropped when
    // it arrives.
    const counts = this.questions.ask();
    // Runs on its own: neither the contents nor the returned promise wait for the history.
    void this.setupSearchHistory();
    const contents = await HotelAPIManager.fetchContent().catch(() => undefined);
    if (contents && counts()) runInAction(() => (this.contents = contents));
  }

  /** Chooses a place at once, and remembers it. */
  setupSearchData(place: HotelPlace): Promise<void> {
    this.searchData = place;
    // The place is already set here and stays chosen even when storing it fails.
    return this.storageSearchHistory(place);
  }

  setupSearchHistory(): Promise<void> {
    return this.show(HistoryHotelManager.getHistoryHotel());
  }

  storageSearchHistory(place: HotelPlace): Promise<void> {
    return this.show(HistoryHotelManager.setHistoryHotel(place));
  }

  removeSearchHistory(): Promise<void> {
    return this.show(HistoryHotelManager.removeHistoryHotels());
  }

  removeHistoryHotel(id: HotelPlace['id']): Promise<void> {
    return this.show(HistoryHotelManager.removeHistoryHotel(id));
  }

  private async show(coming: Promise<readonly HotelPlace[]>): Promise<void> {
    // Only a failure gives undefined. An emptied history comes as an array, which is truthy, and
    // replaces the old one.
    const history = await coming.catch(() => undefined);
    if (history) runInAction(() => (this.searchDataHistory = history));
  }
}
