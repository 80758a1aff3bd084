/*
 * Builds a small root store by hand, signs a new sandbox member in and loads the profile, so that
 * profile forms can be tested without the whole app. The stores share one `root` object, which is
 * filled in two steps and then registered as the app's root store. The returned `submit` plays a
 * form through: save, agree in the alert, read the toast.
 */
import { vi } from 'vitest';
import type { RootStore } from '@/app/RootStore';
import { AlertStore } from '@/app/stores/AlertStore';
import { AppStore } from '@/app/stores/AppStore';
import { StickyStore } from '@/app/stores/StickyStore';
import { AuthManager } from '@/core/auth/AuthManager';
import { AuthStore } from '@/core/auth/AuthStore';
import { setRootStore } from '@/core/rootStore';
import { AccountProfileRootStore } from '@/modules/account/stores/AccountProfileRootStore';
import { ProfileStore } from '@/modules/account/stores/ProfileStore';
import type { Member } from '../sandbox/member/members.ts';
import { sampleMembers } from '../sandbox/member/sampleMembers.ts';
import type { World } from '../sandbox/world.ts';

/** The app's stores around the profile, with a new member signed in who has everything that a profile can hold. */
export async function signedIn(world: World) {
  const member: Member = world.members.add(sampleMembers()[0]);
  const root = {} as RootStore;
  Object.assign(root, { AuthStore: new AuthStore(root) }); // first: the others listen to it
  // These are all built before any of them is put on `root`, so their constructors find
  // `AuthStore` there but not each other.
  Object.assign(root, {
    AppStore: new AppStore(root),
    AlertStore: new AlertStore(root),
    StickyStore: new StickyStore(root),
    ProfileStore: new ProfileStore(root),
    AccountProfileStore: new AccountProfileRootStore(root),
  });
  setRootStore(root);
  AuthManager.clear();
  await AuthManager.init(root);
  // The token must be set before the profile is set up, as the sandbox knows the member by it.
  AuthManager.token = world.members.signIn(member);
  root.AuthStore.setAuthenticated(true, AuthManager.token);
  await root.ProfileStore.setupProfile();

  const { AlertStore: alert, StickyStore: toast } = root;
  const navigation = { pop: vi.fn(), reset: vi.fn(), isFocused: vi.fn(() => true) };
  type Submit = (alert: AlertStore, handle: typeof navigation) => Promise<void>;
  /** Submits a form and agrees. Gives what the member is told then. */
  const submit = async <Name extends string>(form: Record<Name, Submit>, save: Name) => {
    // Closed first, so that a message from an earlier form is not taken for this one's.
    toast.close();
    await form[save](alert, navigation);
    // The last action of the alert stands for agreeing; without actions nothing is pressed.
    await alert.actions?.at(-1)?.onPress();
    return toast.message;
  };
  return { member, root, alert, navigation, submit, held: root.ProfileStore };
}
