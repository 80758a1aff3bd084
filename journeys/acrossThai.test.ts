/*
 * Walks one guest in Thai through booking a flight, a hotel, a car and a tour, and then through
 * the tabs. The steps name labels by their English text; thai() turns that into a pattern of the
 * Thai wording, which tap presses screen by screen. The watcher is set up before the app opens,
 * because its script takes effect from the next page load. What it gathers fills one set during
 * the whole journey, which is compared with an empty list at the end.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { readLabels } from '../sandbox/content/labels.ts';
import { shown } from './account.ts';
import { watchFlaws } from './acrossWatch.ts';
import { press, rows } from './cars.ts';
import { openExtras } from './extras.ts';
import { handLink, hearLinks } from './links.ts';
import { openApp } from './phone.ts';

const labels = readLabels();

/** Whatever the labels say in Thai for this English text. */
function thai(english: string): RegExp {
  // Marks such as brackets and dots are escaped, so that a label containing them is matched as
  // written and not read as a pattern.
  const texts = labels.filter(({ en }) => en === english).map(({ th }) => th.replace(/[()?.*+]/g, '\\$&'));
  if (!texts.length) throw new Error(`No label says "${english}"`);
  // Labels with the same English text may differ in Thai, so either wording will do: texts A and B
  // give ^(A|B)$. The anchors keep a short label from matching inside a longer one.
  return new RegExp(`^(${texts.join('|')})$`);
}

async function tap(page: Page, ...names: string[]): Promise<void> {
  for (const name of names) await press(page, thai(name));
}

async function save(page: Page): Promise<void> {
  await tap(page, 'Save');
  // The form has to be gone before the next step, or a tap could land on it instead of on the
  // screen beneath.
  await page.getByRole('button', { name: thai('Save') }).waitFor({ state: 'detached' });
}

async function writeContact(page: Page): Promise<void> {
  await press(page, /ผู้ติดต่อ/);
  await shown(page, /^(Ms|MS|นางสาว)$/).click();
  const fields = { 'First name': 'Mali', 'Last name': 'Suksan', 'Mobile number': '0891112222' };
  for (const [name, text] of Object.entries(fields)) await page.getByRole('textbox', { name: thai(name) }).fill(text);
  await page.getByRole('textbox', { name: /^อีเมล/ }).fill('mali@example.com');
  await save(page);
}

async function accept(page: Page): Promise<void> {
  await page.getByText('ฉันยอมรับ').last().waitFor();
  await page.getByRole('checkbox').last().click();
}

const booked = (page: Page, number: RegExp) => page.getByText(number).filter({ visible: true }).first().waitFor();

// The cart's journeys walk the activities in Thai.
test('in Thai, a guest books a flight, a hotel, a car and a tour, and reads every tab', async () => {
  await hearLinks();
  const flaws = await watchFlaws();
  const page = await openExtras({ to: 'HKT', language: 'th' });
  await tap(page, 'Continue', 'Pay');
  await accept(page);
  await tap(page, 'Pay');
  await booked(page, /WF\d+/);

  await handLink(page, 'hotel/search/phuket');
  await rows(page, 'hotel-name').first().click();
  await tap(page, 'Select room');
  await rows(page, 'rate').first().getByText(thai('Reserve')).click();
  await writeContact(page);
  await press(page, /เพิ่มข้อมูลผู้เข้าพัก/);
  // Nothing is typed for the guest: the box must already be ticked before the form is saved.
  await page.getByRole('checkbox', { name: thai('Same as the contact'), checked: true }).waitFor();
  await save(page);
  await tap(page, 'Continue');
  await accept(page);
  await tap(page, 'Pay');
  await booked(page, /WH\d+/);

  await handLink(page, 'car');
  await shown(page, thai('City, airport or place')).click();
  await page.getByRole('textbox').fill('cnx');
  await press(page, /^(สนามบิน|ท่าอากาศยาน).*เชียงใหม่/);
  await tap(page, 'Search');
  await rows(page, 'car')
    .first()
    .click({ position: { x: 150, y: 80 } });
  await rows(page, 'company').first().click();
  await tap(page, 'Continue');
  await writeContact(page);
  await shown(page, thai('Driver')).click();
  await page.getByRole('checkbox', { name: thai('Same as the contact'), checked: true }).waitFor();
  await save(page);
  await tap(page, 'Continue');
  // Waiting for something found on this step proves that the screen has changed; otherwise the
  // next tap could press the previous screen's button of the same name.
  await page.getByRole('checkbox', { name: /^ประกันการโจรกรรม/ }).waitFor();
  await tap(page, 'Continue');
  await page.getByRole('button', { name: thai('Use a coupon') }).waitFor();
  await tap(page, 'Continue');
  await accept(page);
  await tap(page, 'Book');
  await rows(page, 'PAY_NOW').click();
  await tap(page, 'Confirm');
  await booked(page, /WC\d+/);

  await handLink(page, 'tour/list?where=japan');
  await press(page, /TYOE4/);
  // Takes a departure by the shape of its name: a four-digit year and a comma, then six digits or
  // commas at the end, as in 45,900.
  await page
    .getByRole('button', { name: /\d{4}, .*[\d,]{6}$/ })
    .first()
    .click();
  await page.getByRole('button', { name: /^เพิ่ม/, disabled: false }).first().click();
  await tap(page, 'Continue');
  await writeContact(page);
  await tap(page, 'Continue');
  await page.getByRole('button', { name: thai('Add a coupon') }).waitFor();
  await tap(page, 'Continue');
  await accept(page);
  await tap(page, 'Confirm booking');
  await booked(page, /TR\d+/);

  await openApp();
  await tap(page, 'Bookings');
  await expect.poll(() => rows(page, 'booking-card').count()).toBeGreaterThan(2);
  await tap(page, 'Account', 'Kudora', 'Deals');
  await page.getByTestId('coupon-HELLO500').first().waitFor();
  // Spread into an array, so that a failure prints the messages themselves.
  expect([...flaws]).toEqual([]);
});
