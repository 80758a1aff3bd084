/*
 * Drives the real detail screen through a navigator, with the network replaced by promises that
 * each test settles by hand. Before each test, tour 1 is already chosen for booking, so a test can
 * tell whether looking at tour 2 disturbs it. Most tests navigate first, then call answer or fail,
 * and then look at the screen, the route or the shared store. That order is needed because the two
 * functions come into being with the request.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { createStack } from '@/common/functions/createStack';
import { APIManager } from '@/core/network/APIManager';
import { APIResponse } from '@/core/network/APIResponse';
import { TourPackage } from '../../models/detail/TourPackage';
import type { TourParams } from '../../routes';
import type { TourDetail } from '../../stores/detail/TourDetail';
import { TourDetailScreen } from './TourDetailScreen';

// Vitest moves this call above the imports, so the screen already gets the empty gallery when it
// loads.
vi.mock('@/common/components/UI/landing/CarouselGallery', () => ({ CarouselGallery: () => null }));

/**
 * A tour with a free departure on 5 March and a full one on the 12th. Their ids are built from the
 * tour's: record(2) has '2a' and '2b'. Without an id the title and dates are still there, so the
 * missing tourID alone marks a tour that cannot be had.
 */
const record = (tourID?: number) => {
  const periodData = [
    { periodID: `${tourID}a`, dateFrom: '2031-03-05', full: 'N', price_1ATwin_HT: 25900 },
    { periodID: `${tourID}b`, dateFrom: '2031-03-12', full: 'Y', price_1ATwin_HT: 25900 },
  ];
  return { tourID, title: `Tour ${tourID}`, periods: { periodGroup: [{ year: '2031', month: '3', periodData }] } };
};

const Stack = createStack<TourParams>();
/**
 * Lets a test navigate and read the current route without a button on screen.
 */
const container = createNavigationContainerRef<TourParams>();
const Nothing = () => null;
let detail: TourDetail;
/** Without an id, no such tour is sold. */
let answer: (tourID?: number) => Promise<void>;
/**
 * Like answer, it belongs to the latest detail request. A further request replaces both, and the
 * earlier promise can then no longer be settled.
 */
let fail: () => Promise<void>;
beforeEach(() => {
  detail = RootStore.create().TourRootStore.TourDetail;
  // Stands for the booking under way, and comes before the render so that the screen finds it.
  detail.choose(new TourPackage(record(1)), '1a');
  vi.spyOn(APIManager, 'fetch').mockImplementation(
    ({ url }) =>
      new Promise((resolve, reject) => {
        // Other requests stay open for good; a test here cannot depend on their answers.
        if (!url.includes('detail')) return;
        // The async act waits until React has worked off what the answer sets in motion, so the
        // next line can look at the screen at once.
        answer = (id) => act(async () => resolve(new APIResponse({ data: record(id) }, true)));
        fail = () => act(async () => reject(new APIResponse('offline')));
      }),
  );
  render(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen name="TourMain" component={Nothing} />
        <Stack.Screen name="TourDetail" component={TourDetailScreen} />
        <Stack.Screen name="TourDetailReadonly" component={TourDetailScreen} />
        <Stack.Screen name="TourCart" component={Nothing} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
});
// Puts back the real fetch, and window.open where a test has replaced it.
afterEach(() => vi.restoreAllMocks());

test('looking at a tour leaves the one that is being booked alone', async () => {
  act(() => container.navigate('TourDetailReadonly', { tour_id: 2, readonly: true }));
  await answer(2);
  screen.getByText('Tour 2');
  // The three tabs show that the tour is fully drawn, so the choice below is checked after the
  // answer has done its work.
  expect(screen.getAllByRole('tab')).toHaveLength(3);
  expect(detail.selectedPeriodData?.periodID).toBe('1a');
});

test('so does a tour that a link opens over a cart, before anybody is counted', async () => {
  // The cart holds the departure but no travellers yet. An empty count must not be taken for an
  // unused cart.
  detail.tourRootStore.TourCart.init(detail.selectedPeriodData);
  act(() => container.navigate('TourDetail', { tour_id: 2 }));
  await answer(2);
  expect(detail.selectedPeriodData?.periodID).toBe('1a');
});

test('so does the answer to a screen that has closed', async () => {
  act(() => container.navigate('TourDetail', { tour_id: 2 }));
  // The screen closes while its request is still open, so the answer arrives with nobody to show
  // it to.
  act(() => container.goBack());
  await answer(2);
  expect(detail.data?.tourID).toBe('1');
});

test('a free day opens the cart with the tour on screen, whatever was opened since', async () => {
  act(() => container.navigate('TourDetail', { tour_id: 2 }));
  await answer(2);
  // Replaces the tour in the shared store while tour 2 remains on screen. The screen must go by
  // the tour it shows, not by the latest one in the store.
  act(() => detail.setDataRes(new TourPackage(record(3))));
  // The full day is pressed first and must leave the route as it is. The free day after it then
  // opens the cart.
  fireEvent.click(screen.getByLabelText(/ 12 .*full/i));
  expect(container.getCurrentRoute()?.name).toBe('TourDetail');
  fireEvent.click(screen.getByLabelText(/25,900/));
  expect(container.getCurrentRoute()?.params).toEqual({
    selectedPeriodId: '2a',
    periodType: 'HT',
    description: 'Tour 2',
  });
  // The press also puts tour 2 and its departure back into the store, where the cart looks for
  // them; otherwise it would open on tour 3.
  expect([detail.data?.tourID, detail.selectedPeriodData?.periodID]).toEqual(['2', '2a']);
});

test('the buttons over the pictures are seen from the start: an iPhone passes by what is not', async () => {
  act(() => container.navigate('TourDetail', { tour_id: 2 }));
  await answer(2);
  const around = [screen.getByLabelText('navbar.back')];
  // Climbs from the button to the root. Opacity is not inherited in computed styles, so a hidden
  // ancestor shows just on its own element and each one has to be looked at.
  while (around[0]?.parentElement) around.unshift(around[0].parentElement);
  expect(around.map((element) => getComputedStyle(element).opacity)).not.toContain('0');
});

test('the programme gets one tab, in the press itself: browsers block what opens after an answer', async () => {
  // The null stands for a browser that gives no window back.
  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  act(() => container.navigate('TourDetail', { tour_id: 2 }));
  await answer(2);
  const button = screen.getByText('tour.title.downloadFile');
  fireEvent.click(button);
  // Follows with no wait in between, so the first press has to have taken effect by itself. An
  // opening put off until after an answer would be missing from the count below.
  fireEvent.click(button);
  expect(open).toHaveBeenCalledOnce();
});

test('a tour that did not load is asked for again', async () => {
  act(() => container.navigate('TourDetail', { tour_id: 2 }));
  await fail();
  // A failed request says nothing about whether the tour exists, so the text for a missing tour
  // must not appear.
  expect(screen.queryByText('tour.search.text.notFound')).toBeNull();
  fireEvent.click(screen.getByText('load.failed.again'));
  // By now answer belongs to the request that the press has just made, not to the failed one.
  await answer(2);
  screen.getByText('Tour 2');
});

test('a tour that cannot be had is not drawn as one without a price', async () => {
  act(() => container.navigate('TourDetail', { tour_id: 2 }));
  // The request succeeds, but its record has no id. This is the other case from a failure: the
  // tour is missing, and the way back must still work.
  await answer();
  screen.getByText('tour.search.text.notFound');
  fireEvent.click(screen.getByLabelText('navbar.back'));
  expect(container.getCurrentRoute()?.name).toBe('TourMain');
});
