/*
 * Checks the card prices against the day-by-day price rows for the whole catalogue.
 */
import { expect, test } from 'vitest';
import { activities } from './catalogue.ts';
import { activityFrom, priceRows } from './prices.ts';
import { openDays } from './showTimes.ts';

// Seven open days include a weekday even when Mondays are left out, so the card's weekday price
// must turn up. Sold-out activities are skipped, having no rows to take a minimum from.
test('the price on a card can be had on some day, and no adult pays less', () => {
  for (const activity of activities.filter(({ packages }) => packages.length)) {
    const rows = activity.packages.flatMap((pack) =>
      openDays(pack)
        .slice(0, 7)
        .flatMap((day) => priceRows(pack, day)),
    );
    const adults = rows.filter(({ paxType }) => paxType === 'ADULT').map((row) => row.sellingNotLoginPrice);
    expect(Math.min(...adults), activity.id).toBe(activityFrom(activity).sellingNotLoginPrice);
  }
});

test('what a member saves is the difference between the old price and the new one', () => {
  for (const activity of activities) {
    const { sellingDashPrice, sellingLoginPrice, sellingSavePrice } = activityFrom(activity);
    expect(sellingDashPrice - sellingLoginPrice).toBe(sellingSavePrice);
  }
});
