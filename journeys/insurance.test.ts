/*
 * Buys, reopens, corrects and cancels travel insurance as an extra of a flight booking, once for a
 * trip abroad and once for a return trip at home. Each test reads the fares from the total bar
 * first and then expects that amount plus the premium, or the bare fares after cancelling. The
 * helpers look only at what is in front, since covered pages stay in the document as inert.
 * fillRest completes the form through choose, whose picks must go from province down to
 * sub-district.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { expectAccessible } from './accessibility.ts';
import { button, expectRefused, fill, leaveField } from './account.ts';
import { amountIn, barTotal, kindCard, openExtras, settled } from './extras.ts';
import { reserve } from './flights.ts';

/**
 * The last digit is a check digit: the first twelve, weighted 13 down to 2, add up to 146, which
 * leaves 3 when divided by 11, and 11 - 3 = 8. Changing it to 9 makes the number invalid.
 */
const CITIZEN = '1101700230708';

/**
 * Leaves out whatever sits inside an inert element, so a page lying under the current one does not
 * add matches.
 */
const inFront = (page: Page, testId: string) =>
  page.locator(`[data-testid=${testId}]:not([inert] *)`).filter({ visible: true });
const passenger = (page: Page, name: string) => inFront(page, 'passenger').filter({ hasText: name });
const section = (page: Page, nth: number) => inFront(page, 'section').nth(nth);
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
const expectTotal = (page: Page, amount: number) => expect.poll(() => barTotal(page)).toBe(amount);
/**
 * Polls, because a button may change a moment after the step that enables or disables it.
 */
const expectOff = (page: Page, name: string, isOff = true) =>
  expect.poll(() => button(page, name).isDisabled()).toBe(isOff);

/** Opens a list, picks from it, and waits for what the pick looks up. The field is then where it was. */
async function choose(page: Page, list: string, entry: string, table?: string): Promise<void> {
  const field = page.getByRole('button', { name: new RegExp(`^${list}`) });
  // Scrolls before measuring; otherwise the click could scroll the field into view itself, and its
  // position would differ at the end for that reason.
  await field.scrollIntoViewIfNeeded();
  const top = async () => (await field.boundingBox())?.y;
  const before = await top();
  await field.click();
  await page.getByText(entry, { exact: true }).filter({ visible: true }).click();
  // The wait begins before Done, which triggers the lookup, and ends when the whole body has
  // arrived. Without a table this is undefined, and awaiting it does nothing.
  const answered = table && page.waitForResponse(`**/${table}?*`).then((response) => response.finished());
  await button(page, 'Done').click();
  await answered;
  await button(page, 'Save').waitFor();
  await expect.poll(top).toBe(before);
}

/** What only the traveller knows: the beneficiary and the address. The address line keeps the focus. */
async function fillRest(page: Page): Promise<void> {
  const beneficiary = section(page, 1);
  await beneficiary.getByText('Mr', { exact: true }).click();
  await beneficiary.getByRole('textbox', { name: 'First and middle names' }).fill('somchai');
  await beneficiary.getByRole('textbox', { name: 'Last name' }).fill('suksan');
  await choose(page, 'Relationship', 'Spouse');
  // The order matters: each pick loads the entries for the next list, and the last one fills in
  // the postcode, which is never typed here.
  await choose(page, 'Province', 'Bangkok', 'thailand-amphurs');
  await choose(page, 'District', 'Bang Rak', 'thailand-districts');
  await choose(page, 'Sub-district', 'Si Lom', 'thailand-zip-codes');
  await expect.poll(() => field(page, 'Postcode').inputValue()).toBe('10500');
  await fill(page, { 'House number and street': '99-1 Silom Road' });
}

test('a Thai adult insures a trip abroad, finds the form again, and cancels', async () => {
  const page = await openExtras({ to: 'NRT', infants: 1 });
  // Taken before anything is bought, as the base for every later total.
  const fares = await barTotal(page);
  await kindCard(page, 'Travel insurance').click();
  await passenger(page, 'ANAN').getByText('Not available').waitFor();
  await expectAccessible(page);
  await button(page, 'Buy, MALI S').click();
  await page.getByRole('heading', { name: 'Trip Care' }).waitFor();
  // The s flag lets the dot cross line breaks, so the price and the benefit may stand on different
  // lines of the plan.
  expect(await inFront(page, 'plan').innerText()).toMatch(/449 THB.*Emergency transport home\s+1,000,000 THB/s);
  await expectAccessible(page);

  await fillRest(page);
  // One digit away from the valid number. The check shows its message once the field is left, and
  // Save is then refused.
  await fill(page, { 'ID card number': '1101700230709' });
  await leaveField(page);
  await page.getByText('no ID card has this number').waitFor();
  await expectRefused(page, 'Save', 'ID card number');
  await fill(page, { 'ID card number': CITIZEN });
  await button(page, 'Save').click();

  await button(page, 'Cancel, MALI S').waitFor();
  // Saving the form is not enough: Done stays off until the terms are accepted.
  await expectOff(page, 'Done');
  await page.getByRole('button', { name: /^I agree to/ }).click();
  await button(page, 'Accept').waitFor();
  await expectAccessible(page);
  await button(page, 'Accept').click();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await button(page, 'Done').click();
  await expectTotal(page, fares + 449);

  // The step loads anew: what the form shows now comes from the insurer.
  await settled(page);
  await button(page, 'Back').click();
  await page
    .getByRole('button', { name: /MALI SUKSAN/ })
    .first()
    .waitFor();
  await button(page, 'Continue').click();
  await kindCard(page, 'Travel insurance').click();
  await passenger(page, 'MALI').getByText('Trip Care').click();
  // Steps through the three sections with Next without typing, so the values checked below are the
  // ones that came back.
  for (const nth of [0, 1, 2]) await section(page, nth).getByRole('button', { name: 'Next' }).click();
  // The beneficiary was typed in small letters and comes back in capitals with the title, and the
  // address is joined from the street and the three picks.
  for (const text of [CITIZEN, '12/05/1990', 'Mr SOMCHAI SUKSAN', '99-1 Silom Road Si Lom Bang Rak Bangkok 10500'])
    await page.getByText(text, { exact: true }).waitFor();
  await expectOff(page, 'Save', false);
  await expectAccessible(page);

  await button(page, 'Back').click();
  // Only the first update fails, so the first Cancel ends in an alert and the second one goes
  // through.
  await page.route('**/reservation/updateSSRs', (route) => route.abort(), { times: 1 });
  await button(page, 'Cancel, MALI S').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Back' }).click();
  await page.getByRole('alertdialog').waitFor({ state: 'detached' });
  await button(page, 'Cancel, MALI S').click(); // the plan is still bought
  await button(page, 'Buy, MALI S').waitFor();
  await button(page, 'Back').click();
  await expectTotal(page, fares);
});

test('at home one plan covers both ways; it is dropped on leaving, and charged after Done', async () => {
  const page = await openExtras({ to: 'HKT', back: true });
  const fares = await barTotal(page);
  await kindCard(page, 'Travel insurance').click();
  await page.getByRole('tab', { name: /HKT - BKK/ }).click();
  await passenger(page, 'MALI').getByRole('button', { name: 'Buy' }).click();
  // On a trip at home this field also takes a passport, so its label differs from the one in the
  // trip abroad.
  await fill(page, { 'Passport or ID card number': CITIZEN });
  expect(await page.getByText('Emergency transport home').count()).toBe(0);
  await fillRest(page);
  await button(page, 'Save').click();
  await page.getByRole('tab', { name: /BKK - HKT/ }).click();
  // Bought under the HKT - BKK tab, the plan can be cancelled under the other one too, so it
  // covers both directions.
  await passenger(page, 'MALI').getByRole('button', { name: 'Cancel' }).waitFor();

  // Without the consent there is nothing to save, and nothing is asked. What was typed stays.
  await button(page, 'Back').click();
  await kindCard(page, 'Travel insurance').click();
  // Buy is offered again because leaving without consent dropped the plan, yet Save works at once,
  // as the form kept its entries.
  await passenger(page, 'MALI').getByRole('button', { name: 'Buy' }).click();
  await button(page, 'Save').click();
  await page.locator('[role=checkbox]:not([inert] *)').click();
  await button(page, 'Done').click();
  // The premium of 199 is added once, not once for each direction.
  await expectTotal(page, fares + 199);
  await settled(page);
  expect(await kindCard(page, 'Travel insurance').innerText()).toContain('Added for 199 THB');
  await button(page, 'Continue').click();

  // Who is corrected on the last page is insured so, and the step before it names them so.
  await button(page, 'MS MALI SUKSAN').click();
  await fill(page, { 'First and middle names': 'Malee' });
  // Listens before Save, since the request to the insurer follows from it.
  const insurer = page.waitForRequest('**/insured/update');
  await button(page, 'Save').click();
  // The name goes out in capitals, "Malee" as "MALEE", and the array must hold exactly one insured
  // person.
  expect((await insurer).postDataJSON()).toMatchObject([{ insured: { firstName: 'MALEE', lastName: 'SUKSAN' } }]);
  await button(page, 'MS MALEE SUKSAN').waitFor();
  await button(page, 'Back').click();
  await settled(page);
  await kindCard(page, 'Travel insurance').click();
  await passenger(page, 'MALEE').getByText('Trip Care').waitFor();
  await button(page, 'Back').click();
  await button(page, 'Continue').click();
  // The reserved total still has a single premium, so correcting the name did not add a second
  // charge.
  expect(amountIn((await reserve(page)).total)).toBe(fares + 199);
});
