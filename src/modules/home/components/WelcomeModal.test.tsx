/*
 * Checks when the greeting appears, with WelcomeModal as the home screen of a real navigation
 * container and an empty second screen to move to. Fake timers drive its delays. The token and the
 * stored mark live outside the rendered tree, so they are reset before each test.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { createStack } from '@/common/functions/createStack';
import { APP_STARTED_WELCOME } from '@/core/constants';
import { StorageManager } from '@/core/device/StorageManager';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { session } from '@/core/session';
import { WelcomeModal } from './WelcomeModal';

const storage = StorageManager.default;
/**
 * The async form lets promises settle as well, which is needed because the greeting reads the
 * storage after its timer has fired.
 */
const pass = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));
const isGreeted = () => screen.queryByText('welcome.title') !== null;

const Stack = createStack();
const container = createNavigationContainerRef<Record<string, undefined>>();
const open = () =>
  render(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen name="Home" component={WelcomeModal} />
        <Stack.Screen name="Flight" getComponent={() => () => null} />
      </Stack.Navigator>
    </NavigationContainer>,
  );

beforeEach(async () => {
  session.token = undefined;
  await storage.removeData([APP_STARTED_WELCOME]);
  vi.useFakeTimers();
});

test('a new visitor is greeted once, and led to the sign-in', async () => {
  const navigate = vi.fn();
  // A copy with a spy in place of navigate; the modal looks the navigation up at the moment it
  // navigates, so it finds this one.
  DeeplinkManager.navigation = { ...DeeplinkManager.navigation, navigate };
  const { unmount } = open();
  // 699 and then 1 more pin the delay at exactly 700 ms.
  await pass(699);
  expect(isGreeted()).toBe(false);
  await pass(1);
  expect(isGreeted()).toBe(true);
  fireEvent.click(screen.getByText('welcome.button.signin'));
  // Covers the wait between closing the sheet and navigating.
  await pass(500);
  expect([isGreeted(), navigate.mock.calls]).toEqual([false, [['AuthStack']]]);
  unmount();

  // Mounting again plays the next start: the component's state is new, but the mark is still in
  // the storage.
  open();
  await pass(1000);
  expect(isGreeted()).toBe(false);
});

test('a member is not greeted, but may be after signing out', async () => {
  session.token = 'token';
  open();
  await pass(1000);
  // The missing mark shows that a member's start does not use up the greeting.
  expect([isGreeted(), await storage.getData(APP_STARTED_WELCOME)]).toEqual([false, undefined]);
});

test('a visitor whom a link led on is greeted at home', async () => {
  open();
  // Leaves before the 700 ms are over, which cancels the waiting timer.
  act(() => container.navigate('Flight'));
  await pass(1000);
  expect(isGreeted()).toBe(false);
  act(() => container.goBack());
  // Coming back starts the full wait anew; the 1000 ms spent away do not count.
  await pass(700);
  expect(isGreeted()).toBe(true);
});
