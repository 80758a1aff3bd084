/*
 * Builds the request classes for recovering a password by email or by mobile, each in three steps:
 * request, verify, confirm. Both ways share the bodies of the last two steps.
 */
import { post } from '@/core/network/memberRequest';

const verify = (otp_token: string, pin: string) => ({ otp_token, pin });
/**
 * This step takes `otp_confirmed_token`, a different field from the `otp_token` of the verify
 * step.
 */
const confirm = (otp_confirmed_token: string, password: string, re_password: string) => ({
  otp_confirmed_token,
  password,
  re_password,
});

export const RequestResetAPIRequest = post('/account/recovery/email/request', (email: string) => ({ email }));
export const VerifyEmailResetAPIRequest = post('/account/recovery/email/verify', verify);
export const CreateNewEmailPasswordAPIRequest = post('/account/recovery/email/confirm', confirm);

export const RequestMobileResetAPIRequest = post(
  '/account/recovery/mobile/request',
  (country_code: string, number: string) => ({ phone: { country_code, number } }),
);
export const VerifyMobileResetAPIRequest = post('/account/recovery/mobile/verify', verify);
export const CreateNewMobilePasswordAPIRequest = post('/account/recovery/mobile/confirm', confirm);
