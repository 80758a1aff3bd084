import type { Page } from 'playwright-core';
import { button } from './account.ts';
import { phonePage } from './phone.ts';
import { openFromAccountTab } from './profile.ts';

/** Presses a button of the dialog with this header, and waits until that dialog has gone. */
export async function answer(page: Page, header: string, choice = 'Yes'): Promise<void> {
  const dialog = page.getByRole('alertdialog', { name: header });
  await dialog.getByRole('button', { name: choice, exact: true }).click();
  await dialog.waitFor({ state: 'detached' });
}

/** Shows something that the sandbox has switched off. It must come before the app starts. */
export async function switchOn(menu: string): Promise<void> {
  const page = await phonePage();
  await page.route('**/app-menus?*', async (route) => {
    const response = await route.fetch();
    const json = await response.json();
    for (const { attributes } of json.data) if (attributes.key === menu) attributes.visible = true;
    await route.fulfill({ response, json });
  });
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
