import { chance } from '../chance.ts';
import { dayAfter, dayAt } from '../geography/clocks.ts';
import { Refusal } from '../reply.ts';
import type { World } from '../world.ts';
import { findPackage, type Package } from './catalogue.ts';

/** A package at one time of one day: what a booking is made for. */
export interface ShowTime {
  readonly pack: Package;
  readonly day: string;
  /** "09:00", "09:00 EN", or "" for the whole day. */
  readonly time: string;
  readonly rateKey: string;
}

const DAYS_ON_SALE = 120;

export const today = (): string => dayAt('BKK', Date.now());

/** Packages are open from tomorrow on; classes and spas rest on Mondays. */
function isOpen({ activity }: Package, day: string): boolean {
  const rests = activity.kind.offers[0]?.code === 'short' && new Date(`${day}T00:00:00Z`).getUTCDay() === 1;
  return day > today() && !rests;
}

/** The days on which a package can be booked, both ends included. */
export function openDays(pack: Package, from = '', to = '9999'): string[] {
  const first = today();
  const days = Array.from({ length: DAYS_ON_SALE }, (_, ahead) => dayAfter(first, ahead));
  return days.filter((day) => day >= from && day <= to && isOpen(pack, day));
}

/** The time on sale, a calendar month a period. */
export function salePeriods(): { from: string; to: string }[] {
  const days = Array.from({ length: DAYS_ON_SALE }, (_, ahead) => dayAfter(today(), ahead));
  const months = Map.groupBy(days, (day) => day.slice(0, 7));
  return [...months.values()].map((month) => ({ from: month[0] ?? '', to: month.at(-1) ?? '' }));
}

/** Unchecked: also for a day that has passed. */
export const showTimeOf = (pack: Package, day: string, time: string): ShowTime => ({
  pack,
  day,
  time,
  rateKey: [pack.id, day, time].join('|'),
});

/** Refuses a day or a time that is not on sale. */
export function findShowTime(packageId: unknown, day: unknown, time: unknown = ''): ShowTime {
  const pack = findPackage(packageId);
  const [open] = typeof day === 'string' ? openDays(pack, day, day) : [];
  const known = pack.times.find((each) => each === time);
  if (!open || known === undefined) throw new Refusal('NOT_ON_SALE', 'This day or time is not on sale');
  return showTimeOf(pack, open, known);
}

export function findByRateKey(rateKey: unknown): ShowTime {
  const [packageId, day, time] = String(rateKey).split('|');
  return findShowTime(packageId, day, time);
}

/** The places left, and the most that one booking may take (0: any number). */
export function allotment(world: World, { pack, rateKey }: ShowTime): { remain: number; limit: number } {
  const isFew = pack.activity.has('few');
  const places = isFew ? 3 : 40 + Math.floor(chance(rateKey) * 40);
  return { remain: places - (world.activities.taken.get(rateKey) ?? 0), limit: isFew ? 0 : 10 };
}

/** A negative count gives places back. */
export function takePlaces(world: World, { rateKey }: ShowTime, count: number): void {
  const { taken } = world.activities;
  taken.set(rateKey, (taken.get(rateKey) ?? 0) + count);
}

/** The deadline is the evening before, on the local clock although it ends in "Z". */
export function cancellationPolicy({ pack, day }: Pick<ShowTime, 'pack' | 'day'>) {
  const type = pack.activity.cancellation;
  return type === 'NON.REFUNDABLE' ? { type } : { type, cancelBefore: `${dayAfter(day, -1)}T23:59:00Z` };
}
