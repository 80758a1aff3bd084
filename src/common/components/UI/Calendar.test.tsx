/*
 * Drives the calendar screen as a user would, by texts, day labels and keys, then checks the dates
 * left in `dataStore`. Today is fixed at 5 March 2025 unless a test moves the clock, and holidays
 * and time offsets are stubbed. An activity's days come through the root store, so `setActivity`
 * has to run before `open` renders. Day labels are matched whole: the written-out date, then
 * whatever the day carries, such as a holiday or a price.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { beforeEach, expect, test, vi } from 'vitest';
import type { RootStore } from '@/app/RootStore';
import { HolidayManager } from '@/core/lookups/HolidayManager';
import { setRootStore } from '@/core/rootStore';
import type { OperationDateSource } from '@/modules/activities/stores/OperationDateSource';
import { Calendar, type CalendarParams } from './Calendar';
import { TimeOffsets } from './calendar/TimeOffsets';

beforeEach(() => {
  Element.prototype.scrollTo ??= () => {}; // jsdom has none, and the wheels of the time pickers scroll
  // Only `Date` is faked. Real timers keep running, which the polling of `findBy…` and `waitFor`
  // needs.
  vi.useFakeTimers({ now: new Date('2025-03-05T11:00'), toFake: ['Date'] });
  vi.spyOn(HolidayManager, 'get').mockResolvedValue(new Map([['03-12-2025', 'Founding Day']]));
  vi.spyOn(TimeOffsets, 'fetch').mockResolvedValue(new TimeOffsets());
  setActivity(undefined);
});

const setActivity = (operationDateSource?: OperationDateSource) =>
  setRootStore({ ActivitiesRootStore: { operationDateSource }, AuthStore: {} } as unknown as RootStore);

/**
 * Months count from 0 in `Date`, so 2 is March.
 */
const day = (date: number, hours = 0, minutes = 0) => new Date(2025, 2, date, hours, minutes);
const press = async (text: string) => userEvent.click(await screen.findByText(text));
const tap = async (label: string) => userEvent.click(await screen.findByLabelText(label));
const confirm = 'calendar.button.submit';

/**
 * The returned `dataStore` is the very object handed to the calendar, so tests see what the
 * calendar writes into it.
 */
function open(params: Omit<CalendarParams, 'dataStore'>, dataStore: CalendarParams['dataStore'] = {}) {
  const goBack = vi.fn();
  // The screen counts as focused until the first `goBack`. The mock leaves the calendar rendered,
  // so a test can press again after it has closed.
  const navigation = { goBack, isFocused: () => !goBack.mock.calls.length };
  render(<Calendar route={{ params: { dataStore, ...params } }} navigation={navigation} />);
  return { dataStore, goBack };
}

test('a round trip, a way out alone, and a round trip after all', async () => {
  const onChangeType = vi.fn();
  const { dataStore, goBack } = open({ type: 'flight', onChangeType }, { start: day(7), end: day(9) });
  await press('flight.type.ow');
  await press('flight.type.rt');
  expect(onChangeType.mock.calls.map(([now]) => now.isOneWay)).toEqual([true, false]);
  // Switching to one way dropped the end, so after switching back there is nothing complete to
  // confirm.
  expect(screen.queryByText(confirm)).toBeNull();
  await tap('Wednesday 12 March 2025, Founding Day');
  // Choosing days leaves the caller's dates alone; they change on confirm.
  expect(dataStore).toEqual({ start: day(7), end: day(9) });
  await press(confirm);
  // The second press finds the screen out of focus and must not go back twice.
  await press(confirm);
  expect([dataStore, goBack.mock.calls.length]).toEqual([{ start: day(7), end: day(12) }, 1]);
});

test('the arrow keys lead from day to day', async () => {
  const { dataStore } = open({ canBeSameDay: false });
  (await screen.findByLabelText('Wednesday 5 March 2025, calendar.text.today')).focus();
  // Left from 5 March stays put, as the 4th is past; down gives the 12th, chosen as start. Three
  // times down leads over the 19th and 26th to 2 April, and right to the 3rd, chosen as end.
  await userEvent.keyboard('{ArrowLeft}{ArrowDown}{Enter}{ArrowDown}{ArrowDown}{ArrowDown}{ArrowRight}{Enter}');
  await press(confirm);
  expect(dataStore).toEqual({ start: day(12), end: new Date(2025, 3, 3) });
});

test('the name of a month stays in sight over its weeks', async () => {
  open({});
  const positions: string[] = [];
  // The sticky box may be any ancestor of the text, so the positions of all of them are gathered.
  for (let box: Element | null = await screen.findByText('APRIL'); box; box = box.parentElement)
    positions.push(getComputedStyle(box).position);
  expect(positions).toContain('sticky');
});

test('a screen reader hears the chosen days whole', async () => {
  // Thai dates count years in the Buddhist era: 2025 + 543 = 2568.
  open({ lang: 'th', startDayTitle: 'เช็คอิน', endDayTitle: 'เช็คเอาต์' }, { start: day(7), end: day(9) });
  for (const label of ['ศุกร์ 7 มีนาคม 2568, เช็คอิน', 'อาทิตย์ 9 มีนาคม 2568, เช็คเอาต์'])
    expect((await screen.findByLabelText(label)).ariaPressed).toBe('true');
});

test('a car is taken and brought back at chosen times, and not today when it is too late', async () => {
  vi.setSystemTime(new Date('2025-03-05T22:30'));
  const { dataStore } = open({ isDiffTime: true }, { start: day(7, 10), end: day(9, 10) });
  // At 22:30 today is too late, so the tap brings up a dialog, and the start has yet to be chosen.
  await tap('Wednesday 5 March 2025, calendar.text.today');
  await press('calendar.booking.advance.dialog.button');

  await tap('Thursday 6 March 2025');
  // The wheels start at the earlier 10:00; one step each moves the hour to 11 and the minutes to
  // 15.
  fireEvent.keyDown(await screen.findByLabelText('calendar.time.hour'), { key: 'ArrowDown' });
  fireEvent.keyDown(screen.getByLabelText('calendar.time.minute'), { key: 'ArrowDown' });
  // Both the calendar and the time picker show a confirm button; the picker's is the second.
  await userEvent.click(screen.getAllByText(confirm)[1]!);
  await waitFor(() => expect(screen.queryByLabelText('calendar.time.hour')).toBeNull());

  // The same day is tapped again, now as the day of return; its label has gained the title of the
  // start.
  await tap('Thursday 6 March 2025, calendar.select.depart');
  // The wheels offer nothing before the shortest rental is over.
  fireEvent.keyDown(await screen.findByLabelText('calendar.time.hour'), { key: 'ArrowUp' });
  await userEvent.click(screen.getAllByText(confirm)[1]!);
  await userEvent.click(screen.getAllByText(confirm)[0]!);
  // The return is 30 minutes after the 11:15 start, since the hour could not be turned back.
  expect(dataStore).toEqual({ start: day(6, 11, 15), end: day(6, 11, 45) });
});

test('for an activity only the days with a price can be chosen, also once they have come late', async () => {
  // Held open by hand, so that the test can tap a day before the prices arrive.
  const prices = Promise.withResolvers<{ data: unknown }>();
  setActivity({
    detailStore: {
      activitiesId: 'A',
      packageId: 'P',
      detailData: { operationFetchDates: [{ from: '2025-03-01', to: '2025-12-31' }] },
      setDetailData: vi.fn(),
    },
    getDetailOperationDate: () => prices.promise,
  });
  const onChageInterval = vi.fn();
  const { dataStore } = open({
    isOneWay: true,
    module: 'activity',
    isSelectOnlyDateWithDescription: true,
    activeOnlyDateWithDescription: true,
    dataDescription: { '03-06-2025': { text: '990' } },
    onChageInterval,
  });
  // Without its price this day cannot be chosen yet; the single `onChageInterval` call below
  // proves that the tap did nothing.
  await tap('Friday 7 March 2025');
  expect(screen.queryByText('APRIL')).toBeNull();
  prices.resolve({
    data: { operationDates: [{ date: '2025-03-07', amountFrom: { sellingNotLoginPrice: 1290 } }] },
  });
  await tap('Friday 7 March 2025, 1,290');
  // The 8th has no price, so the 7th stays chosen.
  await tap('Saturday 8 March 2025');
  await press(confirm);
  expect(screen.getByText('APRIL')).toBeTruthy();
  expect(onChageInterval).toHaveBeenCalledExactlyOnceWith({ start: day(7), end: undefined });
  expect(dataStore).toEqual({ start: day(7), end: undefined });
});

test('months whose days did not load are asked for again, and not shown as if there were none', async () => {
  const dayOf = (date: string) => ({ data: { operationDates: [{ date, amountFrom: { sellingNotLoginPrice: 990 } }] } });
  // Answers go by order of call: the first succeeds, the second fails, and later ones return the
  // first day of the range asked for.
  const getDetailOperationDate = vi
    .fn()
    .mockResolvedValueOnce(dayOf('2025-03-07'))
    .mockResolvedValueOnce({ isUnanswered: true })
    .mockImplementation(async ({ from }) => dayOf(from));
  const operationFetchDates = ['03', '04'].map((month) => ({ from: `2025-${month}-10`, to: `2025-${month}-28` }));
  const detailStore = { activitiesId: 'A', detailData: { operationFetchDates }, setDetailData: vi.fn() };
  setActivity({ detailStore, getDetailOperationDate });
  open({ isOneWay: true, module: 'activity', activeOnlyDateWithDescription: true });
  await screen.findByText('calendar.days.failed.title');
  // March loaded and is shown; April must be missing rather than appear as a month without days.
  expect([screen.queryByText('MARCH'), screen.queryByText('APRIL')]).toEqual([expect.anything(), null]);
  await press('load.failed.again');
  // The retry asks from 10 April, and the mock prices that very day.
  await screen.findByLabelText('Thursday 10 April 2025, 990');
});

test('the days did not load on the first of a month, while it is still the last one where the service is', async () => {
  // The range begins on 31 March, a day before the device's today, and the failure must still be
  // reported.
  vi.setSystemTime(new Date('2025-04-01T03:00'));
  const detailData = { operationFetchDates: [{ from: '2025-03-31', to: '2025-04-30' }] };
  setActivity({
    detailStore: { activitiesId: 'A', detailData, setDetailData: vi.fn() },
    getDetailOperationDate: async () => ({ isUnanswered: true }),
  });
  open({ isOneWay: true, module: 'activity' });
  await screen.findByText('calendar.days.failed.title');
});
