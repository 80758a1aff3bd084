/*
 * Checks the amounts, the nights they cover and the tax flag that the price manager derives from
 * one mocked setting. `choose` must run before the formatting, as the setting is read anew on each
 * call.
 */
import { expect, test, vi } from 'vitest';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { HotelPriceManager } from './HotelPriceManager';

const choose = (option: string) => vi.spyOn(ConfigurationManager, 'get').mockReturnValue(option);
const quoted = { sellingPrice: 5000, memberPrice: 4800, strikethroughPrice: 6000, discount: 200 };

// Tax is taken off before the division: (5000 - 700) / 2 = 2150. The discount is divided but holds
// no tax. The lower-case option matches none, so the total with tax is shown.
test.each([
  ['TOTAL_PRICING_INCLUDE_TAX', [5000, 4800, 6000, 200], 2, true],
  ['TOTAL_PRICING_WITHOUT_TAX', [4300, 4100, 5300, 200], 2, false],
  ['PER_NIGHT_PRICING_INCLUDE_TAX', [2500, 2400, 3000, 100], 1, true],
  ['PER_NIGHT_PRICING_WITHOUT_TAX', [2150, 2050, 2650, 100], 1, false],
  ['per_night_pricing_without_tax', [5000, 4800, 6000, 200], 2, true],
])('two nights under %s', (option, amounts, numberOfNight, isIncludeTags) => {
  choose(option);
  const shown = HotelPriceManager.format({ numberOfNights: 2, totalTax: 700 }, quoted);
  expect(Object.values(shown.price)).toEqual(amounts);
  expect(shown).toMatchObject({ numberOfNight, isIncludeTags });
});

// Three nights and two rooms give 1000 / 3 / 2 = 166.67, cut to 166. An equal or blank check-out
// ends up as one night: 1000 / 1 / 2 = 500.
test.each([
  ['2030-03-29', '2030-04-01', 166], // the clocks change in it
  ['2030-01-01', '2030-01-01', 500],
  ['2030-01-01', '', 500],
])('a night of one of two rooms from %s to %s', (checkIn, checkOut, sellingPrice) => {
  vi.stubEnv('TZ', 'Europe/London');
  choose('PER_NIGHT_PRICING_INCLUDE_TAX');
  const { price } = HotelPriceManager.formatDate({ checkIn, checkOut, numberOfRooms: 2 }, { sellingPrice: 1000 });
  expect(price).toEqual({ sellingPrice });
});

test('no tax is taken off a price that is not there', () => {
  choose('TOTAL_PRICING_WITHOUT_TAX');
  expect(HotelPriceManager.format({ totalTax: 700 }, { strikethroughPrice: 0 }).price.strikethroughPrice).toBe(0);
});
