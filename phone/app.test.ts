/*
 * Plays one visit to the app in Jest's renderer, with the sandbox as its server. The flight
 * reserved by the second test is the one that the third pays for, after a refused card. Then a
 * member signs in, and every route that can be opened by name is visited and searched for errors.
 * The last test changes, leaves and finally deletes that member's account.
 */
import { expect, test } from '@jest/globals';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native/pure';
import { AccessibilityInfo, Platform } from 'react-native';
import {
  appNavigation,
  closeWindows,
  fill,
  goHome,
  keptFromSwipes,
  passFirstStart,
  pause,
  sandbox,
  see,
  startApp,
  takeErrors,
  tap,
  tapFirst,
  tapLabel,
  tapRole,
  user,
  windows,
} from './phone';

// One visit, in this order: each test begins where the one before ended, so read the first failure only.
startApp();

test('a first start leads through the consent to the home tab', passFirstStart);

test('flights are found, and one is reserved', async () => {
  await tapFirst('Flights');
  await tap('Departure');
  await tapLabel('Back');
  await tap('Search flights');
  await see('Details');
  await tap('Stops');
  await tap('Price');
  await screen.findAllByRole('adjustable');
  await tap('Done');
  // Takes the first offer that says nothing of seats left. Its button is known by a name that
  // holds a time and ends in a price; the `s` flag lets the dots run across line breaks in that
  // name.
  const offer = within(screen.getAllByTestId('offer').find((card) => !within(card).queryByText(/seats? left/))!);
  await user.press(offer.getByRole('button', { name: /^.+ \d\d:\d\d.+฿[\d,]+$/s }));
  const toPrice = expect.objectContaining({ props: expect.objectContaining({ accessible: true }) });
  // The last accessibility event has to put the screen reader's focus on an accessible element. It
  // comes some time after the press, hence the wait.
  await waitFor(() => expect(AccessibilityInfo.sendAccessibilityEvent).toHaveBeenLastCalledWith(toPrice, 'focus'));
  await tap('Continue');
  await see('Your flights');
  await tap('Continue');
  await tap(/Add contact/);
  await tap('Ms');
  await fill({ 'First name': 'Mali', 'Last name': 'Suksan' });
  await fill({ 'Mobile number': '0891112222', 'E-mail': 'mali@example.com' });
  await tap('Save');
  await tap(/^Adult 1/);
  await tap('Ms');
  await fill({ 'First and middle names': 'Mali', 'Last name': 'Suksan', 'Date of birth': '12051990' });
  await tapLabel('Select date'); // the phone's own picker
  // These tests run once for each platform, and only on iOS does the picker need a press to
  // confirm the date.
  if (Platform.OS === 'ios') await tap('Confirm');
  await tap('Save');
  await tap('Continue');
  await see('Add ons');
  await tap('Continue');
  await see('Check your booking');
  // The first press does not pay yet: the checkbox has to be ticked before the second one leads to
  // the booking number.
  await tap('Pay');
  await tapRole('checkbox');
  await tap('Pay');
  await see(/WF\d+/);
});

test('a card is refused on its bank’s page, and a payment by QR code is heard of', async () => {
  await tapFirst('Credit or debit card');
  await fill({ 'Card number': '4111111111111111', 'Name on the card': 'MALI SUKSAN' });
  await fill({ 'Expiry date': '12/30', CVV: '123' });
  await tap('Pay now');
  // The web view is replaced by a plain element of that type name. `reduce` without a start value
  // throws on an empty list, which keeps `waitFor` trying until the element is there.
  const page = await waitFor(() => screen.container.queryAll(({ type }) => type === 'WebView').reduce((one) => one));
  expect(page.props.source).toMatchObject({ uri: `${sandbox.url}/bank/pay`, method: 'POST' });
  await fireEvent(page, 'navigationStateChange', { url: `${sandbox.url}/bank/fail?code=01` });
  await tap('Try another card');

  await tapFirst('Thai QR');
  await see('Scan to pay');
  // The app is not told the outcome directly: the sandbox marks the payment as paid, and the open
  // screen has to find out.
  const [{ reference }] = await (await fetch(`${sandbox.url}/_sandbox/payments`)).json();
  await sandbox.control(`payments/${reference}`, 'Paid by QR');
  await see('Your payment is complete');
  await tap('See my booking');
  await tap(/WF\d+/);
  await see(/MALI SUKSAN/);
});

/** These need what only their callers know: the road through a product opens them. */
const OF_A_BOOKING = ['PaymentStack', 'Calendar', 'HotelBookingRoomInfo'];
/**
 * Parameters for routes that cannot open without them; any other name gives undefined.
 */
const PARAMS: Record<string, object> = { HotelBookingHotelInfo: { hotelId: 'h100001' } };

async function signIn(): Promise<void> {
  await tap('Sign in');
  await tapFirst('Mobile number');
  await fill({ 'Mobile number': '0812345678', Password: 'Travel123' });
  await tap('Sign in');
  await see(/สมชาย/);
  // Closing the windows too early would let the campaign open later, over the steps of a test.
  await pause(1500); // the member's campaign comes up
  await closeWindows();
  await waitFor(() => expect(windows()).toHaveLength(0));
}

test('a member signs in and opens every tab and route of the main stack', async () => {
  const navigation = appNavigation();
  await goHome();
  await tap('Account');
  await signIn();

  const main = navigation.getState().routes[0].state.routes[0].state;
  // `routeNames` lists the declared routes, opened or not, so a new screen is visited without a
  // change here. The tabs come first, then the rest of the main stack.
  const names: string[] = [...main.routes[0].state.routeNames, ...main.routeNames];
  const faults: string[] = [];
  for (const name of names.filter((name) => !OF_A_BOOKING.includes(name))) {
    await act(() => navigation.navigate(name, PARAMS[name]));
    await pause(50);
    await closeWindows();
    await act(() => navigation.navigate('Home'));
    // Faults are gathered with the name of their route and compared at the end, so that one broken
    // screen does not hide the next.
    faults.push(...takeErrors().map((error) => `${name}: ${error.slice(0, 400)}`));
  }
  expect(faults).toEqual([]);
});

test('a new member cannot swipe the form for the name away', async () => {
  await act(() => appNavigation().navigate('UpdateAccountStack'));
  // Both the stack and the screen inside it have to be held, as either could be swiped away.
  expect(keptFromSwipes()).toEqual(expect.arrayContaining(['UpdateAccountStack', 'UpdateAccount']));
  await goHome();
});

test('the member saves a change, signs out, comes back and deletes the account', async () => {
  const agree = () => tap('Yes');
  await tap('Account');
  await tap('My profile');
  await tapLabel('Edit Personal details');
  await fill({ 'Middle name': 'NOI' });
  await tap('Save');
  await agree();
  await see('Your details are saved');
  await see('NOI');

  await tapLabel('Add Frequent flyer');
  await tap('Add number');
  await waitFor(() => expect(screen.getAllByText('Choose a programme')).toHaveLength(2)); // in the field, and below it

  await goHome();
  await tap('Account');
  await tap('Sign out');
  await agree();
  await signIn();
  await tap('Account');
  await tap('Delete my account');
  // The key is the label of the field, the value is the word typed into it.
  await fill({ DELETE: 'DELETE' });
  // This has to stay the last step of the visit, because `signIn` relies on the account that is
  // deleted here.
  await agree();
  await see('Your account has been deleted');
});
