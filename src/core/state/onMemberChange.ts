import { reaction } from 'mobx';
import type { AuthStore } from '../auth/AuthStore';

/**
 * The one signal that the member has changed: a sign-in, a sign-out, a forced one, a deletion. It comes before the new
 * member's profile has loaded, and not for the member who was still signed in at the start. Gives what ends it.
 */
export const onMemberChange = (rootStore: { readonly AuthStore: AuthStore }, changed: () => void): (() => void) =>
  reaction(
    () => rootStore.AuthStore.memberChanges,
    () => changed(),
  );
