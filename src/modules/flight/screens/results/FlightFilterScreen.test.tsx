/*
 * Drives the filter screen inside a real navigation stack, above a result screen that draws
 * nothing, and checks the outcome in the stores and in the route. A fresh root store with the same
 * three offers is made before each test. The helpers act as the user does, while shown reads the
 * filtered list as one string of booking keys. Labels of the screen are looked up by translation
 * key.
 */
import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { runInAction } from 'mobx';
import { beforeEach, expect, test } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { createStack } from '@/common/functions/createStack';
import { AirlineManager } from '../../managers/AirlineManager';
import { SearchResult } from '../../models/results/SearchResult';
import { Airline } from '../../models/trip/Airline';
import { FlightFilterScreen } from './FlightFilterScreen';

/**
 * The brackets in the first name matter to the search test, which types one of them: taken as a
 * regular expression, 'm (b' would be invalid.
 */
const airlines = ['Siam (Breeze)', 'Lanna Air', 'Andaman Wings'];
AirlineManager.setAirlines(airlines.map((name, n) => new Airline({ code: `Z${n}`, name, keyword: `Z${n} ${name}` })));
/**
 * Price falls while stops and duration rise: offer 0 costs 3000 with no stop and 60 of duration,
 * offer 1 costs 2000 with one stop and 120, offer 2 costs 1000 with two stops and 180. Cheapest
 * first therefore reads 210, and the order as given reads 012.
 */
const offers = airlines.map(
  (_name, n) =>
    new SearchResult({
      bookingKey: `${n}`,
      fareDetail: { currency: { code: 'THB' }, routeFare: { sellingPrice: 3000 - 1000 * n } },
      journeys: [{ numberOfStop: n, tripDuration: 60 * (n + 1), segments: [{ flightDetail: { airlineId: `Z${n}` } }] }],
    }),
);

const Stack = createStack();
const container = createNavigationContainerRef<Record<string, object | undefined>>();
let root: RootStore;
beforeEach(() => {
  root = RootStore.create();
  runInAction(() => {
    root.FlightRootStore.FlightSearchResultStore.departureFlightSearchResults = offers;
  });
  render(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen name="FlightSearchResult" component={() => null} />
        <Stack.Screen name="FlightFilter" getComponent={() => FlightFilterScreen as unknown as () => null} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
});

const open = (currentIndex = 0) => act(() => container.navigate('FlightFilter', { type: 'Depart', currentIndex }));
const shown = () => {
  const { departureFlightSearchResults: list } = root.FlightRootStore.FlightSearchResultUIStore;
  return list.map(({ bookingKey }) => bookingKey).join('');
};
/**
 * Where several elements match, the last one is pressed. The check of pointer-events styles is
 * switched off, so they can't make the click fail.
 */
const press = (name: string, role = 'button') =>
  userEvent.click(screen.getAllByRole(role, { name }).at(-1)!, { pointerEventsCheck: 0 });
/**
 * The screen goes back from within a callback, so the route is waited for and not read right after
 * the click.
 */
const confirm = async () => {
  await press('flight.button.done');
  await waitFor(() => expect(container.getCurrentRoute()?.name).not.toBe('FlightFilter'));
};
const isChecked = (name: string, role = 'checkbox') => screen.getByRole(role, { name }).ariaChecked;

test('the list follows only what is confirmed', async () => {
  open();
  expect(isChecked('flight.filter.text.cheapest', 'radio')).toBe('true');
  await press('flight.filter.text.most.expensive', 'radio');
  expect(isChecked('flight.filter.text.cheapest', 'radio')).toBe('false');
  // Leaving without Done drops the choice: the list keeps its order, and the next opening has
  // cheapest selected again.
  act(() => container.goBack());
  expect(shown()).toBe('012');
  open();
  expect(isChecked('flight.filter.text.cheapest', 'radio')).toBe('true');
  await confirm();
  expect(shown()).toBe('210');
  expect(container.getCurrentRoute()?.name).toBe('FlightSearchResult');
});

test('a number of stops is chosen and taken back, and clearing drops what was confirmed', async () => {
  open(1);
  await press('flight.one.stop');
  await confirm();
  expect(shown()).toBe('1');
  open(1);
  expect(screen.getByRole('button', { name: 'flight.one.stop' }).ariaPressed).toBe('true');
  await press('flight.one.stop');
  expect(screen.getByRole('button', { name: 'flight.one.stop' }).ariaPressed).toBe('false');
  await press('flight.filter.button.clear.filter');
  await confirm();
  expect(shown()).toBe('012');
});

test('airlines are found by plain text, and one of them can be chosen alone', async () => {
  open(2);
  const names = () => airlines.filter((name) => screen.queryByText(name));
  const field = screen.getByRole('textbox');
  await userEvent.type(field, 'm (b');
  expect(names()).toEqual(['Siam (Breeze)']);
  expect(screen.queryByRole('checkbox', { name: 'flight.filter.text.choose.all' })).toBeNull();
  await press('flight.filter.button.clear.text');
  expect(names()).toEqual(airlines);
  await press('flight.filter.text.choose.all', 'checkbox');
  expect(isChecked('Lanna Air')).toBe('true');
  // The label for choosing one airline alone may stand in several rows, so the search is narrowed
  // to the parent of this name.
  const row = screen.getByText('Lanna Air').parentElement!;
  await userEvent.click(within(row).getByText('flight.filter.text.only'), { pointerEventsCheck: 0 });
  expect(airlines.map((name) => isChecked(name))).toEqual(['false', 'true', 'false']);
  await confirm();
  expect(shown()).toBe('1');
});

test('a double tap on Done closes one screen', async () => {
  // With this extra result screen and the filter there are three routes. One step back leaves two;
  // a second one would leave a single route.
  act(() => container.dispatch(StackActions.push('FlightSearchResult')));
  open();
  const done = screen.getByRole('button', { name: 'flight.button.done' });
  fireEvent.click(done);
  fireEvent.click(done);
  await waitFor(() => expect(done.isConnected).toBe(false));
  // Gives a wrongly repeated step back the time to show itself before the routes are counted.
  await act(() => new Promise((later) => setTimeout(later, 100)));
  expect(container.getRootState()?.routes).toHaveLength(2);
});
