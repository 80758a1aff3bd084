/*
 * Sends the requests for mobile numbers and judges their outcome by the answer and the list
 * together. A request to add or change a number yields a token, and the code is then verified with
 * it. Between the two, `sentTo` remembers the number, so that a lost answer can be made up for
 * from the list.
 */
import { defaultPhoneNumber, type PhoneNumberValue } from '@/core/lookups/PhoneNumberValue';
import { nationalPhone } from '@/core/lookups/phoneNumbers';
import { askToken } from '@/core/network/memberCalls';
import type { Id } from '../../models/readId';
import * as requests from '../api/mobileRequests';
import { ContactListStore } from './ContactListStore';

/** Changes of the mobile numbers of the account. Each gives the token of a code, or whether the list has changed. */
export class MobileAccountStore extends ContactListStore {
  /**
   * Replaced by each request to add or change a number, before it goes out. A resend keeps it.
   */
  private sentTo: PhoneNumberValue = defaultPhoneNumber;

  addMobile(phone: PhoneNumberValue): Promise<string | null> {
    this.sentTo = phone;
    return askToken(new requests.AddMobileAPIRequest(phone));
  }
  resendVerifyOTP(otpToken: string): Promise<string | null> {
    return askToken(new requests.ResendAddMobileVerifyAPIReuest(otpToken));
  }
  verifyByOTP(otpToken: string, pin: string): Promise<boolean> {
    return this.verify(new requests.AddMobileVerifyAPIRequest(otpToken, pin));
  }

  editMobile(id: Id | undefined, phone: PhoneNumberValue): Promise<string | null> {
    this.sentTo = phone;
    return askToken(new requests.EditMobileNumberAPIRequest(id, phone));
  }
  resendEditVerifyOTP(otpToken: string): Promise<string | null> {
    return askToken(new requests.ResendEditMobileOTPAPIReuest(otpToken));
  }
  /**
   * Takes the id of the changed entry besides the token and the code, whereas a new number has no
   * id to give.
   */
  editVerifyByOTP(otpToken: string, pin: string, id?: Id): Promise<boolean> {
    return this.verify(new requests.EditMobileVerifyAPIRequest(otpToken, pin, id));
  }

  makeDefault(id?: Id): Promise<boolean> {
    return this.change(new requests.MakeMobileDefaultAPIRequest(id));
  }
  removeMobile(id?: Id): Promise<boolean> {
    return this.change(new requests.RemoveMobileNumberAPIRequest(id));
  }

  protected readList(): Promise<void> {
    return this.rootStore.ProfileStore.setupPhones();
  }
  /**
   * Compares the country code and the national form separately. The list writes the code with a
   * plus and the form without, so +66 is cut to 66 first. Both numbers pass through
   * `nationalPhone`, so that brackets and hyphens as in (089) 333-4455 don't matter.
   */
  protected get isListed(): boolean {
    const { phoneCode } = this.sentTo;
    const sentTo = nationalPhone(this.sentTo);
    return !!this.personal?.profileMobiles.some(
      ({ isVerify, ccode, number: value }) =>
        isVerify && ccode.replace('+', '') === phoneCode.code && nationalPhone({ phoneCode, value }) === sentTo,
    );
  }
}
