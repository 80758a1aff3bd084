/*
 * Renders the profile, family, trial and country screens in one real navigator and drives them as
 * a member would, by role, label and text. `beforeEach` builds a fresh `RootStore` with a
 * signed-in member and one family member, and replaces the menu switches and the profile loads
 * with mocks. A test then adjusts `switches` or a mock, opens a route through the shared
 * `container` and checks the page, the stores or both. Adjustments to the switches come before
 * `open`, since the screens read them while they render.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { beforeEach, expect, test, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { createStack } from '@/common/functions/createStack';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { MenuConfig } from '@/core/config/MenuConfig';
import { AppCountry } from '@/core/lookups/AppCountryManager';
import { newPhoto } from '@/platform/photos/newPhoto';
import { FamilyMemberStack } from '../family/FamilyMemberStack';
import { TestStack } from '../family/TestStack';
import { FamilyManager } from '../managers/FamilyManager';
import { ProfileManager } from '../managers/ProfileManager';
import { Family } from '../models/Family';
import { ProfileResult } from '../models/ProfileResult';
import { SelectCountryScreen } from '../select/SelectCountryScreen';
import { AccountProfileStack } from './AccountProfileStack';

const Stack = createStack();
const Empty = () => null;
const container = createNavigationContainerRef<Record<string, object | undefined>>();
let root: RootStore;
let switches: Record<string, object>;

/**
 * The record has names of its own and a passport with an expiry date but no family name. The
 * passport and trial tests rely on exactly these values and on the id "7".
 */
const suda = {
  _id: '7',
  firstname: 'Suda',
  firstname_en: 'SUDA',
  lastname_en: 'JAIDEE',
  passport: { _id: '1', firstnameEn: 'SUDA', no: 'AA1', expire_date: '2090-01-31' },
};

beforeEach(() => {
  root = RootStore.create();
  switches = {};
  root.AuthStore.setAuthenticated(true, 'token');
  root.ProfileStore.profileInfo = new ProfileResult({
    memberid: '1',
    personal: { firstname: 'Somchai', midname_en: 'MID' },
  });
  // Suda joins the family before being selected by id, and stays selected until a screen changes
  // that.
  root.ProfileStore.profileFamily = [new Family(suda)];
  root.ProfileStore.selectFamily('7');
  // `switches` is looked up at the time of each call, so a test can still replace it after this
  // setup. A key without an entry counts as visible.
  vi.spyOn(AppMenuConfigManager, 'get').mockImplementation(
    (key) => new MenuConfig({ visible: true, ...switches[key] }),
  );
  // The loads give nothing by default, so the pages show what the stores were given above. A test
  // that needs an answer or a failure overrides a single one.
  for (const load of ['getProfilePersonal', 'setupMileage', 'setupHealth', 'setupContract', 'setupAddress'] as const)
    vi.spyOn(ProfileManager, load).mockResolvedValue(undefined);
  // `Home` is listed first and is therefore the starting route. It draws nothing, so no screen
  // under test is mounted until `open` goes there.
  render(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen name="Home" component={Empty} />
        <Stack.Screen name="Own" component={AccountProfileStack} />
        <Stack.Screen name="Family" component={FamilyMemberStack} />
        <Stack.Screen name="Test" component={TestStack} />
        <Stack.Screen name="Country" component={SelectCountryScreen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
});
const open = (route: string, params?: object) => act(async () => container.navigate(route, params));
const button = (name: string | RegExp) => screen.getByRole('button', { name });
/**
 * Unlike `button`, which needs the element to be there already, this waits for it to appear, as it
 * must after a navigation or a load.
 */
const press = async (name: string | RegExp) => userEvent.click(await screen.findByRole('button', { name }));
/**
 * A button without the attribute gives null and so counts as on.
 */
const isOff = (name: string) => button(name).getAttribute('aria-disabled') === 'true';
const SAVE = 'account.profile.button.save';

test('switches hide rows and turn off the photo and the passport; a failed load still shows the page', async () => {
  switches = {
    'profile.personal.middle.name': { visible: false },
    'profile.photo': { visible: false },
    'my.account.passport': { disable: true },
  };
  // One of the loads fails while the others succeed, and the first name must still appear.
  vi.mocked(ProfileManager.setupAddress).mockRejectedValue(new Error('offline'));
  await open('Own');
  await screen.findByText('account.profile.title.first.name');
  expect(screen.queryByText('MID')).toBeNull();
  // Hiding `profile.photo` turns off the photo itself, while the button for changing it stays on.
  // The passport is off through `disable`.
  expect(['account.profile.photo', 'account.profile.photo.change', 'account.button.passport'].map(isOff)).toEqual([
    true,
    false,
    true,
  ]);
});

test('a refresh shows what the service has now', async () => {
  await open('Own');
  await screen.findByText('ACCOUNT.PROFILE.TITLE.VACCINE.UNVACCINATED');
  // The first load gave no health data, which reads as unvaccinated. The new answer is set after
  // that, so the changed text can come from the refresh alone.
  vi.mocked(ProfileManager.setupHealth).mockResolvedValue({ covidVaccine: 'Yes' });
  await press(/refresh/i);
  await screen.findByText('ACCOUNT.PROFILE.TITLE.VACCINE.VACCINATED');
});

test('a refused camera closes the sheet and is explained', async () => {
  vi.spyOn(newPhoto, 'ask').mockResolvedValue(false);
  await open('Own');
  await press('account.profile.photo.change');
  await press('modal.bottom.picture.photo');
  await waitFor(() => expect(root.AlertStore.header).toBe('system.camera.permission.header'));
  expect(root.ProfileStore.modalVisible).toBe(false);
});

test('without a stored vaccination the member has to choose; a family member starts as not vaccinated', async () => {
  await open('Own', { screen: 'EditPersonalVaccine' });
  await press(SAVE);
  await screen.findByRole('alert');
  // The save stops at the missing choice: the field reports an error and no dialog opens. Choosing
  // a value then takes the error away.
  expect(root.AlertStore.visible).toBe(false);
  await press(/account.profile.placeholder.covid.vaccine$/);
  await press('modal.bottom.vaccinated');
  await screen.findByText('ACCOUNT.PROFILE.TITLE.VACCINE.VACCINATED');
  expect(screen.queryByRole('alert')).toBeNull();

  await open('Home');
  await open('Family', { screen: 'EditFamilyVaccine' });
  await screen.findByText('ACCOUNT.FAMILY.TITLE.VACCINE.UNVACCINATED');
  // Here the first save already opens the dialog, since the form starts with a value.
  await press(SAVE);
  expect(root.AlertStore.visible).toBe(true);
});

test("a family member's last name keeps the blank between its words", async () => {
  await open('Family', { screen: 'NewMemberScreen' });
  const field = screen.getByLabelText<HTMLInputElement>('FAMILY.MEMBER.INFORMATION.TITLE.LAST.NAME');
  await userEvent.type(field, 'NA NAKHON ');
  const { lastnameEn } = root.AccountProfileStore.ProfileFamilyUIStore.personalInformaion;
  // The field keeps the blank at the end while the store gets the trimmed name. If the field were
  // trimmed at each key, the blank after "NA" would vanish before "NAKHON" could be typed.
  // `selectFamilyId` is undefined because opening the form for a new member gives up the selection
  // of "7".
  expect([field.value, lastnameEn, root.ProfileStore.selectFamilyId]).toEqual(['NA NAKHON ', 'NA NAKHON', undefined]);
  // Leaving the field is what brings its text in line with the trimmed name.
  await userEvent.tab();
  expect(field.value).toBe('NA NAKHON');
});

test("a family member's passport shows what is stored, whatever its form was left with", async () => {
  const key = (row: string) => `family.personal.passport.${row}`;
  // The same two switches act on the view and on the form, but with different results: the view
  // leaves out the height, the form keeps it.
  switches = { [key('middle.name')]: { visible: false }, [key('height')]: { visible: false } };
  await open('Family', { screen: 'FamilyPassport' });
  for (const row of ['family.name', 'height']) expect(screen.queryByText(key(row))).toBeNull();
  expect(screen.queryByText('account.profile.passport.share')).toBeNull(); // it has no photo

  await press(/^account.profile.edit/);
  // A row that the save needs stays on the form.
  expect(['middle.name', 'height'].map((row) => Boolean(screen.queryByLabelText(key(row))))).toEqual([false, true]);
  // Typing adds to the stored number, so "AA1" becomes "AA199". Ticking the checkbox empties the
  // expiry date.
  await userEvent.type(screen.getByLabelText(key('passport.number')), '99');
  await userEvent.click(screen.getByRole('checkbox'));
  const { passport } = root.AccountProfileStore.ProfileFamilyUIStore.personalInformaion;
  expect(passport).toMatchObject({ no: 'AA199', noExpired: true, expire_date: '' });
  // Going back without saving must leave the record alone: the view shows "AA1" again, and
  // 2090-01-31 as 31-Jan-2090.
  await act(async () => container.goBack());
  for (const stored of ['AA1', '31-Jan-2090']) screen.getByText(stored);
});

test('a country that needs a yes is written only after it', async () => {
  const list = root.SelectCountryStore;
  vi.spyOn(list, 'getCountry').mockImplementation(async () => {
    Object.assign(list, { list: [new AppCountry({ code: 'JP', name_en: 'Japan' })] });
  });
  // The screen writes to whatever object it is given, under the field that `valueName` names, so a
  // plain object is enough here.
  const [store, onSubmitAlert] = [{ country: { id: 'TH' } }, vi.fn()];
  await open('Country', { store, valueName: 'country', alertHeader: 'Change?', onSubmitAlert });
  expect(screen.queryByText('flight.button.done')).toBeNull();
  await userEvent.click(await screen.findByRole('radio', { name: 'Japan' }));
  // The index picks the button of the dialog: 0 declines and 1 agrees. The result shows the stored
  // id, the calls of the callback and the route, so that a refusal can be seen to change none of
  // them.
  const answer = async (index: number) => {
    await press('flight.button.done');
    await act(async () => root.AlertStore.actions?.[index]?.onPress());
    return [store.country.id, onSubmitAlert.mock.calls, container.getCurrentRoute()?.name];
  };
  expect(await answer(0)).toEqual(['TH', [], 'Country']);
  expect(await answer(1)).toEqual(['JP', [['JP']], 'Home']);
});

test('the trial screen shows a record, and renews the family member of the same names', async () => {
  const update = vi.spyOn(FamilyManager, 'updateMember').mockResolvedValue(true);
  vi.spyOn(ProfileManager, 'getFamily').mockResolvedValue([]);
  await open('Test');
  await press(/^Suda/);
  for (const line of ['firstnameEn is SUDA', 'passport is Object', 'birthdate is null']) screen.getByText(line);
  // The first name is typed in small letters and still matches the stored "SUDA".
  await userEvent.type(screen.getByLabelText('account.profile.placeholder.first.name.en'), 'suda');
  await userEvent.type(screen.getByLabelText('account.profile.placeholder.last.name.en'), 'JAIDEE');
  screen.getByText('This member already exists');
  await press(SAVE);
  // The second argument is Suda's id, which shows that the existing record is updated.
  expect(update.mock.lastCall?.[1]).toBe('7');
});
