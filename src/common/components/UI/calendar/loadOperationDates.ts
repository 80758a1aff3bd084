import { NumberFormat } from '@/core/locale/NumberFormat';
import { readDate } from '@/core/locale/readDate';
import { Fields } from '@/core/network/Fields';
import type { OperationDateSource } from '@/modules/activities/stores/OperationDateSource';
import { dayKey } from './days';

type OnPeriod = (prices: ReadonlyMap<string, string>, share: number) => void;

function byDay(operationDates: readonly unknown[]): Map<string, unknown> {
  const day = (entry: unknown) => readDate(new Fields(entry).text('date'));
  return new Map(operationDates.map((entry) => [dayKey(day(entry) ?? new Date(Number.NaN)), entry]));
}

/**
 * Asks for the days on which the chosen package takes place, one period after the other, and keeps them with the package
 * for the booking: a newer answer takes the place of an older one for the same day. Hands over the prices by day, first
 * of the days that came with the package and lie in none of them, and which share of the periods is done. Where the service
 * cannot be reached it ends, and gives the first day that is missing.
 */
export async function loadOperationDates(
  { detailStore, getDetailOperationDate }: OperationDateSource,
  isMember: () => boolean,
  onPeriod: OnPeriod,
): Promise<string | undefined> {
  const { activitiesId, packageId = '', packageName, detailData } = detailStore;
  const periods = detailData?.operationFetchDates ?? [];
  const held = () =>
    detailStore.detailData?.packages?.find((each) => each.packageId === packageId)?.operationDates ?? [];
  /** A day of a period may be gone by now: only the new answer tells. */
  const isAsked = (entry: unknown) => {
    const day = new Fields(entry).text('date').slice(0, 10);
    return periods.some(({ from, to }) => from.slice(0, 10) <= day && day <= to.slice(0, 10));
  };
  const handOver = (days: ReadonlyMap<string, unknown>, share: number) => {
    const field = isMember() ? 'amountFrom.sellingLoginPrice' : 'amountFrom.sellingNotLoginPrice';
    const price = (entry: unknown) => {
      const amount = new Fields(entry).text(field);
      return Number(amount) === 0 ? '' : NumberFormat.numberWithCommas(amount, false);
    };
    onPeriod(new Map([...days].map(([day, entry]) => [day, price(entry)])), share);
  };
  handOver(byDay(held().filter((entry) => !isAsked(entry))), 0);
  for (const [index, { from, to }] of periods.entries()) {
    const reply = await getDetailOperationDate({ activityId: activitiesId, packageId, packageName, from, to });
    if (reply.isUnanswered) return from;
    const found = byDay(new Fields(reply.data).list('operationDates'));
    // The traveller may have gone on to another activity.
    if (found.size && detailStore.activitiesId === activitiesId)
      detailStore.setDetailData(packageId, [...new Map([...byDay(held()), ...found]).values()]);
    handOver(found, (index + 1) / periods.length);
  }
  return undefined;
}
