import { expect, test, vi } from 'vitest';
import type { OperationDateSource } from '@/modules/activities/stores/OperationDateSource';
import { loadOperationDates } from './loadOperationDates';

/**
 * The price without login is 100 higher, so a wrong choice of field shows. `rateKey` tells older
 * entries from newer ones.
 */
const operation = (date: string, member: number, rateKey = 'new') => ({
  date,
  amountFrom: { sellingLoginPrice: member, sellingNotLoginPrice: member + 100 },
  rateKey,
});
const periods = ['01', '02', '03'].map((month) => ({ from: `2026-${month}-01`, to: `2026-${month}-28` }));

/** An opened activity whose service answers each period with what `answers` holds for its month. */
function activity(answers: Partial<Record<string, unknown>>) {
  const packages = [
    { packageId: 'other', operationDates: ['untouched'] as unknown[] },
    { packageId: 'boat', operationDates: [operation('2026-01-05', 900, 'old'), operation('2026-01-06', 900, 'old')] },
  ];
  const detailStore = {
    activitiesId: 'A',
    packageId: 'boat',
    packageName: 'By boat',
    detailData: { packages, operationFetchDates: periods },
    setDetailData: (packageId: string, dates: readonly unknown[]) => {
      for (const each of packages) if (each.packageId === packageId) each.operationDates = [...dates];
    },
  };
  // A month without an entry in `answers` is answered, but without data; only 'cut off' counts as
  // unanswered.
  const getDetailOperationDate = vi.fn<OperationDateSource['getDetailOperationDate']>(async ({ from }) => {
    const data = answers[from.slice(5, 7)];
    return { data, isUnanswered: data === 'cut off' };
  });
  return { detailStore, getDetailOperationDate, packages };
}
/**
 * Relies on the order of the fields in `operation`: the date first, the key third.
 */
const held = (dates: readonly unknown[] = []) =>
  dates.map((date) => Object.values(date as Record<string, unknown>)).map(([date, , key]) => `${date} ${key}`);

test('the days of every period are handed over as they come, and kept with the package', async () => {
  const source = activity({
    '01': { operationDates: [operation('2026-01-06', 1290), operation('2026-01-07', 1290.5)] },
    '03': { operationDates: [operation('2026-03-01', 12900)] },
  });
  // Turns true during the first hand-over, so the later prices must be the members': 1,290 and not
  // 1,390. Membership is asked anew each time.
  let isMember = false;
  const onPeriod = vi.fn(() => {
    isMember = true;
  });
  await loadOperationDates(source, () => isMember, onPeriod);

  expect(source.getDetailOperationDate).toHaveBeenCalledWith({
    activityId: 'A',
    packageId: 'boat',
    packageName: 'By boat',
    ...periods[1],
  });
  // The first map is empty because both older days lie in the January period. February brings no
  // days but still counts towards the share, and 1290.5 is shown without its decimals.
  expect(onPeriod.mock.calls).toEqual([
    [new Map(), 0],
    [new Map(Object.entries({ '01-06-2026': '1,290', '01-07-2026': '1,290' })), 1 / 3],
    [new Map(), 2 / 3],
    [new Map([['03-01-2026', '12,900']]), 1],
  ]);
  expect(source.packages[0]?.operationDates).toEqual(['untouched']);
  // 6 January is replaced, while 5 January stays, though the new answer lacks it.
  expect(held(source.packages[1]?.operationDates)).toEqual([
    '2026-01-05 old',
    '2026-01-06 new',
    '2026-01-07 new',
    '2026-03-01 new',
  ]);
});

test.each([
  ['are all there is where the service names no periods', []],
  ['are there too where the periods begin later', periods.slice(1)],
])('the days that came with the activity %s', async (_name, later) => {
  const source = activity({});
  source.detailStore.detailData.operationFetchDates = later;
  // A price of 0 is handed over as empty text, but the day stays in the map.
  source.packages[1]!.operationDates[1] = { date: '2026-01-06', amountFrom: { sellingLoginPrice: 0 } };
  const onPeriod = vi.fn();
  expect(await loadOperationDates(source, () => true, onPeriod)).toBeUndefined();
  expect(onPeriod.mock.calls[0]).toEqual([new Map(Object.entries({ '01-05-2026': '900', '01-06-2026': '' })), 0]);
});

test('answers that come after another activity was opened are not added to it', async () => {
  const source = activity({ '01': { operationDates: [operation('2026-01-09', 1)] } });
  const loading = loadOperationDates(source, () => true, vi.fn());
  // The loading has already noted activity 'A' and waits for its first answer, so this change
  // comes before the answer is stored.
  source.detailStore.activitiesId = 'B';
  await loading;
  expect(source.packages[1]?.operationDates).toHaveLength(2);
});

test('it ends at the first period that the service does not answer, and gives its first day', async () => {
  const source = activity({ '01': { operationDates: [operation('2026-01-09', 1)] }, '02': 'cut off' });
  expect(await loadOperationDates(source, () => true, vi.fn())).toBe('2026-02-01');
  // January and February were asked for; March no longer is.
  expect(source.getDetailOperationDate).toHaveBeenCalledTimes(2);
});
