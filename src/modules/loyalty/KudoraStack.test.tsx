/*
 * Mounts the loyalty screens in a real navigator against the test services, and checks the
 * transfer, code, reward and guide flows by what appears on the screen. open prepares the stores,
 * renders the routes of screens and then navigates through DeeplinkManager, so a test starts where
 * a link would lead. It returns the root store, for calls that bypass the buttons, and a reader of
 * the current route names. The last test renders its sheet alone and needs no navigator.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { act, type FunctionComponent } from 'react';
import { Animated } from 'react-native';
import { expect, test, vi } from 'vitest';
import { navigationHandle } from '@/app/navigation/navigationHandle';
import { createStack } from '@/common/functions/createStack';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { withPoints } from '../../../test/loyalty';
import { startServices } from '../../../test/services';
import { KudoraStack } from './KudoraStack';
import { BonusRewardModal } from './points/components/earn/BonusRewardModal';
import { Redeem } from './points/components/redeem/Redeem';
import { GuideScreen } from './points/screens/GuideScreen';
import { KudoraScreen } from './points/screens/KudoraScreen';
import type { LoyaltyScreenProps } from './routes';

const { world } = await startServices();
const screens: Record<string, FunctionComponent<LoyaltyScreenProps>> = {
  // Listed first, so the navigator starts here and the route under test opens over it.
  Home: () => null,
  KudoraDetail: KudoraStack,
  KudoraScreen,
  GuideScreen,
  Redeem,
};

async function open(name: string, params?: object) {
  const { root } = await withPoints(world);
  const Stack = createStack();
  const container = createNavigationContainerRef<Record<string, object | undefined>>();
  // DeeplinkManager needs the handle of this container before the navigate below can reach it.
  DeeplinkManager.init(navigationHandle(container), () => {});
  render(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        {Object.entries(screens).map(([route, Screen]) => (
          <Stack.Screen key={route} name={route} component={Screen} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // Comes after render, because a container that is not mounted cannot navigate.
  await act(async () => DeeplinkManager.navigation.navigate(name, params));
  return { root, routes: () => container.getRootState()?.routes.map((route) => route.name) };
}
/**
 * findByRole waits for the button, so a press may follow a step whose result is drawn a little
 * later.
 */
const press = async (name: string) => userEvent.click(await screen.findByRole('button', { name }));

test('the transfer screen loads the balance by itself, and takes a link that comes while it is open', async () => {
  const link = (wendoraId: string) => ({ screen: 'Transfer', params: { wendoraId } });
  await open('KudoraDetail', link('111'));
  await screen.findByText(/^1,000 /);
  // The same route is open already, so the mounted transfer screen has to take the new id: the
  // field must go from 111 to 222.
  await act(async () => DeeplinkManager.navigation.navigate('KudoraDetail', link('222')));
  await screen.findByDisplayValue('222');
});

test('used codes that did not load are asked for again', async () => {
  const { root } = await open('KudoraDetail', { screen: 'MyRedeem' });
  // The fault lasts for one request. The fetch below uses it up, and the retry by button gets a
  // proper answer.
  world.faults.push({ path: '/redeem/history', kind: 'cut', times: 1 });
  await act(() => root.KudoraRootStore.Redeem.fetchRedeemHistoryList());
  await screen.findByText('kudora.myredeem.failed');
  await press('load.failed.again');
  await screen.findByText('kudora.redeem.no.result.title');
});

test('a second tap while a code is being used does not open the last look at the next code', async () => {
  // Holds the end callback of the animation started last. The mocked timing never finishes by
  // itself, so a sheet stays half gone until sheetLeaves reports the end, which leaves room for
  // the second tap.
  let slid: Parameters<Animated.CompositeAnimation['start']>[0];
  const start = (end: typeof slid) => {
    slid = end;
  };
  vi.spyOn(Animated, 'timing').mockReturnValue({ start, stop() {}, reset() {} });
  const { root } = await open('Redeem');
  // Waits for the look-up inside act, and throws its result away so that act resolves to nothing.
  const lookUp = (code: string) => act(async () => void (await root.KudoraRootStore.Redeem.getRedeemCodeDetail(code)));
  const sheetLeaves = () => act(async () => slid?.({ finished: true }));
  await lookUp('KUDORA500');
  await press('kudora.redeem.button.redeemnow');
  await press('kudora.button.checkout');
  await sheetLeaves();
  await press('kudora.redeem.button.redeemnow'); // it leaves next, and lies where the other button was
  await sheetLeaves();
  expect(screen.queryByRole('dialog')).toBeNull();
  // A second tap that was remembered would show here, as the checkout of a code nobody has
  // confirmed.
  await lookUp('THANKYOU250');
  expect(screen.queryByText('kudora.redeem.checkout.title')).toBeNull();
});

test('the welcome rewards count what is done, and offer only that', async () => {
  await open('KudoraDetail', { screen: 'KudoraRewardMain' });
  await screen.findByText('4/5');
  const offers = screen.getAllByRole('button', { name: 'kudora.button.text.get' });
  // A button without the attribute gives null and so counts as enabled; of the four, only the
  // third is disabled.
  expect(offers.map((offer) => offer.getAttribute('aria-disabled') === 'true')).toEqual([false, false, true, false]);
});

test('the achievements lead to the guide, whose third "next" leaves only home', async () => {
  const { root, routes } = await open('KudoraScreen');
  await press('member.kudora.button.get.all');
  screen.getByText('6 / 12');
  expect(root.MemberAccountRootStore.KudoraUIStore.alertModal).toBe(true);
  await press('member.kudora.button.get.later');
  await press('guide.page.next');
  await press('guide.page.next');
  expect(routes()).toEqual(['Home', 'KudoraScreen', 'GuideScreen']);
  // The first two presses stayed within GuideScreen. This one takes away both it and KudoraScreen
  // beneath it.
  await press('guide.page.next');
  expect(routes()).toEqual(['Home']);
});

test("an offer's sheet bears missing dates and a missing currency", async () => {
  const offer = { id: 1, banner: '', title: 'Fly', subtitle: '', point: 1500, minimumSpend: 2000 };
  const onClose = vi.fn();
  render(<BonusRewardModal visible offer={offer} onClose={onClose} />);
  // The offer names no currency, so THB is shown, and 2000 is written as 2,000.
  await screen.findByText('Minimum Spend 2,000 THB');
  expect(screen.getAllByText('|')).toHaveLength(2);
  await press('common.close');
  expect(onClose).toHaveBeenCalledOnce();
});
