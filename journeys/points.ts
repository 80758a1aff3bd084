import type { Page } from 'playwright-core';
import { button, fill, PASSWORD } from './account.ts';
import { textbox } from './profile.ts';
import { namedMember } from './promotions.ts';
import { url } from './sandbox.ts';

/** A member of one journey alone, Pim Rattana, who has so many points and may send them all. */
export async function memberWithPoints(balance: number) {
  const { username, call } = await namedMember();
  const members: { id: string; signIn: string[] }[] = await (await fetch(`${url}/_sandbox/members`)).json();
  const id = members.find(({ signIn }) => signIn.includes(username))?.id ?? '';
  await fetch(`${url}/_sandbox/members/${id}/points`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ balance, max_transfer: balance }),
  });
  return { id, username, call, balance: async (): Promise<number> => (await call('/point/balance', {})).balance };
}

/** Signs in on the sign-in screen that something has led to. */
export async function signInHere(page: Page, email: string, password = PASSWORD): Promise<void> {
  await page.getByRole('tab', { name: 'E-mail', exact: true }).click();
  await textbox(page, 'E-mail address').click(); // waits for the page to come to rest
  await fill(page, { 'E-mail address': email, Password: password });
  await button(page, 'Sign in').click();
}

export const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
export const expectBalance = (page: Page, text: string) => page.getByTestId('tier-card').getByText(text).waitFor();
export const answer = (page: Page, name: string) =>
  page.getByRole('alertdialog').getByRole('button', { name, exact: true }).click();
