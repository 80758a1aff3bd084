import { chance } from '../chance.ts';
import { dayAfter, dayAt } from '../geography/clocks.ts';
import type { Tour } from './catalogue.ts';

export const occupancyCodes = ['1ATwin', '1ASingle', '3A', '2A1Cbed', '2A1CNobed'] as const;
/** The ways to buy a tour: with the flight, and without. */
export const variants = ['HT', 'NT'] as const;
export type PriceKey = `price_${(typeof occupancyCodes)[number]}_${(typeof variants)[number]}`;

/** A departure, in the operator's own form. A price of 0 is not sold. */
export interface Period extends Readonly<Record<PriceKey, number>> {
  readonly periodID: string;
  readonly periodCode: string;
  readonly dateFrom: string;
  readonly dateTo: string;
  readonly full: 'Y' | 'N';
  readonly dcUpdatePrice: number;
  readonly dcHotPrice: number;
  readonly product_tag: string;
}

const DAY = 86_400_000;
/** Nothing leaves sooner (days). */
const NOTICE = 7;

const hundreds = (amount: number) => Math.round(amount / 100) * 100;
const thousands = (amount: number) => Math.round(amount / 1000) * 1000;
const dayNumber = (day: string) => Date.parse(day) / DAY;

/** The New Year and Songkran cost most; every third departure costs a little more too. */
function surcharge({ price }: Tour, day: string): number {
  const date = day.slice(5);
  if (date >= '12-24' || date <= '01-02' || (date >= '04-08' && date <= '04-15')) return thousands(price * 0.2);
  return Math.floor(dayNumber(day) / 7) % 3 === 0 ? thousands(price * 0.06) : 0;
}

/** The departure of a tour on any day, also a past one. Every price of a tour is made here. */
export function periodOn(tour: Tour, day: string): Period {
  const extra = surcharge(tour, day);
  const twin = tour.price + extra;
  const flight = thousands(tour.price * 0.35);
  const withFlight = {
    '1ATwin': twin,
    '1ASingle': twin + thousands(tour.price * 0.2),
    '3A': tour.isPremium ? 0 : twin - hundreds(tour.price * 0.02),
    '2A1Cbed': twin - 1000,
    '2A1CNobed': twin - thousands(tour.price * 0.15),
  };
  const prices = occupancyCodes.flatMap((code) => [
    [`price_${code}_HT`, tour.airline ? withFlight[code] : 0],
    [`price_${code}_NT`, withFlight[code] && withFlight[code] - flight],
  ]);
  const digits = day.slice(2).replaceAll('-', '');
  const isFull = tour.isSoldOut || (Math.floor(dayNumber(day) / 7) + tour.id) % 7 === 0;
  return {
    // Numbered within the tour: those of a week share their number.
    periodID: String(Math.floor(dayNumber(day) / 7)),
    periodCode: `${tour.code}-${digits}`,
    dateFrom: day,
    dateTo: dayAfter(day, tour.days.length - 1),
    full: isFull ? 'Y' : 'N',
    dcUpdatePrice: extra ? 0 : tour.discount,
    dcHotPrice: 0,
    product_tag: tour.tag,
    ...(Object.fromEntries(prices) as Record<PriceKey, number>),
  };
}

/** What is on sale: one departure a week, for three to five months. */
export function periodsOf(tour: Tour, today = dayAt('BKK', Date.now())): Period[] {
  const weeks = 11 + Math.floor(chance(`${tour.code} weeks`) * 7);
  const wait = NOTICE + ((((tour.id - dayNumber(today)) % 7) + 7) % 7);
  return Array.from({ length: weeks }, (_, week) => periodOn(tour, dayAfter(today, wait + 7 * week)));
}

export const findPeriod = (tour: Tour, id: unknown): Period | undefined =>
  periodsOf(tour).find(({ periodID }) => periodID === String(id));

/** What one traveller is charged: the discount counts only where it leaves something to pay. */
export function linePrice(period: Period, key: PriceKey): { price: number; discount: number } {
  const price = period[key];
  return { price, discount: period.dcUpdatePrice < price ? period.dcUpdatePrice : 0 };
}

/** The lowest twin price of the departures with seats; 0 when there is none. */
export function lowestPrice(periods: readonly Period[]): { price: number; discount: number } {
  const twins = periods
    .filter(({ full }) => full === 'N')
    .map((period) => linePrice(period, period.price_1ATwin_HT ? 'price_1ATwin_HT' : 'price_1ATwin_NT'));
  return twins.toSorted((a, b) => a.price - b.price)[0] ?? { price: 0, discount: 0 };
}
