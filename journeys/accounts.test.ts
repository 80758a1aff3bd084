import type { Page } from 'playwright-core';
import { expect, inject, test } from 'vitest';
import { button, fill, openSignin, PASSWORD, sentCode } from './account.ts';

const newAddress = () => `traveller${String(Math.random()).slice(2, 11)}@example.com`;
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
  await fill(page, { [CODE]: await sentCode(username) });
  await button(page, 'Confirm').click();
  await fill(page, { 'First name (English)': 'Mali', 'Last name (English)': 'Wongsa' });
  await button(page, 'Continue').click();
  await button(page, 'Skip').click();
  await expectMember(page, 'Mali Wongsa');

  await button(page, 'Sign out').click();
  await button(page, 'Sign in').click();
  await fill(page, { 'E-mail address': username, Password: PASSWORD });
  await button(page, 'Sign in').click();
  await expectMember(page, 'Mali Wongsa');
});

test('a member signs in by mobile number', async () => {
  const page = await openSignin('mobile');
  await fill(page, { 'Mobile number': '0812345678', Password: 'Travel123' });
  await button(page, 'Sign in').click();
  await expectMember(page, 'SOMCHAI JAIDEE');
});

test('an account at another provider signs in, but not to somebody who has a password', async () => {
  const page = await openSignin('email');
  const choose = async (name: string) => {
    const opened = page.waitForEvent('popup');
    await button(page, 'Continue with Google').click();
    await (await opened).getByText(name).click();
  };
  await choose('Cancel');
  await choose('Somchai Jaidee');
  await page.getByRole('alertdialog', { name: 'Sign-in failed' }).getByRole('button', { name: 'Close' }).click();
  await choose('Nicha Promdee');
  await expectMember(page, 'NICHA PROMDEE');
});

const tooSoon = newAddress();
/** Somebody has just asked for a code for this address. */
const askForCode = () =>
  fetch(`${inject('url')}/CMS/register/personal/email/v2`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ email: tooSoon, password: PASSWORD, re_password: PASSWORD }),
  });

test.each([
  ['email', '', { 'E-mail address': 'demo@example.com', Password: 'Travel124' }, 'Sign in', 'Sign-in failed'],
  ['mobile', '', { 'Mobile number': '081-234-5678', Password: 'Travel124' }, 'Sign in', 'Sign-in failed'],
  ['email', 'Create account', newAccount('demo@example.com'), 'Create account', 'Account not created'],
  ['email', 'Create account', newAccount(tooSoon), 'Create account', /^Please wait \d+ seconds/],
  ['email', 'Forgot password?', { 'E-mail address': newAddress() }, 'Send code', 'Code not sent'],
] as const)(
  'refused by %s %s, a visitor reads why and has lost nothing',
  async (way, first, fields, submit, message) => {
    await askForCode();
    const page = await openSignin(way);
    if (first) await button(page, first).click();
    await fill(page, fields);
    await button(page, submit).click();
    const refusal = page.getByRole('alertdialog');
    await refusal.getByText(message).waitFor();
    await refusal.getByRole('button').click();
    await refusal.waitFor({ state: 'detached' });
    for (const [name, text] of Object.entries(fields))
      expect(await page.getByRole('textbox', { name, exact: true }).inputValue()).toBe(text);
    expect(await button(page, submit).isEnabled()).toBe(true);
  },
);
