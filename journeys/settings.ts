import type { Page } from 'playwright-core';
import { button } from './account.ts';
import { openFromAccountTab } from './profile.ts';

/** Presses a button of the dialog with this header, and waits until that dialog has gone. */
export async function answer(page: Page, header: string, choice = 'Yes'): Promise<void> {
  const dialog = page.getByRole('alertdialog', { name: header });
  await dialog.getByRole('button', { name: choice, exact: true }).click();
  await dialog.waitFor({ state: 'detached' });
}

/** Signs out from any tab; ends on the account tab. */
export async function signOut(page: Page): Promise<void> {
  await openFromAccountTab(page, 'Sign out');
  await answer(page, 'Sign out?');
}

/** Chooses Thai on the language screen. */
export async function chooseThai(page: Page): Promise<void> {
  await page.getByRole('radio', { name: 'ไทย' }).click();
  await button(page, 'Done').click();
  await answer(page, 'Change the language?');
  await button(page, 'บัญชี').waitFor();
}

/** Switches to Thai from any tab; ends on the account tab. */
export async function switchToThai(page: Page): Promise<void> {
  await openFromAccountTab(page, 'Language');
  await chooseThai(page);
}
