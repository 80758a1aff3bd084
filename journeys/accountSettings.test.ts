/*
 * Drives the settings behind the account tab and proves a change by what follows from it: a
 * reload, a new sign-in, or a screen that now asks for more. Several tests make a member with
 * newMember, so they can lock or delete it without touching the sample ones. Codes come from the
 * outbox through sentCode, which needs the address they went to; hence ownAddress is called early,
 * while the member has just one. The helpers expect a certain screen in front: signIn the account
 * tab of a visitor, enterCode the screen of a code just sent.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { button, fill, openAsMember, openSignin, PASSWORD, sentCode, shown } from './account.ts';
import { openHome } from './flights.ts';
import { back, expectSound, expectToast, newMember, openFromAccountTab, textbox } from './profile.ts';
import { url } from './sandbox.ts';
import { answer, chooseThai, signOut, switchOn, switchToThai } from './settings.ts';

const CODE = 'Enter the 6-digit code';
/**
 * A row's name goes on with its present value, so only the beginning is matched. Screens beneath
 * stay in the page, and the last match is the one in front. The name becomes a pattern unescaped:
 * a dot or a bracket in it would not be taken literally.
 */
const row = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`^${name}`) }).last();
const toggle = (page: Page, name: string) => page.getByRole('switch', { name, exact: true });
/**
 * Waits for the state instead of reading it once, because a switch may turn only after a dialog or
 * a call has finished.
 */
const isOn = (page: Page, name: string, checked: boolean) => page.getByRole('switch', { name, checked }).waitFor();

async function enterCode(page: Page, to: string): Promise<void> {
  // The outbox is read only when this screen is there; any earlier, sentCode could give an older
  // code, or an empty string for none.
  await page.getByText(CODE).waitFor();
  await fill(page, { [CODE]: await sentCode(to) });
  await button(page, 'Confirm').click();
}
async function enterPincode(page: Page, question: string): Promise<void> {
  // A new pincode is asked for twice in a row with the same digits, so the wait for the question
  // keeps the second six from landing in the first entry. No button follows: the sixth digit ends
  // it.
  await page.getByRole('progressbar', { name: question, exact: true }).waitFor();
  for (const digit of '246810') await button(page, digit).tap();
}
/** Signs in from the account tab of a visitor. */
async function signIn(page: Page, way: 'E-mail' | 'Mobile number', username: string, password = PASSWORD) {
  // This button opens the form; the one of the same name at the end sends it.
  await button(page, 'Sign in').click();
  const name = way === 'E-mail' ? 'E-mail address' : way;
  await page.getByRole('tab', { name: way }).click();
  await fill(page, { [name]: username, Password: password });
  await button(page, 'Sign in').click();
}
/** The address of a member who has only one. */
async function ownAddress(page: Page): Promise<string> {
  await openFromAccountTab(page, 'E-mail');
  const address = await page
    .getByText(/^traveller\d+@example\.com$/)
    .filter({ visible: true })
    .innerText();
  await back(page);
  return address;
}

test('a visitor changes country, unit and language, and finds them again', async () => {
  // Switched on before the app opens, so that the missing report row further down is owed to the
  // visitor and not to a feature that is off.
  await switchOn('help.report.problem');
  const page = await openHome();
  await openFromAccountTab(page, 'Country');
  // The button bears the country in force: Thailand before the change, Japan after it.
  await button(page, 'Thailand').click();
  await page.getByRole('textbox', { name: /^Search for/ }).fill('japan');
  await page.getByRole('radio', { name: 'Japan' }).click();
  await button(page, 'Done').click();
  await answer(page, 'Change the country?');
  await button(page, 'Japan').waitFor();
  await back(page);
  await row(page, 'Distance unit').click();
  await button(page, 'Miles').click();
  await answer(page, 'Change the distance unit?');
  await button(page, 'Distance unit Mi.').waitFor();
  expect([await row(page, 'Security').isDisabled(), await row(page, 'Report a problem').count()]).toEqual([true, 0]);
  await expectSound(page);

  await button(page, 'Home').click();
  await button(page, 'Language EN').click();
  await chooseThai(page);
  // Opens the account tab by itself, so that it can run again after the reload, when only stored
  // choices are left to show. The unit set under English must still read Mi. under Thai.
  const expectValues = async () => {
    await button(page, 'บัญชี').click();
    for (const name of ['ประเทศ ญี่ปุ่น', 'ภาษา ไทย', 'หน่วยระยะทาง Mi.']) await button(page, name).waitFor();
  };
  await expectValues();
  await page.reload();
  await expectValues();
});

test('a password is changed with the current one, and through a code', async () => {
  const page = await newMember();
  const address = await ownAddress(page);
  await row(page, 'Password').click();
  // Fills all three fields anew on each call, so it works on an empty form as well as after a
  // refusal.
  const change = async (current: string) => {
    await fill(page, { 'Current password': current, Password: 'Island4Two', 'Repeat password': 'Island4Two' });
    await button(page, 'Change password').click();
    await answer(page, 'Change your password?');
  };
  await change('Wrong4You');
  await answer(page, 'Password not changed', 'Try again');
  await expectSound(page);
  await change(PASSWORD);
  await answer(page, 'Password changed', 'Close');

  await row(page, 'Password').click();
  // The row was opened again after a successful change, and the old password must not have stayed
  // in the field.
  expect(await textbox(page, 'Current password').inputValue()).toBe('');
  await button(page, 'Forgot password?').click();
  await row(page, 'E-mail').click();
  await enterCode(page, address);
  await fill(page, { 'New password': 'River4Three', 'Repeat new password': 'River4Three' });
  await button(page, 'Save new password').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Done' }).click();
  await textbox(page, 'Current password').waitFor();
  await back(page);

  await signOut(page);
  // Island4Two was valid until the code brought in River4Three, so its refusal shows that the
  // second change replaced the first. Afterwards only the password is typed again: the address is
  // still in the form.
  await signIn(page, 'E-mail', address, 'Island4Two');
  await answer(page, 'Sign-in failed', 'Close');
  await fill(page, { Password: 'River4Three' });
  await button(page, 'Sign in').click();
  await button(page, 'Flights').first().waitFor();
});

test('numbers and addresses are added, changed, made the default and removed', async () => {
  const page = await newMember();
  const oldAddress = await ownAddress(page);
  // Nine digits that serve in three shapes. With 812345678 the form gets 0812345678, the outbox is
  // asked for +66812345678, and the screen shows ***-***-5678, since slice(5) leaves the last
  // four.
  const digits = `8${String(Math.random()).slice(2, 10)}`;
  const act = async (entry: string, line: string) => {
    await button(page, `Options for ${entry}`).click();
    await button(page, line).click();
  };

  await row(page, 'Mobile').click();
  await button(page, 'Add mobile number').click();
  await fill(page, { 'Mobile number': `0${digits}` });
  // The button that led to this form has the same name and stays in the page, so the last one is
  // the one that sends.
  await button(page, 'Add mobile number').last().click();
  await page.getByText(`***-***-${digits.slice(5)}`).waitFor();
  // A code that is wrong for certain: 000000, unless that happens to be the right one, in which
  // case 111111. The right code must still be accepted after it.
  await fill(page, { [CODE]: (await sentCode(`+66${digits}`)) === '000000' ? '111111' : '000000' });
  await button(page, 'Confirm').click();
  await page.getByRole('alert').waitFor();
  await enterCode(page, `+66${digits}`);
  // The first number becomes the default without being asked for.
  await shown(page, 'Default').waitFor();
  await expectSound(page);
  await back(page);

  await row(page, 'E-mail').click();
  await button(page, 'Verify a new address').click();
  // This address belongs to the sample member, so no code is sent. The same form then takes a free
  // address.
  await fill(page, { 'E-mail address': 'demo@example.com' });
  await button(page, 'Send code').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Close' }).click();
  const [added, changed] = [`added${digits}@example.com`, `changed${digits}@example.com`];
  await fill(page, { 'E-mail address': added });
  await button(page, 'Send code').click();
  await enterCode(page, added);
  await act(added, 'Change');
  await fill(page, { 'E-mail address': changed });
  await button(page, 'Verify a new address').last().click();
  await answer(page, 'Use this address?');
  await enterCode(page, changed);
  // The default moves to the new address first, so what is removed next is no longer the default
  // one.
  await act(changed, 'Make default');
  await answer(page, 'Use this address?');
  await act(oldAddress, 'Remove');
  await answer(page, 'Remove this address?');
  await shown(page, oldAddress).waitFor({ state: 'detached' });
  await back(page);

  await signOut(page);
  await page.reload();
  await button(page, 'Account').click();
  await signIn(page, 'Mobile number', `0${digits}`);
  await button(page, 'Account').click();
  await button(page, `E-mail chan***${digits}@example.com`).waitFor();
});

test('the only way to sign in cannot be unlinked; LINE links, but not by a forged link', async () => {
  const page = await openSignin('email');
  // The wait for the popup starts before the tap that opens it, or a quick popup would be missed.
  // The tap is handed in, because Google is opened from the sign-in and LINE from a switch in the
  // settings.
  const chooseKrit = async (open: () => Promise<void>) => {
    const opened = page.waitForEvent('popup');
    await open();
    await (await opened).getByText('Krit Thongchai').click();
  };
  await chooseKrit(() => button(page, 'Continue with Google').click());
  await fill(page, { 'First name (English)': 'KRIT', 'Last name (English)': 'THONGCHAI' });
  await button(page, 'Continue').click();
  await button(page, 'Skip').click();
  // Takes the same steps both times and differs only in the title of the outcome: refused while
  // Google is the sole way in, carried out once a password exists.
  const unlinkGoogle = async (told: string) => {
    await openFromAccountTab(page, 'Linked accounts');
    await toggle(page, 'Google').click();
    await answer(page, 'Unlink this account?');
    await answer(page, told, 'Close');
  };
  await unlinkGoogle('Account still linked');
  await back(page);

  await row(page, 'E-mail').click();
  await button(page, 'Create a password').click();
  await fill(page, { 'New password': PASSWORD, 'Repeat password': PASSWORD });
  await button(page, 'Create password').click();
  await expectToast(page, 'Your password has been created', () => answer(page, 'Create password'));
  await textbox(page, 'Current password').waitFor();
  await back(page);
  await unlinkGoogle('Account unlinked');
  await isOn(page, 'Google', false);

  // Counts the link requests and lets them through. One at the end belongs to the account chosen
  // by hand, so the return address opened below must have sent none.
  let links = 0;
  await page.route('**/oauth/link', (route) => {
    links += 1;
    return route.continue();
  });
  // Looks like a return from LINE, but with a code and a state that this page never asked for.
  await page.goto(`${url}/auth/line?type=socialMediaLink&code=stranger&state=k7q2m9w4tz`);
  await openFromAccountTab(page, 'Linked accounts');
  await chooseKrit(() => toggle(page, 'LINE').click());
  await answer(page, 'Account linked', 'Close');
  await isOn(page, 'LINE', true);
  expect(links).toBe(1);
  await expectSound(page);
});

test('a pincode locks everything, also the next sign-in and the deletion', async () => {
  const page = await newMember();
  const address = await ownAddress(page);
  await row(page, 'Security').click();
  await button(page, 'Pincode Off').click();
  await toggle(page, 'Use a pincode').click();
  await enterPincode(page, 'Enter a new pincode');
  await enterPincode(page, 'Enter the new pincode again');
  await isOn(page, 'Use a pincode', true);
  await back(page);
  // Setting a pincode turns this on by itself. Turning a use off has to be confirmed, as the next
  // lines show, while turning on the one for deletion further down does not.
  await isOn(page, 'When signing in', true);
  await toggle(page, 'When paying').click();
  await answer(page, 'Stop asking for the pincode?');
  await isOn(page, 'When paying', false);
  await expectSound(page);
  await back(page);

  await signOut(page);
  await signIn(page, 'E-mail', address);
  // The password alone no longer completes the sign-in.
  await enterPincode(page, 'Enter your pincode');
  await openFromAccountTab(page, 'Security');
  await toggle(page, 'When deleting the account').click();
  await isOn(page, 'When deleting the account', true);
  await back(page);

  await button(page, 'Delete my account').click();
  const dialog = page.getByRole('alertdialog');
  // Only the word in capitals releases the button.
  await dialog.getByRole('textbox').fill('delete');
  expect(await button(page, 'Yes').isDisabled()).toBe(true);
  await dialog.getByRole('textbox').fill('DELETE');
  await answer(page, 'Delete your account?');
  // The pincode is asked for because the switch for deletion was turned on above. The toast comes
  // after the last digit, so the entry is passed along as the step that brings it.
  await expectToast(page, 'Your account has been deleted', () => enterPincode(page, 'Enter your pincode'));
  await signIn(page, 'E-mail', address);
  await answer(page, 'Sign-in failed', 'Close');
});

test('a sign-out without the service leaves nothing; help and reports work in Thai', async () => {
  await switchOn('help.report.problem');
  const page = await openAsMember();
  await openFromAccountTab(page, 'Report a problem');
  // Left unsent on purpose: the next member opens the same form below and must find the title
  // empty.
  await fill(page, { Title: 'Half written', 'What happened?': 'Private' });
  await back(page);
  await shown(page, '1,250 points').waitFor();
  await expectSound(page);
  // The service never hears of this sign-out, so whatever disappears has been cleared by the app
  // itself.
  await page.route('**/auth/signout', (route) => route.abort());
  await signOut(page);
  await signIn(page, 'E-mail', 'mali@example.com', 'Travel123');
  await switchToThai(page);
  await shown(page, '8,400 คะแนน').waitFor();
  // Nothing of the first member's name, address or number may be left in the text of the page,
  // screens beneath included.
  expect(await page.locator('body').innerText()).not.toMatch(/สมชาย|demo@|5678/);
  const leave = () =>
    page
      .getByRole('button', { name: /^(ย้อน)?กลับ$/ })
      .last()
      .click();

  await row(page, 'ศูนย์ช่วยเหลือ').click();
  await button(page, 'Account').click();
  await button(page, 'Sign in account').click();
  await page.getByText("I can't sign in to my account").waitFor();
  await expectSound(page);
  // Help centre, topic and article were opened one on top of the other, so it takes three steps
  // back to reach the account tab.
  for (let screens = 3; screens > 0; screens--) await leave();

  await row(page, 'แจ้งปัญหา').click();
  expect(await textbox(page, 'หัวข้อ').inputValue()).toBe('');
  await button(page, 'ประเภทปัญหา').click();
  await button(page, 'Refund').click();
  await fill(page, { หัวข้อ: 'Where is my refund?', เกิดอะไรขึ้น: 'It has been a week.' });
  await button(page, 'บันทึกเรื่อง').click();
  await page.getByRole('alertdialog').getByRole('button').click();
  await page.getByRole('tab', { name: 'เรื่องที่แจ้งไว้' }).click();
  await button(page, 'Refund Where is my refund?').click();
  await fill(page, { เขียนข้อความ: 'Any news?' });
  await button(page, 'ส่ง').click();
  // An emptied field tells that the message went out; only then is it looked for in the
  // conversation.
  await expect.poll(() => textbox(page, 'เขียนข้อความ').inputValue()).toBe('');
  await shown(page, 'Any news?').waitFor();
  await expectSound(page);
});
