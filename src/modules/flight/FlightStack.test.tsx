/*
 * Drives the search part of `FlightStack` by pressing its buttons, and checks both the screens and
 * the stores behind them. Before each test the storage is emptied and a new `RootStore` is made,
 * to which `root` and `form` then point. Some tests prepare searches directly on `form`, since
 * only their history matters there. Texts are looked for by translation key.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { beforeEach, expect, test, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { storage } from '@/platform/storage/storage';
import { startServices } from '../../../test/services';
import { FlightStack } from './FlightStack';
import { FlightAlertManager } from './managers/FlightAlertManager';
import { SearchManager } from './managers/SearchManager';
import type { FlightSearchUIStore } from './stores/search/FlightSearchUIStore';

// Vitest lifts this call above the imports, so the stack gets the empty screen although its import
// stands higher up. The tests only need to know that the route was reached.
vi.mock('./screens/results/FlightSearchResultScreen', () => ({ FlightSearchResultScreen: () => null }));
const { world } = await startServices();
await Promise.all([ConfigurationManager.fetch(), AppMenuConfigManager.fetch()]);

const container = createNavigationContainerRef();
let root: RootStore;
let form: FlightSearchUIStore;
beforeEach(async () => {
  // Storage outlives a store, so it is emptied before the new `RootStore` can read from it.
  await storage.remove(await storage.keys());
  root = RootStore.create();
  form = root.FlightRootStore.FlightSearchUIStore;
  form.init();
  FlightAlertManager.init();
  render(
    <NavigationContainer ref={container}>
      <FlightStack />
    </NavigationContainer>,
  );
});
/**
 * `findByRole` waits for the button, so this can directly follow a step that opens another screen.
 */
const press = async (name: string | RegExp) => userEvent.click(await screen.findByRole('button', { name }));

test('a place is looked up once, when the typing has paused, and chosen with one press or two', async () => {
  // The spy still calls the real method; it only records the calls.
  const lookUp = vi.spyOn(SearchManager, 'searchAirports');
  await press(/^CNX/);
  await userEvent.type(await screen.findByRole('textbox'), 'haneda');
  // The second click must neither choose again nor leave one screen too many.
  await userEvent.dblClick(await screen.findByText('HND - Haneda Airport'));
  await screen.findByRole('button', { name: /^HND/ });
  // Six keystrokes, but one call with the whole word.
  expect(lookUp.mock.calls).toEqual([['haneda']]);
  expect([form.src?.code, form.dst?.code]).toEqual(['BKK', 'HND']);
});

test('places that did not load can be asked for again, suggested ones and those looked up', async () => {
  // Each path fails once, so the retry button already meets a working service.
  for (const path of ['suggest', 'airport']) world.faults.push({ path, kind: 'cut', times: 1 });
  await press(/^CNX/);
  await press('load.failed.again');
  await screen.findByText('flight.title.domestic');
  await userEvent.type(screen.getByRole('textbox'), 'haneda');
  await press('load.failed.again');
  await screen.findByText('HND - Haneda Airport');
});

test('travellers and cabin reach the form only with the button, and stop at their limit', async () => {
  await press(/flight.input.traveler/);
  const more = await screen.findByRole('button', { name: 'stepper.more flight.passenger.type.infant.title' });
  await userEvent.click(more);
  // One infant is the limit here, so a single press disables the button.
  expect(more.ariaDisabled).toBe('true');
  // Going back without the button drops the choice, so the form still counts no infant.
  await press('navbar.back');
  expect(form.infantCount).toBe(0);

  await press(/flight.cabin_class.economy/);
  const business = await screen.findByRole('button', { name: 'flight.cabin_class.business.title' });
  // Focus and the space key show that the choice also works without a pointer.
  business.focus();
  await userEvent.keyboard(' ');
  expect(business.ariaPressed).toBe('true');
  await press('flight.button.done');
  await waitFor(() => expect(form).toMatchObject({ selectedCabinClass: 'BUSINESS', infantCount: 0 }));
});

test('searches made before are made again, or forgotten one by one or all at once', async () => {
  // Searches with 1, 2 and 3 adults; the loop ends at 4 without searching.
  for (form.adultCount = 1; form.adultCount < 4; form.adultCount++) form.startSearch();
  await press('flight.button.see_all');
  await press('flight.search.history.clear');
  const [newest] = await screen.findAllByRole('button', { name: 'search.history.remove' });
  await userEvent.click(newest!);
  // The newest comes first: without the 3 of the last search, 2 and 1 remain.
  await waitFor(() => expect(form.searchHistory.map(({ adultCount }) => adultCount)).toEqual([2, 1]));

  await press('flight.search.history.clear.all');
  // The question is answered through the store; the last of its actions confirms.
  await root.AlertStore.actions?.at(-1)?.onPress();
  await screen.findByText('flight.common.not.found.title');
  expect(root.AlertStore.visible).toBe(false);
});

test('a search made before is made again with one press, over the search form', async () => {
  for (form.adultCount = 1; form.adultCount < 3; form.adultCount++) form.startSearch();
  await press('flight.button.see_all');
  await userEvent.click((await screen.findAllByText('1 flight.common.traveler')).at(-1)!);
  expect(root.FlightRootStore.FlightSearchResultUIStore.searchCriteria?.adultCount).toBe(1);
  // The history is no longer among the routes, so going back from the results leads to the form.
  expect(container.getRootState()?.routes.map(({ name }) => name)).toEqual(['FlightSearch', 'FlightSearchResult']);
});
