import { chance } from '../chance.ts';
import { dayAt } from '../geography/clocks.ts';
import { distance, isDomestic } from '../geography/geography.ts';
import { isShuttle, networkOf } from './timetable.ts';
import type { Trip } from './trips.ts';

/** What an adult pays, in whole baht. */
export interface Price {
  readonly fare: number;
  /** The fare before discounts. */
  readonly fullFare: number;
  readonly memberFare: number;
  readonly tax: number;
  readonly serviceFee: number;
}

export type PassengerType = 'adult' | 'child' | 'infant';

/** The fee on top of fare and tax, for every traveller with a seat on every trip. */
const SERVICE_FEE = 40;
const cabinFactor: Record<string, number> = { ECONOMY: 1, PREMIUM_ECONOMY: 1.7, BUSINESS: 3.2, FIRST: 5.5 };
const weekdayFactor = [1.14, 1, 0.93, 0.94, 1, 1.15, 1.04];
const monthFactor = [1.1, 1, 0.97, 1.14, 0.94, 0.92, 1, 1.02, 0.92, 1, 1.03, 1.16];

const tens = (amount: number) => Math.round(amount / 10) * 10;

function fareOf({ flights, first, last, cabin, key }: Trip): number {
  if (isShuttle(first.from, last.to)) return 1490;
  const day = new Date(`${dayAt(first.from.city, first.departs)}T00:00:00Z`);
  const hour = Math.floor(first.minute / 60);
  const usual = 350 + 1.45 * distance(first.from, last.to);
  const airlines = flights.reduce((sum, { airline }) => sum + networkOf(airline).price, 0) / flights.length;
  const season = (weekdayFactor[day.getUTCDay()] ?? 1) * (monthFactor[day.getUTCMonth()] ?? 1);
  const clock = hour < 6 || hour > 21 ? 0.86 : (hour > 6 && hour < 10) || (hour > 16 && hour < 20) ? 1.12 : 1;
  const stops = 1 + (isDomestic(first.from, last.to) ? 0.3 : -0.06) * (flights.length - 1);
  // The same flights cost the same against others on every day.
  const demand = 0.82 + 0.45 * chance(key.slice(6));
  return tens(usual * airlines * season * clock * stops * demand * (cabinFactor[cabin] ?? 1));
}

function taxOf({ flights, first, last }: Trip): number {
  if (isDomestic(first.from, last.to)) return 140 * flights.length;
  return 765 + 250 * (flights.length - 1) + tens(0.07 * distance(first.from, last.to));
}

/** The way there and back sold together is cheaper. */
const returnFareOf = (trip: Trip): number => tens(0.92 * fareOf(trip));

/** What a trip adds to the price of a return trip. */
export const shareOf = (trip: Trip): number => returnFareOf(trip) + taxOf(trip) + SERVICE_FEE;

/** The price of one trip, or of the way there and back. */
export function priceOf(trips: readonly Trip[]): Price {
  const fare = trips.reduce((sum, trip) => sum + (trips.length > 1 ? returnFareOf(trip) : fareOf(trip)), 0);
  const reduced = chance(`${trips[0]?.key} reduced`);
  return {
    fare,
    fullFare: reduced < 0.6 ? tens(fare * (1.06 + reduced / 3)) : fare,
    memberFare: tens(0.95 * fare - 5),
    tax: trips.reduce((sum, trip) => sum + taxOf(trip), 0),
    serviceFee: SERVICE_FEE * trips.length,
  };
}

/** The price lines of one traveller. Members pay their own fare; guests are told of it. */
export function chargesOf(price: Price, type: PassengerType, isMember: boolean) {
  const share = { adult: 1, child: 0.75, infant: 0.1 }[type];
  const [fare, fullFare, memberFare] = [price.fare, price.fullFare, price.memberFare].map((amount) =>
    Math.round(amount * share),
  ) as [number, number, number];
  const line = (category: string, sellingPrice: number, fullPrice = sellingPrice, kudoraPrice = 0) => ({
    category,
    sellingPrice,
    fullPrice,
    kudoraPrice,
    customerSellingPrice: isMember ? kudoraPrice : 0,
    basePrice: sellingPrice,
    netPrice: sellingPrice,
    markupPrice: 0,
  });
  const hasSeat = type !== 'infant';
  return [
    line('FARE', fare, fullFare, memberFare),
    line('TAX', hasSeat ? price.tax : 0),
    line('APP_SERVICE_FEE', hasSeat ? price.serviceFee : 0),
  ];
}

/** What a traveller pays by these lines. */
export const totalOf = (charges: ReturnType<typeof chargesOf>): number =>
  charges.reduce((sum, { sellingPrice, customerSellingPrice }) => sum + (customerSellingPrice || sellingPrice), 0);
