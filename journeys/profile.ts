import type { Page } from 'playwright-core';
import { expect } from 'vitest';
import { expectAccessible } from './accessibility.ts';
import { button, fill, openSignin, PASSWORD, register, shown } from './account.ts';

/** The one way to the profile and the family, and so the one place that knows the account tab. */
export async function openFromAccountTab(page: Page, row: string, tab = 'Account'): Promise<void> {
  await button(page, tab).click();
  // A row's name goes on with its value, and a quick button may stand above it.
  await page
    .getByRole('button', { name: new RegExp(`^${row}`) })
    .last()
    .click();
}

/** A member of one journey alone, MALI WONGSA, signed in and at home. */
export async function newMember(): Promise<Page> {
  const { username } = await register('email');
  const page = await openSignin('email');
  await fill(page, { 'E-mail address': username, Password: PASSWORD });
  await button(page, 'Sign in').click();
  await fill(page, { 'First name (English)': 'MALI', 'Last name (English)': 'WONGSA' });
  await button(page, 'Continue').click();
  await button(page, 'Skip').click();
  return page;
}

export const textbox = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
export const back = (page: Page, name = 'Back') => button(page, name).last().click();
/** A field that opens a sheet or a picker: its name goes on with its value. */
export const select = (page: Page, title: string) => page.getByRole('button', { name: new RegExp(`^${title} `) });

/** Waits for lines of the cards, each a label with its value. */
export async function expectLines(page: Page, lines: Record<string, string>): Promise<void> {
  for (const [label, value] of Object.entries(lines))
    await shown(page, label).locator('..').getByText(value, { exact: true }).first().waitFor();
}

export async function chooseInSheet(page: Page, title: string, line: string): Promise<void> {
  await select(page, title).click();
  await button(page, line).click();
  await button(page, line).waitFor({ state: 'detached' });
}

export async function pick(page: Page, title: string, row: string): Promise<void> {
  await select(page, title).click();
  await page.getByRole('textbox', { name: /^Search for/ }).fill(row.toLowerCase());
  await page.getByRole('radio', { name: row, exact: true }).click();
  await button(page, 'Done').last().click();
  await button(page, `${title} ${row}`).waitFor();
}

/** Waits for a toast and taps it away. It is watched for beforehand, since it goes by itself. */
export async function expectToast(page: Page, text: string, cause: () => Promise<void>): Promise<void> {
  const watch = await page.evaluateHandle(() => {
    const seen: string[] = [];
    new MutationObserver(() => {
      for (const alert of document.querySelectorAll('[role=alert]')) seen.push(alert.textContent);
    }).observe(document.body, { childList: true, characterData: true, subtree: true });
    return seen;
  });
  await cause();
  await expect.poll(() => watch.jsonValue()).toContain(text);
  await page.getByRole('alert').evaluateAll((alerts) => alerts.map((alert) => (alert as HTMLElement).click()));
}

/** Presses a form's button, agrees, and waits for what the app tells. */
export const submit = (page: Page, name: string, told: string, yes = 'Yes') =>
  expectToast(page, told, async () => {
    await button(page, name).click();
    await page.getByRole('alertdialog').getByRole('button', { name: yes, exact: true }).click();
  });

/** Chooses a picture in the photo sheet that is open. */
export async function choosePhoto(page: Page): Promise<void> {
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Choose from your photos').click();
  await (await chooser).setFiles(`${import.meta.dirname}/../assets/icon.png`);
  await page.getByTestId('backdrop').waitFor({ state: 'detached' });
}

/** The screen shows no key in place of a text, and axe finds nothing. */
export async function expectSound(page: Page): Promise<void> {
  const fieldNames = await page.locator('input').evaluateAll((fields) => fields.map((field) => field.ariaLabel ?? ''));
  const texts = [...(await page.locator('body').innerText()).split('\n'), ...fieldNames];
  expect(texts.filter((text) => /^[a-z]\w*(\.+\w+){2,}/i.test(text.trim()))).toEqual([]);
  await expectAccessible(page);
}
