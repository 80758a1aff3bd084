/*
 * Turns the loosely typed criteria of a call into a complete `Stay`. `readStay` cleans each field
 * with `day` or `count` and fills the gaps from a fallback stay, which is `usualStay` unless the
 * caller passes another.
 */
import { dayAfter, dayAt } from '../geography/clocks.ts';

/** The days and the guests that a price is made for, under the service's own names. */
export interface Stay {
  readonly checkIn: string;
  readonly checkOut: string;
  readonly numberOfRoom: number;
  readonly numberOfAdults: number;
  readonly numberOfChildren: number;
  readonly ages: readonly { readonly age: number }[];
}

export function usualStay(): Stay {
  const checkIn = dayAfter(dayAt('BKK', Date.now()), 10);
  return { checkIn, checkOut: dayAfter(checkIn), numberOfRoom: 1, numberOfAdults: 2, numberOfChildren: 0, ages: [] };
}

/**
 * Texts with a date alone are parsed as UTC, so no change of clocks shortens or lengthens a night.
 */
export const nightsOf = ({ checkIn, checkOut }: Stay): number =>
  Math.round((Date.parse(checkOut) - Date.parse(checkIn)) / 86_400_000);

const day = (value: unknown) =>
  typeof value === 'string' && /^\d{4}-\d\d-\d\d$/.test(value) && Date.parse(value) ? value : undefined;
/**
 * Gives a whole number from 0 to 99: "2.7" becomes 2, -3 becomes 0, 500 becomes 99, and text that
 * is no number becomes 0.
 */
const count = (value: unknown) => Math.min(Math.max(Math.trunc(Number(value)) || 0, 0), 99);

/** The stay that a call names; what it leaves blank is taken from `otherwise`. */
export function readStay(criteria: unknown, otherwise: Stay = usualStay()): Stay {
  const given = (criteria ?? {}) as Record<string, unknown>;
  const checkIn = day(given.checkIn) ?? otherwise.checkIn;
  // Days in this form sort as text, so `checkOut > checkIn` below compares dates; a check-out on
  // or before the check-in is replaced.
  const checkOut = day(given.checkOut) ?? otherwise.checkOut;
  // Once a call names a guest, its missing children mean none: with a fallback of 2 adults and 1
  // child, a call for 1 adult gets 0 children and no ages from the fallback.
  const hasGuests = count(given.numberOfAdults) > 0 || count(given.numberOfChildren) > 0;
  const ages = Array.isArray(given.ages) ? given.ages.map((each) => ({ age: count(each?.age ?? each) })) : [];
  return {
    checkIn,
    checkOut: checkOut > checkIn ? checkOut : dayAfter(checkIn),
    numberOfRoom: count(given.numberOfRoom) || otherwise.numberOfRoom,
    numberOfAdults: count(given.numberOfAdults) || otherwise.numberOfAdults,
    numberOfChildren: hasGuests ? count(given.numberOfChildren) : otherwise.numberOfChildren,
    ages: hasGuests ? ages : otherwise.ages,
  };
}
