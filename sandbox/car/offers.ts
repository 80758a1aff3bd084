import { chance } from '../chance.ts';
import { Refusal } from '../reply.ts';
import { type Company, companies, type Model, models } from './fleet.ts';
import { findPlace, type Place, placeTime } from './places.ts';

/** The places and the times of a rental. */
export interface Rental {
  readonly from: Place;
  readonly to: Place;
  readonly start: Date;
  readonly end: Date;
}

/** One car at one counter. */
export interface Offer extends Rental {
  readonly model: Model;
  readonly company: Company;
  readonly counter: number;
}

const DAY = 24 * 60 * 60_000;

export const daysOf = ({ start, end }: Rental) => Math.max(1, Math.ceil((end.getTime() - start.getTime()) / DAY));

/** "05/03/2027T09:15", on the clock of the place. */
function readTime(text: unknown): Date {
  const [, day, month, year, time] = /^(\d\d)\/(\d\d)\/(\d{4})T(\d\d:\d\d)$/.exec(String(text)) ?? [];
  const written = `${year}-${month}-${day}T${time}:00+07:00`;
  const date = new Date(written);
  // The engine reads 31 April as 1 May.
  if (!Number(date) || placeTime(date) !== written) throw new Refusal('DATE', 'This date cannot be read');
  return date;
}

export function readRental(query: Record<string, unknown>): Rental {
  const [from, to] = [findPlace(query.pickupLocation), findPlace(query.dropoffLocation)];
  if (!from || !to) throw new Refusal('PLACE', 'There is no such place');
  const [start, end] = [readTime(query.pickupDate), readTime(query.dropoffDate)];
  if (end <= start) throw new Refusal('DATE', 'The return must follow the pick-up');
  return { from, to, start, end };
}

const tens = (amount: number) => Math.round(amount / 10) * 10;

/** THE prices of an offer, for the whole rental. Each is a whole amount a day, so the list's figure adds up. */
export function pricesOf(offer: Offer) {
  const { model, company, counter, from, to } = offer;
  const days = daysOf(offer);
  const kilometres = 111 * Math.hypot(from.lat - to.lat, from.long - to.long);
  const oneWay = from === to ? 0 : 200 + 2 * kilometres;
  const member = tens(model.rate * company.factor + counter * 30 + oneWay / days);
  const guest = model.rate % 70 === 20 ? member : tens(member * 1.06);
  return {
    member: member * days,
    guest: guest * days,
    atCounter: tens(guest * 1.08) * days,
    normal: tens(member * 1.25) * days,
  };
}

export const payNowPrice = (offer: Offer, isMember: boolean) => pricesOf(offer)[isMember ? 'member' : 'guest'];

/** The cheapest offer of each company that has the model at the place, cheapest first. */
export function offersOf(model: Model, rental: Rental): Offer[] {
  if (chance(`${model.name} in ${rental.from.key}`) >= rental.from.choice || rental.to.choice === 0) return [];
  return companies
    .filter(({ code, range }) => chance(`${code} has ${model.name}`) < range)
    .map((company) => ({ ...rental, model, company, counter: 0 }));
}

/** All that a counter stands for, so that no search has to be remembered. */
export const keyOf = ({ model, company, from, to, start, end, counter }: Offer, side: 'pickup' | 'dropoff') =>
  [models.indexOf(model), company.code, from.key, to.key, start.getTime(), end.getTime(), side, counter].join('~');

function readKey(key: unknown): Offer & { side: string } {
  const [index, code, fromKey, toKey, start, end, side = '', place] = String(key).split('~');
  const [model, from, to, counter] = [models[Number(index)], findPlace(fromKey), findPlace(toKey), Number(place)];
  const times = { start: new Date(Number(start)), end: new Date(Number(end)) };
  const offer =
    model && from && to && offersOf(model, { from, to, ...times }).find(({ company }) => company.code === code);
  const isCounter = offer && Number.isInteger(counter) && counter >= 0 && counter < offer.company.counters;
  if (!isCounter || !(times.start < times.end)) throw new Refusal('OFFER', 'There is no such offer');
  return { ...offer, counter, side };
}

/** The offer that two counters' keys stand for, and the counter of its return. */
export function readChoice(pickupKey: unknown, dropoffKey: unknown): { offer: Offer; returnCounter: number } {
  const [offer, back] = [readKey(pickupKey), readKey(dropoffKey)];
  const isOneOffer = keyOf({ ...back, counter: offer.counter }, 'pickup') === pickupKey;
  if (!isOneOffer || (back.side !== 'dropoff' && offer.from !== offer.to))
    throw new Refusal('OFFER', 'These counters do not belong together');
  return { offer, returnCounter: back.counter };
}
