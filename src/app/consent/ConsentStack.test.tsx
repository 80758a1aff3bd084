/*
 * Plays the consent flow as a traveller meets it, from the first start to the settings, on the
 * real managers, stores and screens with the test services behind them. Each test prepares storage
 * and session, lets open build a store and draw the root stack, presses buttons by their visible
 * names, then checks the screen reached and the answers stored. Managers, session and storage are
 * shared by all tests, so beforeEach and open put them back to a known state.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { observable } from 'mobx';
import { Text } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { TermPoliciesSettingScreen } from '@/common/components/UI/html/TermPoliciesSettingScreen';
import { createStack } from '@/common/functions/createStack';
import { AuthManager } from '@/core/auth/AuthManager';
import { ACTIVITY_OPEN_APP, SELECTED_LANGUAGE } from '@/core/constants';
import { StorageManager } from '@/core/device/StorageManager';
import { LanguageManager } from '@/core/locale/LanguageManager';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { setRootStore } from '@/core/rootStore';
import { session } from '@/core/session';
import { startServices } from '../../../test/services';
import { navigationHandle } from '../navigation/navigationHandle';
import type { RootStore } from '../RootStore';
import { ConsentStack } from './ConsentStack';
import { ConsentManager } from './managers/ConsentManager';
import { TermPolicyManager } from './managers/TermPolicyManager';
import { ConsentStore } from './stores/ConsentStore';
import { ConsentUIStore } from './stores/ConsentUIStore';

/**
 * Awaited at the top of the module, so the services are up before any test is registered.
 */
const { world } = await startServices();
const storage = StorageManager.default;
/**
 * Gives the values in the order of the keys, which lets a test compare all five answers with one
 * array.
 */
const stored = (...keys: string[]) => Promise.all(keys.map((key) => storage.getData(key)));
const POLICIES = ['policy.terms', 'policy.privacy'];
const CONSENTS = ['consent.necessary', 'consent.analytic', 'consent.marketing'];

const Root = createStack();
/**
 * One ref for all tests: each open attaches it to the container it draws, and the last test reads
 * the current route from it.
 */
const container = createNavigationContainerRef<Record<string, object | undefined>>();
const Home = () => <Text>Home screen</Text>;
const Pincode = () => <Text>Pincode screen</Text>;

/** The root stack as a start of the app draws it. */
async function open(first: 'ConsentMain' | 'Settings') {
  // A shallow observable with only the members this flow reads, hence the cast. With deep off, the
  // objects put into it stay as they are and are not turned into observables themselves.
  const store = observable(
    { locale: { locale: 'en' }, AppStore: { route: '' } },
    {},
    { deep: false },
  ) as unknown as RootStore;
  // Added afterwards because ConsentStore needs the finished store object as its argument.
  Object.assign(store, { ConsentUIStore: new ConsentUIStore(new ConsentStore(store)) });
  setRootStore(store);
  await LanguageManager.fetch();
  await LocaleManager.init(store);
  // The managers outlive a single test. The flag is cleared so that init below begins anew with
  // the storage and language of this test.
  for (const manager of [ConsentManager, TermPolicyManager]) Object.assign(manager, { initialized: false });
  await Promise.all([ConsentManager.init(), TermPolicyManager.init()]);
  DeeplinkManager.init(navigationHandle(container), () => {});
  render(
    <NavigationContainer ref={container}>
      <Root.Navigator initialRouteName={first}>
        <Root.Screen name="HomeNav" component={Home} />
        <Root.Screen name="ConfirmPincode" component={Pincode} />
        <Root.Screen name="Settings" component={TermPoliciesSettingScreen} />
        <Root.Screen name="ConsentMain" component={ConsentStack} />
      </Root.Navigator>
    </NavigationContainer>,
  );
  return store;
}
/** Presses a button as soon as it can be pressed. */
async function press(name: string | RegExp, role = 'button') {
  // Fails when two buttons match, so a name has to be unique on the screen. It also finds a
  // disabled button, hence the wait on the next line until the aria-disabled mark is gone.
  const button = await screen.findByRole(role, { name });
  await expect.poll(() => button.ariaDisabled).toBeNull();
  await userEvent.click(button);
}

beforeEach(async () => {
  // Emptied in place, because the services hold on to this same array.
  world.faults.length = 0;
  session.locale = 'en';
  session.token = undefined;
  await storage.removeData(await storage.getAllKey());
});

test('on the first start a traveller picks a language, accepts everything and is in the app', async () => {
  const store = await open('ConsentMain');
  // Nothing is stored yet, so the language sheet comes first. Its rows are radios, not buttons.
  await press('ไทย', 'radio');
  await press('Next');
  expect(await screen.findByText('ยอมรับทั้งหมด')).toBeTruthy();
  expect(await stored(SELECTED_LANGUAGE)).toEqual(['true']);
  await press('ยอมรับทั้งหมด');
  await screen.findByText('Home screen');
  expect(store.AppStore.route).toBe('HomeNav');
  // Five answers are two policies and three consents.
  expect(await stored(...POLICIES, ...CONSENTS)).toEqual(Array(5).fill('true'));
});

test('a locked app asks for the pincode after a newly published consent', async () => {
  await storage.setData([
    [SELECTED_LANGUAGE, 'true'],
    [ACTIVITY_OPEN_APP, 'true'],
  ]);
  // The pincode screen comes up here with a token in the session and the pincode enabled. In the
  // other tests the token is cleared and the way leads to the home screen.
  session.token = 'token';
  AuthManager.enablePincode = true;
  await open('ConsentMain');
  await press('Accept all');
  await screen.findByText('Pincode screen');
  // beforeEach does not touch this flag, so it is put back for the tests that follow.
  AuthManager.enablePincode = false;
});

test('a use of data can be declined on the way in', async () => {
  await storage.setData([[SELECTED_LANGUAGE, 'true']]);
  await open('ConsentMain');
  await press('Consent settings');
  expect(await screen.findAllByRole('switch')).toHaveLength(2); // the necessary one is always on
  await press(/Analytic/, 'switch');
  await press('Save my choices');
  await screen.findByText('Home screen');
  // Two policies come first, then necessary, analytic and marketing. The fourth value is the
  // analytic consent that was switched off; the untouched marketing switch counts as accepted.
  expect(await stored(...POLICIES, ...CONSENTS)).toEqual(['true', 'true', 'true', 'false', 'true']);
});

test('when the phone cannot keep the answers, the traveller stays and can accept again', async () => {
  await storage.setData([[SELECTED_LANGUAGE, 'true']]);
  await open('ConsentMain');
  // Only the first write fails; later calls reach the real storage. The second press therefore
  // waits until the button can be pressed again, and then succeeds.
  vi.spyOn(storage, 'setData').mockRejectedValueOnce(new Error('full'));
  await press('Accept all');
  await press('Accept all');
  await screen.findByText('Home screen');
});

test('policies that cannot be loaded in the new language are shown, and accepted, in the old one', async () => {
  await open('ConsentMain');
  // Added after open, so the texts in the first language are already loaded and only the requests
  // for the new one are refused. The button then reads Thai while the policy keeps its English
  // title.
  world.faults.push({ path: '/app-policies', kind: 'refused' }, { path: '/app-consents', kind: 'refused' });
  await press('ไทย', 'radio');
  await press('Next');
  await screen.findByText('ยอมรับทั้งหมด');
  await screen.findByText('Privacy policy');
  await press('ยอมรับทั้งหมด');
  await screen.findByText('Home screen');
  expect(await stored(...POLICIES, ...CONSENTS)).toEqual(Array(5).fill('true'));
});

test('the settings open one consent screen above them, and accepting there leaves the policies alone', async () => {
  await open('Settings');
  await press('Consent settings');
  await press(/Analytic/, 'switch');
  await press('Save my choices');
  expect(container.getCurrentRoute()?.name).toBe('Settings');
  // The policies were never answered in this test, so their keys stay undefined. Saving from the
  // settings writes the three consents only.
  expect(await stored(...POLICIES, ...CONSENTS)).toEqual([undefined, undefined, 'true', 'false', 'true']);
});
