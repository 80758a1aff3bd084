import type { RootStore } from '@/app/RootStore';
import type { APIRequest } from '@/core/network/APIRequest';
import { accepts, askToken } from '../../api/memberCalls';
import type { Id } from '../../models/readId';
import * as requests from '../api/emailRequests';

/** Changes of the e-mail addresses of the account. Each gives the token of a code, or whether the list has changed. */
export class EmailAccountStore {
  constructor(readonly rootStore: RootStore) {}

  addEmail(added: requests.NewEmail): Promise<string | null> {
    return askToken(new requests.AddEmailAPIRequest(added));
  }
  resendVerifyOTP(otpToken: string): Promise<string | null> {
    return askToken(new requests.resendEmailVerifyAPIRequest(otpToken));
  }
  verifyByEmailOTP(otpToken: string, pin: string, password: string, confirmPassword: string): Promise<boolean> {
    return this.change(new requests.AddEmailVerifyAPIRequest(otpToken, pin, password, confirmPassword));
  }

  editEmail(id: Id | undefined, email: string): Promise<string | null> {
    return askToken(new requests.EditEmailAPIRequest(id, email));
  }
  resendEditEmailVerify(otpToken: string): Promise<string | null> {
    return askToken(new requests.resendEditEmailVerifyAPIRequest(otpToken));
  }
  verifyEditEmailOTP(otpToken: string, pin: string): Promise<boolean> {
    return this.change(new requests.EditEmailVerifyAPIRequest(otpToken, pin));
  }

  makeDefault(id?: Id): Promise<boolean> {
    return this.change(new requests.MakeEmailDefaultAPIRequest(id));
  }
  removeEmail(id?: Id): Promise<boolean> {
    return this.change(new requests.RemoveEmailAPIRequest(id));
  }

  private async change(request: APIRequest): Promise<boolean> {
    const isChanged = await accepts(request);
    if (isChanged) await this.rootStore.ProfileStore.setupEmails();
    return isChanged;
  }
}
