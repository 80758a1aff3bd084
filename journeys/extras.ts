/*
 * Brings a fresh app to the traveller step or the extras step of a flight booking without typing
 * into the forms. The screens are driven from the language choice to the checkout, and a handler
 * on the checkout request writes contact and passengers straight to the reservation service before
 * the page gets its answer. The extras step builds on that, and the small helpers at the end find
 * its cards, wait for loading to finish and read amounts.
 */
import type { Page, Route } from 'playwright-core';
import { expect } from 'vitest';
import { readLabels } from '../sandbox/content/labels.ts';
import { button } from './account.ts';
import { offers } from './flights.ts';
import { openApp } from './phone.ts';
import { url } from './sandbox.ts';

interface Trip {
  from?: string;
  to: string;
  /** The trip has a way back. */
  back?: boolean;
  adults?: number;
  infants?: number;
  language?: 'en' | 'th';
}

const NAMES = ['MALI', 'ANAN', 'FASAI', 'PHUPHA'];
/**
 * Cuts the date out of a UTC timestamp, so around midnight it can differ by a day from the local
 * calendar.
 */
const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString().slice(0, 10);

/** Saves contact and travellers as soon as there is a reservation, as their forms would. */
async function nameTravellers(route: Route): Promise<void> {
  // The request is sent from here so that the reservation id is known while the page still waits.
  // It gets the answer after the last write, and so loads travellers who already have names.
  const response = await route.fetch();
  if (route.request().method() !== 'POST' || !response.ok()) return route.fulfill({ response });
  const address = `${url}/flight/api/reservation/${(await response.json()).data.reservationId}`;
  const post = (path: string, body: object) =>
    fetch(address + path, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(body),
    });
  const phone = { phoneCountryCodeId: 1, phoneNumber: '0891112222' };
  await post('/contactInfo', {
    passengerTitleId: 3,
    firstname: 'MALI',
    lastname: 'SUKSAN',
    email: 'mali@example.com',
    ...phone,
  });
  const { journeys, passportRequired } = (await (await fetch(address)).json()).data;
  const infos: { passenger: { uuid: string } }[] = journeys[0].bookingInfo;
  // The position in the first journey decides the name: 0 is MALI, 1 is ANAN. There are four
  // names, so a fifth passenger would be posted without a firstName, as JSON.stringify drops
  // undefined.
  for (const [n, { passenger }] of infos.entries()) {
    const passport = { number: `AA123456${n}`, expiryDate: inDays(1500), issuingCountryId: 1 };
    const person = { title: 3, firstName: NAMES[n], lastName: 'SUKSAN', birthDate: '1990-05-12' };
    // Where no passport is required this is false, and spreading false adds no fields.
    const papers = passportRequired && { nationalityId: 1, passport };
    await post(`/passenger/${passenger.uuid}`, { passengerProfile: { ...person, ...papers } });
  }
  await route.fulfill({ response });
}

/** Books a trip up to the traveller step, with everybody named: Mali, Anan ... Suksan. */
export async function openTravellers(trip: Trip): Promise<Page> {
  const { from = 'BKK', to, back, adults = 1, infants = 0, language = 'en' } = trip;
  const labels = readLabels();
  // A text without an entry or translation is used as it is, in English.
  const inLanguage = (text: string) => labels.find(({ en }) => en === text)?.[language] ?? text;
  const page = await openApp();
  await page
    .getByText(language === 'th' ? 'ไทย' : 'English', { exact: true })
    .first()
    .click();
  await page.getByText(/^(Next|ถัดไป)$/).click();
  await page.getByText(inLanguage('Accept all'), { exact: true }).click();
  await button(page, inLanguage('Maybe later')).click();
  // Has to be in place before the Continue below sends the checkout, because a route does not
  // catch requests that have already gone out.
  await page.route('**/flight/api/checkout', nameTravellers);
  const query = new URLSearchParams({
    from,
    to,
    departureDate: inDays(30),
    ...(back && { returnDate: inDays(37) }),
    adultCount: String(adults),
    infantCount: String(infants),
    cabinClass: 'ECONOMY',
    currency: 'THB',
  });
  await page.goto(`${url}/flight/search?${query}`);
  // The last seats of an offer may be gone.
  const plenty = offers(page).filter({ hasNotText: /seats? left|เหลือ/ });
  await plenty.first().click({ position: { x: 60, y: 20 } });
  if (back) {
    // Without this wait the second press could still land on a card of the outbound list.
    await page.getByText(/^(Choose your return flight|เลือกเที่ยวบินขากลับ)$/).waitFor();
    await plenty.first().click({ position: { x: 60, y: 20 } });
  }
  const goOn = button(page, inLanguage('Continue'));
  await goOn.click();
  await page
    .getByRole('dialog')
    .getByRole('button', { name: inLanguage('Continue') })
    .click();
  // The name comes from the handler above, so seeing it shows that the passengers were stored.
  await page
    .getByRole('button', { name: /MALI SUKSAN/ })
    .first()
    .waitFor();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  return page;
}

/** The same, on to the step for extras. */
export async function openExtras(trip: Trip): Promise<Page> {
  const page = await openTravellers(trip);
  await page.getByRole('button', { name: /^(Continue|ดำเนินการต่อ)$/ }).click();
  await kindCard(page, trip.language === 'th' ? 'ที่นั่ง' : 'Seats').waitFor();
  await settled(page);
  return page;
}

/**
 * The title goes into the pattern unescaped and must be followed by a space, so the button needs
 * more text after it.
 */
export const kindCard = (page: Page, title: string) => page.getByRole('button', { name: new RegExp(`^${title} `) });

/** Nothing is being written. */
export const settled = (page: Page) => expect.poll(() => page.getByText('loading...', { exact: true }).count()).toBe(0);

/**
 * Takes the first number in the text: "THB 1,234.50 for 2" gives 1234.5. A text without digits
 * gives NaN.
 */
export const amountIn = (text: string): number => Number(/\d[\d,.]*/.exec(text)?.[0].replaceAll(',', ''));

/** What the bar under the step's main screen says. */
export const barTotal = async (page: Page): Promise<number> =>
  amountIn(await page.getByRole('button', { name: /THB Total for/ }).innerText());
