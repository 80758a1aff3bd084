import { makeAutoObservable } from 'mobx';
import type { RootStore } from '@/app/RootStore';

/** What screens see of the sign-in: `AuthManager` keeps it in step. */
export class AuthStore {
  Authenticated = false;
  token?: string;
  /** How often the member has changed in this run: see `onMemberChange`. */
  memberChanges = 0;
  /** How often a member has left for good: see `onMemberLeave`. */
  departures = 0;
  /** The member service has ended the sign-in, and the member does not know it yet. */
  hasEnded = false;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false });
  }

  get isAuthenticated(): boolean {
    return this.Authenticated && Boolean(this.token);
  }
  get AccessToken(): string | undefined {
    return this.token;
  }

  /** The same member goes on: with the token of the last run, or a renewed one. */
  keep(token: string | undefined): void {
    this.Authenticated = Boolean(token);
    this.token = token;
  }
  setAuthenticated(isAuthenticated: boolean, token?: string): void {
    if ((token || '') !== (this.token || '')) this.noteMemberChange();
    this.Authenticated = isAuthenticated;
    this.token = token;
    this.hasEnded = false;
  }
  noteMemberChange(): void {
    this.memberChanges += 1;
  }
  noteDeparture(): void {
    this.departures += 1;
  }
  noteEnd(): void {
    this.hasEnded = true;
  }
  clear(): void {
    this.setAuthenticated(false);
    this.noteDeparture();
  }
}
