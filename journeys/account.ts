import type { Page } from 'playwright-core';
import type { Mail } from '../sandbox/world.ts';
import { openApp } from './phone.ts';
import { url } from './sandbox.ts';

export const PASSWORD = 'Beach4You';

/** The newest code that was sent to an address or a number. */
export async function sentCode(to: string): Promise<string> {
  const outbox = (await (await fetch(`${url}/_sandbox/outbox`)).json()) as Mail[];
  return outbox.find((mail) => mail.to === to)?.code ?? '';
}

async function post(path: string, body: object): Promise<{ otp_token: string; auth_token: string }> {
  const reply = await fetch(`${url}/CMS/register/personal/${path}`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(body),
  });
  return (await reply.json()).data;
}

/** A member of one journey alone, without a name yet, whose password is `PASSWORD`. Codes go `to`. */
export async function register(way: 'email' | 'mobile') {
  const digits = `8${String(Math.random()).slice(2, 10)}`;
  const username = way === 'email' ? `traveller${digits}@example.com` : `0${digits}`;
  const to = way === 'email' ? username : `+66${digits}`;
  const version = way === 'email' ? '/v2' : '';
  const account = way === 'email' ? { email: username } : { phone: { country_code: '66', number: username } };
  const passwords = { password: PASSWORD, re_password: PASSWORD };
  const { otp_token } = await post(way + version, { ...account, ...passwords });
  const { auth_token } = await post(`${way}/verify${version}`, { otp_token, pin: await sentCode(to), ...passwords });
  return { username, to, token: auth_token };
}

export const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** A text on the screen in front; those beneath it stay in the page. */
export const shown = (page: Page, text: string | RegExp) =>
  page.getByText(text, { exact: true }).filter({ visible: true });

/** The app is busy no more: its overlay has the focus, and the keyboard, until it is gone. */
export const rest = (page: Page) => page.locator('dialog').first().waitFor({ state: 'detached' });

/** Fills in fields by their labels. The last keeps the focus, as it does until a person taps something else. */
export async function fill(page: Page, fields: Record<string, string>): Promise<void> {
  for (const [name, text] of Object.entries(fields)) {
    const field = page.getByRole('textbox', { name, exact: true });
    await field.waitFor();
    await rest(page);
    await field.fill(text);
  }
}

/** Only then does a form judge what the field holds. */
export const leaveField = (page: Page) => page.keyboard.press('Tab');

/** A form that lacks something is not sent: its button leads to the first field that is wrong. */
export async function expectRefused(page: Page, submit: string, name: string | RegExp): Promise<void> {
  await button(page, submit).click();
  const field = page.getByRole('textbox', { name, exact: true }).or(page.getByRole('button', { name, exact: true }));
  await page.locator(':focus').and(field).waitFor();
}

/** Starts the app for the first time and opens the sign-in. */
export async function openSignin(way: 'email' | 'mobile'): Promise<Page> {
  const page = await openApp();
  await page.getByText('English', { exact: true }).click();
  await page.getByText('Next', { exact: true }).click();
  await page.getByText('Accept all', { exact: true }).click();
  await button(page, 'Sign in or join').click();
  await page
    .getByText(way === 'email' ? 'E-mail' : 'Mobile number', { exact: true })
    .first()
    .click();
  return page;
}

/** Starts the app for the first time and signs a member in: a sample one, unless a password is given. */
export async function openAsMember(email = 'demo@example.com', password = 'Travel123'): Promise<Page> {
  const page = await openSignin('email');
  await fill(page, { 'E-mail address': email, Password: password });
  await button(page, 'Sign in').click();
  await button(page, 'Flights').first().waitFor();
  return page;
}
