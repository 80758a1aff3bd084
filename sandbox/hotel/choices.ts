/*
 * Reads how a hotel search is to be sorted and filtered, applies it, and describes it back to the
 * app. readChoices turns the loose body into Choices, applyChoices narrows and sorts the found
 * hotels by them, and choicesRecord lists the options with the chosen ones marked. The facility
 * and type filters take their keys from the catalogue, so an entry added there becomes a filter
 * here.
 */
import { facilities, type Hotel, propertyTypes } from './catalogue.ts';
import type { Price } from './rates.ts';

/** A hotel with what the stay costs there. */
export interface Found {
  readonly hotel: Hotel;
  /**
   * A sellingPrice of 0 stands for a hotel that is full.
   */
  readonly price: Price;
}

/** How the hotels of one search are to be sorted and filtered. */
export interface Choices {
  readonly order?: { readonly key: string; readonly isDescending: boolean };
  /** The keys of the filters that are on. */
  readonly checked: ReadonlySet<string>;
  readonly priceRange?: readonly [number, number];
}

export interface ChoicesBody {
  sorter?: { sorterKey?: string; orderBy?: string; isChecked?: boolean }[];
  filter?: { filterKey?: string | number; isChecked?: boolean; value1?: number; value2?: number }[];
}

const orders: Record<string, (found: Found) => number> = {
  sellingPrice: ({ price }) => price.sellingPrice,
  ratingStar: ({ hotel }) => hotel.stars,
  ratingReview: ({ hotel }) => hotel.score,
};
/** A number among texts. */
const PRICE_RANGE = 7;
const STARS = ['star5', 'star4', 'star3', 'star2', 'star1'];
/**
 * Half stars count down: a hotel of 4.5 stars is found under star4.
 */
const starKey = ({ stars }: Hotel) => `star${Math.floor(stars)}`;

export function readChoices({ sorter = [], filter = [] }: ChoicesBody): Choices {
  // The first checked sorter with a known key wins. Object.hasOwn keeps out inherited names such
  // as toString, which a plain look-up in orders would find.
  const order = sorter.find(({ isChecked, sorterKey = '' }) => isChecked && Object.hasOwn(orders, sorterKey));
  const checked = filter.filter(({ isChecked }) => isChecked);
  const range = checked.find(({ filterKey }) => filterKey === PRICE_RANGE);
  return {
    order: order && { key: String(order.sorterKey), isDescending: order.orderBy === 'DESC' },
    checked: new Set(checked.map(({ filterKey }) => String(filterKey))),
    priceRange: range && [Number(range.value1), Number(range.value2)],
  };
}

/** Any of the stars and types that are chosen, and all of the facilities. */
export function applyChoices(all: readonly Found[], choices?: Choices): readonly Found[] {
  if (!choices) return all;
  const { order, checked, priceRange } = choices;
  const among = (keys: readonly string[]) => keys.filter((key) => checked.has(key));
  const [stars, types, needs] = [among(STARS), among(Object.keys(propertyTypes)), among(Object.keys(facilities))];
  // A group with nothing chosen lets every hotel through. With star4, star5 and pool checked, a
  // hotel needs at least 4 stars and a pool. A price range also drops full hotels, even if it
  // starts at 0.
  const left = all.filter(
    ({ hotel, price: { sellingPrice } }) =>
      (!stars.length || stars.includes(starKey(hotel))) &&
      (!types.length || types.includes(hotel.type)) &&
      needs.every((need) => hotel.facilities.some((has) => has === need)) &&
      (!priceRange || (sellingPrice > 0 && sellingPrice >= priceRange[0] && sellingPrice <= priceRange[1])),
  );
  const rank = order && orders[order.key];
  if (!rank) return left;
  const sign = order.isDescending ? -1 : 1;
  const isFull = ({ price }: Found) => Number(price.sellingPrice === 0);
  // The filter above made a new array, so sorting in place leaves the caller's list as it was.
  // Full hotels come last in both directions: prices of 0, 1000 and 2000 in descending order give
  // 2000, 1000, 0.
  return left.sort((a, b) => isFull(a) - isFull(b) || sign * (rank(a) - rank(b)));
}

/** What a search can be sorted and filtered by, with what is chosen. */
export function choicesRecord(all: readonly Found[], choices?: Choices) {
  const entry = (filterGroups: string, filterKey: string | number, text: string) => ({
    filterKey,
    filterGroups,
    text,
    isTranslation: false,
    isChecked: choices?.checked.has(String(filterKey)) ?? false,
  });
  // Full hotels are left out, or the minimum would be 0. If no price is left, Math.min gives
  // Infinity, and the Price entry below is omitted.
  const prices = all.map(({ price }) => price.sellingPrice).filter(Boolean);
  const [minPrice, maxPrice] = [Math.min(...prices), Math.max(...prices)];
  const [value1, value2] = choices?.priceRange ?? [0, maxPrice];
  const direction = choices?.order?.isDescending ? 'DESC' : 'ASC';
  return {
    sorter: Object.keys(orders).map((sorterKey) => {
      const isChecked = choices?.order?.key === sorterKey;
      return { sorterKey, isChecked, value: isChecked ? direction : '', text: sorterKey };
    }),
    filter: [
      ...STARS.map((key) => entry('StarRating', key, key.slice(-1))),
      ...(prices.length ? [{ ...entry('Price', PRICE_RANGE, 'Price'), minPrice, maxPrice, value1, value2 }] : []),
      ...Object.entries(facilities).map(([key, { en }]) => entry('Facility', key, en)),
      ...Object.entries(propertyTypes)
        .filter(([key]) => all.some(({ hotel }) => hotel.type === key))
        .map(([key, { en }]) => entry('Property', key, en)),
    ],
  };
}
