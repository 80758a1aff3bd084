/*
 * Fills in a member's profile as a person would: details, photo, addresses, passport and
 * frequent-flyer numbers, then the billing address of a checkout. The saving tests follow a
 * pattern: give a value the form must refuse or tidy, save, and read the cards again, often after
 * leaving an edit unsaved to see that nothing changed. Each of them registers a member of its own,
 * so what it saves meets nothing older. The last test signs in as a fixed member who already has
 * data, and opens the same screens in Thai without saving.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { readLabels } from '../sandbox/content/labels.ts';
import { button, expectRefused, fill, leaveField, openAsMember, shown } from './account.ts';
import { chooseFlight, fillForms } from './flights.ts';
import { openApp } from './phone.ts';
import {
  back,
  chooseInSheet,
  choosePhoto,
  expectLines,
  expectSound,
  expectToast,
  newMember,
  openFromAccountTab,
  pick,
  select,
  submit,
  textbox,
} from './profile.ts';

const tab = (page: Page, name: string) => page.getByRole('tab', { name }).click();
/**
 * The en-GB form is day/month/year, the same order as the digits typed elsewhere. Months past
 * December roll into the next year. A day that the month lacks rolls on too: 31 December plus 2
 * gives early March, still short of three months ahead.
 */
const monthsAhead = (months: number) => {
  const day = new Date();
  day.setMonth(day.getMonth() + months);
  return day.toLocaleDateString('en-GB');
};

test('a new member fills in personal details, a photo, a frequent-flyer number and the vaccination', async () => {
  const page = await newMember();
  await openFromAccountTab(page, 'My profile');
  await button(page, 'Edit Personal details').click();
  await chooseInSheet(page, 'Title', 'Ms.');
  await pick(page, 'Nationality', 'Japan');
  // 2533 is a year of the Buddhist calendar, 543 ahead: 2533 - 543 = 1990, the year the message
  // proposes. The name is typed in small letters with a space after it, and must come back as
  // 'ANNA'.
  await fill(page, { 'Middle name': 'anna ', 'Date of birth': '12052533' });
  await expectRefused(page, 'Save', 'Date of birth');
  await shown(page, 'Enter the year as 1990').waitFor();
  await expectSound(page);
  await fill(page, { 'Date of birth': '12051990' });
  await submit(page, 'Save', 'Your details are saved');

  await button(page, 'Change photo').click();
  await choosePhoto(page);
  // An address under /uploads/ shows that the picture was sent and is not just a local preview.
  await button(page, 'Profile photo').locator('img[src*="/uploads/"]').waitFor();
  await button(page, 'Edit Health').click();
  await chooseInSheet(page, 'Covid-19 vaccine', 'Vaccinated');
  await submit(page, 'Save', 'Your vaccination is saved');

  // After the reload the cards can show only what was really saved.
  await page.reload();
  await openFromAccountTab(page, 'My profile');
  const saved = { Title: 'Ms.', 'Middle name': 'ANNA', 'Date of birth': '12-May-1990', Nationality: 'Japan' };
  await expectLines(page, { ...saved, 'Covid-19 vaccine': 'Vaccinated' });

  // Only the PUT is cut off; reading the profile still works, so the cards can be compared
  // afterwards. The route stays for the rest of the test.
  await page.route('**/profile/info', (route) =>
    route.request().method() === 'PUT' ? route.abort() : route.fallback(),
  );
  await button(page, 'Edit Personal details').click();
  await fill(page, { 'Middle name': 'BELLE' });
  await submit(page, 'Save', 'Your details could not be saved. Please try again.');
  // The failed save must leave 'ANNA' on the card, not 'BELLE'.
  await expectLines(page, saved);

  // Leaves the form filled in but not sent, so it serves both the number that is added and the one
  // that is refused. 'sb123' is saved as 'SB123'.
  const enterNumber = async () => {
    await button(page, 'Add Frequent flyer').click();
    await select(page, 'Programme').click();
    await page.getByRole('button', { name: /^Siam Breeze,/ }).waitFor();
    await expectSound(page);
    await page.getByRole('button', { name: /^Siam Breeze,/ }).click();
    await fill(page, { 'Membership number': 'sb123' });
  };
  // The number must end the name, so looking for SB123 would not find SB1234.
  const entry = (number: string) => page.getByRole('button', { name: new RegExp(`: +${number}$`) });
  await enterNumber();
  await expectToast(page, 'The number is added', () => button(page, 'Add number').dblclick());
  await entry('SB123').first().waitFor();
  // The double click must add one entry. Waiting for the first comes before this, as count() does
  // not wait.
  expect(await entry('SB123').count()).toBe(1);
  await enterNumber();
  await leaveField(page);
  await shown(page, 'This number is saved already').waitFor();
  await expectRefused(page, 'Add number', 'Membership number');
  await back(page);
  await entry('SB123').click();
  await fill(page, { 'Membership number': 'SB456' });
  await expectSound(page);
  await submit(page, 'Save', 'The number is saved');
  await entry('SB456').click();
  await submit(page, 'Remove number', 'The number is removed');
  await entry('SB456').waitFor({ state: 'detached' });
});

test('addresses: chosen from lists in Thailand, typed abroad, and copied for tax invoices', async () => {
  const page = await newMember();
  await openFromAccountTab(page, 'My profile');
  await tab(page, 'Contact');
  await button(page, 'Edit Current address').click();
  await pick(page, 'Country', 'Thailand');
  // A district can be chosen only once there is a province.
  expect(await select(page, 'District').isDisabled()).toBe(true);
  await pick(page, 'Province or city', 'Bangkok');
  await pick(page, 'District', 'Bang Rak');
  await pick(page, 'Sub-district', 'Si Lom');
  // Nobody typed the postcode: it came with the sub-district.
  expect(await textbox(page, 'Postcode').inputValue()).toBe('10500');
  await fill(page, { 'House number': '12/3', Road: 'Si Lom' });
  await submit(page, 'Save', 'Your address is saved');

  await button(page, 'Edit Current address').click();
  await pick(page, 'Province or city', 'Chiang Mai');
  // A new province empties everything below it. A field without a value repeats its title, hence
  // 'District District'. Going back unsaved then leaves the Bangkok address in place.
  await button(page, 'District District').waitFor();
  await button(page, 'Sub-district Sub-district').waitFor();
  expect(await textbox(page, 'Postcode').inputValue()).toBe('');
  await back(page);

  // The lists that are held now are those of Chiang Mai.
  await button(page, 'Edit Tax-invoice address').click();
  const same = page.getByRole('radio', { name: 'Same as current' });
  await same.click();
  await fill(page, { 'Tax ID number': '1100000000009' });
  // Copies the address a second time, now that the tax ID is typed; the ID must survive. The copy
  // is a Bangkok address, so the picker must offer Bang Rak although the lists of Chiang Mai were
  // loaded last.
  await same.click();
  await pick(page, 'District', 'Bang Rak');
  await expectSound(page);
  await submit(page, 'Save', 'Your tax-invoice address is saved');
  await expectLines(page, { 'Tax ID number': '1100000000009' });

  await button(page, 'Edit Current address').click();
  await pick(page, 'Country', 'Japan');
  // Abroad there is no sub-district, the other parts are typed, and the Thai road is gone.
  expect(await select(page, 'Sub-district').count()).toBe(0);
  expect(await textbox(page, 'Road').inputValue()).toBe('');
  await fill(page, {
    'Province or city': 'Osaka',
    'House number': '2-14',
    Road: 'Umeda',
    District: 'Kita',
    Postcode: '530-0001',
  });
  await submit(page, 'Save', 'Your address is saved');
  // 'Si Lom' can no longer come from the current address, which is in Japan. It is the tax-invoice
  // address, a copy that does not follow later changes.
  await expectLines(page, { Country: 'Japan', 'Province or city': 'Osaka', 'Sub-district': 'Si Lom' });
  await expectSound(page);
});

test('a passport is added from its photo, left as it was by an unsaved edit, and removed', async () => {
  const page = await newMember();
  await openFromAccountTab(page, 'My profile');
  await button(page, 'Passport').click();
  await shown(page, 'No passport yet').waitFor();
  await expectSound(page);
  await button(page, 'Add a passport photo').click();
  await choosePhoto(page);
  await page.getByRole('img', { name: 'Photo of the passport' }).waitFor();
  await expectSound(page);
  await button(page, 'Upload').click();

  await chooseInSheet(page, 'Title', 'Ms.');
  await chooseInSheet(page, 'Gender', 'Female');
  await pick(page, 'Nationality', 'Thailand');
  await pick(page, 'Issuing country', 'Thailand');
  await fill(page, { 'First name': 'mali', 'Last name': 'wongsa', 'Date of birth': '12051990', 'Height (cm)': '162' });
  await fill(page, { 'Place of birth': 'Krabi', 'ID number': '1100000000009', 'Passport number': 'ab1234567' });
  // Two months ahead breaks the rule of three months, while the 60 months given below meet it.
  await fill(page, { 'Date of issue': '10022024', 'Date of expiry': monthsAhead(2) });
  await leaveField(page);
  await shown(page, 'The passport must be valid for three more months').waitFor();
  await expectRefused(page, 'Save', 'Date of expiry');
  await expectSound(page);
  await fill(page, { 'Date of expiry': monthsAhead(60) });
  await submit(page, 'Save', 'Your passport is saved');
  const saved = {
    'Passport number': 'AB1234567',
    Gender: 'Female',
    Nationality: 'Thailand',
    'Date of issue': '10-Feb-2024',
  };
  await expectLines(page, saved);
  // Screens underneath may hold such a picture too, so only a visible one counts.
  await page.locator('img[src*="/uploads/"]').filter({ visible: true }).waitFor();

  await button(page, 'Edit Passport').click();
  await fill(page, { 'Passport number': 'ZZ999' });
  await pick(page, 'Nationality', 'Japan');
  // Leaves without saving, after both a typed and a picked value were changed.
  await back(page);
  await expectLines(page, saved);

  await submit(page, 'Remove passport', 'Your passport is removed');
  await openFromAccountTab(page, 'My profile');
  await button(page, 'Passport').click();
  await shown(page, 'No passport yet').waitFor();
});

test("a checkout's billing address gets its country from the picker", async () => {
  const page = await openAsMember();
  await chooseFlight(page);
  await fillForms(page);
  await page.getByRole('checkbox', { name: 'I need a tax invoice' }).click();
  await select(page, 'Billing address').click();
  await page.getByRole('radio', { name: 'In another country' }).click();
  await fill(page, { Address: '2-14 Umeda, Osaka', Postcode: '5300001' });
  await pick(page, 'Country', 'Japan');
  await button(page, 'Done').click();
  // Opens the sheet again to see that the country was kept with the address.
  await button(page, 'Billing address 2-14 Umeda, Osaka').click();
  await button(page, 'Country Japan').waitFor();
});

const labels = readLabels();
/**
 * Finds a text by its key, while the next helper goes by its English. If several labels share the
 * English, the first one wins. Without a Thai text both give back what they were given, and the
 * step then looks for that on the screen.
 */
const inThai = (key: string) => labels.find((each) => each.key === key)?.th ?? key;
const thai = (english: string) => labels.find(({ en }) => en === english)?.th ?? english;

test('every screen of the member and of the family is there in Thai', async () => {
  const page = await openApp();
  const press = (english: string) => button(page, thai(english)).click();
  await page.getByText('ไทย').first().click();
  await shown(page, 'Next').click();
  await shown(page, 'ยอมรับทั้งหมด').click();
  await press('Sign in or join');
  await shown(page, thai('E-mail')).first().click();
  await fill(page, { [thai('E-mail address')]: 'demo@example.com', [thai('Password')]: 'Travel123' });
  await press('Sign in');

  const leave = () => back(page, thai('Back'));
  // The name of the button is the action followed by the card. One of the three Thai names for
  // saving or adding must appear before the check, or the screen underneath would be checked
  // instead.
  const edit = async (card: string, action = 'account.profile.edit') => {
    await button(page, `${inThai(action)} ${inThai(card)}`).click();
    await page.getByRole('button', { name: /^(บันทึก|เพิ่ม|เพิ่มหมายเลขสมาชิก)$/ }).waitFor();
    await expectSound(page);
    await leave();
  };
  // Serves the member and the family alike; only the health card has another name. It expects a
  // saved passport, since it waits for the button that removes one. Every screen it opens is left
  // again, the profile last, so the caller is back where the account tab can be reached.
  const lookRound = async (healthCard: string) => {
    await button(page, inThai('account.button.passport')).click();
    await shown(page, inThai('account.profile.passport.remove')).waitFor();
    await expectSound(page);
    await edit('account.menu.header.passport');
    await leave();
    await expectSound(page);
    await edit('account.menu.header.personal.info');
    await edit('account.menu.header.mileage', 'account.profile.mileage.add');
    await edit(healthCard);
    await tab(page, inThai('account.profile.tab.contact'));
    await edit('account.profile.title.header.contact');
    await edit('account.profile.title.header.current.address');
    await edit('account.profile.title.header.tax.invoice.address');
    await leave();
  };
  await openFromAccountTab(page, inThai('account.button.profile'), 'บัญชี');
  await lookRound('account.menu.header.health.info');
  await openFromAccountTab(page, inThai('account.family.member.header'), 'บัญชี');
  await page.getByRole('button', { name: /^สุดา/ }).click();
  await lookRound('account.menu.header.vaccine');
  await expectSound(page);
  await press('Add a family member');
  await button(page, thai('Add to my family')).waitFor();
  await expectSound(page);
});
