/*
 * Renders the home screen against local test services and checks what the user sees and where a
 * tap leads. Each test may change a content table or add a fault, then calls `open`, which builds
 * a small root store, loads the configuration and language, starts the home store and renders the
 * stack. Navigation, links and the search stores are mocks, so a tap is judged by the calls they
 * receive. The tables, the faults and these mocks are shared by the whole file.
 */
import { NavigationContainer } from '@react-navigation/native';
import { render, screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { observable, runInAction } from 'mobx';
import { beforeEach, expect, test, vi } from 'vitest';
import type { RootStore } from '@/app/RootStore';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { MenuConfig } from '@/core/config/MenuConfig';
import { APP_STARTED_WELCOME } from '@/core/constants';
import { StorageManager } from '@/core/device/StorageManager';
import { LanguageManager } from '@/core/locale/LanguageManager';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { setRootStore } from '@/core/rootStore';
import { session } from '@/core/session';
import { tables } from '../../../../sandbox/content/tables.ts';
import { startServices } from '../../../../test/services';
import { HomeStack } from '../HomeStack';
import { HomeManager } from '../managers/HomeManager';
import { ContentFlashSale } from '../models/ContentFlashSale';
import { WNDHomeUIStore } from '../stores/WNDHomeUIStore';

const { world } = await startServices();
const navigate = vi.fn();
const parse = vi.fn();
const choosePlace = vi.fn();
const addRecentAirport = vi.fn();
const carPlaces = { isPick: false, setupSearchData: vi.fn(), addCarHistor: vi.fn() };
/**
 * A shallow copy is enough, as the tests replace whole tables and do not edit them.
 */
const original = { ...tables };

beforeEach(async () => {
  Object.assign(tables, original);
  // Emptied in place, so that `world` keeps the same array.
  world.faults.length = 0;
  navigate.mockClear();
  parse.mockClear();
  // The manager is a shared object and is patched in place; the other members of its navigation
  // stay as they were.
  Object.assign(DeeplinkManager, { parse, navigation: { ...DeeplinkManager.navigation, navigate } });
  session.token = undefined;
  await StorageManager.default.setData([[APP_STARTED_WELCOME, 'true']]);
});

/** The home screen of a visitor, with these blocks or those of the sandbox. */
async function open(...blocks: string[]) {
  // The table becomes one record that lists the blocks in the given order: "flash.sale" turns into
  // the key "home.content.flash.sale". Without arguments the sandbox's own table answers.
  if (blocks.length)
    tables['content-contollers'] = () => [{ Content: blocks.map((key) => ({ key: `home.content.${key}` })) }];
  // With `deep: false` only the top-level entries are observed. `carPlaces` therefore stays the
  // very object that the tests read, and a change of sign-in has to replace `AuthStore` as a
  // whole.
  const store = observable(
    {
      locale: { locale: 'en' },
      AppStore: {},
      AuthStore: { isAuthenticated: false },
      ProfileStore: { profileInfo: undefined as object | undefined },
      AccountProfileStore: { NotificationUIStore: { numberOfUnreadMessage: 0 } },
      CarRootStore: { CarSearchUIStore: carPlaces },
      FlightRootStore: { FlightSearchUIStore: { choosePlace }, FlightSearchAirportUIStore: { addRecentAirport } },
    },
    {},
    { deep: false },
  ) as unknown as RootStore;
  const home = new WNDHomeUIStore(store);
  // The home store takes the root store in its constructor, so it can be attached only afterwards.
  Object.assign(store, { HomeRootStore: { WNDHomeUIStore: home } });
  setRootStore(store);
  // This has to come before `home.init()`, which reads the background from the configuration at
  // once and does not wait for it.
  await Promise.all([ConfigurationManager.fetch(), AppMenuConfigManager.fetch(), LanguageManager.fetch()]);
  await LocaleManager.init(store);
  // Resolves before the blocks have arrived, which is why the tests wait with `findBy` queries or
  // `waitFor`.
  await home.init();
  render(
    <NavigationContainer>
      <HomeStack />
    </NavigationContainer>,
  );
  return store;
}
const button = (name: string | RegExp) => screen.findByRole('button', { name });
/**
 * Level 2 leaves out the screen's own title, which is a level 1 heading.
 */
const headings = () => screen.queryAllByRole('heading', { level: 2 }).map((heading) => heading.textContent?.trim());

test('the blocks stand in the order of the service, whatever becomes of one of them', async () => {
  // Holds the flash sale back until the test releases it, so that the other blocks are drawn
  // first.
  const { promise, resolve } = Promise.withResolvers<ContentFlashSale>();
  vi.spyOn(HomeManager, 'fetchContentFlashSale').mockReturnValue(promise);
  world.faults.push({ path: '/content-coupons', kind: 'refused' });
  await open('help', 'of.next.year', 'coupon', 'flash.sale', 'blog', 'help');
  // Of the six blocks three show a heading: "of.next.year" is unknown, the coupon request is
  // refused and the flash sale is still pending.
  await waitFor(() => expect(headings()).toEqual(['Can we help?', 'Read before you go', 'Can we help?']));
  resolve(new ContentFlashSale({ attributes: { title: 'Flash sale' } }));
  // The late block takes its place between the first help block and the blog instead of joining at
  // the end.
  await waitFor(() => expect(headings()[1]).toBe('Flash sale'));
});

test('the flash sale shows one product at a time', async () => {
  const item = (type: string, title: string) => ({ type, title, start_price: 1290.5, currency: 'THB' });
  // "cruise" is not in `ContentProductEnum`, so the ship must not appear under any product.
  const Content = [item('car_rental', 'Small car'), item('cruise', 'Ship'), item('hotel', 'Inn'), item('hotel', 'Hut')];
  tables['content-flash-sales'] = () => [{ title: 'Sale', Content }];
  await open('flash.sale');
  await screen.findByText('Inn');
  // Four items share one price, yet it appears twice: only the two hotels are on screen at first.
  // 1290.5 is shown without its fraction.
  expect(screen.getAllByText('1,290 THB').length).toBe(2);
  await userEvent.click(screen.getAllByRole('button', { name: 'Cars' }).at(-1)!); // the first is the product menu's
  expect(screen.getByText('Small car')).toBeTruthy();
  for (const title of ['Ship', 'Inn', 'Hut']) expect(screen.queryByText(title)).toBeNull();
});

test('a car place becomes the pick-up of the car search', async () => {
  await open('car.rental.location');
  await userEvent.click(await button(/Cars in.*Krabi/));
  const krabi = expect.objectContaining({ key: 'krabi' });
  // `isPick` is a plain field that the tap sets, so the flag is checked on the shared object
  // itself.
  expect(carPlaces.isPick).toBe(true);
  expect(carPlaces.setupSearchData).toHaveBeenCalledWith(krabi);
  expect(carPlaces.addCarHistor).toHaveBeenCalledWith(krabi);
  expect(navigate).toHaveBeenCalledWith('CarStack');
});

test('a popular place becomes the destination of the flight search', async () => {
  await open('flight.popular');
  // Tokyo is listed under "Abroad", so that choice comes first.
  await userEvent.click(await button('Abroad'));
  await userEvent.click(await button(/Tokyo/));
  const tokyo = expect.objectContaining({ type: 'city', code: 'TYO' });
  expect(choosePlace).toHaveBeenCalledWith('to', tokyo);
  expect(addRecentAirport).toHaveBeenCalledWith(tokyo);
  expect(navigate).toHaveBeenCalledWith('FlightStack');
});

test('the product menu follows the switches of the service', async () => {
  const switches: Record<string, object> = {
    Flight: { visible: true, disable: true },
    Hotel: { visible: true },
    Train: { visible: true, coming_soon: true },
  };
  // A product without an entry gets a `MenuConfig` made from undefined, and the expected tiles
  // show that it stays out of the menu.
  vi.spyOn(AppMenuConfigManager, 'getProductConfig').mockImplementation((type) => new MenuConfig(switches[type]));
  await open('none');
  const menu = (await screen.findByText('Hotels')).closest('[role=button]')?.parentElement as HTMLElement;
  const tiles = within(menu).getAllByRole('button');
  // The disabled product moves to the end but can still be opened.
  expect(tiles.map((tile) => tile.textContent)).toEqual(['Hotels', 'Trains', 'Flights']);
  // One tap at a time, as the order of the calls is compared below.
  for (const tile of tiles) await userEvent.click(tile);
  expect(navigate.mock.calls).toEqual([['HotelStack'], ['FlightStack']]);
  // The product that is coming soon leads to a web page by way of `parse`, not to a stack.
  expect(parse).toHaveBeenCalledWith(`${world.origin}/pages/train`);
});

test('who signs in sees it at once', async () => {
  const store = await open('member.banner');
  await userEvent.click(await button('Sign in'));
  await userEvent.click(await button('Member offer'));
  // Both taps lead to the sign-in screen, but the banner also passes a callback.
  expect(navigate.mock.calls).toEqual([
    ['AuthStack', { screen: 'SigninScreen' }],
    ['AuthStack', { screen: 'SigninScreen', params: { callback: expect.any(Function) } }],
  ]);

  // Both stores change in one action, so no reaction sees a signed-in user without the profile.
  runInAction(() => {
    Object.assign(store, {
      AuthStore: { isAuthenticated: true },
      ProfileStore: { profileInfo: { personal: { firstname: 'Mali' } } },
    });
  });
  await userEvent.click(await button('Mali'));
  expect(navigate).toHaveBeenLastCalledWith('AccountTab', undefined);
  await userEvent.click(await button('Member offer'));
  // Once signed in, the same banner follows its own link instead of asking for a sign-in.
  expect(parse).toHaveBeenCalledWith(expect.stringContaining('flight/search'));
});
