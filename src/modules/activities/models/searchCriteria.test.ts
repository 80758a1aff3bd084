/*
 * Checks how chosen filters and the keyword combine into the groups of a search. `groupsOf` turns
 * letter codes into choices and writes each resulting group as its values joined by blanks.
 */
import { expect, test } from 'vitest';
import { searchCriteria } from './searchCriteria';

const types: Record<string, string> = { C: 'category', P: 'place', F: 'price', T: 'price', D: 'duration' };

/** Choices and groups are written as letters: "C1 P1", "C1 K | P1 K". */
function groupsOf(keyword: string, chosen: string, purpose: 'list' | 'options') {
  // An empty text splits into one empty value; its type is '' and no list below takes it.
  const items = chosen.split(' ').map((value) => ({ type: types[value.charAt(0)] ?? '', value }));
  const [category = [], price = [], place = [], duration = []] = ['category', 'price', 'place', 'duration'].map(
    (type) => items.filter((item) => item.type === type),
  );
  // `all` leaves the places out, which is why P1 is missing from the groups made per duration.
  const choices = { all: [...category, ...price], category, price, place, duration, sort: [] };
  const { body } = searchCriteria(
    { keyword, when: '2031-03-10', latitude: null, longitude: null },
    choices,
    purpose,
    'en',
  );
  return body.filters?.map((group) => group.searchFilterItems.map(({ value }) => value).join(' '));
}

// With C1 alone the price group is empty: the list drops it, the options keep it as the bare
// keyword.
test.each([
  ['K', '', 'list', ['K']],
  ['K', 'C1 C2 P1 F T', 'list', ['C1 K', 'C2 K', 'P1 K', 'F T K']],
  ['K', 'C1 P1 F T D1 D2', 'list', ['C1 F T D1 K', 'C1 F T D2 K']],
  ['K', 'C1', 'list', ['C1 K']],
  ['K', 'C1', 'options', ['C1 K', 'K']],
  ['ALL', 'C1', 'list', ['C1']],
  ['ทั้งหมด', 'C1', 'options', []],
  ['activities.category.all', '', 'list', undefined],
  ['', 'C1', 'list', ['C1', '']],
] as const)('the keyword "%s" with the choices "%s", for the %s', (keyword, chosen, purpose, groups) => {
  expect(groupsOf(keyword, chosen, purpose)).toEqual(groups);
});
