/*
 * Walks through the whole app against the sandbox, booking each product as a guest up to the page
 * where payment is chosen; nothing is paid. All tests share one running app, which is taken past
 * its first start once and brought back to Home before each test. The steps find things as a
 * traveller does, by text, label or role, and each waits for its target, so the order of the steps
 * is the order of the pages.
 */
import { beforeAll, beforeEach, expect, test } from '@jest/globals';
import { screen, within } from '@testing-library/react-native/pure';
import { AccessibilityInfo, Platform } from 'react-native';
import { fill, goHome, passFirstStart, sandbox, see, startApp, tap, tapFirst, tapLabel, tapRole, user } from './phone';

// A guest's shortest road through each product. Each begins at home, so none depends on another.
startApp();
// Jest runs such hooks in the order in which they are registered. This one must stay below
// `startApp()`, whose own hook draws the app.
beforeAll(passFirstStart);
beforeEach(goHome);

/**
 * The keys are the labels that `fill` looks for. The e-mail is kept apart because its label
 * differs between products.
 */
const MALI = { 'First name': 'Mali', 'Last name': 'Suksan', 'Mobile number': '0891112222' };
const EMAIL = 'mali@example.com';

/**
 * Waits until at least one is drawn and throws if none comes, so the first always exists.
 */
const firstOf = async (testId: string) => (await screen.findAllByTestId(testId))[0]!;

async function seePayment(number: RegExp): Promise<void> {
  await see('Credit or debit card');
  await see(number);
}

test('a hotel room is booked', async () => {
  await tapFirst('Hotels');
  await tap(/^Type a place/);
  await user.paste(await screen.findByPlaceholderText(/./), 'Chiang Mai');
  // Waits for the suggestions, since the next tap takes the first match on the page at that
  // moment.
  await see(/ Airport$/);
  await tapFirst('Chiang Mai');
  await tap('Search');
  await user.press(await firstOf('hotel-name'));
  await tap('Select room');
  await user.press(within(await firstOf('rate')).getByRole('button', { name: /^Reserve .+, ฿[\d,]+$/ }));
  await screen.findByRole('progressbar', { name: 'Booking steps', value: { text: 'Check' } });
  await tap(/Add contact details/);
  await tap('MS');
  await fill({ ...MALI, 'E-mail': EMAIL });
  await tap('Save');
  await tap(/Add guest details/);
  // Saved just as it opens: nothing is filled in for the guest, so the contact's details must be
  // enough.
  await tap('Save');
  await tap('Continue');
  await tapRole('checkbox');
  await tap('Pay');
  await seePayment(/WH\d+/);
});

test('a car is rented', async () => {
  await tapFirst('Cars');
  await tap('City, airport or place');
  await fill({ 'Type a place or a name': 'cnx' });
  await tapFirst(/^Chiang Mai Airport/);
  await tap('Search');
  await user.press(await firstOf('car'));
  await user.press(await firstOf('company'));
  await tap('Continue');
  await tap(/contact/i);
  await tap('MS');
  await fill({ ...MALI, 'E-mail address': EMAIL });
  await tap('Save');
  await tap('Driver');
  await tap('Save');
  await tap('Continue');
  // Several pages in a row have a 'Continue'. Without waiting for words of the next page, a second
  // tap could hit the button of the page before.
  await see('Collision damage waiver');
  await tap('Continue');
  await see(/^(Add|Use) a coupon/);
  await tap('Continue');
  await tapRole('checkbox', /I accept the/);
  await tap('Book');
  await see('How to pay');
  await user.press(await firstOf('PAY_NOW'));
  await see(/^Book with/);
  // A screen reader passes over the page beneath the question. Android is told so by a call, which draws nothing.
  if (Platform.OS === 'ios') expect(screen.queryByText('How to pay')).toBeNull();
  await tapRole('button', /^Confirm$/);
  await seePayment(/WC\d+/);
});

test('a tour is asked for, and can be paid once its operator agrees', async () => {
  await tapFirst('Tours');
  await tap('Search');
  await tap(/^Highlights of Tokyo/);
  // Fits a label such as '5 May 2030, 32,900': four digits, perhaps something more, and a number
  // at the end.
  const departure = /\d{4}, (.*, )?[\d,]+$/;
  // Goes from the last month to the first and stops at one with a departure to choose. If there is
  // none, the tap after the loop fails.
  for (const month of (await see(/^\S+ \(\d+\)$/)).reverse()) {
    await user.press(month);
    if (screen.queryAllByLabelText(departure).length) break; // otherwise all of this month's are full
  }
  await tapLabel(departure);
  await tapLabel(/^More: .*twin room/i);
  // A single press makes it 2 here, while the counter of tickets in `chooseDayTicket` goes to 1.
  expect(AccessibilityInfo.announceForAccessibility).toHaveBeenLastCalledWith('2');
  await tap('Continue');
  await tap('Add contact details');
  await tap('Ms');
  await fill({ ...MALI, 'E-mail': EMAIL });
  await tap('Save');
  await tap('Continue');
  await see(/^(Add|Use) a coupon/);
  await tap('Continue');
  await tapRole('checkbox');
  await tap('Confirm booking');
  const [shown] = await see(/TR\d+/);
  // Plays the operator's part: the number shown on the page tells the sandbox which tour to
  // confirm. Until then there is nothing to pay.
  await sandbox.control(`tours/${/TR\d+/.exec(shown!.children.join(''))?.[0]}`, 'Confirm');
  await tap('See my booking');
  await tap('Pay now');
  await seePayment(/TR\d+/);
});

async function openSkyviewDeck(): Promise<void> {
  await tapFirst('Activities');
  await tap('Attractions');
  await tapLabel(/^Skyview Deck.*, ฿450$/);
}

/**
 * Leads to the same choice of day and visitors from either button, and stops before the choice is
 * confirmed, as that step differs.
 */
async function chooseDayTicket(way: 'Book now' | 'Add to cart'): Promise<void> {
  await tap(way);
  await tap('Day ticket');
  await see('Date and visitors');
  await tap(/^(\d\d:\d\d|All day)$/);
  await tapLabel('More: Adult');
  expect(AccessibilityInfo.announceForAccessibility).toHaveBeenLastCalledWith('1');
}

/**
 * The road that both activity tests share, from the contact's form to the payment.
 */
async function bookForMali(): Promise<void> {
  await tap(/^Contact/);
  await tap('Ms');
  await tapLabel(/^Nationality/);
  await tapRole('radio', /Thailand/);
  await tap('Done');
  await fill({ ...MALI, 'E-mail': EMAIL });
  await tap('Save');
  await tap(/^Adult 1/);
  // Takes the visitor's details from the contact saved above, so this form needs no typing.
  await tapRole('checkbox', /Same as the contact/);
  await tap('Save');
  await tap('Continue');
  await see(/^(Add|Use) a coupon/);
  await tap('Continue');
  await tapRole('checkbox');
  await tap('Confirm booking');
  await seePayment(/WA\d+/);
}

test('an activity is read about, and booked', async () => {
  await openSkyviewDeck();
  await screen.findAllByLabelText('was ฿500');
  await tapFirst('Details');
  await screen.findByRole('heading', { name: 'Package details' });
  await tapLabel('Close');
  const role = Platform.OS === 'ios' ? 'button' : 'tab'; // iOS says nothing of a tab
  for (const tab of [/About/, /Conditions/, /Location/, /Reviews/, /More ideas/]) await tapRole(role, tab);
  await see('You may also like');
  await chooseDayTicket('Book now');
  await tap('Continue');
  await bookForMali();
});

test('an activity is put in the cart, and booked from there', async () => {
  await openSkyviewDeck();
  await chooseDayTicket('Add to cart');
  // The first press of these words opened the choice of ticket; this one puts the chosen ticket in
  // the cart.
  await tap('Add to cart');
  await see('Added to your cart');
  await tapLabel('Back');
  // The label must match in full, so this also checks that the cart holds one thing.
  await tapLabel('Cart 1');
  await tapRole('checkbox', /Select all/);
  await tap('Book now');
  await bookForMali();
});
