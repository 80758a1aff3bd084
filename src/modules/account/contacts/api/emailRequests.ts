/*
 * Defines the calls that add, change, confirm, remove and make default an e-mail address. Adding
 * and changing each have a second call, which confirms with an `otpToken` and a pin.
 */
import { post } from '@/core/network/memberRequest';
import { resendBody, verifyBody } from '../../api/codeBodies';
import type { Id } from '../../models/readId';

/**
 * The passwords are optional because a member may add an address alone; the body then carries null
 * for both.
 */
export interface NewEmail {
  readonly email: string;
  readonly password?: string;
  readonly confirmPassword?: string;
}

export const AddEmailAPIRequest = post('/personal/profile/email/add', (added: NewEmail) => ({
  email: added.email,
  password: added.password ?? null,
  confirmPassword: added.confirmPassword ?? null,
}));
/**
 * The password is sent with the confirmation as well, so the caller must still hold it at this
 * step.
 */
export const AddEmailVerifyAPIRequest = post(
  '/personal/profile/email/add/verify',
  (otpToken: string, pin: string, password: string, re_password: string) => ({
    ...verifyBody(otpToken, pin),
    password,
    re_password,
  }),
);

export const EditEmailAPIRequest = post('/personal/profile/email/edit', (id: Id | undefined, email: string) => ({
  id,
  email,
}));
/**
 * Carries no id, unlike the confirmation of a changed mobile number.
 */
export const EditEmailVerifyAPIRequest = post('/personal/profile/email/edit/verify', verifyBody);

export const resendEditEmailVerifyAPIRequest = post('/personal/profile/email/edit/resend', resendBody);
/** The service has no path of its own for the code of an address that is being added. */
export const resendEmailVerifyAPIRequest = resendEditEmailVerifyAPIRequest;

export const MakeEmailDefaultAPIRequest = post('/personal/profile/email/make/default', (id?: Id) => ({ id }));
export const RemoveEmailAPIRequest = post('/personal/profile/email/delete', (id?: Id) => ({ id }));
