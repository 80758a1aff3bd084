/*
 * Builds a signed-in app for member tests: it adds a member to the sandbox, creates the stores,
 * loads the configuration and enters the account with the member's token. Navigation is replaced
 * by a mock that also answers which screen is current.
 */
import { vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { AuthManager } from '@/core/auth/AuthManager';
import { AppAuthenConfigManager } from '@/core/config/AppAuthenConfigManager';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { enterAccount } from '@/modules/memberAccount/managers/enterAccount';
import type { Member } from '../sandbox/member/members';
import { newEmail, newMobile } from '../sandbox/member/person';
import type { World } from '../sandbox/world';

/** All the app's stores, with a new member signed in who has one address, one number and a password. */
export async function memberApp(world: World, known: Partial<Member> = {}) {
  // The count of members and two random digits: with 7 members it may be 0742, which makes the
  // mobile number 0807425678.
  const number = String(world.members.list.length).padStart(2, '0') + String(Math.random()).slice(2, 4);
  // `known` comes last, so a test can replace each of these defaults.
  const member = world.members.add({
    emails: [newEmail(`member${number}@example.com`)],
    phones: [newMobile('66', `08${number}5678`)],
    password: 'Travel123',
    points: { balance: 500, max_transfer: 0 },
    ...known,
  });
  const root = RootStore.create();
  await Promise.all([AppMenuConfigManager.fetch(), AppAuthenConfigManager.fetch(), AuthManager.init(root)]);
  await enterAccount(world.members.signIn(member));
  await AuthManager.initSecurity();

  const navigate = vi.fn();
  // The current screen is the one last navigated to; before the first call its name is undefined.
  const getCurrentRoute = () => ({ name: navigate.mock.lastCall?.[0] });
  DeeplinkManager.init({ ...DeeplinkManager.navigation, navigate, getCurrentRoute }, () => {});
  /** Presses the last button of the dialog. */
  const agree = async () => root.AlertStore.actions?.at(-1)?.onPress();
  return { root, member, navigate, agree, stores: root.AccountProfileStore };
}
