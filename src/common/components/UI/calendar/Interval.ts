import { makeAutoObservable, observableRef } from 'mobx';
import { DateManager } from '@/core/locale/DateManager';
import type { CalendarControl } from './CalendarControl';
import { type DateRange, dayNumber } from './days';
import { plusMinutes, type TimeLimits, TimeOffsets } from './TimeOffsets';

type IntervalOptions = {
  /** False for stays: the day after the first is the earliest end. */
  canBeSameDay?: boolean;
  /** A time is chosen with each date. */
  isDiffTime?: boolean;
  /** The hour that a tapped day gets then. */
  timeDefaultSelect?: number;
};

const isSameDay = (a?: Date, b?: Date) => !!a && !!b && dayNumber(a) === dayNumber(b);
const isToday = (date?: Date) => isSameDay(date, new Date());
const later = (a?: Date, b?: Date) => (a && b && a > b ? a : b);

/** The time of day of `time` on the day of `day`. */
const at = (day: Date, time: Date) =>
  new Date(day.getFullYear(), day.getMonth(), day.getDate(), time.getHours(), time.getMinutes());

/** Some phones' time pickers offer every time of the day. */
function within(time: Date, { min, max }: TimeLimits): Date {
  if (min && time < min && isSameDay(time, min)) return min;
  return max && time > max && isSameDay(time, max) ? max : time;
}

/** The dates that the traveller chooses by tapping days; for a rental car, their times too. */
export class Interval {
  range: DateRange;
  /** The times shown for the range's days. */
  startTime?: Date;
  endTime?: Date;
  offsets = new TimeOffsets();
  /** Set in a time picker since the last tap: they go over to the next day that is tapped. */
  private chosenStart?: Date;
  private chosenEnd?: Date;

  constructor(
    { start, end }: DateRange,
    private readonly control: CalendarControl,
    private readonly options: IntervalOptions = {},
  ) {
    this.range = control.isOneWay ? { start } : { start, end };
    makeAutoObservable<this, 'control' | 'options' | 'chosenStart' | 'chosenEnd'>(
      this,
      {
        range: observableRef,
        startTime: observableRef,
        endTime: observableRef,
        offsets: observableRef,
        control: false,
        options: false,
        chosenStart: false,
        chosenEnd: false,
      },
      { autoBind: true },
    );
    this.startTime = start;
    this.endTime = this.range.end;
    this.catchUp();
  }

  get isComplete(): boolean {
    const { start, end } = this.range;
    return !!start && (this.control.isOneWay || !!end);
  }

  /** What the caller of the calendar gets. */
  get chosen(): DateRange {
    const { start, end } = this.range;
    if (!this.options.isDiffTime) return { start, end };
    return { start: start && at(start, this.startTime ?? start), end: end && at(end, this.endTime ?? end) };
  }

  tap(day: Date): void {
    const { start, end } = this.range;
    if (dayNumber(day) < dayNumber(new Date())) return;
    if (this.control.isOneWay || !start || end || dayNumber(day) < dayNumber(start)) this.startOn(day);
    else this.endOn(day, start);
  }

  dropEnd(): void {
    this.change({ start: this.range.start });
  }

  /** They come from the service after the calendar has opened. */
  setOffsets(offsets: TimeOffsets): void {
    this.offsets = offsets;
    this.change(this.range);
    this.catchUp();
  }

  setStartTime(time: Date): void {
    const limits = this.offsets.startLimits(this.endTime);
    this.startTime = this.chosenStart = within(time, limits);
    // Late in the evening the picker's first time lies on the next day, and limits nothing today.
    if (!isToday(limits.min)) this.catchUp();
  }
  setEndTime(time: Date): void {
    this.endTime = this.chosenEnd = within(time, this.offsets.endLimits(this.startTime));
  }

  private startOn(day: Date): void {
    if (this.isTooLate(day)) {
      this.control.openDialog();
      return;
    }
    const isChange = !!this.range.start;
    this.change({ start: this.withHour(day) });
    if (this.hasTimes && isChange && !this.control.isOpenEndTime) this.control.openStartTime();
  }

  private endOn(day: Date, start: Date): void {
    if (isSameDay(day, start)) {
      if (this.options.canBeSameDay === false) return;
      const firstEnd = plusMinutes(this.startTime ?? start, this.offsets.distance);
      if (this.options.isDiffTime && !isSameDay(firstEnd, start)) return;
    }
    this.change({ start, end: this.withHour(day) });
    if (this.hasTimes && !this.control.isOpenStartTime) this.control.openEndTime();
  }

  private change(range: DateRange): void {
    this.range = range;
    if (!this.options.isDiffTime) return;
    const { start, end } = range;
    if (!end)
      this.startTime = isToday(start) ? this.offsets.firstPickUp() : start && at(start, this.chosenStart ?? start);
    this.endTime = end && at(end, this.chosenEnd ?? end);
    this.keepDistance();
    this.chosenStart = this.chosenEnd = undefined;
  }

  /** Dates from an earlier search, or a longer notice than was known, may have left no time for a pick-up today. */
  private catchUp(): void {
    if (!this.options.isDiffTime || !isToday(this.range.start)) return;
    if (this.isTooLate(this.range.start)) {
      this.change({});
      return;
    }
    this.startTime = later(this.startTime, this.offsets.firstPickUp());
    this.keepDistance();
  }

  private keepDistance(): void {
    const { start, end } = this.range;
    if (!isSameDay(start, end) || !this.startTime) return;
    this.endTime = later(this.endTime, plusMinutes(this.startTime, this.offsets.distance));
    if (isSameDay(this.endTime, end)) return;
    // No time is left for a drop-off on that day.
    this.range = { start };
    this.endTime = undefined;
  }

  private isTooLate(day?: Date): boolean {
    return !!this.options.isDiffTime && isToday(day) && !isToday(this.offsets.firstPickUp());
  }
  private get hasTimes(): boolean {
    return !!this.options.isDiffTime && !this.control.isOneWay;
  }
  private withHour(day: Date): Date {
    return this.options.isDiffTime ? DateManager.set(day, { hours: this.options.timeDefaultSelect ?? 10 }) : day;
  }
}
