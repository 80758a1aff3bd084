/*
 * Defines the calls that add, change, confirm, remove and make default a mobile number. Adding and
 * changing each have their own paths for confirming and for sending the code again.
 */
import type { PhoneNumberValue } from '@/core/lookups/PhoneNumberValue';
import { post } from '@/core/network/memberRequest';
import { resendBody, verifyBody } from '../../api/codeBodies';
import type { Id } from '../../models/readId';

/**
 * Removes brackets, white space and hyphens from the number, so '(081) 234-567' goes out as
 * '081234567'. Other characters stay, a leading zero among them, and the country code travels
 * apart.
 */
const phoneBody = ({ phoneCode, value }: PhoneNumberValue) => ({
  phone: { country_code: phoneCode.code, number: value.replace(/[()\s-]/g, ''), type: 'default' },
});

export const AddMobileAPIRequest = post('/personal/profile/mobile/add', phoneBody);
export const ResendAddMobileVerifyAPIReuest = post('/personal/profile/mobile/add/resend', resendBody);
export const AddMobileVerifyAPIRequest = post('/personal/profile/mobile/add/verify', verifyBody);

export const EditMobileNumberAPIRequest = post(
  '/personal/profile/mobile/edit',
  (id: Id | undefined, phone: PhoneNumberValue) => ({ id, ...phoneBody(phone) }),
);
export const ResendEditMobileOTPAPIReuest = post('/personal/profile/mobile/edit/resend', resendBody);
/**
 * Adds the id of the changed number to the usual confirmation, as the last argument.
 */
export const EditMobileVerifyAPIRequest = post(
  '/personal/profile/mobile/edit/verify',
  (otpToken: string, pin: string, id?: Id) => ({ ...verifyBody(otpToken, pin), id }),
);

export const MakeMobileDefaultAPIRequest = post('/personal/profile/mobile/make/default', (id?: Id) => ({ id }));
export const RemoveMobileNumberAPIRequest = post('/personal/profile/mobile/delete', (id?: Id) => ({ id }));
