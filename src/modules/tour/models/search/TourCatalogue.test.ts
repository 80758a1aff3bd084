/*
 * Checks which categories and places `TourCatalogue` keeps, and that the blanks around keys do not
 * stop them from matching.
 */
import { expect, test } from 'vitest';
import { TourCatalogue } from './TourCatalogue';

/**
 * Without an `order`, as for "europe", a category is hidden just like one with 0.
 */
const category = (key: string, order?: number) => ({ attributes: { key, order } });
const place = (search_key: string, order: number, ...keys: string[]) => ({
  attributes: { search_key, order, category: { data: keys.map((key) => category(key)) } },
});

// "laos" has order 0: it stays among the places of "asia" but drops out of the popular ones.
test('an order of 0 hides a category and a popular route, but no place of a category', () => {
  const { categoryList, searchMap, popular } = new TourCatalogue(
    [category(' asia ', 1), category('popular', 0), category('europe')],
    [place('japan', 1, 'asia', ' popular '), place('laos', 0, 'asia', 'popular')],
  );
  const keys = (entries: readonly { key: string }[] = []) => entries.map(({ key }) => key);
  expect([keys(categoryList), keys(searchMap.asia?.items), keys(popular)]).toEqual([
    ['asia'],
    ['japan', 'laos'],
    ['japan'],
  ]);
});
