/*
 * Drives navigationHandle on a real container with three nested stacks: Root holds HomeNav and
 * ConsentMain, Main holds the pages under HomeNav, and Auth holds the two pages under AuthStack.
 * Each test starts from a newly drawn tree that stands on Home, makes its moves inside go so that
 * React has settled, and then compares the open routes, which open writes as one line of text.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  type NavigationProp,
  type ParamListBase,
  useNavigation,
} from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { beforeEach, expect, test } from 'vitest';
import { createStack } from '@/common/functions/createStack';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import type { Navigation } from '@/core/navigation/Navigation';
import { navigationHandle } from './navigationHandle';

const Root = createStack();
const Main = createStack();
const Auth = createStack();
/**
 * One component serves as each page, so the tests tell routes apart by the navigation state, not
 * by what is drawn. A press uses the screen's own navigation object and bypasses handle.
 */
const Page = () => {
  const { navigate } = useNavigation<NavigationProp<ParamListBase>>();
  return <Text onPress={() => navigate('Home')}>page</Text>;
};
const AuthStack = () => (
  <Auth.Navigator>
    <Auth.Screen name="SigninScreen" component={Page} />
    <Auth.Screen name="ForgotPassword" component={Page} />
  </Auth.Navigator>
);
const HomeNav = () => (
  <Main.Navigator>
    <Main.Screen name="Home" component={Page} />
    <Main.Screen name="WebView" component={Page} />
    <Main.Screen name="AuthStack" component={AuthStack} />
  </Main.Navigator>
);

let handle: Navigation;
/** The names of the open routes, outermost first. */
const open = () => {
  // A route with nested state is followed by its inner routes in brackets, so Home and WebView
  // open under HomeNav read "HomeNav(Home WebView)". Routes whose navigator has no state yet stand
  // alone.
  const names = (state: ReturnType<Navigation['getState']>): string =>
    state ? state.routes.map(({ name, state }) => name + (state ? `(${names(state)})` : '')).join(' ') : '';
  return names(handle.getState());
};
const go = (move: () => void) => act(async () => move());

beforeEach(async () => {
  const container = createNavigationContainerRef<Record<string, object | undefined>>();
  handle = navigationHandle(container);
  // Nothing is drawn yet, so the container is not ready: this move has to be dropped without
  // throwing, and the state has to read as undefined.
  handle.navigate('Home');
  expect(handle.getState()).toBeUndefined();
  render(
    <NavigationContainer ref={container} navigationInChildEnabled>
      <Root.Navigator initialRouteName="HomeNav">
        <Root.Screen name="HomeNav" component={HomeNav} />
        <Root.Screen name="ConsentMain" component={Page} />
      </Root.Navigator>
    </NavigationContainer>,
  );
  await screen.findAllByText('page');
});

test('a route is found wherever it lives, and returned to when it is open below', async () => {
  await go(() => handle.navigate('WebView', { uri: 'a' }));
  await go(() => handle.navigate('SigninScreen', { callback: 1 }));
  expect(open()).toBe('HomeNav(Home WebView AuthStack(SigninScreen))');
  expect(handle.getCurrentRoute()).toMatchObject({ name: 'SigninScreen', params: { callback: 1 } });
  // Auth is focused by now and knows ForgotPassword, so the handle dispatches the plain name and
  // does not go through AuthStack again.
  await go(() => handle.navigate('ForgotPassword'));
  expect(open()).toBe('HomeNav(Home WebView AuthStack(SigninScreen ForgotPassword))');
  await go(() => handle.navigate('SigninScreen'));
  expect(open()).toBe('HomeNav(Home WebView AuthStack(SigninScreen))');
  expect(handle.getCurrentRoute()).toMatchObject({ params: { callback: 1 } });
  await go(() => handle.navigate('Home'));
  expect(open()).toBe('HomeNav(Home)');
});

test("a screen's own navigation returns to an open route too", async () => {
  await go(() => handle.navigate('WebView'));
  // Each open page draws the same word; the last one in the document belongs to WebView, the route
  // on top.
  await go(() => screen.getAllByText('page').at(-1)?.click());
  expect(open()).toBe('HomeNav(Home)');
});

test('a screen that opens above all closes none, and on top it only gets other parameters', async () => {
  DeeplinkManager.init(handle, () => {});
  const openAbove = (name: string, params?: object) => go(() => DeeplinkManager.openAbove(name, params));
  await openAbove('WebView', { uri: 'a' });
  await openAbove('WebView', { uri: 'b' });
  await openAbove('AuthStack', FORGOTTEN);
  await openAbove('WebView', { uri: 'c' });
  await openAbove('AuthStack', { screen: 'SigninScreen' });
  expect(open()).toBe('HomeNav(Home WebView AuthStack(ForgotPassword) WebView AuthStack(SigninScreen))');
  // Three entries of Main go: the AuthStack on top, the WebView with 'c' and the AuthStack below
  // it. What remains on top is the first WebView, which got 'b' in place of 'a'.
  await go(() => handle.pop(3));
  expect(handle.getCurrentRoute()).toMatchObject({ name: 'WebView', params: { uri: 'b' } });
});

test.each([
  ['navigate', () => handle.navigate('AuthStack', FORGOTTEN)],
  ['push', () => handle.push('AuthStack', FORGOTTEN)],
  ['reset', () => handle.reset(1, [{ name: 'Home' }, { name: 'AuthStack', params: FORGOTTEN }])],
])('a button that keeps its parameters leads to the same screen each time: %s', async (_name, press) => {
  // Both passes hand over the very same FORGOTTEN object, so the second one fails unless the
  // handle passes on a copy.
  for (const _time of ['first', 'second']) {
    await go(press);
    expect(open()).toBe('HomeNav(Home AuthStack(ForgotPassword))');
    await go(() => handle.navigate('Home'));
  }
});
/**
 * Tests above use this constant, which works because they read it inside functions that run after
 * the whole module is loaded. Read directly in the table of test.each, it would throw.
 */
const FORGOTTEN = { screen: 'ForgotPassword' };

test('push, pop and reset act on the stack that knows the routes', async () => {
  await go(() => handle.push('WebView'));
  await go(() => handle.push('WebView'));
  await go(() => handle.pop());
  expect(open()).toBe('HomeNav(Home WebView)');
  await go(() =>
    handle.reset(1, [{ name: 'Home' }, { name: 'AuthStack', state: { routes: [{ name: 'SigninScreen' }] } }]),
  );
  expect(open()).toBe('HomeNav(Home AuthStack(SigninScreen))');
  // The focused stack is Auth; neither it nor Main knows ConsentMain, so the action climbs to
  // Root, which replaces HomeNav and all that was open in it.
  await go(() => handle.reset(0, [{ name: 'ConsentMain' }]));
  expect(open()).toBe('ConsentMain');
  await go(() => handle.navigate('Nowhere'));
  expect(open()).toBe('ConsentMain');
});
