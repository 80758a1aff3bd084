import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { HistoryActivitiesManager } from '../../managers/HistoryActivitiesManager';
import type { Coordinates } from '../../models/ActivityPlaces';
import { CURRENT_LOCATION, ModelAutoComplete } from '../../models/ModelAutoComplete';
import type { Subject } from '../../models/searchCriteria';
import type { ActivitiesRootStore } from '../ActivitiesRootStore';

const history = HistoryActivitiesManager.default;

/** What the traveller looks for, and looked for lately. */
export class ActivitiesSearchStore {
  interesting = new ModelAutoComplete();
  /** Only for a search around the phone. */
  latitude: number | null = null;
  longitude: number | null = null;
  searchHistory: readonly ModelAutoComplete[] = [];
  /** The day of the last search, "yyyy-MM-dd". */
  when = '';

  constructor(readonly activitiesRootStore: ActivitiesRootStore) {
    makeAutoObservable(this, { activitiesRootStore: false, interesting: observableRef, searchHistory: observableRef });
  }

  /** A search around the phone is carried by its position: its title is no keyword. */
  get subject(): Subject {
    const { interesting, when, latitude, longitude } = this;
    return { keyword: interesting.type === CURRENT_LOCATION ? '' : interesting.keyword, when, latitude, longitude };
  }

  getInterest(): ModelAutoComplete {
    return this.interesting;
  }
  setInterest(interest: ModelAutoComplete): void {
    this.interesting = interest;
  }
  setWhen(day: string): void {
    this.when = day;
  }
  resetCurrentLocation(): void {
    this.latitude = null;
    this.longitude = null;
  }

  /** A choice on the search screen. */
  choose(interest: ModelAutoComplete): void {
    this.setInterest(interest);
    void this.addHistor(interest);
    this.resetCurrentLocation();
  }
  chooseCurrentLocation(title: string, { latitude, longitude }: Coordinates): void {
    this.setInterest(new ModelAutoComplete({ type: CURRENT_LOCATION, title }));
    this.latitude = latitude;
    this.longitude = longitude;
  }

  getHistory(): Promise<void> {
    return this.show(history.getHistory());
  }
  addHistor(interest: ModelAutoComplete): Promise<void> {
    return this.show(history.setHistory(interest));
  }
  removeHistoryByName(title: string): Promise<void> {
    return this.show(history.removeByTitle(title));
  }
  removeHistor(): Promise<void> {
    return this.show(history.removeHistory().then(() => []));
  }

  /** When the phone's store fails, the list stays as it was. */
  private async show(stored: Promise<readonly ModelAutoComplete[]>): Promise<void> {
    const list = await stored.catch(() => undefined);
    runInAction(() => {
      if (list) this.searchHistory = list;
    });
  }
}
