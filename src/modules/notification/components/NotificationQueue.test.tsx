/*
 * Runs the banner with the real queue store on fake timers, and checks which message is on show at
 * a given moment. Vibration and the opening of a push are spied on, so the tests can count them.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Vibration } from 'react-native';
import { expect, test, vi } from 'vitest';
import type { RootStore } from '@/app/RootStore';
import { useAnnouncedOnPhone } from '@/common/functions/hook/useAnnounced';
import { setRootStore } from '@/core/rootStore';
import { storage } from '@/platform/storage/storage';
import { NOTIFICATION_SOUND, NotificationManager } from '../managers/NotificationManager';
import { NotificationMainStore } from '../stores/NotificationMainStore';
import { NotificationQueue } from './NotificationQueue';

vi.mock('@/common/functions/hook/useAnnounced', () => ({ useAnnouncedOnPhone: vi.fn() }));

/**
 * Moves the clock inside act and lets promises settle, so React has drawn the outcome before the
 * next check.
 */
const pass = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));
const shown = () => screen.queryByRole('alert')?.textContent;

function draw() {
  // The clock is faked before the banner is mounted, so that the timers it starts obey `pass`.
  vi.useFakeTimers();
  const queue = new NotificationMainStore({} as RootStore);
  setRootStore({ NotificationMainStore: queue } as RootStore);
  render(<NotificationQueue />);
  return (title: string) => act(() => queue.addQueue({ title, body: null }));
}

test('pushes show one after the other, and one that comes during a close does not bring the last back', async () => {
  const vibrate = vi.spyOn(Vibration, 'vibrate');
  const receive = draw();
  receive('First');
  // Just past the three seconds of a short message: the close has begun, but the banner is still
  // leaving.
  await pass(3050);
  expect(shown()).toBe('First');
  expect(useAnnouncedOnPhone).toHaveBeenLastCalledWith('First');
  await pass(100);
  // Switched off before the second push is shown, which is why only the first one vibrates.
  await storage.set([[NOTIFICATION_SOUND, 'false']]);
  receive('Second');
  expect(shown()).toBeUndefined();
  await pass(1000);
  expect(shown()).toBe('Second');
  await pass(5000);
  expect([shown(), vibrate.mock.calls.length]).toEqual([undefined, 1]);
});

test('two taps open the tapped push once, and cost no other its turn', async () => {
  const open = vi.spyOn(NotificationManager, 'open').mockReturnValue();
  const receive = draw();
  receive('First');
  receive('Second');
  fireEvent.click(screen.getByText('First'));
  // The second tap falls in the close begun by the first; it must neither open the push again nor
  // use up the turn of 'Second'.
  fireEvent.click(screen.getByText('First'));
  await pass(1200);
  expect([open.mock.calls, shown()]).toEqual([[[{ title: 'First', body: null }]], 'Second']);
});
