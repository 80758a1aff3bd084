/*
 * Sends the requests for e-mail addresses and judges their outcome by the answer and the list
 * together. Adding and changing each begin with a request that yields a token, which is then
 * verified with the code. `sentTo` links the two steps, so one request should be finished before
 * the next begins.
 */
import { askToken } from '@/core/network/memberCalls';
import type { Id } from '../../models/readId';
import * as requests from '../api/emailRequests';
import { ContactListStore } from './ContactListStore';

/** Changes of the e-mail addresses of the account. Each gives the token of a code, or whether the list has changed. */
export class EmailAccountStore extends ContactListStore {
  /**
   * The address of the last request for a code. A resend leaves it alone, since it carries only
   * the token.
   */
  private sentTo = '';

  addEmail(added: requests.NewEmail): Promise<string | null> {
    this.sentTo = added.email;
    return askToken(new requests.AddEmailAPIRequest(added));
  }
  resendVerifyOTP(otpToken: string): Promise<string | null> {
    return askToken(new requests.resendEmailVerifyAPIRequest(otpToken));
  }
  verifyByEmailOTP(otpToken: string, pin: string, password: string, confirmPassword: string): Promise<boolean> {
    return this.verify(new requests.AddEmailVerifyAPIRequest(otpToken, pin, password, confirmPassword));
  }

  editEmail(id: Id | undefined, email: string): Promise<string | null> {
    this.sentTo = email;
    return askToken(new requests.EditEmailAPIRequest(id, email));
  }
  resendEditEmailVerify(otpToken: string): Promise<string | null> {
    return askToken(new requests.resendEditEmailVerifyAPIRequest(otpToken));
  }
  verifyEditEmailOTP(otpToken: string, pin: string): Promise<boolean> {
    return this.verify(new requests.EditEmailVerifyAPIRequest(otpToken, pin));
  }

  makeDefault(id?: Id): Promise<boolean> {
    return this.change(new requests.MakeEmailDefaultAPIRequest(id));
  }
  removeEmail(id?: Id): Promise<boolean> {
    return this.change(new requests.RemoveEmailAPIRequest(id));
  }

  protected readList(): Promise<void> {
    return this.rootStore.ProfileStore.setupEmails();
  }
  protected get isListed(): boolean {
    const sentTo = this.sentTo.toLowerCase();
    return !!this.personal?.profileEmails.some(({ address, isVerify }) => isVerify && address.toLowerCase() === sentTo);
  }
}
