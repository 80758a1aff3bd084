/*
 * Tests `ContactDraftForm` together with the `ContactDraft` behind it. Some tests render the form
 * and act as a visitor or a signed-in member; the others fill the draft directly and read its
 * verdict. Before each test a new root store is made, the titles and phone codes are fetched, and
 * only then is a new draft opened.
 */
import { NavigationContainer } from '@react-navigation/native';
import { render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { beforeEach, expect, test, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { AuthManager } from '@/core/auth/AuthManager';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { CountryPhoneCodeManager } from '@/core/lookups/CountryPhoneCodeManager';
import { TitleNameManager } from '@/modules/account/lookups/TitleNameManager';
import { startServices } from '../../../../../test/services';
import { ContactDraft, isSameContact } from '../../stores/ContactDraft';
import { ContactDraftForm } from './ContactDraftForm';

const { world } = await startServices();

/**
 * A short label such as `first` reaches the screen as `first.title`, which is how the tests find
 * the fields.
 */
const labels = { title: 'title', firstName: 'first', familyName: 'family', email: 'email', emailWarning: 'misspelt' };
/**
 * Counts as focused until `goBack` is called, as a real screen would, so a press after leaving can
 * be told from one before.
 */
const navigation = { goBack: vi.fn(), isFocused: () => navigation.goBack.mock.calls.length === 0 };
let root: RootStore;
let draft: ContactDraft;
beforeEach(async () => {
  navigation.goBack.mockClear();
  root = RootStore.create();
  await Promise.all([TitleNameManager.fetch(), CountryPhoneCodeManager.fetch()]);
  draft = new ContactDraft();
  draft.open();
});

/**
 * The members are read once, here, so a test that needs them must load the profile before it calls
 * this.
 */
function open(onSave: () => unknown) {
  const members = root.AccountProfileStore.FamilyStore.FamilyMembers;
  render(
    <NavigationContainer>
      <ContactDraftForm navigation={navigation} draft={draft} labels={labels} members={members} onSave={onSave} />
    </NavigationContainer>,
  );
}
/**
 * `pointerEventsCheck: 0` turns off the library's own check, which would throw on an element
 * styled with `pointer-events: none`.
 */
const save = () =>
  userEvent.click(screen.getByRole('button', { name: 'flight.button.save' }), { pointerEventsCheck: 0 });
/**
 * A function, because it spreads the current draft's number to keep its country code, and each
 * test has a new draft.
 */
const complete = () => ({
  selectedTitleIndex: 0,
  firstName: 'MANA',
  familyName: 'DEE',
  email: 'mana@example.com',
  mobileNumber: { ...draft.mobileNumber, value: '0823456789' },
});

test('a visitor types a contact, is warned of a misspelt domain, and saves it once', async () => {
  // Every configuration key now gives this text. The address typed below has a capital G, so the
  // match must ignore case.
  vi.spyOn(ConfigurationManager, 'get').mockReturnValue('gmial.com,');
  // Keeps the first save pending, so that the second press falls in the middle of it; the third
  // comes after `goBack`. `onSave` must still have run just once.
  const slow = Promise.withResolvers<void>();
  const onSave = vi.fn(() => slow.promise);
  open(onSave);
  expect(screen.queryByRole('checkbox')).toBeNull();
  await userEvent.click(screen.getByText('MRS'));
  await userEvent.type(screen.getByLabelText('first.title'), 'suda');
  await userEvent.type(screen.getByLabelText('family.title'), 'jaidee ');
  await userEvent.type(screen.getByLabelText('member.signin.mobile.placeolder.username'), '0823456789');
  await userEvent.type(screen.getByLabelText('email.title'), 'suda@Gmial.com');
  await save();
  await save();
  slow.resolve();
  await waitFor(() => expect(navigation.goBack).toHaveBeenCalledOnce());
  await save();
  expect(onSave).toHaveBeenCalledOnce();
  screen.getByText('misspelt');
  // Typed as "suda" and "jaidee ": the draft's person has capitals and no trailing blank.
  expect(draft.person).toMatchObject({
    title: 'MRS',
    firstName: 'SUDA',
    familyName: 'JAIDEE',
    mobileNumber: { value: '0823456789' },
  });
});

// The last column is the expected `disableSignin`. Each change is spread over a complete contact,
// so it alone decides the result; a name in Thai letters does not hold the saving back.
test.each([
  ['a name in other letters', { firstName: 'มานะ' }, false],
  ['no title', { selectedTitleIndex: -1 }, true],
  ['a name of blanks', { familyName: ' ' }, true],
  ['an address without its end', { email: 'mana@example.c' }, true],
])('whether %s holds the saving back', (_, change, isHeldBack) => {
  draft.fill({ ...complete(), ...change });
  expect(draft.disableSignin).toBe(isHeldBack);
});

test('a number is judged, and compared, with its country', () => {
  draft.fill(complete());
  const saved = draft.person;
  expect(isSameContact(draft.person, saved)).toBe(true);
  // The digits stay the same and only the country changes from 66 to 65: the number no longer
  // passes, and the contact no longer equals the saved one. Opening the draft with the saved
  // person brings 66 back.
  draft.mobileNumber = { ...draft.mobileNumber, phoneCode: CountryPhoneCodeManager.getCountryPhoneCodeFromCode('65')! };
  expect([draft.disableSignin, isSameContact(draft.person, saved)]).toEqual([true, false]);
  draft.open(saved);
  expect(draft.mobileNumber.phoneCode.code).toBe('66');
});

// The token is set before the store is marked as authenticated, and the profile is loaded before
// the form opens, since `open` takes its members from there.
test('a member fills the form from the profile, and keeps a new person in it', async () => {
  await AuthManager.init(root);
  AuthManager.token = world.members.signIn(world.members.byEmail('demo@example.com')!);
  root.AuthStore.setAuthenticated(true, AuthManager.token);
  await root.ProfileStore.setupProfile();
  open(() => {});
  await userEvent.click(screen.getByRole('button', { name: 'flight.button.family.member' }));
  await userEvent.click(await screen.findByText(/^SOMCHAI JAIDEE/));
  expect(draft).toMatchObject({ firstName: 'SOMCHAI', mobileNumber: { value: '0812345678' }, disableSignin: false });

  draft.fill(complete());
  // Not awaited until the fields are cleared: the new member must still arrive as MANA, so the
  // values have to be taken when the call is made, not when it ends.
  const added = draft.addToFamilyMember();
  draft.clearFields();
  await added;
  expect(root.ProfileStore.profileFamily.at(-1)).toMatchObject({
    firstnameEn: 'MANA',
    title: { _id: 1 },
    contact: { email: 'mana@example.com' },
  });
});
