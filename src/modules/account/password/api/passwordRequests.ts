/*
 * Describes the calls that change, create or reset a password. `post` takes a path and a function
 * that turns the app's values into the body, so callers need not know the service's names. A reset
 * asks for a code, may ask for it again, and then verifies it.
 */
import { post } from '@/core/network/memberRequest';
import { resendBody, verifyBody } from '../../api/codeBodies';
import type { Destination } from '../models/Choice';

export interface NewPassword {
  readonly newPassword: string;
  readonly confirmPassword: string;
}
export interface PasswordChange extends NewPassword {
  readonly currentPassword: string;
}

const newPasswordBody = ({ newPassword, confirmPassword }: NewPassword) => ({
  new_password: newPassword,
  re_new_password: confirmPassword,
});

/**
 * The current password goes as `cur_password` here but as `current_password` in the mobile call,
 * so the bodies cannot be shared.
 */
export const ChangePasswordAPIRequest = post('/account/password/email/change', (change: PasswordChange) => ({
  cur_password: change.currentPassword,
  ...newPasswordBody(change),
}));
/**
 * Sends no repeated password, unlike the other two.
 */
export const ChangeMobilePasswordAPIRequest = post('/account/password/mobile/change', (change: PasswordChange) => ({
  current_password: change.currentPassword,
  new_password: change.newPassword,
}));
export const CreatePasswordAPIRequest = post('/account/password/create', newPasswordBody);

/** The service takes the record under the app's names for its fields. */
export const ResetPasswordOTPRequest = post('/account/recovery/request', ({ record, type }: Destination) => ({
  data: { ...record },
  type,
}));
export const ResendResetPasswordOTPRequest = post('/account/recovery/request/resend', resendBody);
export const VerifyResetPasswordAPIRequest = post('/account/recovery/request/verify', verifyBody);
