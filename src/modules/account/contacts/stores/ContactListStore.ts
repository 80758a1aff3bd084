import type { RootStore } from '@/app/RootStore';
import type { APIRequest } from '@/core/network/APIRequest';
import { accepts } from '@/core/network/memberCalls';

/**
 * Changes of a list of contacts that the account keeps. The answer to a change that was made may be lost: the list is
 * read after a failure too.
 */
export abstract class ContactListStore {
  constructor(readonly rootStore: RootStore) {}

  protected get personal() {
    return this.rootStore.ProfileStore.profileInfo?.personal;
  }
  protected abstract readList(): Promise<void>;
  /** The list has, verified, what the last code was sent to. */
  protected abstract get isListed(): boolean;

  protected async change(request: APIRequest): Promise<boolean> {
    const isChanged = await accepts(request);
    await this.readList();
    return isChanged;
  }
  /** A change that takes a code. */
  protected async verify(request: APIRequest): Promise<boolean> {
    return (await this.change(request)) || this.isListed;
  }
}
