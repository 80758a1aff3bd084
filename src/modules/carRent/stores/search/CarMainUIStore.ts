import { makeAutoObservable, observableRef } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { DateManager } from '@/core/locale/DateManager';
import { t } from '@/core/locale/Translations';
import { CarAPIManager } from '../../api/CarAPIManager';
import type { CarAutoCompleteModels } from '../../models/search/CarAutoCompleteModels';
import type { CarSearchCriteria } from '../../models/search/CarSearchCriteria';
import type { PromotionResponse } from '../../models/search/PromotionResponse';

/** The form as it stood when its button was pressed. */
interface Searched {
  readonly start: Date;
  readonly end: Date;
  readonly pickUp: CarAutoCompleteModels;
  readonly drop: CarAutoCompleteModels;
  readonly dropOff: boolean;
}

const QUARTER_HOUR = 15 * 60_000;

const inDays = (days: number) =>
  DateManager.setTimeOver(new Date(DateManager.addDays(new Date(), days).getTime() + QUARTER_HOUR));

/** The search form, and the search that it started last. */
export class CarMainUIStore {
  /** The car is returned at another place. */
  dropOff = false;
  carPromotionData?: readonly PromotionResponse[] = undefined;
  /** The calendar writes into it. */
  CalendarInterval: { start?: Date; end?: Date } = {};
  searchData?: CarSearchCriteria = undefined;
  /** What every screen after the form shows: the form can be changed again without searching. */
  searched?: Searched = undefined;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, {
      rootStore: false,
      carPromotionData: observableRef,
      searchData: observableRef,
      searched: observableRef,
    });
  }

  async initMainUI(): Promise<void> {
    this.CalendarInterval = { start: inDays(1), end: inDays(2) };
    this.carPromotionData = await CarAPIManager.getPromotion().catch(() => this.carPromotionData);
  }

  /** A pick-up that has passed gives way to the usual dates. */
  renewDates(): void {
    const { start } = this.CalendarInterval;
    if (start && start < new Date()) Object.assign(this.CalendarInterval, { start: inDays(1), end: inDays(2) });
  }

  checkDisable(): boolean {
    const { searchDataPick, searchDataDrop } = this.rootStore.CarRootStore.CarSearchUIStore;
    return !searchDataPick || (this.dropOff && !searchDataDrop);
  }

  /** Makes the form the search that the list answers, with the chosen car types as its only filter. */
  setSerachData(): void {
    const { CarSearchUIStore, CarFilterStore, CarListUIStore } = this.rootStore.CarRootStore;
    const { start, end } = this.CalendarInterval;
    const pickUp = CarSearchUIStore.searchDataPick;
    const drop = this.dropOff ? CarSearchUIStore.searchDataDrop : pickUp;
    if (!start || !end || !pickUp || !drop) return;
    CarListUIStore.firstTime = true;
    CarSearchUIStore.searchDataDrop = drop;
    this.searched = { start, end, pickUp, drop, dropOff: this.dropOff };
    this.searchData = {
      pickupDate: DateManager.fullDateShortTimeFormat(start),
      dropoffDate: DateManager.fullDateShortTimeFormat(end),
      pickupLocation: pickUp.key,
      dropoffLocation: drop.key,
    };
    CarFilterStore.clearStore(CarFilterStore.returnStrCarCategory());
  }

  /** The dates in the form. */
  get carDate() {
    const { start, end } = this.CalendarInterval;
    return {
      start: DateManager.fullDateFormat(start, this.locale),
      end: DateManager.fullDateFormat(end, this.locale),
      timeStart: DateManager.getTimeFormat(start),
      timeEnd: DateManager.getTimeFormat(end),
    };
  }

  /** The weekdays in the form. */
  get dateDayLabel() {
    const label = (date?: Date) =>
      DateManager.dayFormat(date, this.locale).toUpperCase() || t('calendar.select.tag.default');
    return { start: label(this.CalendarInterval.start), end: label(this.CalendarInterval.end) };
  }

  /** The dates and times that were searched for. */
  get carDateFull() {
    const text = (date?: Date) => DateManager.fullDateWithTimeFormat(date, this.locale);
    return { start: text(this.searched?.start), end: text(this.searched?.end) };
  }

  /** The dates and times that were searched for, with a short year. */
  get fullTimeCar() {
    const text = (date?: Date) =>
      `${DateManager.fullDateShortYearFormat(date, this.locale)} ${DateManager.getTimeFormat(date)}`.trim();
    return { startTime: text(this.searched?.start), endTime: text(this.searched?.end) };
  }

  private get locale(): string {
    return this.rootStore.locale.locale;
  }
}
