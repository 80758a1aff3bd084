/*
 * Checks the list of notifications with its count of unread ones, and the settings for what is
 * sent. Both journeys reload the page midway, to show that the changes outlast it. The second also
 * asks the sandbox what it holds for this device.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { expectAccessible } from './accessibility.ts';
import { button, openAsMember } from './account.ts';
import { openHome } from './flights.ts';
import { url } from './sandbox.ts';

const bell = (page: Page) => page.getByRole('button', { name: /^Notifications/ });
const row = (page: Page, title: string) => page.getByTestId('notification').filter({ hasText: title });
const back = (page: Page) => button(page, 'Back').last().click();

test('a member reads notifications, and the bell counts them down', async () => {
  const page = await openAsMember();
  await bell(page).getByText('44').click();
  await expectAccessible(page);
  await row(page, 'Before you fly').click();
  await page.getByText('At the airport').waitFor();
  await back(page);
  expect(await row(page, 'Before you fly').getByTestId('unread').count()).toBe(0);
  expect(await row(page, 'Krabi in three easy days').getByTestId('unread').count()).toBe(1);

  await row(page, 'Krabi in three easy days').click();
  await page.locator('iframe[src$="/pages/blog-krabi/en"]').waitFor();
  await back(page);
  await row(page, 'Seats for the holidays').click();
  await button(page, 'Search flights').waitFor();

  await page.reload();
  // Three were opened, so 44 has become 41, and the reload shows that this was kept.
  await bell(page).getByText('41').click();
  // The wheel acts on what lies under the mouse, so it must first be over the list.
  await row(page, 'Before you fly').hover();
  await expect
    .poll(() => page.mouse.wheel(0, 2000).then(() => row(page, 'A long weekend in Hong Kong').isVisible()))
    .toBe(true);
});

test('a visitor switches a type off and mutes; the phone and the service keep it', async () => {
  const page = await openHome();
  // Listening starts before anything is switched, and the one promise serves each later call of
  // told.
  const device = page.waitForRequest(/update-token/).then((request) => request.postDataJSON().data.deviceID);
  const told = async () => (await (await fetch(`${url}/_sandbox/notification-settings`)).json())[await device];
  const flip = async (card: string, name: string) => {
    await page.getByRole('button', { name: card }).click();
    await page.getByRole('switch', { name }).click();
    await page.keyboard.press('Escape');
    // Waits until the switches are gone, so that the next press does not land on a closing sheet.
    await page.getByRole('switch').first().waitFor({ state: 'detached' });
  };
  await page.getByText('Never miss a deal').click();
  await flip('Flash sales', 'Push');
  await expectAccessible(page);
  await flip('Push notifications', 'Mute');
  expect(await page.getByText('Flash sales').count()).toBe(0);
  await expect.poll(told).toEqual({ typeNotifications: ['activity.flash.sale'], isMute: true, isSound: false });

  await page.reload();
  await page.getByText('Never miss a deal').click();
  // Sound ends the muting, yet Flash sales must still be off: muting hides the choice without
  // losing it.
  await flip('Push notifications', 'Sound');
  await page.getByRole('button', { name: 'Flash sales Off' }).waitFor();
  await expect.poll(told).toMatchObject({ isMute: false, isSound: true });
});
