/*
 * Renders the account, settings and security screens in a real navigation container and checks
 * them through what a user sees and presses. Every test gets a new root store and opens one route
 * with chosen switches. Moves within the container are read from its current route, while those
 * that go through the shared navigation object end in a mock.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { beforeEach, expect, test, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { createStack } from '@/common/functions/createStack';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { MenuConfig } from '@/core/config/MenuConfig';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { ProfileResult } from '../../models/ProfileResult';
import { SecurityStack } from '../../security/SecurityStack';
import { SettingStack } from '../../settings/SettingStack';
import { AccountMain } from './AccountMain';

const Stack = createStack();
/**
 * Lets a test read the current route and go back from outside the rendered tree.
 */
const container = createNavigationContainerRef<Record<string, object | undefined>>();
const navigate = vi.fn();
let root: RootStore;

// The navigation mock is shared by all tests, so its calls are cleared each time. The store is
// made anew, which starts each test as a visitor.
beforeEach(() => {
  root = RootStore.create();
  navigate.mockClear();
  // Only navigate is replaced; the rest of the navigation object is carried over.
  DeeplinkManager.init({ ...DeeplinkManager.navigation, navigate }, () => {});
});

/**
 * Every switch is visible except the service version, which would otherwise start a load. The
 * entries in switches are spread last and so win: { visible: false } hides a row, { disable: true
 * } leaves it visible but off.
 */
async function open(route: string, switches: Record<string, object> = {}) {
  vi.spyOn(AppMenuConfigManager, 'get').mockImplementation(
    (key) => new MenuConfig({ visible: key !== 'develop.api.version', ...switches[key] }),
  );
  // The asynchronous act lets the first loads settle before the test looks at the screen.
  await act(async () => {
    render(
      <NavigationContainer ref={container}>
        <Stack.Navigator initialRouteName={route}>
          <Stack.Screen name="Tab" component={AccountMain} />
          <Stack.Screen name="Settings" component={SettingStack} />
          <Stack.Screen name="Security" component={SecurityStack} />
        </Stack.Navigator>
      </NavigationContainer>,
    );
  });
}
/**
 * Matches the start of the name only, because a row's value or badge can follow its label. Answers
 * null when there is no such row.
 */
const row = (name: string) => screen.queryByRole('button', { name: new RegExp(`^${name}`) });
const press = (name: string) => userEvent.click(row(name)!);
/**
 * A row that is absent counts as not off, so a list filtered with this says nothing about whether
 * the others are there.
 */
const isOff = (name: string) => row(`account.menu.list.${name}`)?.getAttribute('aria-disabled') === 'true';

test("a visitor's menu follows the switches, and nothing of a member is asked for", async () => {
  // Has to be set before the screen opens, since the load it watches for would start on mounting.
  const load = vi.spyOn(root.ProfileStore, 'setupEmails');
  await open('Tab', { 'setting.country': { disable: true }, 'setting.currency': { coming_soon: true } });
  // Three causes are told apart: the e-mail and security rows need a member, and the country row
  // is disabled by its switch. Notifications stay on for a visitor although their group requires a
  // member, and a row that is coming soon is not off either.
  expect(['email', 'security', 'country', 'notification', 'currency'].filter(isOff)).toEqual([
    'email',
    'security',
    'country',
  ]);
  expect(row('account.menu.list.currency')?.textContent).toContain('account.menu.text.coming.soon');
  expect([row('account.menu.list.report'), row('account.button.sign.out'), load.mock.calls]).toEqual([null, null, []]);
});

// The account, security and settings groups name the same switch, so only the help title remains.
test('one switch hides the first three groups', async () => {
  await open('Tab', { 'my.account.header': { visible: false } });
  expect(screen.getAllByText(/^account\.menu\.header/).map((title) => title.textContent.trim())).toEqual([
    'account.menu.header.help',
  ]);
});

// The way the member registered decides the target: with 'local' the row opens the e-mail screen,
// with 'google' the first password has to be created before that.
test.each([
  [['local'], 'EmailAccountScreen'],
  [['google'], 'InitialChangePasswordScreen'],
])('who signs in later with %s is led from the e-mail row to %s', async (register_source, route) => {
  await open('Tab');
  // Signing in happens after the screen was drawn for a visitor, so the test also shows that the
  // mounted menu follows the stores.
  act(() => {
    root.AuthStore.setAuthenticated(true, 'token');
    root.ProfileStore.profileInfo = new ProfileResult({ memberid: '1', register_source });
  });
  await press('account.menu.list.email');
  expect(navigate).toHaveBeenLastCalledWith(route);
});

test('the settings as a menu lead to their screens', async () => {
  await open('Settings', { 'setting.country': { visible: false } });
  expect(row('account.menu.list.country')).toBeNull();
  await press('account.menu.list.distance.unit');
  // The setting opens within the container, so the route is read there and not from the mock.
  expect(container.getCurrentRoute()?.name).toBe('DistanceUnitSettingScreen');
});

test.each([
  ['email', 'set.up.2fa.email.note'],
  ['mobile.number', 'set.up.2fa.mobile.number.note'],
  ['authentication.app', 'set.up.2fa.authenticator.note'],
])('the second factor by %s has its set-up screen', async (method, note) => {
  await open('Security');
  await press('security.setting.2fa.title');
  // The list of methods appears after a navigation, so the query waits for it instead of looking
  // once.
  await userEvent.click(await screen.findByText(`2fa.setting.security.method.${method}.title`));
  expect(await screen.findByText(note)).toBeTruthy();
});

test('biometrics that waited for a pincode are forgotten when none was created', async () => {
  const store = root.AccountProfileStore.SecurityMainUIStore;
  await open('Security');
  await press('security.setting.pincode.title');
  // Sets by hand the state of biometrics switched on before a pincode exists. The void drops the
  // object that assign returns, so act gets no value back.
  act(() => void Object.assign(store, { shouldBiometricActive: true, biometricActive: true }));
  // Going back leaves the pincode screen without a code, and this is what must reset both flags.
  await act(async () => container.goBack());
  expect([store.shouldBiometricActive, store.biometricActive]).toEqual([false, false]);
});
