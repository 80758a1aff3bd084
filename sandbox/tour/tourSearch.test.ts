/*
 * Checks the tour search over HTTP against a running sandbox, and the list records directly. The
 * sandbox is started once for the file and stopped after the last test; its world also serves the
 * calls that bypass HTTP.
 */
import { afterAll, expect, test } from 'vitest';
import { startSandbox } from '../server.ts';
import { tours } from './catalogue.ts';
import { periodsOf } from './periods.ts';
import { listRecord } from './tourRecords.ts';
import { OPERATOR } from './tourSearch.ts';
import { tourTables } from './tourTables.ts';

const sandbox = await startSandbox();
afterAll(() => sandbox.stop());

type List = { total: number; data: { tourList: ReturnType<typeof listRecord>[] } };
const list = async (query: Record<string, string>) =>
  (await (await fetch(`${sandbox.url}${OPERATOR}/list_api.php?${new URLSearchParams(query)}`)).json()) as List;

test.each(['en', 'th'])('every place that is offered in %s finds tours', async (locale) => {
  const names = tourTables['tour-search-lists']?.(sandbox.world, locale).map((row) => String(row.display_name)) ?? [];
  const totals = await Promise.all(names.map(async (keyword) => (await list({ keyword })).total));
  // Without this an empty table would pass the next check unnoticed.
  expect(names.length).toBeGreaterThan(10);
  // Keeps the names that found nothing, so a failure prints them.
  expect(names.filter((_, n) => !totals[n])).toEqual([]);
});

test('the pages of a sorted list hold every tour once, those without a price last', async () => {
  // Seven pages of ten reach 70 tours; with more than that, the count below would fall short of
  // the total.
  const pages = await Promise.all([...'1234567'].map((page) => list({ sorting: 'minPrice', page })));
  const found = pages.flatMap(({ data }) => data.tourList);
  // A tour without a price counts as the dearest, so the ascending check also proves that it comes
  // last.
  const prices = found.map(({ minPrice }) => minPrice || Number.MAX_VALUE);
  expect(new Set(found.map(({ tourID }) => tourID)).size).toBe(pages[0]?.total);
  expect(prices).toEqual(prices.toSorted((a, b) => a - b));
});

test.each(['2026-12-26', '2027-03-20', '2028-02-29'])(
  'on %s a card names the lowest price of its calendar',
  (today) => {
    for (const tour of tours.filter(({ isSoldOut }) => !isSoldOut)) {
      const periods = periodsOf(tour, today);
      const free = periods.filter(({ full }) => full === 'N');
      const days = free.map((period) => (period.price_1ATwin_HT || period.price_1ATwin_NT) - period.dcUpdatePrice);
      // The card is built from the periods of the given day, not from those of the real today.
      const { minPrice, discount } = listRecord(sandbox.world, tour, 'en', periods);
      expect(typeof discount === 'string' ? minPrice : discount.salePrice).toBe(Math.min(...days));
    }
  },
);
