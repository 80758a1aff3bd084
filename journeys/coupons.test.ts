/*
 * Follows coupons from the deals tab to the payment: collected by a member, refused to a guest,
 * combined with points, spent and given back. The checks lean on one number, the amount in the
 * checkout's bar, which is read before anything is taken off and then compared after each change.
 * That amount follows its calls with a delay, so it is polled, while cards and buttons are waited
 * for. One test also compares the bar with the amount that the sandbox expects to be paid.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { expectAccessible } from './accessibility.ts';
import { button, openAsMember, openSignin, PASSWORD } from './account.ts';
import { chooseFlight, fillForms, openHome, reserve, settle } from './flights.ts';
import { namedMember } from './promotions.ts';
import { url } from './sandbox.ts';
import { signOut } from './settings.ts';

/**
 * The code is in capitals here, even for a coupon that was typed in small letters.
 */
const card = (page: Page, code: string) => page.getByTestId(`coupon-${code}`).filter({ visible: true });
/** What is done with a coupon: "Collect, 500 baht off, 3,000 baht min." */
const action = (page: Page, code: string, name: string) =>
  card(page, code).getByRole('button', { name: new RegExp(`^${name},`) });
const press = (page: Page, code: string, name: string) => action(page, code, name).click();
const tab = (page: Page, name: string) => page.getByRole('tab', { name }).click();
const newTags = (page: Page) => page.getByRole('img', { name: 'New', exact: true });

/**
 * The advertisement comes up by itself after a while, so this waits for it first, and returns when
 * it no longer covers the page.
 */
async function closeAdvertisement(page: Page): Promise<void> {
  await button(page, 'See the offer').waitFor();
  await expectAccessible(page);
  await button(page, 'Close').last().click();
  await button(page, 'See the offer').waitFor({ state: 'detached' });
}

/**
 * Leaves the outcome to the caller, because a refused code goes through here too.
 */
async function typeCode(page: Page, code: string): Promise<void> {
  await page.getByRole('textbox', { name: 'Coupon code' }).fill(code);
  await button(page, 'Apply').click();
}
/**
 * For codes that will be accepted: the button to remove the coupon is the sign of it.
 */
async function addCode(page: Page, code: string): Promise<void> {
  await button(page, 'Add a coupon').click();
  await typeCode(page, code);
  await button(page, `Remove ${code}`).waitFor();
}

/** What the checkout's bar asks for. */
async function total(page: Page): Promise<number> {
  const bar = await page.getByRole('button', { name: /^Total THB/ }).innerText();
  // Takes the digits at the very end: "Total THB 2,350" gives 2350. A bar without an amount gives
  // NaN, which a poll simply reads again.
  return Number(/([\d,]+)\s*$/.exec(bar)?.[1]?.replace(',', ''));
}
const expectTotal = (page: Page, amount: number) => expect.poll(() => total(page)).toBe(amount);

test('a member collects coupons on the deals tab, and leaves none to the next', async () => {
  const { username } = await namedMember();
  const page = await openAsMember(username, PASSWORD);
  await button(page, 'Deals').click();
  await closeAdvertisement(page);
  // The tags have to be seen here, or their absence further down would prove nothing.
  await newTags(page).first().waitFor();
  await expectAccessible(page);

  await press(page, 'STAY400', 'Collect');
  await card(page, 'STAY400').getByText('Collected').waitFor();
  await button(page, 'Flights').first().click();
  // This press takes the flights' coupons out of the list. Waiting for FLY300 to go makes sure
  // that the count on the next line is of the new list.
  await card(page, 'FLY300').waitFor({ state: 'detached' });
  expect(await card(page, 'WEEKEND150').count()).toBe(1); // the coupon is for hotels too
  await tab(page, 'My coupons');
  await page.getByText('(1)', { exact: true }).waitFor();
  await expectAccessible(page);

  // A banner's link opens its coupon; the offers have been seen by now.
  await button(page, 'Home').click();
  await page.goto(`${url}/deals/coupon?code=fly300`);
  await page.getByText('฿300 off flights within Thailand.').waitFor();
  await expectAccessible(page);
  await button(page, 'Collect').last().click();
  // The number may be on a screen that is not in front, so being in the page is enough. It also
  // shows that the second coupon was collected before the two counts below, which do not wait.
  await page.getByText('(2)', { exact: true }).waitFor({ state: 'attached' });
  expect(await newTags(page).count()).toBe(0);
  expect(await button(page, 'See the offer').count()).toBe(0);

  await signOut(page);
  await button(page, 'Deals').click();
  // The two coupons belong to the member and do not stay behind for the guest.
  await page.getByText('(0)', { exact: true }).waitFor({ state: 'attached' });
  // The wait starts before the press, so that a quick answer is not missed.
  const refusal = page.waitForResponse('**/coupon/collect');
  await press(page, 'HELLO500', 'Collect');
  await refusal;
  // A guest's attempt changes nothing: the coupon is still there to collect, not marked as
  // collected.
  await action(page, 'HELLO500', 'Collect').waitFor();
});

test('coupons and points come off what is paid, and a coupon is spent once', async () => {
  const page = await openSignin('email');
  // The popup is listened for before the click that opens it; awaiting it first would block for
  // ever short of its timeout.
  const google = page.waitForEvent('popup');
  await button(page, 'Continue with Google').click();
  await (await google).getByText('Nicha Promdee').click();
  await chooseFlight(page);
  await fillForms(page);
  const points = page.getByText('Pay with points').filter({ visible: true });
  // Takes 100 off the total, and can be called again after the points have been dropped.
  const takePoints = async () => {
    await points.click();
    await page.getByRole('radio', { name: 'Use 100 points' }).click();
    await button(page, 'Close').click();
  };
  await points.waitFor();
  // The price with nothing taken off, which the sums below start from.
  const price = await total(page);

  // A coupon for other trips is collected, chosen and refused.
  await button(page, 'Add a coupon').click();
  await press(page, 'ASIA10', 'Collect');
  // Once it is collected, the same card offers "Use" in place of "Collect".
  await press(page, 'ASIA10', 'Use');
  await expectAccessible(page);
  await button(page, 'Confirm').click();
  await page.getByRole('alertdialog', { name: 'This coupon cannot be used' }).getByRole('button').click();
  await takePoints();
  // The points count and the refused coupon does not.
  await expectTotal(page, price - 100);

  await button(page, 'Add a coupon').click();
  await press(page, 'WEEKEND150', 'Collect');
  await press(page, 'WEEKEND150', 'Use');
  await card(page, 'WEEKEND150').getByRole('button').first().click();
  await button(page, 'Use').last().click(); // its details leave it chosen
  await page.getByText('Coupon details').waitFor({ state: 'detached' });
  await button(page, 'Confirm').click();
  // The new coupon has dropped the 100 points; otherwise this would be 250 less.
  await expectTotal(page, price - 150); // the points are chosen anew
  await addCode(page, 'thankyou250');
  // A typed code adds to the chosen coupon: 150 + 250.
  await expectTotal(page, price - 400);
  await button(page, 'Remove WEEKEND150').click();
  await expectTotal(page, price - 250);
  await takePoints();
  // The coupon of 250 that is left, and 100 for the points.
  await expectTotal(page, price - 350);
  await expectAccessible(page);

  const { number } = await reserve(page);
  const open = (await (await fetch(`${url}/_sandbox/payments`)).json()) as Record<string, unknown>[];
  // The amount asked of the payment has to agree with the bar. If the booking is not in the list,
  // this is undefined and fails.
  expect(open.find(({ bookingNumber }) => bookingNumber === number)?.amount).toBe(price - 350);

  await page.goto(url);
  await button(page, 'Account').click();
  await button(page, 'My coupons').click();
  // This one was taken off before the booking, so it is still there to use.
  await card(page, 'WEEKEND150').waitFor();
  await button(page, 'History').click();
  await tab(page, 'Used');
  await card(page, 'THANKYOU250').waitFor();
  await expectAccessible(page);

  // A booking that is not paid gives it back.
  await settle(number, 'Expire now');
  // The payment expired outside the page, so the list has to be read again.
  await button(page, 'Refresh').last().click();
  await card(page, 'THANKYOU250').waitFor({ state: 'detached' });
});

test("the deals' advertisement waits until a linked coupon has been read", async () => {
  const page = await openHome();
  await page.goto(`${url}/deals/coupon?code=fly300`);
  await page.getByText('฿300 off flights within Thailand.').waitFor();
  // The stored key shows that the advertisement's data has arrived, so what holds it back below is
  // the open coupon and not a slow call.
  await page.waitForFunction("Object.keys(localStorage).some((key) => key.startsWith('ADS_POPUP'))");
  await expect(button(page, 'See the offer').waitFor({ timeout: 2000 })).rejects.toThrow(); // it is due after a second
  // Closing the coupon is what lets the advertisement come up.
  await button(page, 'Close').click();
  await closeAdvertisement(page);
});

test('a guest mistypes a code, and then gets its discount', async () => {
  const page = await openHome();
  await chooseFlight(page);
  await fillForms(page);
  await button(page, 'Add a coupon').waitFor();
  // Read after the wait for the checkout, as the sum to compare with.
  const price = await total(page);
  await button(page, 'Add a coupon').click();
  await typeCode(page, 'WEEKEND');
  await page.getByText('This code cannot be used for this booking').waitFor();
  // Both locators must match the same element: after a refusal the focus is in the field, ready
  // for another try.
  await page
    .locator(':focus')
    .and(page.getByRole('textbox', { name: 'Coupon code' }))
    .waitFor();
  await expectAccessible(page);
  // The dialog is still open, and fill replaces the mistyped code.
  await typeCode(page, 'WEEKEND150');
  await expectTotal(page, price - 150);
});
