/*
 * Drives a cart of activities through a real page: two items booked together, one booked alone,
 * items edited and deleted, and the same road in Thai. The cart has to be filled first; the helper
 * for it ends on the activity's page, where the cart's button carries the number of items that the
 * next step looks for. From there a test ticks items, names the people, pays or deletes, and
 * compares sums worked out from the prices per person. Failed calls are staged with routes set
 * just before the press that sends them. Most helpers wait for a text or button, and that wait is
 * the check: it times out when the screen is wrong.
 */
import type { Locator, Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { expectAccessible } from './accessibility.ts';
import { button, fill } from './account.ts';
import {
  bookingNumber,
  confirmBooking,
  copyContact,
  count,
  openPackage,
  row,
  saveForm,
  writePerson,
} from './activityBooking.ts';
import { openHome, settle } from './flights.ts';
import { paid } from './payment.ts';
import { openApp } from './phone.ts';
import { url } from './sandbox.ts';

/**
 * The wait is itself an assertion. A string has to be the whole text of an element, so "450" does
 * not match "THB450"; last() takes the screen in front when one beneath shows the same text.
 */
const shown = (page: Page, text: string | RegExp) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).last().waitFor();
const goOn = (page: Page) => button(page, 'Continue').last().click();
const back = (page: Page) => button(page, 'Back').last().click();
const box = (page: Page, name: string | RegExp) => page.getByRole('checkbox', { name }).filter({ visible: true });
const items = (page: Page) => page.getByTestId('cart-item').filter({ visible: true });
/**
 * The amount is text as the button shows it, with its comma, and has to end the button's name.
 */
const total = (page: Page, amount: string) =>
  page.getByRole('button', { name: new RegExp(`^Total THB.*\\b${amount}$`) }).waitFor();

/** Ends on the activity's page. */
async function add(page: Page, id: string, pack: string, visitors: Record<string, number>, market?: string) {
  await openPackage(page, id, pack, 'Add to cart');
  // Takes the first time on offer, or "All day" where an activity has no times, so the same helper
  // serves both sorts.
  await page
    .getByRole('button', { name: /^(\d\d:\d\d|All day)$/ })
    .first()
    .click();
  // Opens the list, picks the nationality and closes it, in that order and before the counting,
  // because the visitors are then counted under a name such as "Adult (Thai nationals)".
  if (market) for (const name of ['Add a nationality', market, 'Done']) await button(page, name).click();
  await count(page, visitors);
  await button(page, 'Add to cart').last().click();
  await page.getByText('Added to your cart').waitFor();
  await back(page);
}
const addDeck = (page: Page, visitors: Record<string, number>) => add(page, 'skyview-deck', 'Day ticket', visitors);

/**
 * The size is checked twice, in the button's name and in the heading, so a cart with another
 * number of items already fails at the click.
 */
async function openCart(page: Page, size: number): Promise<void> {
  await button(page, `Cart ${size}`).click();
  await shown(page, `All (${size})`);
}

/**
 * Two activities can both have an "Adult 1"; first() writes into the upper one.
 */
async function writeInto(page: Page, slot: string, title: string, name: string): Promise<void> {
  await row(page, slot).first().click();
  await writePerson(page, title, name);
  await saveForm(page);
}

/**
 * Nothing scans the code. The payment is settled from outside the page, and the page then has to
 * notice it by itself, so the code must be on screen before the settling.
 */
async function payByQR(page: Page, number: string): Promise<void> {
  await page.getByText('Thai QR', { exact: true }).first().click();
  await page.getByText('Scan to pay').waitFor();
  await settle(number, 'Paid by QR');
  await paid(page).waitFor();
}

/**
 * A negative distance goes left: -140 moves the mouse from 230 to 90 pixels beyond the item's left
 * edge. The 12 steps give the page moves in between, which a gesture is recognised by.
 */
async function swipe(page: Page, item: Locator, distance: number): Promise<void> {
  const { x = 0, y = 0 } = (await item.boundingBox()) ?? {};
  await page.mouse.move(x + 230, y + 12);
  await page.mouse.down();
  await page.mouse.move(x + 230 + distance, y + 12, { steps: 12 });
  await page.mouse.up();
}

/** Puts a finger on an item and moves it so far. */
async function drag(page: Page, item: Locator, right: number, down: number): Promise<void> {
  // Playwright's own touchscreen only taps, so the moves of a finger go through Chrome's debugging
  // protocol, which ties this helper to Chromium.
  const chrome = await page.context().newCDPSession(page);
  const { x = 0, y = 0 } = (await item.boundingBox()) ?? {};
  // Step 0 puts the finger down and ten moves follow. With down = -150 the finger travels 15
  // pixels up at a time.
  for (let step = 0; step <= 10; step++)
    await chrome.send('Input.dispatchTouchEvent', {
      type: step ? 'touchMove' : 'touchStart',
      touchPoints: [{ x: x + 230 + (right * step) / 10, y: y + 60 + (down * step) / 10 }],
    });
  // An empty list of points means that the last finger has left the screen; without this event the
  // gesture would stay open.
  await chrome.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await chrome.detach();
}

test('a guest books two activities at once, through failed calls, and pays once', async () => {
  const page = await openHome();
  await addDeck(page, { Adult: 1, Child: 1 });
  await button(page, 'Cart 1').waitFor();
  await add(page, 'thai-cooking-class', 'Two-hour session', { Adult: 1 });
  // A full load of the page, after which both items still have to be in the cart.
  await page.goto(`${url}/activities/detail?id=skyview-deck`);
  await openCart(page, 2);
  // Nothing is ticked yet, so there is nothing to book.
  expect(await button(page, 'Book now').last().isDisabled()).toBe(true);
  await box(page, 'Select all').click();
  // "THB720" gives 720 and "THB1,200" gives 1200. One comma is taken out, which is enough below a
  // million; a text without a price gives NaN and fails the checks below.
  const prices = (await items(page).allInnerTexts()).map((text) =>
    Number(/THB([\d,]+)/.exec(text)?.[1]?.replace(',', '')),
  );
  // The deck was added first and stands first: 450 for the adult and 270 for the child.
  expect(prices[0]).toBe(720);
  const sum = prices.reduce((a, b) => a + b);
  // The coupon used later, FUN100, takes 100 off.
  const toPay = (sum - 100).toLocaleString('en-US');
  await shown(page, `THB ${sum.toLocaleString('en-US')}`);
  await expectAccessible(page);
  await button(page, 'Book now').last().click();

  await shown(page, 'Your booking (2 items)');
  await writeInto(page, 'Contact details', 'Ms', 'Mali');
  await writeInto(page, 'Adult 1', 'Mr', 'Anan');
  await writeInto(page, 'Child 2', 'Miss', 'Fah');
  await copyContact(page, 'Adult 1');
  await row(page, 'Answer the questions').click();
  await fill(page, { 'Hotel name': 'Riverside Inn', Diet: 'None' });
  await saveForm(page);
  // Looks at the details and comes back, to see that the answers just saved are still there.
  await row(page, 'About this activity').last().click();
  await shown(page, 'Your package');
  await back(page);
  await shown(page, 'Questions answered');
  await expectAccessible(page);

  // Refuses the checkout once; times: 1 lets the second press of Continue reach the server.
  await page.route('**/cart/checkout', (route) => route.fulfill({ status: 409, json: {} }), { times: 1 });
  await goOn(page);
  await page.getByText('We could not check out your cart').waitFor();
  await goOn(page);
  await row(page, 'Use a coupon').click();
  await fill(page, { 'Coupon code': 'FUN100' });
  await button(page, 'Apply').click();
  await total(page, toPay);
  await box(page, 'I need a tax invoice').click();
  // Asking for a tax invoice blocks the way on until its fields are filled.
  expect(await button(page, 'Continue').last().isDisabled()).toBe(true);
  await fill(page, { 'Tax ID': '0105551234567', 'Name or company': 'Suksan Co', Address: '1 River Road' });
  await expectAccessible(page);

  const sent: unknown[] = [];
  // push returns the new length, so the first request gives 1 and is broken off, and the second
  // goes through. Both bodies are kept in sent.
  await page.route('**/preconfirm', (route) =>
    sent.push(route.request().postDataJSON()) === 1 ? route.abort() : route.continue(),
  );
  await confirmBooking(page);
  await page.getByText('We could not make your booking').waitFor();
  await confirmBooking(page);
  const number = await bookingNumber(page);
  // The lists must be equally long, so this also proves that exactly two requests were made, and
  // that the second still had the coupon and the invoice.
  expect(sent).toMatchObject([{}, { coupon: 'FUN100', taxInvoice: { taxId: '0105551234567' } }]);
  await button(page, `THB ${toPay}`).waitFor();
  expect(await row(page, 'About this activity').count()).toBe(2);
  await row(page, 'About this activity').first().click();
  await shown(page, 'Your package');
  await back(page);
  await payByQR(page, number);

  await page.goto(`${url}/activities/retrieve?bookingId=${number}&holderLastName=suksan`);
  for (const text of ['Mr. ANAN SUKSAN', 'Two-hour session', `${toPay} THB`]) await shown(page, text);
  await page.goto(`${url}/activities/detail?id=skyview-deck`);
  // With nothing in the cart its button has no number; the booked items have left it.
  await button(page, 'Cart').click();
  await shown(page, 'Your cart is empty');
  await button(page, 'Back to home').click();
  await button(page, 'Flights').first().waitFor();
});

test('a guest signs in and books one of three items alone, with a coupon or points but never both', async () => {
  const page = await openHome();
  // Three items of the same ticket, told apart by their price: 450, 900 and 1,350, together 2,700.
  for (const adults of [1, 2, 3]) await addDeck(page, { Adult: adults });
  await openCart(page, 3);
  await box(page, 'Select all').click();
  await shown(page, 'THB 2,700');
  // Starts a direct booking, beside the cart, to reach the offer to sign in on the way.
  await openPackage(page, 'skyview-deck', 'Day ticket');
  await button(page, 'All day').click();
  await count(page, { Adult: 1 });
  await goOn(page);
  await button(page, 'Sign in to save').last().click();
  await fill(page, { 'Mobile number': '0812345678', Password: 'Travel123' });
  await button(page, 'Sign in').click();
  await row(page, 'Contact').waitFor();
  await page.goto(`${url}/activities/search?keyword=Bangkok`);
  await openCart(page, 3);
  await box(page, 'Select all').click();
  // The guest's three items are now the member's, at 400 an adult: 6 x 400.
  await shown(page, 'THB 2,400');
  // The item's own button books it alone, whatever else is ticked.
  await items(page).first().getByRole('button').first().click();
  await shown(page, 'Your booking (1 item)');
  await back(page);
  // Coming back from that booking leaves nothing ticked.
  await shown(page, 'THB 0');

  // The item for two adults, 800 for a member.
  await items(page).nth(1).getByRole('button').first().click();
  await writeInto(page, 'Contact details', 'Ms', 'Mali');
  for (const slot of ['Adult 1', 'Adult 2']) await copyContact(page, slot);
  await goOn(page);
  const spendPoints = async () => {
    await row(page, 'Pay with points').click();
    const popup = page.getByRole('dialog');
    await popup
      .getByLabel(/^Use [\d,]+ points/)
      .first()
      .click();
    // The popup has to show the new sum, 800 less 100, before it is closed.
    await popup.getByText('700 THB', { exact: true }).waitFor();
    await button(page, 'Close').click();
  };
  await spendPoints();
  await total(page, '700');
  await row(page, 'Use a coupon').click();
  await fill(page, { 'Coupon code': 'FUN100' });
  await button(page, 'Apply').click();
  await spendPoints();
  // Coupon and points both bring 800 down to 700, so the total cannot tell them apart. The row
  // offering a coupon comes back when the points have replaced it.
  await row(page, 'Use a coupon').waitFor();
  await total(page, '700');
  await confirmBooking(page);
  const number = await bookingNumber(page);
  await button(page, 'THB 700').waitFor();
  // The sample member gets the points back.
  await settle(number, 'Expire now');

  await page.goto(`${url}/activities/detail?id=skyview-deck`);
  // The booked item is gone though its payment expired; those for one and three adults remain, at
  // 400 and 1,200.
  await openCart(page, 2);
  for (const price of ['THB400', 'THB1,200']) await shown(page, price);
});

test('items are edited, copied to another day, swiped away and deleted', async () => {
  const page = await openHome();
  await addDeck(page, { Adult: 2, Child: 1 });
  await add(page, 'royal-heritage-museum', 'Day ticket', { 'Adult (Thai nationals)': 2 }, 'Thai nationals');
  // Breaks off one load of the cart, so that "Try again" succeeds.
  await page.route('**/cart?*', (route) => route.abort(), { times: 1 });
  await button(page, 'Cart 2').click();
  await shown(page, 'Your cart did not load');
  await button(page, 'Try again').click();
  await shown(page, 'All (2)');
  await row(page, 'Edit,').last().click();
  await button(page, 'More: Adult (Thai nationals)').waitFor();
  await shown(page, '540');
  await back(page);

  await row(page, 'Edit,').first().click();
  // Two adults at 450 and a child at 270.
  await shown(page, '1,170');
  // This adds one adult to the two already there, which makes 3 x 450 + 270 = 1,620 below.
  await count(page, { Adult: 1 });
  await expectAccessible(page);
  await button(page, 'Update').click();
  await page.getByText('Your cart is updated').waitFor();
  await row(page, 'Day').click();
  // The calendar has the edited activity's price, not that of the museum which is open below.
  await page
    .getByRole('button', { name: /^(\w+,? )?15 \w+ \d{4}, .*(450|270|400|240)/ })
    .nth(1)
    .click();
  await button(page, 'Confirm').click();
  // Another day clears the time and the visitors, so both are chosen again; one adult then makes
  // the 450 of the new item.
  await button(page, 'All day').click();
  await count(page, { Adult: 1 });
  // With another day the item can be added as a new one but not updated.
  expect(await button(page, 'Update').isDisabled()).toBe(true);
  await button(page, 'Add as new').click();
  await page.getByText('Added to your cart').waitFor();
  await back(page);
  for (const text of ['All (3)', 'THB1,620', 'THB450']) await shown(page, text);

  // The window is made so low that three items have to scroll.
  await page.setViewportSize({ width: 390, height: 568 });
  const last = items(page).last();
  const place = async () => (await last.boundingBox())?.y;
  const before = (await place()) ?? 0;
  // A finger moving straight up on an item must scroll the list and not swipe the item.
  await drag(page, items(page).nth(1), 0, -150);
  // Polled, because the list can go on moving after the finger has left it.
  await expect.poll(place).toBeLessThan(before - 50);
  await last.scrollIntoViewIfNeeded(); // waits until the list is at rest
  await drag(page, last, -140, 0);
  await button(page, 'Delete').click();
  await shown(page, 'All (2)');
  await swipe(page, items(page).first(), -140);
  await button(page, 'Delete').waitFor();
  // Call this before the step that removes, since a request sent earlier would be missed. It
  // resolves with the server's response.
  const removed = async () => (await page.waitForRequest('**/cart/remove*')).response();
  const swiped = removed();
  // The first swipe uncovered Delete; a second one on the open item removes it without a press.
  await swipe(page, items(page).first(), -130);
  await shown(page, 'All (1)');
  await swiped;
  await button(page, 'Edit the cart').click();
  // While the cart is edited, an item's first button ticks it.
  await items(page).getByRole('button').first().click();
  await button(page, 'Delete').click();
  await page.getByText('1 item will be removed.').waitFor();
  const removal = removed();
  // The question in front has a Delete of its own, hence last().
  await button(page, 'Delete').last().click();
  // The page is left soon after, which could break off a removal still under way.
  await removal;
  await shown(page, 'Your cart is empty');
  await page.goto(`${url}/activities/detail?id=skyview-deck`);
  await button(page, 'Cart').click();
  await shown(page, 'Your cart is empty');
});

test('in Thai, on a small phone, the road to the payment has no raw label and counts the years of its era', async () => {
  const page = await openApp();
  // A label without a translation would show its key, a lower-case word after a prefix and a dot,
  // such as "cart.title".
  const expectNoRawLabel = async () => {
    expect(await page.locator('body').innerText()).not.toMatch(/\b(cart|activities|tour|common|coupon)\.[a-z]/);
  };
  const press = async (...names: string[]) => {
    for (const name of names) await row(page, name).last().click();
  };
  await page.setViewportSize({ width: 320, height: 568 });
  await page.getByText('ไทย').first().click();
  await page.getByText('Next', { exact: true }).click();
  await page.getByText('ยอมรับทั้งหมด', { exact: true }).click();
  await press('ไว้ทีหลัง');
  await page.goto(`${url}/activities/detail?id=skyview-deck`);
  await press('ใส่ตะกร้า');
  await page
    .getByRole('dialog')
    .getByRole('button', { name: /^บัตรเข้าชมรายวัน/ })
    .first()
    .click();
  await press('ทั้งวัน');
  await page.getByRole('button', { name: /^เพิ่ม.*ผู้ใหญ่/ }).click();
  await press('ใส่ตะกร้า');
  await page.getByText('เพิ่มลงตะกร้าแล้ว').waitFor();
  await press('ย้อนกลับ', 'ตะกร้า 1');
  await box(page, 'เลือกทั้งหมด').click();
  // Thai years run 543 ahead: 2027 is written 2570.
  expect(await items(page).innerText()).toMatch(/\b25\d\d\b/);
  const placeOf = (part: Locator) => part.boundingBox().then((box) => box && box.y + box.height / 2);
  // A precision of -1 allows a difference of less than 5 pixels between the middles, so the edit
  // button and the price stand on one line even at this width.
  expect(await placeOf(row(page, 'แก้ไข,'))).toBeCloseTo((await placeOf(items(page).getByText('THB450'))) ?? 0, -1);
  await expectNoRawLabel();
  await row(page, 'แก้ไข,').click();
  await shown(page, '450');
  await expectNoRawLabel();
  // The item was ticked before the visit to its edit screen and has to be ticked still, or it
  // could not be booked here.
  await press('ย้อนกลับ', 'จองเลย', 'ข้อมูลผู้ติดต่อ');
  await page
    .getByText(/^(Ms|นางสาว)$/)
    .first()
    .click();
  await press('สัญชาติ');
  await page.getByRole('radio', { name: /^(Thailand|ไทย)$/ }).click();
  await press('เสร็จสิ้น');
  await fill(page, { ชื่อ: 'Mali', นามสกุล: 'Suksan', เบอร์มือถือ: '0891112222', อีเมล: 'mali@example.com' });
  await press('บันทึก', 'ผู้ใหญ่ 1');
  await box(page, 'เป็นคนเดียวกับผู้ติดต่อ').click();
  await expectNoRawLabel();
  await press('บันทึก', 'ดำเนินการต่อ');
  await row(page, 'ใช้คูปอง').waitFor();
  await press('ดำเนินการต่อ');
  await box(page, 'ฉันยอมรับ').click();
  await expectNoRawLabel();
  await press('ยืนยันการจอง');
  await bookingNumber(page);
  await expectNoRawLabel();
});
