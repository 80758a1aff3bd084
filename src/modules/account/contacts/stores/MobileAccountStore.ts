import type { RootStore } from '@/app/RootStore';
import type { PhoneNumberValue } from '@/core/lookups/PhoneNumberValue';
import type { APIRequest } from '@/core/network/APIRequest';
import { accepts, askToken } from '../../api/memberCalls';
import type { Id } from '../../models/readId';
import * as requests from '../api/mobileRequests';

/** Changes of the mobile numbers of the account. Each gives the token of a code, or whether the list has changed. */
export class MobileAccountStore {
  constructor(readonly rootStore: RootStore) {}

  addMobile(phone: PhoneNumberValue): Promise<string | null> {
    return askToken(new requests.AddMobileAPIRequest(phone));
  }
  resendVerifyOTP(otpToken: string): Promise<string | null> {
    return askToken(new requests.ResendAddMobileVerifyAPIReuest(otpToken));
  }
  verifyByOTP(otpToken: string, pin: string): Promise<boolean> {
    return this.change(new requests.AddMobileVerifyAPIRequest(otpToken, pin));
  }

  editMobile(id: Id | undefined, phone: PhoneNumberValue): Promise<string | null> {
    return askToken(new requests.EditMobileNumberAPIRequest(id, phone));
  }
  resendEditVerifyOTP(otpToken: string): Promise<string | null> {
    return askToken(new requests.ResendEditMobileOTPAPIReuest(otpToken));
  }
  editVerifyByOTP(otpToken: string, pin: string, id?: Id): Promise<boolean> {
    return this.change(new requests.EditMobileVerifyAPIRequest(otpToken, pin, id));
  }

  makeDefault(id?: Id): Promise<boolean> {
    return this.change(new requests.MakeMobileDefaultAPIRequest(id));
  }
  removeMobile(id?: Id): Promise<boolean> {
    return this.change(new requests.RemoveMobileNumberAPIRequest(id));
  }

  private async change(request: APIRequest): Promise<boolean> {
    const isChanged = await accepts(request);
    if (isChanged) await this.rootStore.ProfileStore.setupPhones();
    return isChanged;
  }
}
