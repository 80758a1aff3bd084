/*
 * Compares the modules that the browser fetches with the screens of each feature, at the start and
 * after one product is opened.
 */
import { expect, test } from 'vitest';
import { lateScreens, modulesOf, screensOf, startModules } from '../scripts/startModules.mjs';
import { button } from './account.ts';
import { openHome } from './flights.ts';
import { url } from './sandbox.ts';

test('the first files hold the home tab and no screen of another feature', async () => {
  const modules = await startModules(url);
  expect(modules.filter((path) => path.endsWith('/HomeScreen.tsx'))).toHaveLength(1);
  expect(lateScreens(modules)).toEqual([]);
});

test("a product's screens come without those of the others, and with a second try when the line was down", async () => {
  const page = await openHome();
  // Only the first matching request is aborted, so the press on "Try again" reaches the server.
  await page.route('**/web/car-*.js', (route) => route.abort(), { times: 1 });
  await button(page, 'Cars').first().click();
  await button(page, 'Try again').click();
  await page.getByText('City, airport or place').waitFor();

  // The browser's own list goes back to the page load, so the empty result below speaks for the
  // first files too.
  const fetched = await page.evaluate(() => performance.getEntriesByType('resource').map(({ name }) => name));
  const modules = await modulesOf(fetched.filter((address) => address.endsWith('.js')));
  expect(screensOf('carRent', modules)).not.toEqual([]);
  expect(screensOf('(flight|hotel|tour|activities|cart)', modules)).toEqual([]);
});
