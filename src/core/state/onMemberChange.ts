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

/**
 * What somebody typed goes with them. A guest who signs in on the way keeps it; so does a member who was signed out
 * without asking for it, unless the next to sign in is somebody else.
 */
export const onMemberLeave = (rootStore: { readonly AuthStore: AuthStore }, left: () => void): (() => void) =>
  reaction(
    () => rootStore.AuthStore.departures,
    () => left(),
  );
