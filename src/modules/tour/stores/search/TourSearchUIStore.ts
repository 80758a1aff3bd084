import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { t } from '@/core/locale/Translations';
import { HistoryTourManager } from '../../managers/HistoryTourManager';
import { TourAlertManager } from '../../managers/TourAlertManager';
import {
  type ChosenMonths,
  chosenMonths,
  monthPeriod,
  monthsAhead,
  readMonthPeriod,
  type TourMonthChoice,
} from '../../models/search/TourMonthChoice';
import type { TourPlace } from '../../models/search/TourPlace';

interface CategoryTile {
  readonly id: string;
  readonly title: string;
  readonly img: string;
}

/** The search form: where and when, and the places that were chosen before. */
export class TourSearchUIStore {
  searchWhere?: TourPlace = undefined;
  /** What the place is asked for with. It is fixed at the choice: "all tours" stays so in another language. */
  keyword?: string = undefined;
  /** The months of a link. They stand in for the chosen ones until the traveller chooses or searches again. */
  searchWhen?: string = undefined;
  searchTourType?: CategoryTile = undefined;
  searchMonth?: readonly TourMonthChoice[] = undefined;
  searchMonthGroup: readonly string[] = [];
  subMonthYearTH: readonly string[] = [];
  historyTour: readonly TourPlace[] = [];

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, {
      rootStore: false,
      searchWhere: observableRef,
      searchTourType: observableRef,
      searchMonth: observableRef,
      searchMonthGroup: observableRef,
      subMonthYearTH: observableRef,
      historyTour: observableRef,
    });
  }

  get monthPeriod(): string {
    return this.searchWhen || monthPeriod(this.searchMonth ?? []);
  }

  /** The months that the list is searched for, a link's too. */
  get searchedMonths(): ChosenMonths {
    const { locale } = LocaleManager;
    if (this.searchWhen) return chosenMonths(readMonthPeriod(this.searchWhen, locale), locale);
    return { months: this.searchMonth ?? [], monthGroups: this.searchMonthGroup, subMonthYearTH: this.subMonthYearTH };
  }

  whenInterableText(): string {
    return this.searchMonthGroup.join(', ');
  }

  setSearchWhere(title?: string): void {
    this.setupSearchWhere(title ? { title } : undefined);
  }

  setupSearchWhere(place?: TourPlace): void {
    this.searchWhere = place;
    this.keyword = place?.title === t('tour-all-tour') ? '' : place?.title;
  }

  /** Takes a place and remembers it. */
  choosePlace(place: TourPlace): void {
    this.setupSearchWhere(place);
    void this.addTourHistor(place);
  }

  /** Takes the months of a link, which may be an old one. */
  setSearchWhen(text = ''): void {
    this.searchWhen = monthPeriod(monthsAhead(readMonthPeriod(text, LocaleManager.locale))) || undefined;
  }

  setupSearchTourType(tile: CategoryTile): void {
    this.searchTourType = tile;
  }

  setupSearchMonth({ months, monthGroups, subMonthYearTH }: ChosenMonths): void {
    this.searchWhen = undefined;
    this.searchMonth = months;
    this.searchMonthGroup = monthGroups;
    this.subMonthYearTH = subMonthYearTH;
  }

  getTourHistory(): Promise<void> {
    return this.showHistory(HistoryTourManager.default.getHistoryTour());
  }

  addTourHistor(place: TourPlace): Promise<void> {
    return this.showHistory(HistoryTourManager.default.setHistoryTour(place));
  }

  removeHistoryByName(title: string): Promise<void> {
    return this.showHistory(HistoryTourManager.default.removeByTitle(title));
  }

  removeTourHistor(): Promise<void> {
    return this.showHistory(HistoryTourManager.default.removeHistoryTour().then(() => []));
  }

  alertRemoveHistory(): void {
    TourAlertManager.clearHistory();
  }

  /** What is shown stays when the phone's store fails. */
  private async showHistory(stored: Promise<readonly TourPlace[]>): Promise<void> {
    const places = await stored.catch(() => undefined);
    runInAction(() => {
      this.historyTour = places ?? this.historyTour;
    });
  }
}
