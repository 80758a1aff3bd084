import { AuthManager } from '@/core/auth/AuthManager';
import { rootStore } from '@/core/rootStore';

/**
 * Signs the bearer of a token in and loads the profile; the caller keeps the token once nothing is left to check.
 * Without its profile a member is signed out again, and the answer is false.
 */
export async function enterAccount(token: string, beforeProfile?: () => Promise<void>): Promise<boolean> {
  const { AuthStore, ProfileStore } = rootStore();
  AuthManager.tryToken(token);
  AuthStore.setAuthenticated(true, token);
  await beforeProfile?.();
  await ProfileStore.setupProfile();
  return AuthStore.isAuthenticated;
}
