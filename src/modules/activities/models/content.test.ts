/*
 * Feeds bare attribute records through the category reader and the pager, then compares the keys
 * found on each page. A page is written as one string, so 'bac' stands for a single page with
 * three categories in that order.
 */
import { expect, test } from 'vitest';
import { createStrapiContent } from './content';

const read = createStrapiContent();
const pagesOf = (...records: object[]) =>
  read
    .categoryWithPagination(
      records.map((attributes) => read.category({ attributes })),
      2,
    )
    .map(({ data }) => data.map(({ key }) => key).join(''));

// A size of 2 leaves room for three, so 'abcd' is cut to 'abc'.
test.each([
  ['by their order, else as they came', [{ key: 'a' }, { key: 'b', order: 1 }, { key: 'c' }], ['bac']],
  ['with an empty page for a gap', [{ key: 'a', page: 3 }, { key: 'b' }], ['b', '', 'a']],
  ['one more than the size', [...'abcd'].map((key) => ({ key })), ['abc']],
  [
    'without the hidden and the emptied',
    [{ key: 'a', visible: false }, { key: 'b', visible: null }, { key: 'c', page: null }, { key: 'd' }],
    ['d'],
  ],
  ['not at all when none is left', [{ key: 'a', visible: false }], []],
])('categories are paged %s', (_name, records, pages) => {
  expect(pagesOf(...records)).toEqual(pages);
});
