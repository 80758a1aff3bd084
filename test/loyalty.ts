import { vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { AuthManager } from '@/core/auth/AuthManager';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import type { Member } from '../sandbox/member/members.ts';
import { sampleMembers } from '../sandbox/member/sampleMembers.ts';
import type { World } from '../sandbox/world.ts';

/** All stores, with a new member signed in who has 1,000 points and sees the screen `top`. */
export async function withPoints(world: World, top = 'Home') {
  world.faults.length = 0;
  const root = RootStore.create();
  AuthManager.clear();
  await AuthManager.init(root);
  const signIn = (): Member => {
    const member = world.members.add({ ...sampleMembers()[0], points: { balance: 1000, max_transfer: 1000 } });
    AuthManager.token = world.members.signIn(member);
    AuthManager.customerId = member.id;
    root.AuthStore.setAuthenticated(true, AuthManager.token);
    return member;
  };
  const member = signIn();
  const screen = { name: top, key: 'first' };
  const navigation = { navigate: vi.fn(), push: vi.fn(), reset: vi.fn(), pop: vi.fn(), getState: vi.fn() };
  DeeplinkManager.init({ ...navigation, getCurrentRoute: () => ({ ...screen }) }, () => {});

  /** Locks one activity. Gives what enters the right pincode, once that is asked for. */
  const lock = (activity: string) => {
    vi.spyOn(AuthManager, 'isActiveSecurity').mockReturnValue(true);
    vi.spyOn(AuthManager, 'checkActivity').mockImplementation(async (key) => key === activity);
    return (): Promise<void> => navigation.navigate.mock.lastCall?.[1].callFunction();
  };
  /** Presses the alert's last button. */
  const agree = () => root.AlertStore.actions?.at(-1)?.onPress();
  return { root, member, signIn, screen, navigation, lock, agree, toast: root.StickyStore };
}
