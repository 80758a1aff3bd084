import { makeAutoObservable } from 'mobx';
import type { RootStore } from '@/app/RootStore';

/** What screens see of the sign-in: `AuthManager` keeps it in step. */
export class AuthStore {
  Authenticated = false;
  token?: string;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false });
  }

  get isAuthenticated(): boolean {
    return this.Authenticated && Boolean(this.token);
  }
  get AccessToken(): string | undefined {
    return this.token;
  }

  setAuthenticated(isAuthenticated: boolean, token?: string): void {
    this.Authenticated = isAuthenticated;
    this.token = token;
  }
  clear(): void {
    this.setAuthenticated(false);
  }
}
