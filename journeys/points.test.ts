/*
 * Plays what a member does with points in the app: reading the transactions, sending points,
 * paying with them, and redeeming codes, pictures and NFTs. Tests that spend or gain points make a
 * member of their own with a set balance, so exact sums can be expected. Several then read the
 * balance through the member's own call as well as from the screen. Steps that must not count
 * twice are repeated or broken off on purpose, and the sum at the end shows whether they did.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { button, fill, openAsMember, PASSWORD, register, shown } from './account.ts';
import { chooseFlight, fillForms, fillTravellers, openHome, passExtras, reserve } from './flights.ts';
import { expectAtRest, openApp } from './phone.ts';
import { answer, expectBalance, memberWithPoints, signInHere, tab } from './points.ts';
import { back, expectSound, expectToast, textbox } from './profile.ts';
import { signOut, switchOn } from './settings.ts';

const rows = (page: Page) => page.getByTestId('transaction');

/**
 * The balance is set before the member signs in, so the first card drawn can already show it. The
 * member is handed back with the page, so a test can ask for the balance without going through the
 * screen.
 */
async function openPoints(balance: number) {
  const member = await memberWithPoints(balance);
  const page = await openAsMember(member.username, PASSWORD);
  await button(page, 'Kudora').click();
  await page.getByTestId('tier-card').waitFor();
  return { page, member };
}

test('a guest signs in from the tier page and reads all transactions, each once', async () => {
  await switchOn('kudora.feature.point.expired.list');
  const page = await openHome();
  await button(page, 'Kudora').click();
  await shown(page, 'No offers right now').waitFor();
  expect(await page.getByRole('tab').allInnerTexts()).toEqual(['Earn', 'Redeem', 'Tier']);
  await tab(page, 'Tier').click();
  await button(page, 'Sign in to Kudora').click();
  await signInHere(page, 'demo@example.com', 'Travel123');
  await button(page, 'Kudora').click();
  await tab(page, 'Points').click();
  await expectBalance(page, 'Silver');
  // The list starts with ten rows and grows as it is scrolled. The count is polled because count()
  // answers at once, even while rows are still loading.
  await expect.poll(() => rows(page).count()).toBe(10);
  await expectSound(page);
  // Goes on until the 'Welcome points' row is loaded. Each round returns to the first row before
  // it jumps to the last. Without that, a list already at its end would not move, and no scrolling
  // would be reported to bring in more rows.
  while (!(await shown(page, 'Welcome points').count())) {
    await rows(page).first().scrollIntoViewIfNeeded();
    await rows(page)
      .last()
      .evaluate((row) => row.scrollIntoView());
    await page.evaluate(() => new Promise((drawn) => setTimeout(drawn, 150))); // scrolling is reported in steps
  }
  // Two flights to Singapore and one gift are right for this member. A page of rows added twice
  // would raise these numbers, which is why they are read only after the whole list is in.
  expect(await shown(page, 'Flight to Singapore').count()).toBe(2);
  expect(await shown(page, 'Birthday gift').count()).toBe(1);

  await tab(page, 'Tier').click();
  await shown(page, 'Expiring points').waitFor();
  await expectSound(page);
  await button(page, 'Read the full conditions').click();
  await shown(page, 'Sending points').waitFor();
  expect(await shown(page, 'Partner programmes').count()).toBe(0);
  await back(page);
  await button(page, 'See more: Pay with points').click();
  await shown(page, 'Spend 1 Point : Save 1 THB').waitFor();
});

test('points go to a mobile number once, however often the button is tapped', async () => {
  const receiver = await register('mobile');
  const { page, member } = await openPoints(1000);
  await button(page, 'Transfer').click();
  await fill(page, { 'Their mobile': '0600000001', Amount: '200' });
  await expectToast(page, 'We found no member with this number', () => button(page, 'Continue').click());
  await expectSound(page);
  // Only the number is filled in again: the amount of 200 must have outlived the refusal.
  await fill(page, { 'Their mobile': receiver.username });
  await button(page, 'Continue').click();
  await shown(page, 'Check your transfer').waitFor();
  // The double click tries to send twice. One transfer leaves 1000 - 200 = 800 and two rows; a
  // second would leave 600 and a third row.
  await expectToast(page, 'Your points were transferred', () => button(page, 'Transfer now').dblclick());
  await expectBalance(page, '800 Points');
  await shown(page, '- 200').waitFor();
  expect([await member.balance(), await rows(page).count()]).toEqual([800, 2]);
});

test('points that pay for a flight leave the balance with a row, and the next member sees none of it', async () => {
  const { page } = await openPoints(1000);
  await button(page, 'Home').click();
  await chooseFlight(page);
  await fillForms(page);
  await shown(page, 'Pay with points').last().click();
  await page.getByRole('radio', { name: 'Use 300 points' }).click();
  await button(page, 'Close').click();
  await reserve(page);
  // The flight was reserved on this page, and the test goes on with the same `page` after opening
  // the app anew. The card should then read 1000 - 300 = 700.
  await openApp();
  await button(page, 'Kudora').click();
  await expectBalance(page, '700 Points');
  await rows(page).filter({ hasText: 'Paid with points' }).getByText('- 300').waitFor();

  // This member starts with 0 points and should have no rows, so a row seen after the change of
  // member can only be left over from the one before.
  const next = await memberWithPoints(0);
  await signOut(page);
  await button(page, 'Sign in').click();
  await signInHere(page, next.username);
  await button(page, 'Kudora').click();
  // Any text on the card will do for this helper. The member's id shows that the card has changed
  // hands, and only then does a count of 0 rows mean something.
  await expectBalance(page, next.id);
  expect(await rows(page).count()).toBe(0);

  // A new password on another phone, in the middle of a booking on this one.
  await button(page, 'Home').click();
  await chooseFlight(page);
  await fillTravellers(page);
  const passwords = { cur_password: PASSWORD, new_password: 'Island4Two', re_new_password: 'Island4Two' };
  // Goes through the member's own call and not through the page, so the app learns of it only when
  // it next needs the old sign-in.
  await next.call('/account/password/email/change', passwords);
  await passExtras(page);
  await page.getByRole('alertdialog', { name: 'You have been signed out' }).waitFor();
  await answer(page, 'Close');
  // Being signed out must not cost the booking: the traveller filled in before is still there.
  await shown(page, 'MS MALI SUKSAN').first().waitFor();
  await shown(page, 'Get the member price').waitFor();
});

test('a points code is credited once, and is listed among the redeemed', async () => {
  const { page } = await openPoints(1000);
  await tab(page, 'Redeem').click();
  await textbox(page, 'Redeem code').click();
  await fill(page, { 'Redeem code': 'kudora500' });
  await button(page, 'Apply').click();
  await button(page, 'Redeem now').click();
  // The sum is shown before anything is credited: 1000 + 500.
  await shown(page, '1,500').waitFor();
  await button(page, 'Confirm').click();
  await shown(page, 'The points are yours').waitFor();
  await button(page, 'Done').click();
  await expectBalance(page, '1,500 Points');
  await expectAtRest(page.getByTestId('tier-card'));
  await button(page, 'Redeemed').click();
  await page.getByRole('button', { name: /^500 points for your next escape/ }).waitFor();
  await expectSound(page);
  await back(page);
  await tab(page, 'Redeem').click();
  await textbox(page, 'Redeem code').click();
  // The same code in capitals. If case made it a different code, the 500 points could be had
  // twice.
  await fill(page, { 'Redeem code': 'KUDORA500' });
  await expectToast(
    page,
    'This code did not work. Check the spelling and your connection; it may also have expired or been used.',
    () => button(page, 'Apply').click(),
  );
});

test('with the locks on, a transfer by link, a code and a wallpaper wait for the pincode', async () => {
  const receiver = await memberWithPoints(0);
  const { page, member } = await openPoints(1000);
  // The pincode is set by a call, so the app's own screens for it are not needed here.
  await member.call('/account/pincode/add', { pincode: '246810' });
  // Runs in the page. localStorage keeps strings, so each lock holds 'true'.
  await page.evaluate(
    "for (const lock of ['activityTransferPoints', 'activityRedeemPoints']) localStorage[lock] = true",
  );
  const keypad = page.getByRole('progressbar', { name: 'Enter your pincode' });
  const enterPincode = async () => {
    await keypad.waitFor();
    for (const digit of '246810') await button(page, digit).tap();
  };
  await openApp(`/points/transfer?wendoraId=${receiver.id}&transferPoint=100`);
  await button(page, 'Transfer now').click();
  await keypad.waitFor();
  // Leaving the keypad must cancel the transfer. The button is then pressed again, and the
  // receiver still has 0 until the pincode is entered.
  await back(page);
  await button(page, 'Transfer now').click();
  expect(await receiver.balance()).toBe(0);
  await expectToast(page, 'Your points were transferred', enterPincode);
  expect(await receiver.balance()).toBe(100);

  await openApp('/deals/redeem/KUDORA500');
  await button(page, 'Redeem now').click();
  await button(page, 'Confirm').click();
  await keypad.waitFor();
  await back(page);
  await button(page, 'Confirm').click();
  // 1000 less the 100 sent. The code adds its 500 only after the pincode, which makes 1400.
  expect(await member.balance()).toBe(900);
  await enterPincode();
  await shown(page, 'The points are yours').waitFor();
  expect(await member.balance()).toBe(1400);

  await openApp('/campaign/wallpapers?tag=amazing-asia');
  // Stops at the keypad, so that the caller can either leave it or enter the pincode.
  const redeemPicture = async () => {
    await page.getByRole('button', { name: /Golden hour/ }).click();
    await answer(page, 'Redeem');
    await keypad.waitFor();
  };
  await redeemPicture();
  await back(page); // leads to the album, not to a picture that never comes
  await redeemPicture();
  await enterPincode();
  await answer(page, 'OK');
  await button(page, 'Download').waitFor();
  // 1400 - 300 for one picture. The attempt that was broken off at the keypad cost nothing.
  expect(await member.balance()).toBe(1100);
});

test("a coupon code's link leads a guest through the sign-in, and promises no points", async () => {
  const member = await memberWithPoints(1250);
  await openHome();
  const page = await openApp('/deals/redeem?code=THANKYOU250');
  await signInHere(page, member.username);
  await button(page, 'Redeem now').click();
  expect(await shown(page, '250 Points').count()).toBe(0);
  // Looks in the label's parent, so that the number found is the one that belongs to this label.
  await shown(page, 'Kudora points:').locator('..').getByText('1,250', { exact: true }).waitFor();
  await button(page, 'Confirm').click();
  await shown(page, 'THANKYOU250').waitFor();
  // Unlike a points code, a coupon leaves the balance as it was.
  expect(await member.balance()).toBe(1250);
});

test('a guest follows the link to an album, pays for a picture once and downloads it', async () => {
  const member = await memberWithPoints(400);
  await openHome();
  const page = await openApp('/campaign/wallpapers?tag=amazing-asia');
  await signInHere(page, member.username);
  const card = (name: string) => page.getByRole('button', { name: new RegExp(name) });
  await card('First snow').click();
  await answer(page, 'Redeem'); // 1,500 points are too many
  await card('Golden hour').waitFor();
  await expectSound(page);
  await card('Golden hour').click();
  await answer(page, 'Redeem');
  await answer(page, 'OK');
  await button(page, 'Download').click();
  // The wait begins before the tap that starts the download, since an event that fires earlier
  // would be missed.
  const download = page.waitForEvent('download');
  await answer(page, 'OK');
  expect((await download).suggestedFilename()).toBe('templegolden.svg');
  await answer(page, 'OK');
  await back(page);
  await button(page, 'Golden hour Evening over Ayutthaya').waitFor();
  // 400 - 300 for 'Golden hour'. Neither the picture that was too dear nor the download took any
  // points.
  expect(await member.balance()).toBe(100);
});

test('an NFT gives its points once, and a barred one none', async () => {
  const member = await memberWithPoints(0);
  await openHome();
  // Built from the member's id, so no other member comes with the same wallet.
  const wallet = `0x${member.id}`;
  const page = await openApp(`/campaign/miravo?wallet=${wallet}&hash=signed-${wallet}&message=hello`);
  await signInHere(page, member.username);
  // A card's name starts with the NFT and ends in 'points'. Anchoring both ends keeps out buttons
  // such as 'Redeem for 600 points'.
  const card = (name: string) => page.getByRole('button', { name: new RegExp(`^${name}.*points$`) });
  await card('Harbour Dawn').click();
  await button(page, 'Redeem for 600 points').click();
  await expectToast(page, 'Redeem failed', () => answer(page, 'Redeem'));
  await page.getByRole('textbox', { name: 'Name NFT' }).fill('SUPERRARE');
  await card('Coral Bay').waitFor({ state: 'detached' });
  await expectSound(page);
  await card('Snow Peak').click();
  await button(page, 'Redeem for 1,500 points').click();
  // Watched for before redeeming, because the list is fetched again straight afterwards. Waiting
  // for the whole body keeps the next tap from opening the card as it was before.
  const reloaded = page.waitForResponse(/mynft/);
  await expectToast(page, 'Redeem success', () => answer(page, 'Redeem'));
  await (await reloaded).finished();
  await card('Snow Peak').click();
  expect(await button(page, 'Redeemed for 1,500 points').isDisabled()).toBe(true);
  // Only the 1,500 of 'Snow Peak' arrived. Had the barred one counted, it would be 2100.
  expect(await member.balance()).toBe(1500);
});
