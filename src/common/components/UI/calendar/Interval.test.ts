/*
 * Checks how tapped days, set times and the offsets of the service become a start and an end in
 * `Interval`. The date is pinned, since `Interval` asks the clock for today and for the first
 * pick-up. Plain cases tap days and read `chosen`; those for cars go through `rent`, which also
 * returns the control, so that opened pickers and the dialog can be checked.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { CalendarControl } from './CalendarControl';
import { Interval } from './Interval';
import { TimeOffsets } from './TimeOffsets';

/**
 * Only `Date` is faked; real timers go on running. The string names no zone and is read as local
 * time, like the dates of `day`, so both agree on which day is today.
 */
const clock = (time: string) => vi.useFakeTimers({ now: new Date(`2025-03-05T${time}`), toFake: ['Date'] });
beforeEach(() => {
  clock('11:00');
});

const day = (date: number) => new Date(2025, 2, date);
const shown = (date?: Date) =>
  date && `${date.getDate()} ${String(date.getHours()).padStart(2, '0')}:${String(date.getMinutes()).padStart(2, '0')}`;

// Each row has the options, the tapped days and the days expected as the two ends. In the last one
// 4 is ignored, 5 becomes the start, and 3 does not replace it.
test.each([
  ['two days are the two ends', {}, [10, 12], [10, 12]],
  ['a third begins anew', {}, [10, 12, 15], [15, undefined]],
  ['a day before the start is the new start', {}, [10, 8], [8, undefined]],
  ['both ends on one day', {}, [10, 10], [10, 10]],
  ['a stay ends a day later at the earliest', { canBeSameDay: false }, [10, 10], [10, undefined]],
  ['and goes on from there', { canBeSameDay: false }, [10, 10, 12], [10, 12]],
  ['the past cannot be chosen', {}, [4, 5, 3], [5, undefined]],
])('%s', (_name, options, taps, expected) => {
  const interval = new Interval({}, new CalendarControl(), options);
  for (const date of taps) interval.tap(day(date));
  const { start, end } = interval.chosen;
  expect([start?.getDate(), end?.getDate()]).toEqual(expected);
  expect(interval.isComplete).toBe(!!end);
});

test('one date is a whole choice when one is asked for', () => {
  const control = new CalendarControl(true);
  const interval = new Interval({ start: day(7), end: day(9) }, control);
  expect(interval.chosen).toEqual({ start: day(7), end: undefined });
  interval.tap(day(12));
  interval.tap(day(13));
  expect([interval.isComplete, interval.chosen.start]).toEqual([true, day(13)]);
  control.toggleWay();
  expect(interval.isComplete).toBe(false);
});

/** Taps days in a search for cars; gives the times shown and what is open afterwards. */
function rent(taps: number[], first = {}) {
  const control = new CalendarControl();
  const interval = new Interval(first, control, { isDiffTime: true });
  for (const date of taps) interval.tap(day(date));
  return { interval, control, times: () => [shown(interval.startTime), shown(interval.endTime)] };
}

// The first pick-up is two hours after the next step of five minutes: 11:00 gives 11:05, then
// 13:05. Another day begins at 10:00, and an end on the same day lies 30 minutes after the start.
test.each([
  ['11:00', [5], ['5 13:05', undefined]],
  ['11:58', [5], ['5 14:00', undefined]],
  ['11:00', [6], ['6 10:00', undefined]],
  ['11:00', [6, 6], ['6 10:00', '6 10:30']],
  ['14:02', [5, 5], ['5 16:05', '5 16:35']],
  ['14:02', [5, 7], ['5 16:05', '7 10:00']],
])('at %s, the times proposed for %j', (time, taps, expected) => {
  clock(time);
  expect(rent(taps).times()).toEqual(expected);
});

test.each([
  ['21:50', false],
  ['21:57', true], // the next step is 22:00, and two hours later it is tomorrow
  ['22:30', true],
])('at %s, is today too late for a pick-up? %s', (time, isTooLate) => {
  clock(time);
  // Day 7 comes first, so that a refused tap on 5 can be seen to leave the earlier start in place.
  const { interval, control } = rent([7, 5]);
  expect([control.isOpenDialog, interval.range.start?.getDate()]).toEqual([isTooLate, isTooLate ? 7 : 5]);
  const reopened = rent([], { start: day(5), end: day(6) });
  expect(reopened.interval.isComplete).toBe(!isTooLate);
});

test('dates of an earlier search are moved on to times that are still possible', () => {
  const start = new Date(2025, 2, 5, 8);
  expect(rent([], { start, end: new Date(2025, 2, 5, 9) }).times()).toEqual(['5 13:05', '5 13:35']);
});

test('a rental cannot end on a day that is over before the shortest rental is', () => {
  const { interval } = rent([7]);
  interval.setStartTime(new Date(2025, 2, 7, 23, 45));
  // 23:45 plus 30 minutes is 0:15 on day 8, so day 7 cannot hold the end and this tap changes
  // nothing.
  interval.tap(day(7));
  expect(interval.range.end).toBeUndefined();
  interval.tap(day(8));
  expect(interval.chosen).toEqual({ start: new Date(2025, 2, 7, 23, 45), end: new Date(2025, 2, 8, 10) });
});

test('a time that was set goes over to the next day tapped, and no further', () => {
  const { interval, times } = rent([7]);
  interval.setStartTime(new Date(2025, 2, 7, 16, 30));
  interval.tap(day(6));
  expect(times()).toEqual(['6 16:30', undefined]);
  // Day 5 is today and gets the first pick-up whatever was set before; the tap on 4 is ignored.
  interval.tap(day(5));
  interval.tap(day(4));
  expect(times()).toEqual(['5 13:05', undefined]);
});

test('a picker that offers every time cannot break the limits', () => {
  const { interval, times } = rent([5, 5]);
  interval.setEndTime(new Date(2025, 2, 5, 18));
  interval.setStartTime(new Date(2025, 2, 5, 17, 50));
  expect(times()).toEqual(['5 17:30', '5 18:00']);
  // Too early a time goes to the picker's own lower limit, 13:15 here, not to the 13:05 that a tap
  // on today proposes.
  interval.setStartTime(new Date(2025, 2, 5, 6));
  expect(times()).toEqual(['5 13:15', '5 18:00']);
});

test('a new start and a new end ask for their times', () => {
  const { interval, control } = rent([7]);
  expect([control.isOpenStartTime, control.isOpenEndTime]).toEqual([false, false]);
  interval.tap(day(6));
  expect(control.isOpenStartTime).toBe(true);
  // While the start picker is open, the next tap would not open the one for the end.
  control.closeStartTime();
  interval.tap(day(8));
  expect([control.isOpenStartTime, control.isOpenEndTime]).toEqual([false, true]);
});

test('the minutes of the service replace the usual ones when they arrive', () => {
  const { interval, times } = rent([], { start: new Date(2025, 2, 5, 14), end: new Date(2025, 2, 5, 15) });
  // Counted from 11:05, 300 minutes lead to 16:05, later than the chosen 14:00; the 60 minutes
  // then push the end from 15:00 to 17:05.
  interval.setOffsets(
    new TimeOffsets(
      new Map([
        ['car.rental.today.forward.offset', 300],
        ['car.rental.time.distance.offset', 60],
      ]),
    ),
  );
  expect(times()).toEqual(['5 16:05', '5 17:05']);
  interval.setOffsets(new TimeOffsets(new Map([['car.rental.today.forward.offset', 1440]])));
  expect(interval.range).toEqual({});
});

test('a drop-off for which its day has no time left is dropped', () => {
  clock('21:40');
  const { interval, times } = rent([], { start: new Date(2025, 2, 5, 22), end: new Date(2025, 2, 5, 23) });
  expect([times(), interval.isComplete]).toEqual([['5 23:45', undefined], false]);
});

test('no pick-up is taken in the past when the picker begins on the next day', () => {
  clock('21:50');
  const { interval, times } = rent([5, 7]);
  // The picker's lower limit is tomorrow here and does not hold back 8:00, so `setStartTime`
  // itself catches up to 23:55.
  interval.setStartTime(new Date(2025, 2, 5, 8));
  expect(times()).toEqual(['5 23:55', '7 10:00']);
});
