/*
 * Tries the contact and passenger forms against the test services, without a navigator. Each test
 * gets fresh stores and a new reservation for two adults, opens one form with handmade route
 * parameters, and then types and presses as a user would. The helpers find fields by their
 * translation keys and collect the messages shown as alerts. Success shows in a single goBack and
 * in the cart's reservation, failure in a form that stays open with its text.
 */
import { render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import type { ComponentProps } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { findOffers, seatsLeft } from '../../../../../sandbox/flight/offers.ts';
import { makeReservation } from '../../../../../sandbox/flight/reservations.ts';
import { inDays } from '../../../../../test/searchFlights';
import { startServices } from '../../../../../test/services';
import { FlightAlertManager } from '../../managers/FlightAlertManager';
import type { Reservation } from '../../models/booking/Reservation';
import { ContactDetailScreen } from './ContactDetailScreen';
import { PassengerDetailScreen } from './PassengerDetailScreen';

const { world } = await startServices();
Element.prototype.scroll ??= () => {}; // jsdom has none

/**
 * Counts as focused until goBack has been called, as a real screen would. Clearing the mock before
 * each test makes it focused again.
 */
const navigation = { goBack: vi.fn(), isFocused: () => navigation.goBack.mock.calls.length === 0 };
let root: RootStore;
let reservation: Reservation;
beforeEach(async () => {
  // The services are shared by all the tests here, so a fault left over from one would hit the
  // next.
  world.faults.length = 0;
  navigation.goBack.mockClear();
  root = RootStore.create();
  FlightAlertManager.init();
  const offer = findOffers({ from: 'BKK', to: 'CNX', day: inDays(30), cabin: 'ECONOMY' }).find(seatsLeft);
  // Two adults, so that index 1 names a real passenger.
  const held = makeReservation([offer?.key ?? ''], ['adult', 'adult']);
  world.flights.reservations.set(held.id, held);
  // Awaited, because the next line reads the reservation that this puts into the cart store.
  await root.FlightRootStore.BookingInformationStore.init(held.id);
  reservation = root.FlightRootStore.CartStore.reservation as Reservation;
});

/**
 * Just the members that the screen uses are given, hence the cast by way of unknown.
 */
const openContact = () => {
  const props = { navigation, route: { params: { reservation } } };
  render(<ContactDetailScreen {...(props as unknown as ComponentProps<typeof ContactDetailScreen>)} />);
};
const openPassenger = (passengerIndex: number) => {
  const props = { navigation, route: { params: { reservation, passengerIndex } } };
  render(<PassengerDetailScreen {...(props as unknown as ComponentProps<typeof PassengerDetailScreen>)} />);
};
const field = (name: string) => screen.getByLabelText<HTMLInputElement>(name);
const button = () => screen.getByRole('button', { name: 'flight.button.save' });
/** Presses the button even while it is off. */
const save = () => userEvent.click(button(), { pointerEventsCheck: 0 });
/**
 * Lists the messages in document order, so a comparison checks their sequence as well. An empty
 * list means that nothing is marked wrong.
 */
const wrong = () => screen.queryAllByRole('alert').map(({ textContent }) => textContent);
const contact = 'flight.contact.detail';
const passenger = 'flight.passenger.detail';

/**
 * Names are typed in small letters and the phone without dashes, so the saved result also shows
 * the formatting: suda becomes SUDA, and 0823456789 becomes 082-345-6789. The e-mail comes last
 * and still has the focus when the button is pressed.
 */
async function typeContact() {
  await userEvent.click(screen.getByText('Mrs'));
  await userEvent.type(field(`${contact}.first.name.title`), 'suda');
  await userEvent.type(field(`${contact}.last.name.title`), 'jaidee');
  await userEvent.type(field(`${contact}.phone.title`), '0823456789');
  await userEvent.type(field(`${contact}.email.title`), 'suda@example.com');
}

test('a press on the button shows what is missing, and leads to the first of it', async () => {
  const scrolled = vi.spyOn(Element.prototype, 'scroll');
  openContact();
  expect(field(`${contact}.email.title`).autocomplete).toBe('email');
  // An untouched form shows no messages, although every field is empty.
  expect(wrong()).toEqual([]);
  await save();
  expect(wrong()).toEqual([
    'passenger.form.passenger.title.error.message',
    `${contact}.first.name.error.message`,
    `${contact}.last.name.error.message`,
    `${contact}.phone.number.error.message`,
    `${contact}.email.error.message`,
  ]);
  await waitFor(() => expect(scrolled).toHaveBeenCalled());
  expect(navigation.goBack).not.toHaveBeenCalled();
});

test('the field that is being typed in is saved with the others, once', async () => {
  // The spy still lets requests through. The array is filled as they are made, so it can be taken
  // before the first one.
  const { calls } = vi.spyOn(globalThis, 'fetch').mock;
  openContact();
  await typeContact();
  // The second press does not wait for the first to finish. One request and one goBack must come
  // of the two.
  await Promise.all([save(), save()]);
  await waitFor(() => expect(navigation.goBack).toHaveBeenCalledTimes(1));
  expect(calls.filter(([url]) => String(url).endsWith('/contactInfo'))).toHaveLength(1);
  expect(root.FlightRootStore.CartStore.reservation?.contactInfo).toMatchObject({
    fullname: 'MRS SUDA JAIDEE',
    email: 'suda@example.com',
    phoneNumber: '082-345-6789',
  });
});

test('a refusal leaves the form as it was typed', async () => {
  // Put in place before the form opens, so the save meets it.
  world.faults.push({ path: '/contactInfo', kind: 'refused' });
  openContact();
  await typeContact();
  await save();
  await waitFor(() => expect(root.AlertStore.visible).toBe(true));
  expect(field(`${contact}.email.title`).value).toBe('suda@example.com');
  expect(navigation.goBack).not.toHaveBeenCalled();
});

test('a birth date that does not fit the traveller says which ones do', async () => {
  openPassenger(1);
  const date = field(`${passenger}.birth.date.title`);
  // Someone born five years ago is too young for the adult at index 1.
  const year = new Date().getFullYear() - 5;
  await userEvent.type(date, `0101${year}`);
  // Leaving the field turns the typed digits into a written date and brings up the message.
  await userEvent.tab();
  expect([date.value, wrong()]).toEqual([`1 Jan ${year}`, [`${passenger}.birth.date.error.message`]]);
  await userEvent.clear(date);
  // Read as day, month, year: 12 05 1990 becomes 12 May 1990, and the earlier message disappears.
  await userEvent.type(date, '12051990');
  await userEvent.tab();
  expect([date.value, wrong()]).toEqual(['12 May 1990', []]);
});
