/*
 * Drives car rental in the app from the search to payment, cancellation and return by link. The
 * tests fix the days, prices and counts they expect, and carry a booking number or price read from
 * the page over to later steps. Routes laid over the page's requests refuse a single call or
 * record what is sent, which shows that a failed step can be repeated without losing earlier
 * choices or booking twice. For the links, `reserveUnpaid` makes bookings straight through the
 * service, so the page meets them with no earlier steps of its own.
 */
import type { Page } from 'playwright-core';
import { expect, test, vi } from 'vitest';
import { expectAccessible } from './accessibility.ts';
import { fill, openAsMember, PASSWORD, shown } from './account.ts';
import {
  acceptTerms,
  chooseDays,
  chooseLumen,
  dayText,
  namePeople,
  openList,
  press,
  rows,
  searchAt,
  shortDayText,
} from './cars.ts';
import { openHome, settle } from './flights.ts';
import { card, openBookings, showStatus } from './myBookings.ts';
import { passADay } from './passADay.ts';
import { payByCard } from './payment.ts';
import { travelTo } from './phone.ts';
import { namedMember } from './promotions.ts';
import { url } from './sandbox.ts';

/** The bodies of the reservations that the page sends from now on. */
function reservations(page: Page): Record<string, unknown>[] {
  // The list is handed back empty and fills as requests go out, so it is to be read only after the
  // page has sent them.
  const bodies: Record<string, unknown>[] = [];
  void page.route('**/car/reservation', (route) => {
    bodies.push(route.request().postDataJSON());
    // `fallback` passes the request on to handlers set earlier, or to the network. Handlers set
    // later run first, so a reservation answered by `refuseOnce` never gets here and is not
    // recorded.
    return route.fallback();
  });
  return bodies;
}

/**
 * After one answer of 503 the route is used up, and the next call goes its usual way.
 */
const refuseOnce = (page: Page, address: string | RegExp) =>
  page.route(address, (route) => route.fulfill({ status: 503, json: {} }), { times: 1 });

const bookingNumber = async (page: Page) => /WC\d+/.exec(await shown(page, /WC\d+/).first().innerText())?.[0] ?? '';

test('a guest starts from a place on home, pages through the cars and filters them', async () => {
  const page = await openHome();
  await press(page, /^Cars in Chiang Mai/);
  await chooseDays(page, 4, 7);
  await expectAccessible(page);
  // Both refusals are set before the search. Pressing Search uses up the first, and scrolling down
  // the list later meets the second.
  await refuseOnce(page, /car\/search.*pageNumber=1/);
  await refuseOnce(page, /car\/search.*pageNumber=2/);
  await press(page, 'Search');
  await shown(page, 'The cars did not load').waitFor();
  await expectAccessible(page);
  await press(page, 'Try again');
  await shown(page, '(24)').waitFor();
  await expectAccessible(page);

  // On a low screen the form over the list begins at the top.
  await page.setViewportSize({ width: 320, height: 568 });
  await rows(page, 'searched-dates').click();
  const title = shown(page, 'Pick-up and return').last();
  await title.click({ trial: true }); // it has come to rest
  expect((await title.boundingBox())?.y).toBeLessThan(40);
  await page.keyboard.press('Escape');
  await page.setViewportSize({ width: 390, height: 844 });

  // The second page is refused once, and none of its cars is skipped.
  const seen = new Set<string>();
  // The wheel turns whatever lies under the pointer, so the pointer has to be over the list first.
  await page.mouse.move(190, 500);
  const scroll = async () => {
    // A turn goes 600 pixels down on balance. The step up comes first because at the end of the
    // list a turn down alone would move nothing, and no scrolling could then ask for the refused
    // page again.
    await page.mouse.wheel(0, -300);
    await page.mouse.wheel(0, 900);
    // A card that leaves the list while it is read has no lines any more.
    for (const card of await rows(page, 'car').allInnerTexts())
      if (card.includes('\n')) seen.add(card.split('\n')[0] ?? '');
    return seen.size;
  };
  // Cards are told apart by their first line, and the set counts one that is read in several turns
  // once. A single skipped car would leave it at 23.
  await expect.poll(scroll, { interval: 200 }).toBe(24);
  await page.mouse.wheel(0, -20_000);
  // The prices beside a member's tag take none of its taps.
  await shown(page, 'For members').first().click({ trial: true });
  // The trial click may have scrolled the tag into view, so the list goes back to its top, where
  // the filters are pressed next.
  await page.mouse.wheel(0, -20_000);

  await press(page, 'Price');
  await page.getByRole('slider').first().press('End');
  await page.getByRole('tab', { name: 'Company' }).click();
  await page.getByRole('checkbox', { name: 'Kitewheel' }).click();
  await expectAccessible(page);
  await press(page, 'Done');
  await shown(page, 'Try other dates, another place or fewer filters').waitFor();
  await press(page, 'Company');
  // Clear is pressed once, with the company's filter in front, yet the count must return to 24:
  // neither filter may go on hiding a car.
  await press(page, 'Clear');
  await press(page, 'Done');
  await shown(page, '(24)').waitFor();
});

test('from New York, a guest signs in on the way, adds extras and a coupon, and pays what was shown', async () => {
  await travelTo('America/New_York'); // a car is taken there the evening before
  const { username } = await namedMember();
  const page = await openHome();
  await openList(page);

  // Dates that are changed without searching change nothing.
  await rows(page, 'searched-dates').click();
  // Days 10 and 11 are chosen, but the sheet is closed by its backdrop and not by a search. The
  // steps below therefore still expect day 4 for the pick-up and day 7 for the return.
  await chooseDays(page, 10, 11);
  await page.getByTestId('backdrop').click({ position: { x: 20, y: 820 } });
  // A backdrop that is still fading would catch the taps meant for the list.
  await page.getByTestId('backdrop').waitFor({ state: 'detached' });
  await chooseLumen(page);
  await shown(page, /^3,330 THB/).waitFor();
  await shown(page, `${dayText(4)} 10:00`)
    .first()
    .waitFor();
  await expectAccessible(page);
  await press(page, 'Continue');
  await namePeople(page);
  // The names are given before signing in and not again afterwards, so the form has to outlast it.
  // The price falls from 3,330 to the member's 3,150.
  await press(page, 'Sign in to save');
  await shown(page, 'E-mail').first().click();
  await fill(page, { 'E-mail address': username, Password: PASSWORD });
  await press(page, 'Sign in');
  await shown(page, /^3,150 THB/).waitFor();
  await expectAccessible(page);

  await press(page, 'Continue');
  await page.getByRole('checkbox', { name: 'Collision damage waiver' }).click();
  await press(page, /^More.* Child seat/);
  await press(page, /^More.* Child seat/);
  // One waiver and two child seats add 850 to 3,150, which makes 4,000. The coupon then takes off
  // 500.
  await shown(page, /^4,000 THB/).waitFor();
  await expectAccessible(page);
  await press(page, 'Continue');
  await press(page, 'Use a coupon');
  await page.getByRole('textbox', { name: 'Coupon code' }).fill('HELLO500');
  await press(page, 'Apply');
  await shown(page, '3,500').waitFor();
  await expectAccessible(page);
  await press(page, 'Continue');
  await rows(page, 'car-total').getByText('3,500').waitFor();
  await acceptTerms(page);
  await rows(page, 'PAY_NOW').getByText('฿3,500').click();
  await press(page, 'Confirm');

  const number = await bookingNumber(page);
  await shown(page, '3,500').first().waitFor();
  await shown(page, `${dayText(7)} 10:00`)
    .first()
    .waitFor();
  await shown(page, 'Credit or debit card').first().click();
  await payByCard(page);
  await page.frameLocator('iframe').getByRole('button', { name: 'Approve' }).click();
  await press(page, 'See my booking');
  await page.getByRole('heading', { name: number }).waitFor();
  const bill = await rows(page, 'car-bill').innerText();
  const lines = [...bill.matchAll(/(-?[\d,]+) THB/g)].map(([, amount]) => amount);
  // The lines add up: 3,150 + 450 + 400 - 500 = 3,500, and 70 is the two per cent for paying by
  // card. The sum of 3,570 is checked apart, since it ends the bill with no THB after it for the
  // pattern to find.
  expect(lines).toEqual(['3,150', '450', '400', '-500', '70']);
  expect(bill).toMatch(/3,570$/);
  await shown(page, `${dayText(4)} 10:00`)
    .first()
    .waitFor();
  await expectAccessible(page);

  await press(page, 'Back');
  await openBookings(page);
  await showStatus(page, 'Upcoming');
  await card(page, number).getByText(shortDayText(4)).waitFor();
});

test('a car is returned elsewhere, reserved once for the counter without points, and cancelled', async () => {
  const page = await openAsMember();
  // This must come before the refusal further down, so that the refusal takes precedence and the
  // refused attempt stays out of the list.
  const sent = reservations(page);
  await page.getByRole('button', { name: 'Cars', exact: true }).first().click();
  await searchAt(page, 'cnx', /^Chiang Mai Airport/);
  await page.getByRole('checkbox', { name: 'Return it somewhere else' }).click();
  await searchAt(page, 'rai', /^Chiang Rai Airport/);
  await press(page, 'Search');
  await rows(page, 'car')
    .first()
    .click({ position: { x: 150, y: 80 } });
  await rows(page, 'company').first().click();
  await rows(page, 'counter').filter({ hasText: 'Chiang Mai' }).first().click();
  const back = rows(page, 'counter').filter({ hasText: 'Chiang Rai' }).first();
  await refuseOnce(page, '**/car/select');
  await back.click();
  await press(page, 'Close');
  // Only the return counter is pressed again after the refusal: the counter for the pick-up must
  // still be chosen.
  await back.click();
  await shown(page, '1 large bag').waitFor();
  await press(page, 'Continue');
  await namePeople(page);
  await press(page, 'Continue');
  await shown(page, 'Insurance').waitFor();
  await press(page, 'Continue');
  await press(page, 'Pay with points');
  // Points are chosen here although the car will be paid at the counter. The reservation must then
  // go out with an empty `kudoraId`.
  await page.getByRole('radio', { name: 'Use 100 points' }).click();
  await press(page, 'Close');
  await press(page, 'Continue');
  await acceptTerms(page);
  await expectAccessible(page);

  await refuseOnce(page, '**/car/reservation');
  // Takes the digits and commas at the end of the row, as 3,150 from ฿3,150. It is read before
  // confirming, while the row is still there, to be compared with the price on the booking.
  const price = /([\d,]+)$/.exec(await rows(page, 'PAY_LATER').innerText())?.[1];
  await rows(page, 'PAY_LATER').click();
  await press(page, 'Confirm');
  await press(page, 'Close');
  await rows(page, 'PAY_LATER').click();
  await page.getByRole('button', { name: 'Confirm', exact: true }).dblclick();
  await shown(page, `${price} THB`).waitFor();
  // The array must match in length too: the refused attempt was not recorded, and the double click
  // may add only one reservation.
  expect(sent).toMatchObject([{ paymentKey: 'PAY_LATER', kudoraId: '', driverDetail: { familyName: 'SUKSAN' } }]);
  await shown(page, /Chiang Rai Airport/)
    .first()
    .waitFor();
  await expectAccessible(page);

  await press(page, 'See my booking');
  await press(page, 'Cancel booking');
  await shown(page, 'Free cancellation').waitFor();
  await press(page, 'Cancel booking');
  await press(page, 'Yes');
  await press(page, 'Done');
  await shown(page, 'This booking is cancelled').waitFor();
  await shown(page, 'Book again').waitFor();
  // Going back from the cancelled booking leads to the page that announced it, and then straight
  // to the cars, past the forms filled in between.
  await press(page, 'Back');
  await shown(page, 'Your car is booked').waitFor();
  await press(page, 'Back');
  await shown(page, 'Type of car').waitFor();
});

/** Reserves a car to be paid in the app, without the app. */
async function reserveUnpaid(): Promise<string> {
  // With a body it posts, without one it gets, and it unwraps `data` from the reply.
  const ask = async (path: string, body?: object) => {
    const reply = await fetch(`${url}/carrentals/api/amdapi/car/${path}`, {
      method: body ? 'POST' : 'GET',
      headers: { 'x-api-key': 'sandbox-car-rental', 'content-type': 'application/json' },
      body: JSON.stringify(body),
    });
    return (await reply.json()).data;
  };
  // March two years on lies ahead on whatever day the test runs; even from the last day of a year
  // it is 14 months away. The service takes the day before the month.
  const year = new Date().getFullYear() + 2;
  const { modelList } = await ask(
    `search?pickupLocation=BKK&dropoffLocation=BKK&pickupDate=01/03/${year}T10:00&dropoffDate=03/03/${year}T10:00`,
  );
  const key = modelList[0].companyList[0].counterPickupList[0].requestKey;
  // `select` trades the key from the search for a new one, which the reservation needs, and
  // already gives the booking its id. The same key at both ends returns the car where it was
  // taken.
  const { requestKey, bookingId } = await ask('select', { pickupKey: key, dropoffKey: key });
  const phone = { phoneCode: '66', value: '0891112222' };
  const person = { title: 'MS', firstName: 'MALI', familyName: 'SUKSAN', email: 'mali@example.com', phone };
  await ask('reservation', { requestKey, paymentKey: 'PAY_NOW', contactDetail: person, driverDetail: person });
  return bookingId;
}

test('links lead to a booking that is paid, to one that runs out, and never to an empty step', async () => {
  vi.stubEnv('TZ', 'Pacific/Auckland'); // the service's machine; the car is taken in Thailand
  // The first booking gets paid; the second is left alone until its time runs out.
  const [paid, late] = [await reserveUnpaid(), await reserveUnpaid()];
  const page = await openHome();
  const follow = (link: string) => page.goto(`${url}/car/${link}`);

  await follow(`retrieve?bookingId=${paid}&lastName=suksan`);
  await press(page, 'Pay now');
  await shown(page, 'Credit or debit card').first().waitFor();
  await shown(page, '1,580').first().waitFor();
  await settle(paid, 'Paid by QR');
  // The same link led to paying before and must now lead to the finished booking, with the hour
  // still at 10:00 despite the other time zone.
  await follow(`retrieve?bookingId=${paid}&lastName=suksan`);
  await shown(page, 'Your car is booked').waitFor();
  await shown(page, /^01 March \d+ 10:00$/)
    .first()
    .waitFor();

  await follow(`retrieve?bookingId=${late}&lastName=suksan`);
  await shown(page, 'Pay now').waitFor();
  await passADay(page);
  await shown(page, 'This booking is cancelled').waitFor();
  await press(page, 'Book again');
  await shown(page, 'Type of car').waitFor();

  // The booking exists, but under another last name, so the link must find nothing.
  await follow(`retrieve?bookingId=${paid}&lastName=other`);
  await shown(page, 'Nothing found').waitFor();
  await follow('comfirm');
  await shown(page, 'Type of car').waitFor();
});
