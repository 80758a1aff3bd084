/*
 * Takes one new member through setting a pincode, being asked for it after a reload, mistyping it,
 * and turning it off with a code that was sent. Everything runs on one page, because what a reload
 * finds depends on the steps before it. One helper waits for the keypad's question, and the other
 * taps the digits.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { button, fill, openSignin, PASSWORD, register, rest, sentCode } from './account.ts';

const asks = async (page: Page, question: string) => {
  await page.getByRole('progressbar', { name: question, exact: true }).waitFor();
  await rest(page);
};
const enter = async (page: Page, pincode: string) => {
  for (const digit of pincode) await button(page, digit).tap();
};

test('a pincode that a new member sets is asked for at each start, until it is forgotten', async () => {
  const { username, to } = await register('email');
  const page = await openSignin('email');
  await fill(page, { 'E-mail address': username, Password: PASSWORD });
  await button(page, 'Sign in').click();
  await fill(page, { 'First name (English)': 'Anna', 'Last name (English)': 'Smith' });
  await button(page, 'Continue').click();
  await page.getByRole('switch', { name: 'Pincode' }).click();
  await asks(page, 'Enter a new pincode');
  await enter(page, '246810');
  await asks(page, 'Enter the new pincode again');
  await enter(page, '246810');
  await button(page, 'Continue').click();
  const home = page.getByRole('button', { name: 'Home', exact: true });
  await home.waitFor();

  await page.reload();
  await asks(page, 'Enter your pincode');
  // Differs from 246810 in the last digit alone, so a check of fewer than six digits would let it
  // through.
  await page.keyboard.type('246811');
  await asks(page, 'Wrong pincode, try again');
  // count() does not wait, so it must follow the message. Before that, home would be absent
  // whatever the answer.
  expect(await home.count()).toBe(0);
  await page.keyboard.type('246810');
  await home.waitFor();

  await page.reload();
  await button(page, 'Forgot pincode?').click();
  await page.getByText('Enter the 6-digit code').waitFor();
  await fill(page, { 'Enter the 6-digit code': await sentCode(to) });
  await button(page, 'Confirm').click();
  await page.getByRole('alertdialog', { name: 'Pincode turned off' }).getByRole('button').click();
  await home.waitFor();
});
