/*
 * Runs the activities screens inside a real navigation container, with only the network call and
 * two views replaced, and checks what is shown, which route is current and what the stores hold.
 * Before each test a new root store is made, the network is replaced and the navigator is
 * rendered. Requests without a keyword are answered at once; those with one stay open until a test
 * answers them through the lookups map, so a test can decide the order of the replies.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { createStack } from '@/common/functions/createStack';
import { CurrencyManager } from '@/core/lookups/CurrencyManager';
import { APIManager } from '@/core/network/APIManager';
import { APIResponse } from '@/core/network/APIResponse';
import { PopularDestinations } from './components/search/PopularDestinations';
import { find_package } from './models/ActivityPackage';
import { createStrapiContent } from './models/content';
import { Activities, type ActivitiesParams } from './routes';
import { ActivitiesMap } from './screens/ActivitiesMap';
import { ActivitiesDetail, ActivitiesDetailReadOnly } from './screens/detail/ActivitiesDetail';
import { ActivitiesList } from './screens/results/ActivitiesList';
import { ActivitiesSearchInterestScreen } from './screens/search/ActivitiesSearchInterestScreen';
import type { ActivitiesRootStore } from './stores/ActivitiesRootStore';

/**
 * Hoisted because vi.mock runs before the imports and ordinary constants; without it the factory
 * below would read the variable before it exists. The map test reads its recorded calls.
 */
const map = vi.hoisted(() => vi.fn(() => null));
vi.mock('@/platform/views/MapPanel', () => ({ MapPanel: map }));
vi.mock('./components/detail/DetailGallery', () => ({ DetailGallery: () => null }));

const Stack = createStack<ActivitiesParams>();
/**
 * Lets a test navigate and read the current route from outside the component tree.
 */
const navigation = createNavigationContainerRef<ActivitiesParams>();
/**
 * Fills the routes of which the tests check only that they were reached.
 */
const Blank = () => null;
let root: ActivitiesRootStore;
/** The lookups that are under way, by their keyword. */
let lookups: Map<string, (titles: string[]) => void>;

/**
 * One bookable date whose free cancellation ends at 10:00 UTC on that same day: '2031-05-01' gives
 * '2031-05-01T10:00:00Z'.
 */
const day = (date: string) => ({
  date,
  operationDetails: [
    { resourceData: { cancellationPolicies: [{ type: 'FREE.CANCELLATION', cancelBefore: `${date}T10:00:00Z` }] } },
  ],
});
/**
 * The id goes into the activity's name and its ticket's name, so the text on screen tells whose
 * reply it came from. The package id is 'p' for every activity, so it cannot tell two activities
 * apart.
 */
const detailOf = (id: string) => ({
  activityId: id,
  activityName: `Activity ${id}`,
  currency: 'USD',
  packages: [
    {
      packageId: 'p',
      packageName: `Ticket ${id}`,
      amountsFrom: [{ sellingNotLoginPrice: 900 }],
      operationDates: [day('2031-05-01')],
    },
  ],
});

/**
 * PUSH adds a screen even when the same route is already on top, which the tests need to lay one
 * activity over another. The async act lets the replies that are already available settle before
 * the test goes on.
 */
const open = (name: string, params?: object) =>
  act(async () => navigation.dispatch({ type: 'PUSH', payload: { name, params } }));
const back = () => act(async () => navigation.goBack());

beforeEach(() => {
  // A new store for each test, so that no filter or chosen activity is carried over.
  root = RootStore.create().ActivitiesRootStore;
  lookups = new Map();
  vi.spyOn(APIManager, 'fetch').mockImplementation(async (request) => {
    // A request without a body counts as one with neither an id nor a keyword, and is answered
    // with an empty list.
    const { activityId, keyword } = (request.makeBody() ?? {}) as Record<string, string>;
    if (!keyword) return new APIResponse({ data: activityId ? detailOf(activityId) : [] }, true);
    // Keeps the function that settles this request under its keyword. Until a test calls it with
    // some titles, the request stays open.
    const titles = await new Promise<string[]>((answer) => lookups.set(keyword, answer));
    return new APIResponse({ data: titles.map((title) => ({ title })) }, true);
  });
  // Main is the first screen and so the initial route: what a test opens lies over a blank one.
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name={Activities.Main} component={Blank} />
        <Stack.Screen name={Activities.SelectBooking} component={Blank} />
        <Stack.Screen name={Activities.SearchInterest} component={ActivitiesSearchInterestScreen} />
        <Stack.Screen name={Activities.List} component={ActivitiesList} />
        <Stack.Screen name={Activities.Detail} component={ActivitiesDetail} />
        <Stack.Screen name={Activities.DetailReadOnly} component={ActivitiesDetailReadOnly} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
});

test('a new id loads the open screen anew, with prices in the activity’s own currency; no id loads nothing', async () => {
  // The first step pushes the screen; the next ones navigate to the route that is already on top,
  // which keeps that screen and changes only its params.
  await open(Activities.Detail, { id: 'a' });
  await act(async () => navigation.navigate(Activities.Detail, { id: 'b' }));
  expect(screen.queryByText('Ticket a')).toBeNull();
  expect(screen.getByTestId('package').textContent).toMatch(/Ticket b.*(\$|USD)900/);
  await act(async () => navigation.navigate(Activities.Detail, {}));
  screen.getByText('activities.detail.invalid.data.text');
});

// Two detail screens are on the stack at once but share one detail store, which the later one has
// filled last. Pressing a ticket on the earlier screen must put its own activity back there.
test('a package is booked under its own activity, also after another was opened over it', async () => {
  await open(Activities.Detail, { id: 'a' });
  await open(Activities.Detail, { id: 'b' });
  await back();
  fireEvent.click(screen.getByText('Ticket a'));
  expect(navigation.getCurrentRoute()).toMatchObject({ name: Activities.SelectBooking, params: { activitiesId: 'a' } });
  expect(root.detailStore.activitiesId).toBe('a');
});

test('a late reply for an activity that was left is not shown, and not booked from', async () => {
  const late = Promise.withResolvers<APIResponse>();
  // Only the first request is held back. The one for 'b' gets the usual immediate reply, so the
  // reply for 'a' arrives last.
  vi.mocked(APIManager.fetch).mockReturnValueOnce(late.promise);
  await open(Activities.Detail, { id: 'a' });
  await act(async () => navigation.navigate(Activities.Detail, { id: 'b' }));
  await act(async () => late.resolve(new APIResponse({ data: detailOf('a') }, true)));
  screen.getByText('Ticket b');
  expect(root.detailStore.activitiesId).toBe('b');
});

test('a link searches anew in the open list, which a return from the filter does not', async () => {
  await open(Activities.List, { keyword: 'Krabi' });
  await act(async () => navigation.navigate(Activities.List, { keyword: 'Phuket' }));
  expect(root.searchStore.subject.keyword).toBe('Phuket');
  // This route only lies over the list in place of the filter. That the chosen place is still
  // there afterwards shows that no new search cleared it.
  await open(Activities.SelectBooking);
  act(() => root.filterStore.setFilterPlaceSelected({ type: 'place', value: 'Patong' }));
  await act(async () => navigation.navigate(Activities.List));
  expect(root.filterStore.filterPlaceSelected).toHaveLength(1);
});

test('popular activities cost baht, whatever currency the app shows', () => {
  // With the app set to dollars, a price that followed the app's currency would not match: 900
  // must still read as ฿900 or THB900.
  vi.spyOn(CurrencyManager, 'currency', 'get').mockReturnValue('USD');
  const popular = createStrapiContent().popular({ attributes: { title: 'Canoe', selling_price: 900 } });
  render(<PopularDestinations data={[popular]} />);
  screen.getByText(/(฿|THB)900/);
});

test('the read-only screen shows the booked day’s deadline, and leaves the booking under way alone', async () => {
  await open(Activities.Detail, { id: 'a' });
  // 2031-08-08 is a date that detailOf never returns, so finding it at the end proves that the
  // booking's data was not replaced by the data of activity 'b'.
  act(() => root.detailStore.setDetailData('p', [day('2031-08-08')]));
  const { interval } = root.mainStore;
  await open(Activities.DetailReadOnly, { id: 'b', selectedPackageId: 'p', date: '2031-05-01' });
  screen.getByText('activities.detail.cancellation.before.text 1 May 2031 10:00');
  await back();
  fireEvent.click(screen.getByText('Ticket a'));
  expect(find_package(root.detailStore.detailData?.packages, 'p')?.findOperationDate('2031-08-08')).toBeDefined();
  expect(root.mainStore.interval).toBe(interval);
});

test('an activity that did not load is asked for again, and one that is not there is not', async () => {
  // Each rejection is used up by one call, so the second attempt gets the normal reply. A 503
  // offers that attempt; the 404 below shows the text for invalid data instead.
  vi.mocked(APIManager.fetch).mockRejectedValueOnce(new APIResponse('', false, 503));
  await open(Activities.Detail, { id: 'a' });
  screen.getByText('activities.detail.failed.title');
  await act(async () => fireEvent.click(screen.getByText('load.failed.again')));
  screen.getByText('Ticket a');

  vi.mocked(APIManager.fetch).mockRejectedValueOnce(new APIResponse({}, false, 404));
  await open(Activities.Detail, { id: 'b' });
  screen.getByText('activities.detail.invalid.data.text');
});

test('what was booked leads back to the booking also when it cannot be loaded', async () => {
  await open(Activities.SelectBooking);
  // Holds for all later calls, not just the next one, so the booked activity cannot load by any
  // repeated request.
  vi.mocked(APIManager.fetch).mockResolvedValue(new APIResponse({}, false));
  await open(Activities.DetailReadOnly, { id: 'b' });
  screen.getByText('activities.detail.invalid.data.text');
  fireEvent.click(screen.getByLabelText('navbar.back'));
  expect(navigation.getCurrentRoute()?.name).toBe(Activities.SelectBooking);
});

test.each([
  ['a new first screen', []],
  ['the first screen where it is open', [{ name: Activities.Main, key: 'open' }]],
])('where there is nothing to book, other activities are looked for from %s, with no link below', async (_, below) => {
  vi.mocked(APIManager.fetch).mockResolvedValue(new APIResponse({}, false));
  const link = [
    { name: Activities.List, params: { keyword: 'Krabi' } },
    { name: Activities.Detail, params: { id: 'a' } },
  ];
  // The index picks the last route, the detail: 0 + 1 = 1 of two routes, or 1 + 1 = 2 of three
  // when the first screen lies below.
  await act(async () => navigation.reset({ index: below.length + 1, routes: [...below, ...link] }));
  fireEvent.click(screen.getByText('activities.detail.change.date.button.text'));
  const { routes } = navigation.getRootState()!;
  // The array must match in length too, so both screens of the link have to be gone. In the second
  // case the key 'open' shows that the existing first screen was kept and not replaced by a new
  // one.
  expect(routes).toMatchObject([below[0] ?? { name: Activities.Main }]);
});

test('only the newest text’s suggestions are shown, and a blank is not searched for', async () => {
  await open(Activities.SearchInterest);
  const field = screen.getByRole('textbox');
  // Both requests must be open before either is answered, hence the wait for each. The newer text
  // is then answered first and the older one last, which must not replace it.
  for (const value of ['kr', 'phu']) {
    fireEvent.change(field, { target: { value } });
    await expect.poll(() => lookups.has(value)).toBe(true);
  }
  await act(async () => lookups.get('phu')?.(['Phuket']));
  await act(async () => lookups.get('kr')?.(['Krabi']));
  expect(screen.getByText(/Phuket|Krabi/).textContent).toBe('Phuket');

  // Enter on blanks must leave the search screen where it is.
  fireEvent.change(field, { target: { value: '  ' } });
  await act(async () => fireEvent.keyDown(field, { key: 'Enter' }));
  expect(navigation.getCurrentRoute()?.name).toBe(Activities.SearchInterest);
});

test('the map has its one marker in its middle', () => {
  const data = { latitude: 8.05, longitude: 98.83 };
  render(<ActivitiesMap route={{ params: { data } }} />);
  // The recorded call holds the props and then the second argument, which is undefined here. The
  // same point has to be both the middle of the region and the only marker.
  expect(map.mock.lastCall).toMatchObject([
    { initialRegion: { ...data, latitudeDelta: 0.1 }, markers: [data] },
    undefined,
  ]);
});
