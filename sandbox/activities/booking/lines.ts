/*
 * Turns the activities of a request into priced lines and checks them before a booking is made.
 * readLines finds the show time behind each rate key, lineOf matches the visitors to catalogue
 * price rows, and checkPlaces then counts the demand over the finished lines. checkPeople and
 * amountOf work on lines that already exist, and readLines calls neither, so a caller that needs
 * names, nationalities and answers checked must do that itself. A failed check throws a Refusal.
 * Places are compared here but not taken.
 */
import { Refusal } from '../../reply.ts';
import type { World } from '../../world.ts';
import { type PriceRow, priceRows, sellingPrice, targetMarkets } from '../prices.ts';
import { allotment, findByRateKey, type ShowTime } from '../showTimes.ts';

/** A holder or a visitor, as the app writes them. */
export interface Person {
  readonly title?: string;
  readonly name?: string;
  readonly middlename?: string;
  readonly surname?: string;
  readonly email?: string;
  /**
   * checkPeople reads the part before the first space as a country code, so "TH Thai" counts as
   * "TH".
   */
  readonly nationality?: string;
  readonly phones?: readonly string[];
}
export interface Pax extends Person {
  readonly paxAmount?: { readonly amountDetails?: { readonly paxId?: unknown } };
}
export interface ActivityRecord {
  readonly cartItemId?: number;
  readonly activityDetail?: { readonly rateKey?: string };
  readonly answers?: readonly { readonly question?: { readonly code?: string }; readonly answer?: string }[];
  readonly paxes?: readonly Pax[];
}

export interface Visitor {
  readonly person: Person;
  readonly row: PriceRow;
}
/** One package of an order, a booking or a cart. */
export interface Line {
  readonly show: ShowTime;
  readonly visitors: readonly Visitor[];
}

/**
 * An absent field becomes an empty text or list, and whatever else the object carries, such as
 * paxAmount, is dropped.
 */
export const personOf = ({ title = '', name = '', middlename = '', surname = '', ...rest }: Person) => {
  const { email = '', nationality = '', phones = [] } = rest;
  return { title, name, middlename, surname, email, nationality, phones };
};

/** The prices are the catalogue's, whatever the request says. */
export function lineOf(show: ShowTime, paxes: readonly Pax[] = []): Line {
  if (paxes.length === 0) throw new Refusal('VISITORS', 'At least one visitor is needed');
  // The rows are made for the day of the show, so a weekend surcharge is already in them.
  const rows = priceRows(show.pack, show.day);
  const visitors = paxes.map((pax) => {
    // A visitor without a paxId matches no row and is refused below. Where prices differ by market
    // the id carries the market too, as in "adult-th".
    const row = rows.find(({ amountDetails }) => amountDetails.paxId === pax.paxAmount?.amountDetails?.paxId);
    if (!row) throw new Refusal('PRICE', 'There is no such price');
    return { person: personOf(pax), row };
  });
  return { show, visitors };
}

/** Lines for the same show time share its places. */
export function checkPlaces(world: World, lines: readonly Line[]): void {
  for (const { show, visitors } of lines) {
    const { remain, limit } = allotment(world, show);
    // With 3 places left, two lines of 2 visitors for one rate key want 4 and are refused, though
    // either would fit alone.
    const wanted = lines.filter((line) => line.show.rateKey === show.rateKey).flatMap((line) => line.visitors).length;
    if (wanted > remain || (limit > 0 && visitors.length > limit))
      throw new Refusal('PLACES', 'There are not so many places', 409);
  }
}

export function readLines(world: World, activities: readonly ActivityRecord[] = []): readonly Line[] {
  if (activities.length === 0) throw new Refusal('ACTIVITIES', 'There is nothing to book');
  const lines = activities.map(({ activityDetail, paxes }) => lineOf(findByRateKey(activityDetail?.rateKey), paxes));
  // This waits until all lines exist, because demand is added up across them.
  checkPlaces(world, lines);
  return lines;
}

export const isNamed = ({ name, surname }: Person = {}): boolean => !!name?.trim() && !!surname?.trim();

/** Everybody has a name and a nationality that their price is for, and the organiser has the answers. */
export function checkPeople({ show: { pack }, visitors }: Line, answers: ActivityRecord['answers'] = []): void {
  for (const { person, row } of visitors) {
    if (!isNamed(person)) throw new Refusal('NAME', 'A visitor has no name');
    // A package without separate markets gives no market here, and the nationality is then not
    // checked.
    const market = targetMarkets(pack).find(({ code }) => code === row.requiredTarget?.code);
    const [nationality] = (person.nationality ?? '').split(' ');
    if (market && !market.nationalities.some(({ code }) => code === nationality))
      throw new Refusal('NATIONALITY', 'This price is not for this nationality');
  }
  // An answer of spaces counts as none.
  const isAnswered = (code: string) =>
    answers.some(({ question, answer }) => question?.code === code && answer?.trim());
  if (pack.questions.some(({ code, required }) => required && !isAnswered(code)))
    throw new Refusal('ANSWER', 'A question has no answer');
}

/** The price before coupons and points. */
export const amountOf = (lines: readonly Line[], isMember: boolean): number =>
  lines.flatMap(({ visitors }) => visitors).reduce((sum, { row }) => sum + sellingPrice(row, isMember), 0);
