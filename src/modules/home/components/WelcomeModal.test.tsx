import { act, fireEvent, render, screen } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { APP_STARTED_WELCOME } from '@/core/constants';
import { StorageManager } from '@/core/device/StorageManager';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { session } from '@/core/session';
import { WelcomeModal } from './WelcomeModal';

const storage = StorageManager.default;
const pass = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));
const isGreeted = () => screen.queryByText('welcome.title') !== null;

beforeEach(async () => {
  await storage.removeData([APP_STARTED_WELCOME]);
  vi.useFakeTimers();
});

test('a new visitor is greeted once, and led to the sign-in', async () => {
  const navigate = vi.fn();
  DeeplinkManager.navigation = { ...DeeplinkManager.navigation, navigate };
  const { unmount } = render(<WelcomeModal />);
  await pass(699);
  expect(isGreeted()).toBe(false);
  await pass(1);
  expect(isGreeted()).toBe(true);
  fireEvent.click(screen.getByText('welcome.button.signin'));
  await pass(500);
  expect([isGreeted(), navigate.mock.calls]).toEqual([false, [['AuthStack']]]);
  unmount();

  render(<WelcomeModal />);
  await pass(1000);
  expect(isGreeted()).toBe(false);
});

test('a member is not greeted, but may be after signing out', async () => {
  session.token = 'token';
  render(<WelcomeModal />);
  await pass(1000);
  expect([isGreeted(), await storage.getData(APP_STARTED_WELCOME)]).toEqual([false, undefined]);
});
