/*
 * Renders the bookings tab inside a real navigation container, with the menu configuration and the
 * booking service replaced by spies, and presses its controls as a user would. The first test
 * switches some statuses and products off and follows what is left on the screen, down to the sort
 * choice kept in the store. The second lets the first load fail and the next one succeed with
 * nothing.
 */
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { MenuConfig } from '@/core/config/MenuConfig';
import { Translations } from '@/core/locale/Translations';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MyBookingStack } from '../MyBookingStack';
import { BookingManager } from '../managers/BookingManager';

/**
 * Takes the first match, because getByRole would throw when several buttons carry the same name.
 */
const press = (name: string) => fireEvent.click(screen.getAllByRole('button', { name })[0] as HTMLElement);

test('follows the switches of statuses, products and the search', async () => {
  const store = RootStore.create().MyBookingRootStore.myBookingUIStore;
  const hidden = ['mybooking.status.pending', 'mybooking.status.passed', 'product.tour'];
  const disabled = ['mybooking.retrieve', 'product.hotel'];
  // The mocked entry is built from the key asked for, so hiding and disabling can be told apart: a
  // hidden status loses its tab, while a disabled search keeps its button.
  vi.spyOn(AppMenuConfigManager, 'get').mockImplementation(
    (key) => new MenuConfig({ key, visible: !hidden.includes(key), disable: disabled.includes(key) }),
  );
  vi.spyOn(Translations, 't').mockImplementation((key) => key);
  vi.spyOn(BookingManager, 'fetch').mockResolvedValue([
    { product_type: { key: 'Tour' }, booking_id: 'T1', booking_status: 'Completed' },
  ]);
  const navigate = vi.spyOn(DeeplinkManager.navigation, 'navigate');
  render(
    <NavigationContainer>
      <MyBookingStack />
    </NavigationContainer>,
  );
  const tabs = await screen.findAllByRole('tab');
  expect(tabs.map(({ textContent }) => textContent?.split('.').at(-1))).toEqual(['completed', 'upcoming', 'canceled']);

  press('home.menu.hotel');
  expect(screen.queryByText('home.menu.tour')).toBeNull();
  expect(screen.getByRole('button', { name: 'home.menu.hotel' }).ariaPressed).toBe('true');
  screen.getByText('T1'); // the booking of the product without a chip

  // This button asks for 'mybooking.retrieve' when it is pressed and finds it disabled. The other
  // one opens the search in spite of that entry.
  press('retrieve.booking.button.title');
  expect(navigate).not.toHaveBeenCalled();
  press('retrieve.booking.nav.title');
  expect(navigate).toHaveBeenCalledWith('RetrieveBooking');

  press('mybooking.sortby.title');
  fireEvent.click(await screen.findByRole('radio', { name: 'mybooking.orderby.asc' }));
  expect(screen.getByRole('dialog', { name: 'mybooking.sortby.title' })).toBeTruthy();
  // The dialog stays open across the change of tab. The third tab shown is canceled, status number
  // 4, so the next choice lands in state[4], while the earlier ASC stays in state[1] and the
  // hidden list 0 keeps its first sort.
  fireEvent.click(tabs[2] as HTMLElement);
  fireEvent.click(screen.getByRole('radio', { name: 'mybooking.sortby.endDate' }));
  expect(store.state).toMatchObject({ 0: ['updatedAt', 'DESC'], 1: ['updatedAt', 'ASC'], 4: ['endDate', 'DESC'] });
});

test('says that there are no bookings only when the service has said so', async () => {
  RootStore.create();
  vi.spyOn(AppMenuConfigManager, 'get').mockReturnValue(new MenuConfig({ visible: true }));
  // The load started by the focus is rejected; the one started by the retry button resolves to an
  // empty list.
  vi.spyOn(BookingManager, 'fetch').mockRejectedValueOnce(new Error()).mockResolvedValue([]);
  render(
    <NavigationContainer>
      <MyBookingStack />
    </NavigationContainer>,
  );
  await screen.findByText('mybooking.failed');
  expect(screen.queryByText('retrieve.booking.noresult')).toBeNull();
  press('load.failed.again');
  await screen.findByText('retrieve.booking.noresult');
});
