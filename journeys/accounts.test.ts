/*
 * Opens accounts and signs in by e-mail, by mobile number and through Google, and checks what a
 * refused person is left with. Success is read from the name on the account tab, by expectMember.
 * New accounts get a random address, while the sample members stand for people who are already
 * known. A form and the button that leads to it often share a name, so a second click on the same
 * words usually sends what the first one opened.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { button, fill, openSignin, PASSWORD, sentCode } from './account.ts';
import { signOut } from './settings.ts';

/**
 * Up to nine random digits keep repeated runs from meeting an address that is already taken.
 */
const newAddress = () => `traveller${String(Math.random()).slice(2, 11)}@example.com`;
/**
 * The keys are the labels of the fields, and fill types them in this order.
 */
const newAccount = (username: string) => ({
  'E-mail address': username,
  Password: PASSWORD,
  'Repeat password': PASSWORD,
});
const CODE = 'Enter the 6-digit code';

/** Whoever is signed in, as the account tab names them. */
async function expectMember(page: Page, name: string) {
  await button(page, 'Account').click();
  await page.getByText(name, { exact: true }).waitFor();
}

test('a visitor opens an account by e-mail, completes it, signs out and in again', async () => {
  const username = newAddress();
  const page = await openSignin('email');
  await button(page, 'Create account').click();
  await fill(page, newAccount(username));
  await button(page, 'Create account').click();
  await page.getByText(CODE).waitFor();
  await fill(page, { [CODE]: await sentCode(username) });
  await button(page, 'Confirm').click();
  await fill(page, { 'First name (English)': 'Mali', 'Last name (English)': 'Wongsa' });
  await button(page, 'Continue').click();
  await button(page, 'Skip').click();
  await expectMember(page, 'Mali Wongsa');

  await signOut(page);
  await button(page, 'Sign in').click();
  await fill(page, { 'E-mail address': username, Password: PASSWORD });
  await button(page, 'Sign in').click();
  await expectMember(page, 'Mali Wongsa');
});

test('a member signs in by mobile number', async () => {
  const page = await openSignin('mobile');
  await fill(page, { 'Mobile number': '0812345678', Password: 'Travel123' });
  await button(page, 'Sign in').click();
  await expectMember(page, 'สมชาย ใจดี');
});

test('an account at another provider signs in, but not to somebody who has a password', async () => {
  const page = await openSignin('email');
  // The popup is awaited before the tap, or it could open unnoticed.
  const choose = async (name: string) => {
    await page.locator('dialog').first().waitFor({ state: 'detached' }); // a click beside it would turn the pages
    const opened = page.waitForEvent('popup');
    await button(page, 'Continue with Google').click();
    await (await opened).getByText(name).click();
  };
  // Cancelling comes first, to show that the same button still works afterwards.
  await choose('Cancel');
  await choose('Somchai Jaidee');
  await page.getByRole('alertdialog', { name: 'Sign-in failed' }).getByRole('button', { name: 'Close' }).click();
  await choose('Nicha Promdee');
  await expectMember(page, 'ณิชา พรหมดี');
});

test('whoever is refused reads why and has lost nothing', async () => {
  const page = await openSignin('email');
  // Submits, reads the message and closes it, then compares each field with what was typed. The
  // dialog has to be gone before the form is judged, and the button must be ready for another try.
  const isRefused = async (fields: Record<string, string>, submit: string, message: string | RegExp) => {
    await fill(page, fields);
    await button(page, submit).click();
    const refusal = page.getByRole('alertdialog');
    await refusal.getByText(message).waitFor();
    await refusal.getByRole('button').click();
    await refusal.waitFor({ state: 'detached' });
    for (const [name, text] of Object.entries(fields))
      expect(await page.getByRole('textbox', { name, exact: true }).inputValue()).toBe(text);
    expect(await button(page, submit).isEnabled()).toBe(true);
  };
  await isRefused({ 'E-mail address': 'demo@example.com', Password: 'Travel124' }, 'Sign in', 'Sign-in failed');

  await button(page, 'Create account').click();
  await isRefused(newAccount('demo@example.com'), 'Create account', 'Code not sent');
  const username = newAddress();
  await fill(page, newAccount(username));
  await button(page, 'Create account').click();
  await page.getByText(CODE).waitFor();
  // A code has just gone to this address. Going back and asking again at once is what brings the
  // request to wait.
  await button(page, 'Back').click();
  await isRefused(newAccount(username), 'Create account', /^Please wait \d+ seconds/);
  await button(page, 'Back').click();

  await button(page, 'Forgot password?').click();
  await isRefused({ 'E-mail address': newAddress() }, 'Send code', 'Code not sent');
  await button(page, 'Back').click();

  await page.getByRole('tab', { name: 'Mobile number' }).click();
  // The hyphens matter: the field must still hold them after the refusal, although the number may
  // be sent without them.
  await isRefused({ 'Mobile number': '081-234-5678', Password: 'Travel124' }, 'Sign in', 'Sign-in failed');
});
