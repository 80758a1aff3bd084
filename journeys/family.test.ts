/*
 * Takes the family list of a member's profile through its whole life in the browser. The first
 * test starts with a new member, adds one person, is refused the same person again, edits the
 * contact, finds the person among the travellers of a flight and removes them. The second uses a
 * member who already has a family, and opens the same forms for two people in turn to see that no
 * value is carried over.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { button, expectRefused, fill, leaveField, openAsMember, shown } from './account.ts';
import { chooseFlight } from './flights.ts';
import {
  back,
  chooseInSheet,
  choosePhoto,
  expectLines,
  expectSound,
  newMember,
  openFromAccountTab,
  pick,
  submit,
  textbox,
} from './profile.ts';

const card = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`^${name}`) });

test('somebody with a last name of two words is added once, offered for a flight, and removed', async () => {
  const page = await newMember();
  await openFromAccountTab(page, 'My family');
  await shown(page, 'Nobody has been added yet').waitFor();
  await expectSound(page);
  const enter = async (opener: string) => {
    await button(page, opener).click();
    // The date is locked when the form opens, and it is filled only after a title has been chosen.
    // Keep that order.
    expect(await textbox(page, 'Date of birth').isEditable()).toBe(false);
    await chooseInSheet(page, 'Title', 'Mr.');
    // The digits are day, month, year: 03041985 is shown later as 03-Apr-1985.
    await fill(page, { 'First name': 'ANAN', 'Date of birth': '03041985' });
    // Typed key by key, so the space between the words and the one at the end pass through the
    // field as they would from a keyboard. The saved name is expected without the last one.
    await textbox(page, 'Last name').pressSequentially('NA NAKHON ');
    await pick(page, 'Nationality', 'Thailand');
  };
  await enter('Add your first family member');
  await submit(page, 'Add to my family', 'Added to your family', 'Add');
  // The same person again. The button has another name now because the list is no longer empty.
  await enter('Add a family member');
  await shown(page, 'Your family list already has this name').first().waitFor();
  await expectRefused(page, 'Add to my family', 'First name');
  await expectSound(page);
  await back(page);

  await card(page, 'ANAN').click();
  await expectLines(page, { 'Last name': 'NA NAKHON', 'Date of birth': '03-Apr-1985' });
  await page.getByRole('tab', { name: 'Contact' }).click();
  await button(page, 'Edit Contact details').click();
  // Too short on purpose; the message is expected once the field has been left.
  await fill(page, { 'Mobile number': '123' });
  await leaveField(page);
  await shown(page, 'Please check the number and its country code').waitFor();
  // The capital A is deliberate: the address has to come back in lower case, and the number in
  // groups.
  await fill(page, { 'Mobile number': '0891112222', 'E-mail': 'Anan@mail.co' });
  await submit(page, 'Save', 'The contact details are saved');
  await expectLines(page, { 'Mobile number': '089 111 2222', 'E-mail': 'anan@mail.co' });

  // A reload drops whatever the page held in memory, so the person offered for the flight must
  // come from what was saved.
  await page.reload();
  await chooseFlight(page);
  await page.getByRole('button', { name: /^Adult 1/ }).click();
  await button(page, 'Choose').click();
  await page.getByText('ANAN NA NAKHON').waitFor();

  await page.reload();
  await openFromAccountTab(page, 'My family');
  await card(page, 'ANAN').click();
  await submit(page, 'Remove from my family', 'Removed from your family');
  await shown(page, 'Nobody has been added yet').waitFor();
});

test('the forms of the second person show nothing of the first', async () => {
  const page = await openAsMember();
  await openFromAccountTab(page, 'My family');
  // Leaves the contact form open and gives its number. One step back leads to the person, a second
  // one to the list.
  const openContact = async () => {
    await page.getByRole('tab', { name: 'Contact' }).click();
    await button(page, 'Edit Contact details').click();
    return textbox(page, 'Mobile number').inputValue();
  };

  await card(page, 'สุดา').waitFor();
  await expectSound(page);
  await card(page, 'สุดา').click();
  await expectSound(page);
  await page.getByRole('button', { name: /87654321$/ }).click();
  expect(await textbox(page, 'Membership number').inputValue()).toBe('87654321');
  await back(page);
  await button(page, 'Passport').click();
  await button(page, 'Edit Passport').click();
  expect(await textbox(page, 'Passport number').inputValue()).toBe('AA7654321');
  await back(page);
  await back(page);
  // The dots stand for whatever separator the field puts between the groups.
  expect(await openContact()).toMatch(/^082.345.6789$/);
  await back(page);
  await back(page);

  await card(page, 'ภูผา').click();
  await button(page, 'Add Frequent flyer').click();
  // The first person's number was shown in this same field, so a form that kept its state would
  // fail here.
  expect(await textbox(page, 'Membership number').inputValue()).toBe('');
  await back(page);
  expect(await openContact()).toBe('');
  await back(page);
  // The sample family stays as it is; and a photo that fails still leads to the form.
  await page.route('**/upload/image/**', (route) => route.abort());
  await button(page, 'Passport').click();
  await button(page, 'Add a passport photo').click();
  await choosePhoto(page);
  await button(page, 'Upload').click();
  // The upload was cut off above, yet the form must open, and without the first person's passport
  // number.
  expect(await textbox(page, 'Passport number').inputValue()).toBe('');
  await button(page, 'Nationality Nationality').waitFor();
});
