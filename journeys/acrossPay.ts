import type { Page, Route } from 'playwright-core';
import { expect } from 'vitest';
import { button, shown } from './account.ts';
import type { Road } from './across.ts';
import { amountIn } from './extras.ts';
import { paid, payByCard } from './payment.ts';
import { expectToast } from './profile.ts';

/** Steps back until the tabs show, and opens the first. */
export async function goHome(page: Page): Promise<void> {
  const leave = async () => {
    const isThere = await button(page, 'Account').isVisible();
    // A list that was scrolled has slid its header out of reach.
    if (!isThere) await button(page, 'Back').last().dispatchEvent('click', {}, { timeout: 1000 });
    return isThere;
  };
  await expect.poll(leave).toBe(true);
  await button(page, 'Home').click();
}

/** Books while the call meets `answer`, which is held back until both taps are done. Gives the bodies that were sent. */
async function book(page: Page, road: Road, answer: (route: Route) => Promise<void>): Promise<string[]> {
  const sent: string[] = [];
  await page.unroute(road.call);
  let tapped: Promise<void> | undefined;
  await page.route(road.call, async (route) => {
    sent.push(route.request().postData() ?? '');
    await tapped;
    await answer(route);
  });
  tapped = road.book(page);
  await tapped;
  return sent;
}

async function closeAlert(page: Page): Promise<void> {
  const alert = page.getByRole('alertdialog');
  await alert.getByRole('button', { name: /^(Close|Back)$/ }).click();
  await alert.waitFor({ state: 'detached' });
}

async function pay(page: Page, due: number): Promise<void> {
  await shown(page, 'Credit or debit card').first().click();
  await shown(page, `${due.toLocaleString('en')} THB`)
    .first()
    .waitFor();
  await payByCard(page);
  const bank = page.frameLocator('iframe');
  // Cards cost two per cent.
  expect(amountIn(await bank.locator('.amount').innerText())).toBeCloseTo(due * 1.02, 2);
  await bank.getByRole('button', { name: 'Approve' }).click();
  await paid(page).waitFor();
}

/** Books at the fourth try, after each kind of failure, and pays by card. Gives the number of the booking. */
export async function bookAndPay(page: Page, road: Road): Promise<string> {
  const due = (await road.choose(page)) + (await road.fillIn(page)) - road.points;
  const booked = page.getByText(road.number).filter({ visible: true }).first();
  const tries: string[][] = [];
  const faults: ((route: Route) => Promise<void>)[] = [
    (route) => route.fulfill({ status: 400, json: road.refusal ?? { status: 400, message: 'Refused' } }),
    (route) => route.abort(),
    (route) => route.fulfill({ json: {} }),
  ];
  for (const fault of faults) {
    const fail = async () => void tries.push(await book(page, road, fault));
    await (road.toast ? expectToast(page, road.toast, fail) : fail().then(() => closeAlert(page)));
    expect(await booked.count(), road.name).toBe(0);
  }
  tries.push(await book(page, road, (route) => route.continue()));
  const [number = ''] = road.number.exec(await booked.innerText()) ?? [];
  for (const [share, open] of road.instalments ?? [[100, undefined] as const]) {
    await open?.(page, number);
    await pay(page, (due * share) / 100);
  }
  expect(tries, `${road.name}: every try sends what was typed, once`).toEqual(Array(4).fill([tries[0]?.[0]]));
  return number;
}
