/*
 * Mounts the whole container over a navigator of trivial pages and checks which route is open
 * after a start, a link, a sign-in that ended or a screen that throws. `links.first` gives the
 * link that opened the app, and `hear` delivers later ones to the listener the app registered.
 * Token, pending link and storage live in shared managers, so they are emptied before each test.
 * Stored answers, token and first link must therefore be set before `start()`, which reads them
 * while mounting.
 */
import { act, render, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { createStack } from '@/common/functions/createStack';
import { AnalyticsManager } from '@/core/AnalyticsManager';
import { AuthManager } from '@/core/auth/AuthManager';
import { StorageManager } from '@/core/device/StorageManager';
import { ErrorReportManager } from '@/core/ErrorReportManager';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { rootStore } from '@/core/rootStore';
import { pause } from '@/core/state/pause';
import { updates } from '@/platform/device/updates';
import { links } from '@/platform/links/links';
import { startServices } from '../../test/services';
import { storeAnswers } from '../../test/storeAnswers';
import { AppContainer } from './AppContainer';
import { RootStore } from './RootStore';

vi.mock('@/platform/screen/fonts', () => ({ loadFonts: async () => {} }));
// The screens themselves are not asked for here, only which of them is open.
vi.mock('./navigation/RootNavigator', () => {
  const Page = () => <Text>page</Text>;
  const Broken = () => {
    throw new Error('cannot be drawn');
  };
  // The gates stand beside HomeNav in the outer stack, so a reset to HomeNav drops them. The open
  // route is then the innermost one, which is Home, the first screen of the inner stack.
  const [Root, Main] = [createStack(), createStack()];
  const MainFlow = () => (
    <Main.Navigator>
      {['Home', 'FlightStack', 'ReferralScreen', 'UpdateAccountStack'].map((name) => (
        <Main.Screen key={name} name={name} component={Page} />
      ))}
      <Main.Screen name="Broken" component={Broken} />
    </Main.Navigator>
  );
  const RootNavigator = ({ firstRoute }: { firstRoute: string }) => (
    <Root.Navigator initialRouteName={firstRoute}>
      <Root.Screen name="HomeNav" component={MainFlow} />
      <Root.Screen name="ConsentMain" component={Page} />
      <Root.Screen name="ConfirmPincode" component={Page} />
      <Root.Screen name="ConfirmOTP" component={Page} />
    </Root.Navigator>
  );
  return { RootNavigator };
});

const sandbox = await startServices();
const storage = StorageManager.default;
const openRoute = () => DeeplinkManager.navigation.getCurrentRoute()?.name;

/**
 * Filled when the app subscribes to links. Before `start()` it is unset or still belongs to the
 * app of an earlier test.
 */
let hear: (url: string) => void;
beforeEach(async () => {
  AuthManager.token = '';
  DeeplinkManager.expireDeeplink();
  await storage.removeData(await storage.getAllKey());
  vi.spyOn(links, 'first').mockResolvedValue(null);
  vi.spyOn(links, 'hear').mockImplementation((heard) => {
    hear = heard;
    return () => {};
  });
});

/**
 * Makes a new root store first, so that no state of an earlier test is drawn. It waits with
 * findAllByText because a stack may keep several pages mounted, and findByText throws on more than
 * one match.
 */
async function start() {
  RootStore.create();
  const app = render(<AppContainer />);
  await screen.findAllByText('page');
  return app;
}

test('screens are reported by the name that is open, the first one after a second', async () => {
  await storeAnswers();
  const seen = vi.spyOn(AnalyticsManager, 'screenSeen').mockResolvedValue();
  await start();
  expect(seen).not.toHaveBeenCalled();
  await waitFor(() => expect(seen.mock.calls).toEqual([['Home']]));
  act(() => DeeplinkManager.navigation.navigate('FlightStack'));
  // Only the params change here, not the name of the route, so the list below must stay at two
  // reports.
  act(() => DeeplinkManager.navigation.navigate('FlightStack', { screen: 'same' }));
  expect(seen.mock.calls).toEqual([['Home'], ['FlightStack']]);
});

test('a link waits behind the consent gate for the main screens; later ones are followed at once', async () => {
  vi.mocked(links.first).mockResolvedValue('vovazuzodizov://flight');
  await start();
  expect(openRoute()).toBe('ConsentMain');
  // Only one link is kept waiting: this one takes the place of the flight link, which is never
  // opened.
  await act(async () => hear('vovazuzodizov://referral?param=R7'));
  expect(openRoute()).toBe('ConsentMain');
  act(() => DeeplinkManager.navigation.reset(0, [{ name: 'HomeNav' }]));
  await waitFor(() => expect(openRoute()).toBe('ReferralScreen')); // the newest one
  await act(async () => hear('vovazuzodizov://flight'));
  expect(openRoute()).toBe('FlightStack');
  expect(DeeplinkManager.getPendingDeeplink()).toBeUndefined();
});

test('a member without a name completes the account first, and the link goes on waiting', async () => {
  await storeAnswers();
  // The member is added without any details, hence without a name. With the answers stored above,
  // no consent gate stands before the account form.
  AuthManager.token = sandbox.world.members.signIn(sandbox.world.members.add());
  vi.mocked(links.first).mockResolvedValue('vovazuzodizov://flight');
  await start();
  await waitFor(() => expect(openRoute()).toBe('UpdateAccountStack'));
  expect(DeeplinkManager.getPendingDeeplink()).toBe('vovazuzodizov://flight');
});

test('the opening pincode opens for nobody until the sign-in has ended elsewhere; then it leads home', async () => {
  await storeAnswers();
  const { members } = sandbox.world;
  const member = members.list.find(({ pincode }) => pincode)!;
  AuthManager.token = members.signIn(member);
  await AuthManager.setActivity('activityOpenApp');
  vi.mocked(links.first).mockResolvedValue('vovazuzodizov://flight');
  await start();
  await act(() => AuthManager.checkPincode('000000'));
  // Checking at once would pass even if a wrong pincode led on a little later, so the test gives
  // such a step time to happen.
  await act(() => pause(1100));
  expect(openRoute()).toBe('ConfirmPincode');

  act(() => DeeplinkManager.navigation.navigate('ConfirmOTP')); // the pincode is forgotten
  // The sandbox ends the sessions while the app still holds its token, so the right pincode now
  // meets a sign-in that is over.
  members.signOutEverywhere(member);
  await act(() => AuthManager.checkPincode(member.pincode!));
  await waitFor(() => expect(openRoute()).toBe('Home'));
  const { AlertStore, AuthStore, ProfileStore } = rootStore();
  expect(AlertStore.title).toContain('sign in again');
  // The ended sign-in is fully dealt with by now: its flag is down again and the profile is a
  // guest's.
  expect([AuthStore.hasEnded, ProfileStore.profileInfo?.memberId]).toEqual([false, '']);
  await waitFor(() => expect(openRoute()).toBe('FlightStack')); // the link has waited
});

test('a screen that throws is reported, and the traveller is led home and not to a gate already passed', async () => {
  const report = vi.spyOn(ErrorReportManager, 'capture').mockResolvedValue();
  await start();
  // No answers were stored, so the app opened at the consent gate. This reset passes it, and the
  // recovery below must end at Home rather than start over at ConsentMain.
  act(() => DeeplinkManager.navigation.reset(0, [{ name: 'HomeNav' }]));
  act(() => DeeplinkManager.navigation.navigate('Broken'));
  await waitFor(() => expect(openRoute()).toBe('Home'));
  expect(report).toHaveBeenCalledWith(new Error('cannot be drawn'));
  await act(async () => hear('vovazuzodizov://flight'));
  expect(openRoute()).toBe('FlightStack');

  // A second failure so soon is not led home again but shows a page with a button, which keeps a
  // screen that always throws from going round in circles.
  act(() => DeeplinkManager.navigation.navigate('Broken')); // again at once
  await screen.findByText('Try again');
});

test('the back key asks for no screens once the app has gone', async () => {
  const { unmount } = await start();
  // Spied on only after the start, so that just the unmounting and the click count.
  const complain = vi.spyOn(console, 'error').mockImplementation(() => {});
  unmount();
  document.body.click();
  expect(complain).not.toHaveBeenCalled();
});

test('a page that a browser kept starts again only where its member has signed out since', async () => {
  const restart = vi.spyOn(updates, 'restart').mockResolvedValue(true);
  // A browser sets `persisted` when it shows a page from its back/forward cache. The async act
  // lets the app finish reading storage before the next step changes it.
  const showAgain = () =>
    act(async () => void window.dispatchEvent(Object.assign(new Event('pageshow'), { persisted: true })));
  await start();
  AuthManager.customerId = undefined;
  await storage.setData([['customerId', 'm1']]);
  await showAgain(); // a guest's page
  AuthManager.customerId = 'm1';
  await showAgain();
  // A failed read does not prove that the member has signed out, so the page stays as it is.
  vi.spyOn(storage, 'getData').mockRejectedValueOnce(new Error('unreadable'));
  await showAgain();
  expect(restart).not.toHaveBeenCalled();
  // The page still holds m1 while storage names nobody: of the four cases, the only one that
  // restarts.
  await storage.removeData(['customerId']);
  await showAgain();
  expect(restart).toHaveBeenCalledOnce();
});
