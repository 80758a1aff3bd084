import { makeAutoObservable, observableRef } from 'mobx';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { DateManager } from '@/core/locale/DateManager';
import { readDate } from '@/core/locale/readDate';
import { t } from '@/core/locale/Translations';
import type { ActivitiesRootStore } from '../ActivitiesRootStore';

const daysAhead = (key: string) => DateManager.addDays(new Date(), ConfigurationManager.getDays(key) ?? 0);
const usualStart = () => daysAhead('activities.search.default.date.from.now');
const linkStart = () => daysAhead('activities.deeplink.default.date.from.now');

/** The day that the traveller has in mind, and the state of the main screen's header. */
export class MainStore {
  interval: { readonly start: Date; readonly end?: Date } = { start: usualStart() };
  fixedHeaderVisibility = true;

  constructor(readonly activitiesRootStore: ActivitiesRootStore) {
    makeAutoObservable(this, { activitiesRootStore: false, interval: observableRef });
  }

  setFixedHeaderVisibility(visible: boolean): void {
    this.fixedHeaderVisibility = visible;
  }

  setStart(start: Date): void {
    this.interval = { ...this.interval, start };
  }
  resetInterval(): void {
    this.interval = { start: usualStart() };
  }
  /** The date of a link to the list; one that cannot be read changes nothing. */
  takeSearchDate(text: string | undefined): void {
    const date = readDate(text) ?? linkStart();
    if (DateManager.isValid(date)) this.setStart(date);
  }
  /** The date of a link to an activity, which cannot lie in the past. */
  takeDetailDate(text: string | undefined): void {
    const [date, now] = [readDate(text), new Date()];
    if (!date) return;
    if (!DateManager.isValid(date)) this.setStart(linkStart());
    else this.setStart(DateManager.isBefore(date, now) ? now : date);
  }

  intervalDisplay(locale: string) {
    const { start, end } = this.interval;
    return { start: DateManager.fullDateFormat(start, locale), end: DateManager.fullDateFormat(end, locale) };
  }
  dateDayLabel(locale: string) {
    const label = (date?: Date) => DateManager.dayFormat(date, locale) || t('calendar.select.tag.default');
    return { start: label(this.interval.start), end: label(this.interval.end) };
  }
}
