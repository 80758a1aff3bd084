/*
 * Renders the real Cart on a real store and checks what it puts on sale and what a change of
 * departure resets. The store gets a chosen departure first, then the screen is rendered with that
 * departure's id in its route. The checks read the texts on screen and, after the change, the
 * stores that the screen shares with the booking.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { createStack } from '@/common/functions/createStack';
import { TourPackage } from '../../models/detail/TourPackage';
import type { TourParams } from '../../routes';
import { Cart } from './Cart';

const Stack = createStack<TourParams>();
/**
 * The land departure has a price under the NT key alone and carries the discount. The other two
 * have an HT price, and one of them is full.
 */
const periodData = [
  {
    periodID: 'land',
    dateFrom: '2031-03-05',
    dateTo: '2031-03-08',
    full: 'N',
    dcUpdatePrice: 1000,
    price_1ATwin_NT: 9900,
  },
  { periodID: 'full', dateFrom: '2031-03-12', dateTo: '2031-03-15', full: 'Y', price_1ATwin_HT: 25900 },
  { periodID: 'air', dateFrom: '2031-03-19', dateTo: '2031-03-22', full: 'N', price_1ATwin_HT: 25900 },
];

/**
 * The departure is chosen before rendering because Cart reads it from the store as it mounts. The
 * route asks for HT although this departure has an NT price alone, so the screen has to change
 * variant by itself.
 */
function openCart() {
  const tour = RootStore.create().TourRootStore;
  tour.TourDetail.choose(
    new TourPackage({ periods: { periodGroup: [{ year: '2031', month: '3', periodData }] } }),
    'land',
  );
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen
          name="TourCart"
          component={Cart}
          initialParams={{ selectedPeriodId: 'land', periodType: 'HT', description: '' }}
        />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  return tour;
}

test('a discount does not put on sale what is not sold', () => {
  openCart();
  // 9,900 less the discount of 1,000.
  screen.getByText(/^8,900/);
  expect(screen.getAllByText('tour.detail.cart.unavailable')).toHaveLength(4);
  expect(screen.getAllByLabelText(/^stepper.more/)).toHaveLength(1);
});

test('another departure starts anew, in the variant that it is sold in', async () => {
  const { TourCart, TourBookingStore } = openCart();
  fireEvent.click(screen.getByLabelText(/^stepper.more/));
  // One press on a row priced 8,900 comes to 17,800, twice the price.
  screen.getByText(/17,800/);
  act(() => TourBookingStore.setSpecialReq('A window seat'));

  fireEvent.click(screen.getByText('tour.choose.time.to.travel.text'));
  await screen.findByRole('dialog', { name: 'tour.choose.time.to.travel.text' });
  const other = await screen.findByText(/^19 /);
  // Looked for after the 19th has appeared, so that the list is known to be there when the full
  // 12th is missing from it.
  expect(screen.queryByText(/^12 /)).toBeNull();
  fireEvent.click(other);
  screen.getByText(/^25,900/);
  expect([TourCart.totalQuantity, TourBookingStore.specialReq]).toEqual([0, '']);
});
