/*
 * Walks the forgotten-password road twice, for an account registered by e-mail and for one by
 * mobile number, from the sign-in form through the sent code and the new password to a sign-in
 * that has to succeed.
 */
import { expect, test } from 'vitest';
import { button, fill, openSignin, register, sentCode } from './account.ts';

test.each([
  ['email', 'E-mail address'],
  ['mobile', 'Mobile number'],
] as const)('a password forgotten is replaced by %s', async (way, account) => {
  const { username, to } = await register(way);
  const page = await openSignin(way);
  await fill(page, { Password: 'Beach' }); // the line that calls it too short must not push the link away
  await button(page, 'Forgot password?').click();
  await fill(page, { [account]: username });
  await button(page, 'Send code').click();
  const code = 'Enter the 6-digit code';
  // Five digits are one short of what the field asks for, so Confirm has to stay disabled until
  // the whole code is in.
  await fill(page, { [code]: '12345' });
  expect(await button(page, 'Confirm').isEnabled()).toBe(false);
  await fill(page, { [code]: await sentCode(to) });
  await button(page, 'Confirm').click();

  await fill(page, { 'New password': 'Better123', 'Repeat new password': 'Better123' });
  await button(page, 'Save new password').click();
  await page.getByRole('alertdialog', { name: 'Password changed' }).getByRole('button', { name: 'Sign in' }).click();
  await fill(page, { [account]: username, Password: 'Better123' });
  await button(page, 'Sign in').click();
  await page.getByRole('heading', { name: 'Your details' }).waitFor();
});
