import { action, makeObservable, runInAction } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { DateManager } from '@/core/locale/DateManager';
import { Questions } from '@/core/state/Questions';
import { HotelAPIManager } from '../../api/HotelAPIManager';
import { HotelDefaultValueManager } from '../../managers/HotelDefaultValueManager';
import type { HotelPlace } from '../../models/search/HotelPlace';
import { criteriaOf, type HotelSearchCriteria, placeOf } from '../../models/search/HotelSearchCriteria';
import { Search } from '../../models/search/Search';
import { BaseSearch } from './BaseSearch';

/** The search form of the landing page, the list and the map. */
export class HotelMainUIStore extends BaseSearch {
  private readonly questions = new Questions();

  constructor(rootStore: RootStore) {
    super(rootStore);
    makeObservable(this, { sumbitSearch: action, updateBySearch: action, forgetSearch: action, renewDates: action });
  }

  override get isDisabledForm(): boolean {
    return this.status === 'pending' || !this.rootStore.HotelRootStore.SearchUIStore.searchData;
  }

  /** Asks for a search id. The one held stays when that fails. */
  override async sumbitSearch(place?: HotelPlace): Promise<void> {
    const counts = this.questions.ask();
    const criteria = this.autoCompleteToCriteria(place);
    this.status = 'pending';
    const search = await HotelAPIManager.createSearchId(criteria).catch(() => undefined);
    if (!counts()) return;
    runInAction(() => {
      this.status = search ? 'succeeded' : 'failed';
      if (!search) return;
      this.search = search;
      this.searchId = search.searchId;
      void this.rootStore.HotelRootStore.HotelSearchAgainUIStore.setHotelSearchAgainManager(search.searchId, criteria);
    });
  }

  /** A stay that would begin in the past gives way to the usual one, and the searches that are over go. */
  renewDates(): void {
    void this.rootStore.HotelRootStore.HotelSearchAgainUIStore.setupSearchAgain();
    const { start } = this.CalendarInterval;
    if (start && start < DateManager.startOfDay(new Date()))
      this.CalendarInterval = HotelDefaultValueManager.dateCalendar;
  }

  autoCompleteToCriteria(place?: HotelPlace): HotelSearchCriteria {
    return criteriaOf(place, this.formData);
  }

  criteriaToAutoComplete(criteria: HotelSearchCriteria): HotelPlace {
    return placeOf(criteria);
  }

  /** Takes the search over as the service has understood it. */
  updateBySearch(search: Search): void {
    this.searchId = search.searchId;
    this.search = search;
    this.confirmStay(search);
  }

  /** The list has closed; the form keeps its stay. */
  forgetSearch(): void {
    this.questions.drop();
    if (this.status === 'pending') this.status = 'idle';
    this.searchId = '';
    this.search = new Search();
  }
}
