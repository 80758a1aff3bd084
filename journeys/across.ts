/*
 * Describes how each product is booked, as objects of one shape that a caller can run in turn:
 * choose, then fillIn, then book. The first gives the price from the list and the second the
 * extras less the coupon, while points are stated apart, so the amount due is price plus fillIn
 * less points. The steps depend on the screen that the one before left in front. The last tap is
 * doubled throughout the roads written out here, so that a product which books twice would be
 * noticed.
 */
import type { Locator, Page } from 'playwright-core';
import { expect } from 'vitest';
import { button, fill, shown } from './account.ts';
import { confirmBooking, count, row, saveForm, writePerson } from './activityBooking.ts';
import { chooseDays, chooseLumen, namePeople, press, rows, searchAt } from './cars.ts';
import { amountIn, kindCard, settled } from './extras.ts';
import { fillTravellers, offers } from './flights.ts';
import { hotelCards } from './hotels.ts';
import { handLink } from './links.ts';
import { expectToast } from './profile.ts';
import { url } from './sandbox.ts';
import { chooseDay } from './tours.ts';

/** How one product is booked by a member who types Mali Suksan into its forms. */
export interface Road {
  readonly name: string;
  /** The call that makes the booking. */
  readonly call: string;
  readonly number: RegExp;
  /** Spent on the way. */
  readonly points: number;
  /** The toast that tells of a failed call, where no dialog does. */
  readonly toast?: string;
  /** A refusal that lets the traveller try again, where not every one does. */
  readonly refusal?: object;
  /** Goes from home to the step with the forms. Gives the price that the list asked. */
  choose(page: Page): Promise<number>;
  /** Goes on to the last step. Gives the extras less the coupon. */
  fillIn(page: Page): Promise<number>;
  /** Books from the last step, with two quick taps. */
  book(page: Page): Promise<void>;
  /** The instalments, where no payment opens by itself: each one's share in per cent, and the way to it. */
  readonly instalments?: readonly (readonly [number, (page: Page, number: string) => Promise<void>])[];
}

const goOn = (page: Page) => press(page, 'Continue');

/**
 * Screens beneath stay in the page, hence the last checkbox. It is looked up anew on each use, so
 * it is sought only after the text has appeared. A box that is already ticked is left alone, since
 * a click would clear it.
 */
async function accept(page: Page): Promise<void> {
  const terms = page.getByRole('checkbox').last();
  await page.getByText('I accept the').last().waitFor();
  if (!(await terms.isChecked())) await terms.click();
}

export async function typeCoupon(page: Page, code: string): Promise<void> {
  await press(page, /^(Add|Use) a coupon/);
  await fill(page, { 'Coupon code': code });
  await press(page, 'Apply');
}

async function spendPoints(page: Page, points: number): Promise<void> {
  await press(page, /Pay with points/);
  await page.getByRole('radio', { name: `Use ${points.toLocaleString('en')} points` }).click();
  await press(page, 'Close');
}

/**
 * The last number in a text, across line breaks: what follows may hold no further digit. "2 bags,
 * THB 1,250 each" gives "1,250", because the 2 has digits after it.
 */
const LAST = /(\d[\d,]*)\D*$/;
/**
 * Without a match, amountIn gets an empty string.
 */
const priceIn = (text: string, price: RegExp) => amountIn(price.exec(text)?.[1] ?? '');
const priceOn = async (card: Locator, price: RegExp) => priceIn(await card.innerText(), price);

const flight: Road = {
  name: 'a flight with a meal',
  call: '**/flight/api/reservation',
  number: /WF\d+/,
  points: 0,
  async choose(page) {
    await button(page, 'Flights').first().click();
    await press(page, 'Search flights');
    const plenty = offers(page).filter({ hasNotText: /seats? left/ });
    // The text is read once and serves both as the price and as the mark of the card, so the two
    // belong to the same offer even when the list moves.
    const text = await plenty.first().innerText();
    // Others may yet arrive above it.
    const offer = text.split('\n').reduce((card, line) => card.filter({ hasText: line }), plenty);
    // The reduction has added one filter for each line of the text, which leaves the cards that
    // hold all of them.
    await offer.first().click({ position: { x: 60, y: 20 } });
    await goOn(page);
    await page.getByRole('dialog').getByRole('button', { name: 'Continue' }).click();
    return priceIn(text, LAST);
  },
  async fillIn(page) {
    await fillTravellers(page);
    await kindCard(page, 'Meals').click();
    await page.getByTestId('passenger').filter({ visible: true }).click();
    await press(page, /^Chicken green curry/);
    await page.getByRole('dialog').getByRole('button', { name: 'Done' }).click();
    // Both the dialog and the screen beneath have a Done. The first must be gone before the second
    // is pressed.
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    await press(page, 'Done');
    await kindCard(page, 'Meals').getByText('180').waitFor();
    // The meal's 180 has to be on its card and the page at rest before the next step, or the price
    // could go on without it.
    await settled(page);
    await goOn(page);
    await typeCoupon(page, 'THANKYOU250');
    await button(page, 'Remove THANKYOU250').waitFor();
    // The meal less the coupon: -70.
    return 180 - 250;
  },
  async book(page) {
    // The first Pay leads to the terms, the last one sends the booking.
    await button(page, 'Pay').first().click();
    await accept(page);
    await button(page, 'Pay').last().dblclick();
  },
};

const hotel: Road = {
  name: 'a hotel',
  call: '**/saveContactAndCreatePayment',
  number: /WH\d+/,
  points: 300,
  refusal: { error: { message: 'NOTSAVE' } },
  async choose(page) {
    await handLink(page, 'hotel/search/chiang%20mai');
    const card = hotelCards(page).filter({ hasText: 'Whole stay' }).first();
    // The card may show other amounts, so the one right before "Whole stay" is taken: "฿2,400
    // Whole stay" gives 2,400.
    const price = await priceOn(card, /฿([\d,]+)\s+Whole stay/);
    await card.getByTestId('hotel-name').click();
    await press(page, 'Select room');
    await page.getByTestId('rate').first().getByRole('button', { name: 'Reserve' }).click();
    return price;
  },
  async fillIn(page) {
    await press(page, /Add contact details/);
    await shown(page, 'MS').click();
    await fill(page, { 'First name': 'Mali', 'Last name': 'Suksan' });
    await fill(page, { 'Mobile number': '0891112222', 'E-mail': 'mali@example.com' });
    await saveForm(page);
    await press(page, /Add guest details/);
    // Waits until the box is ticked, so that the guest is saved with the contact's name.
    await page.getByRole('checkbox', { name: 'Same as the contact', checked: true }).waitFor();
    await saveForm(page);
    // Reads the amount from the object itself, so this method has to be called on the road and not
    // passed around loose.
    await spendPoints(page, this.points);
    return 0;
  },
  async book(page) {
    await goOn(page);
    await accept(page);
    await button(page, 'Pay').dblclick();
  },
};

const car: Road = {
  name: 'a car',
  call: '**/car/reservation',
  number: /WC\d+/,
  points: 0,
  async choose(page) {
    await handLink(page, 'car');
    await shown(page, 'Type of car').waitFor();
    // The form keeps the last search of the run.
    if (await shown(page, 'City, airport or place').isVisible()) await searchAt(page, 'cnx', /^Chiang Mai Airport/);
    // Day 4 to day 7 makes three days, which is where the 3 in the price comes from.
    await chooseDays(page, 4, 7);
    await press(page, 'Search');
    await rows(page, 'car').first().waitFor();
    await chooseLumen(page);
    await goOn(page);
    return 3 * 1050;
  },
  async fillIn(page) {
    await namePeople(page);
    await goOn(page);
    await page.getByRole('checkbox', { name: 'Collision damage waiver' }).waitFor();
    await goOn(page);
    await typeCoupon(page, 'DRIVE200');
    // 3,150 less the coupon's 200. Seeing it proves that the coupon counts before the booking is
    // made.
    await shown(page, '2,950').waitFor();
    await goOn(page);
    await page.getByRole('checkbox', { name: 'I accept the' }).click();
    // This road accepts the terms and presses Book here already; what remains for the last step is
    // the choice of how to pay.
    await press(page, 'Book');
    return -200;
  },
  async book(page) {
    await rows(page, 'PAY_NOW').click();
    await button(page, 'Confirm').dblclick();
  },
};

/**
 * The first 30 per cent. The sandbox is told to confirm the tour before the booking is opened, and
 * the payment is then started from there.
 */
async function openDeposit(page: Page, number: string): Promise<void> {
  const headers = { 'content-type': 'application/json' };
  const body = JSON.stringify({ way: 'Confirm' });
  await fetch(`${url}/_sandbox/tours/${number}`, { method: 'POST', headers, body });
  await press(page, 'See my booking');
  await button(page, 'Pay now').dblclick();
}

/**
 * The remaining 70 per cent. The booking is opened by its number and last name, and the balance is
 * tapped once no deposit button is left.
 */
async function openBalance(page: Page, number: string): Promise<void> {
  await handLink(page, `tour/retrieve?bookingId=${number}&lastName=suksan`);
  await page.getByRole('button', { name: /^Deposit/ }).waitFor({ state: 'detached' });
  await page.getByRole('button', { name: /^Balance/ }).dblclick();
}

const tour: Road = {
  name: 'a tour',
  call: '**/booking.php',
  number: /TR\d+/,
  points: 1000,
  toast: 'We could not make this booking. Please try again.',
  async choose(page) {
    await button(page, 'Tours').first().click();
    await press(page, 'Search');
    const card = page.getByRole('button', { name: /Highlights of Tokyo/ }).first();
    // The card's price is for one person. It also serves to find a day at that price.
    const price = await priceOn(card, LAST);
    await card.getByText(/^Highlights of Tokyo/).click();
    await page.getByRole('tablist').waitFor();
    await chooseDay(page, price.toLocaleString('en'), { isFar: true }); // a near trip has no deposit
    await press(page, /^More: .*twin room/i);
    await goOn(page);
    // One twin room is charged for two people.
    return 2 * price;
  },
  async fillIn(page) {
    await press(page, 'Add contact details');
    await shown(page, 'Ms').click();
    await fill(page, { 'First name': 'Mali', 'Last name': 'Suksan' });
    await fill(page, { 'Mobile number': '0891112222', 'E-mail': 'mali@example.com' });
    await saveForm(page);
    await goOn(page);
    await typeCoupon(page, 'TOUR1000');
    await button(page, 'Remove TOUR1000').waitFor();
    await spendPoints(page, this.points);
    // The coupon alone. The 1,000 points spent just above are accounted for in the points field.
    return -1000;
  },
  async book(page) {
    await goOn(page);
    await accept(page);
    await button(page, 'Confirm booking').dblclick();
  },
  instalments: [
    [30, openDeposit],
    [70, openBalance],
  ],
};

/**
 * Puts one adult's ticket into the cart and gives its total. The pack becomes the beginning of a
 * pattern, so the rest of the button's text may vary.
 */
async function addToCart(page: Page, id: string, pack: string): Promise<number> {
  await handLink(page, `activities/detail?id=${id}`);
  await press(page, 'Add to cart');
  await page
    .getByRole('dialog')
    .getByRole('button', { name: new RegExp(`^${pack}`) })
    .click();
  // Some activities have hours and others only "All day"; either kind is answered with the first
  // choice.
  await page
    .getByRole('button', { name: /^(\d\d:\d\d|All day)$/ })
    .first()
    .click();
  await count(page, { Adult: 1 });
  // Read before the tap that adds, while the total still stands on the screen.
  const price = await priceOn(page.getByRole('button', { name: /Total/ }), LAST);
  await expectToast(page, 'Added to your cart', () => button(page, 'Add to cart').last().dblclick());
  await press(page, 'Back');
  return price;
}

const cart: Road = {
  name: 'two activities from the cart',
  call: '**/preconfirm',
  number: /WA\d+/,
  points: 100,
  toast: 'We could not make your booking. Please try again or choose another time.',
  async choose(page) {
    // The two calls share one page and run one after the other, since the second starts only when
    // the first has given its price.
    const price =
      (await addToCart(page, 'skyview-deck', 'Day ticket')) + (await addToCart(page, 'old-town-walk', 'Guided group'));
    await press(page, 'Cart 2');
    await page.getByRole('checkbox', { name: 'Select all' }).click();
    await press(page, 'Book now');
    return price;
  },
  async fillIn(page) {
    await row(page, 'Contact details').click();
    await writePerson(page, 'Ms', 'Mali');
    await saveForm(page);
    // Each activity asks for its own adult. Saving one takes its row out of the count, so it falls
    // from 2 to 1 and first() then means the other. Without the wait, the row just filled in could
    // be opened again.
    for (const left of [2, 1]) {
      await expect.poll(() => row(page, 'Adult 1').count()).toBe(left);
      await row(page, 'Adult 1').first().click();
      await page.getByRole('checkbox', { name: 'Same as the contact' }).click();
      await saveForm(page);
    }
    await goOn(page);
    await spendPoints(page, this.points);
    return 0;
  },
  book: confirmBooking,
};

/**
 * The order counts: across.test.ts books in it and expects the points entries of hotel, tour and
 * cart accordingly. A new road, or other points, changes the balance expected there.
 */
export const roads = { flight, hotel, car, tour, cart };
