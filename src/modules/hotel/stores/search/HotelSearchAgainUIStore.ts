/*
 * Mirrors the stored list of past hotel searches for the screens, and makes one of them current
 * again. Each list method hands a promise from the storage manager to show, which puts the
 * returned list in the place of the old one. searchAgain gets an id first, then clears the hotel
 * list, refills the form and the chosen place, and last writes the search back to the history.
 */
import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { OneAtATime } from '@/core/state/OneAtATime';
import { HotelSearchAgainManager, type SearchAgainRecord } from '../../managers/HotelSearchAgainManager';
import type { HotelSearchCriteria } from '../../models/search/HotelSearchCriteria';

/** The searches that can be run again, newest first. When the phone's store fails, the list stays as it was. */
export class HotelSearchAgainUIStore {
  searchAgainHistory: readonly SearchAgainRecord[] = [];
  private readonly starting = new OneAtATime();

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable<this, 'starting'>(this, {
      rootStore: false,
      starting: false,
      searchAgainHistory: observableRef,
    });
  }

  setupSearchAgain(): Promise<void> {
    return this.show(HotelSearchAgainManager.getHotelSearchAgain());
  }

  setHotelSearchAgainManager(searchId: string, criteria: HotelSearchCriteria): Promise<void> {
    return this.show(HotelSearchAgainManager.setHotelSearchAgainManager(searchId, criteria));
  }

  removeHistorySearchHotel(searchId: string): Promise<void> {
    return this.show(HotelSearchAgainManager.removeHistorySearchHotel(searchId));
  }

  removeHistorySearchHotelAll(): Promise<void> {
    return this.show(HotelSearchAgainManager.removeHistorySearchHotelAll());
  }

  /** Makes a stored search the current one, and gives the id to open the list with; nothing when there is none. */
  searchAgain(record: SearchAgainRecord): Promise<string | undefined> {
    return this.starting.run(async () => {
      // Nothing is touched before an id has come, so a failed request leaves the form and the
      // hotel list as they were.
      const searchId = await HotelSearchAgainManager.getSearchId(record).catch(() => undefined);
      if (!searchId) return undefined;
      const { HotelListStore, HotelMainUIStore: form, SearchUIStore } = this.rootStore.HotelRootStore;
      HotelListStore.clean();
      // This goes before setStay: it empties the old search and calls off a submit that is still
      // pending.
      form.forgetSearch();
      form.setStay(record);
      form.setStoreNumber();
      void SearchUIStore.setupSearchData(form.criteriaToAutoComplete(record));
      // Not awaited, so the caller can open the list at once. show catches a rejection, so none is
      // left unhandled.
      void this.setHotelSearchAgainManager(searchId, record);
      return searchId;
    });
  }

  /**
   * A failure turns into undefined and changes nothing. An empty array is truthy, so it does clear
   * the list.
   */
  private async show(coming: Promise<readonly SearchAgainRecord[]>): Promise<void> {
    const records = await coming.catch(() => undefined);
    if (records) runInAction(() => (this.searchAgainHistory = records));
  }
}
