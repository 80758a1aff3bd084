/*
 * Runs the step for extras against the sandbox's services, with a reservation made for each test.
 * `open` puts that reservation into `world`, loads it into the cart of a new `RootStore` and
 * renders the stack. It returns both sides: `held` is what the sandbox keeps, `addons` is the
 * store that the screens use. Tests therefore read `held` to see what was really bought, and
 * change it to play a correction that the app has yet to fetch.
 */
import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { act, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import type { Fault } from '../../../../sandbox/control/faults.ts';
import { savedContact, savedPassenger } from '../../../../sandbox/flight/flightPassengers.ts';
import { findOffers, seatsLeft } from '../../../../sandbox/flight/offers.ts';
import { makeReservation } from '../../../../sandbox/flight/reservations.ts';
import { inDays } from '../../../../test/searchFlights';
import { startServices } from '../../../../test/services';
import { FlightAlertManager } from '../managers/FlightAlertManager';
import { SSRModel } from '../models/booking/SSRModel';
import { AddonsStack } from './AddonsStack';

const { world } = await startServices();
await AppMenuConfigManager.fetch();
Element.prototype.scroll ??= () => {}; // jsdom has none

const container = createNavigationContainerRef<ParamListBase>();
const press = async (name: string | RegExp) => userEvent.click(await screen.findByRole('button', { name }));

/** The step for a direct flight to Chiang Mai. */
async function open(isWanted: (airline: string, aircraft: string) => boolean) {
  // Keeps offers that still have seats and whose first journey is a single flight; `isWanted`
  // narrows them by airline and aircraft.
  const offer = findOffers({ from: 'BKK', to: 'CNX', day: inDays(30), cabin: 'ECONOMY' }).find(
    (each) =>
      seatsLeft(each) !== 0 &&
      each.shown[0]?.flights.length === 1 &&
      isWanted(each.shown[0].first.airline.code, each.shown[0].first.aircraft),
  );
  // Without a matching offer this throws, so the test stops here and not later at a missing
  // button. The reservation is for one adult, which is why the tests can take the first passenger.
  const held = makeReservation([offer!.key], ['adult']);
  // The order matters: the sandbox must know the reservation before the cart fetches it, and the
  // cart must be filled before the step renders.
  world.flights.reservations.set(held.id, held);
  const { CartStore, AddonUIStore } = RootStore.create().FlightRootStore;
  FlightAlertManager.init();
  await CartStore.fetchReservation(held.id);
  render(
    <NavigationContainer ref={container}>
      <AddonsStack />
    </NavigationContainer>,
  );
  return { held, addons: AddonUIStore };
}

test('the baggage screen names what the fare includes, and its list of packages buys one', async () => {
  const { held, addons } = await open((airline, aircraft) => airline === 'Z4' && aircraft.startsWith('Swift'));
  // The lookahead refuses a further dot, so a longer key that begins the same, such as one ending
  // in `.special`, does not match.
  await press(/^add\.on\.type\.baggage(?!\.)/);
  await screen.findByText('20 kg');
  const { bookingInfo, uuid } = addons.rowsOf('departure')[0]!;
  // Opens the list for the first passenger of the outbound flight directly, with the parameters it
  // needs.
  const params = { booking_info: bookingInfo, passenger_id: uuid, flight_type: 'departure', mock_data: [] };
  act(() => container.navigate('BaggageSelect', params));
  await press(/^30 kg/);
  await press('flight.product.bar.button.select');
  // Checked in the sandbox's reservation, so it proves that the purchase was sent and not merely
  // shown.
  await waitFor(() => expect([...held.extras.values()]).toEqual([['BAGGAGE.0.30KG']]));
  expect(container.getCurrentRoute()?.name).toBe('Passenger');
  // Waits for the outstanding writes, so that none is still running when the test ends.
  await act(() => addons.writeBack.settled());
});

test('the step lists anew when it comes back to the front and a traveller or the contact was corrected', async () => {
  const { held, addons } = await open((airline) => airline === 'Z4');
  const { CartStore } = addons;
  const list = vi.spyOn(addons, 'getListAddon');
  // A function, because the details are to be read afresh after each listing.
  const insured = () => [...addons.addonItemUIStore.INSURANCE!.insuredDetail.values()][0]?.insured;
  const leaveAndReturn = async () => {
    await press(/^add\.on\.type\.priority/);
    // The reservation is fetched again while another screen covers the step, so the step can only
    // react once it is back in front.
    await act(() => CartStore.refetchReservation());
    act(() => container.goBack());
    await waitFor(() => expect(container.getCurrentRoute()?.name).toBe('AddonMain'));
    await waitFor(() => expect(addons.loading).toBe(false));
  };
  await leaveAndReturn();
  // Coming back with nothing changed must not list again.
  expect(list).not.toHaveBeenCalled();

  held.travellers[0]!.details = savedPassenger(world, { title: 3, firstName: 'MALEE', lastName: 'SUKSAN' });
  await leaveAndReturn();
  // The spy is not reset between rounds, so its count adds up: 1 after the traveller's correction,
  // 2 after the contact's.
  expect([list.mock.calls.length, insured()?.firstname]).toEqual([1, 'MALEE']);

  held.contact = savedContact(world, { email: 'malee@example.com', phoneCountryCodeId: 1, phoneNumber: '0891112222' });
  await leaveAndReturn();
  expect([list.mock.calls.length, insured()?.email]).toEqual([2, 'malee@example.com']);
});

test('without its seat maps the seat screen says so and goes back, and opens the next time', async () => {
  const fault: Fault = { path: '/ancillary/', kind: 'refused' };
  // The fault has no `times` and so lasts. The list holds this same object, which lets the test
  // end the fault later by setting `times` to 0.
  world.faults.push(fault);
  const { addons } = await open((airline) => airline === 'Z4');
  const { AlertStore } = addons.flightRootStore.rootStore;
  const seats = /^add\.on\.type\.seat/;
  await press(seats);
  await waitFor(() => expect(AlertStore.visible).toBe(true));
  fault.times = 0;
  // Answers the alert by its first action, which is what leads back to the main screen.
  act(() => void AlertStore.actions?.[0]?.onPress());
  await waitFor(() => expect(container.getCurrentRoute()?.name).toBe('AddonMain'));
  await press(seats);
  await screen.findByRole('button', { name: /BKK - CNX/ });
  expect(AlertStore.visible).toBe(false);
});

test('Cancel gives up what is held, also when another extra is on offer now', async () => {
  const { addons } = await open((airline) => airline === 'Z4');
  await press(/^add\.on\.type\.flexible/);
  await screen.findByRole('button', { name: /^flight.add.on.buy.text/ });
  // Its reference differs from that of the extra on offer, so Cancel cannot rely on finding the
  // held one among the offers.
  const earlier = new SSRModel({ category: 'FLEXIBLE', SSRReference: 'earlier', price: 320, currency: 'THB' });
  act(() => addons.passengers[0]!.working.choose('departure', 'FLEXIBLE', [earlier]));
  await screen.findByText('320 THB');
  await press(/^flight.add.on.cancel.text/);
  await screen.findByRole('button', { name: /^flight.add.on.buy.text/ });
  expect(addons.addonItemUIStore.FLEXIBLE?.quantityWithClone).toBe(0);
});

test("an infant's form that is sent too early lacks names and a birth date, but no title", async () => {
  await open((airline) => airline === 'Z4');
  await press(/^add\.on\.type\.infant/);
  await press(/^flight.add.on.add.infant.text/);
  await press('flight.add.on.save.text');
  const told = await screen.findAllByRole('alert');
  // The whole list is compared in order, so an additional message about the title would fail the
  // test.
  expect(told.map(({ textContent }) => textContent)).toEqual(
    ['first.name', 'last.name', 'birth.date'].map((field) => `flight.passenger.detail.${field}.error.message`),
  );
});

test('a propeller aircraft serves no meals and has no seat map', async () => {
  await open((_airline, aircraft) => aircraft.startsWith('Heron'));
  // Waiting for the seat entry shows that the list is drawn; only then does the absence of meals
  // mean anything.
  await screen.findByText('add.on.type.seat');
  expect(screen.queryByText('add.on.type.meal')).toBeNull();
  await press(/^add\.on\.type\.seat/);
  // The flight is still listed, but its button is disabled.
  expect((await screen.findByRole('button', { name: /BKK - CNX/ })).getAttribute('aria-disabled')).toBe('true');
});
