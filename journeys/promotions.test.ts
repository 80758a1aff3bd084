/*
 * Follows invitations, the promotion and the campaign from the side of those who use them. Members
 * are made by calls and then signed in through the app, with the two helpers going by the account
 * tab. In the first test two members take turns on one page, so the friend has to join before the
 * inviter's count is read. Screens are checked for accessibility on the way.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { expectAccessible } from './accessibility.ts';
import { button, fill, openAsMember, PASSWORD } from './account.ts';
import { offers, openHome } from './flights.ts';
import { namedMember } from './promotions.ts';
import { url } from './sandbox.ts';
import { signOut, switchToThai } from './settings.ts';

async function signIn(page: Page, username: string): Promise<void> {
  await button(page, 'Account').click();
  await button(page, 'Sign in').click();
  await page.getByRole('tab', { name: 'E-mail' }).click();
  await fill(page, { 'E-mail address': username, Password: PASSWORD });
  await button(page, 'Sign in').click();
  // The flights button tells that the sign-in is through; going on sooner could open the account
  // tab as a guest.
  await button(page, 'Flights').first().waitFor();
}
async function openReferrals(page: Page): Promise<void> {
  await button(page, 'Account').click();
  await button(page, 'Invite friends').click();
}

test('a friend comes by an invitation link and is counted; an own code is refused', async () => {
  const [inviter, friend] = await Promise.all([namedMember(), namedMember()]);
  const { referral_code: code } = await inviter.call('/personal/profile/referrel');
  const page = await openHome();
  await page.goto(`${url}/invite?r=${code}`);
  await page.getByText('Did a friend invite you?').waitFor();
  // The guest leaves the invitation without using it. The code must still be remembered, because
  // it is applied at the sign-in that follows.
  await button(page, 'Back').click();
  await signIn(page, friend.username);
  await openReferrals(page);
  await page.getByText(`You joined with the code ${code}`).waitFor();
  await expectAccessible(page);

  await button(page, 'Back').click();
  await signOut(page);
  await signIn(page, inviter.username);
  await openReferrals(page);
  await page.getByText(`${url}/invite?r=${code}`).waitFor();
  expect(await page.getByTestId('referrals').innerText()).toBe('1');
  // The inviter's own code in small letters: neither the case nor the ownership may let it pass.
  await page.getByRole('textbox').fill(code.toLowerCase());
  await expectAccessible(page);
  await button(page, 'Apply').click();
  await button(page, 'Use the code').click();
  await page.getByText('This code cannot be used').waitFor();
});

test("the promotion's banner follows a change of language", async () => {
  const page = await openHome();
  await button(page, 'Account').click();
  const pictureOf = (name: string) => button(page, name).locator('img').last().getAttribute('src');
  // Read before the language changes, to have something to compare with. The new banner may come
  // later than the new texts, so its address is polled.
  const english = await pictureOf('Save on your first flight');
  await switchToThai(page);
  await expect.poll(() => pictureOf('รับส่วนลดเที่ยวบินแรก')).not.toBe(english);
});

test('a new member sees a campaign once, and joins the promotion', async () => {
  const member = await namedMember();
  await member.call('/referral/link', { campaign_code: 'DEFAULT' });
  const page = await openAsMember(member.username, PASSWORD);
  const campaign = page.getByText('Just for you');
  await campaign.waitFor();
  await expectAccessible(page);
  await button(page, 'Close').last().click();
  // The campaign was closed just before. It is looked for again at the very end, when it has had
  // time to come back.
  await page.reload();

  await button(page, 'Account').click();
  const promotion = button(page, 'Save on your first flight');
  await promotion.waitFor();
  await expectAccessible(page);
  await promotion.click();
  // A wrong code first: the form must stay open and take the right one.
  await page.getByRole('textbox').fill('LASTTRIP');
  await button(page, 'Join').click();
  await page.getByText('This code is wrong').waitFor();
  await expectAccessible(page);
  await fill(page, { 'Promotion code': 'FIRSTTRIP' });
  await button(page, 'Join').click();
  await button(page, 'Close').waitFor();
  await expectAccessible(page);
  expect(await campaign.count()).toBe(0);

  await promotion.click(); // its picture leads to the flights
  await button(page, 'Search flights').click();
  await offers(page).first().waitFor();
  await page.getByText('New member price ends in').first().waitFor();
});
