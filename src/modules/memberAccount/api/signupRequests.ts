/*
 * Builds the request classes for registering by email or by mobile, each in three steps: sign up,
 * resend the code, verify it. Both ways share the bodies for resending and verifying.
 */
import { DeviceManager } from '@/core/device/DeviceManager';
import { post } from '@/core/network/memberRequest';

const resend = (otp_token: string) => ({ otp_token });
/**
 * The passwords are sent again along with the code, so the caller must keep them after the sign-up
 * step. The device's id goes out only here.
 */
const verify = (otp_token: string, pin: string, password: string, re_password: string) => ({
  otp_token,
  pin,
  password,
  re_password,
  device_id: DeviceManager.getDeviceId(),
});

export const SignupEmailAPIRequest = post(
  '/register/personal/email/v2',
  (email: string, password: string, re_password: string) => ({ email, password, re_password }),
);
export const ResendEmailVerifyAPIRequest = post('/register/personal/email/resend/v2', resend);
export const SignupEmailVerifyAPIRequest = post('/register/personal/email/verify/v2', verify);

export const SignupMobileAPIReuest = post(
  '/register/personal/mobile',
  (country_code: string, number: string, password: string, re_password: string) => ({
    phone: { country_code, number },
    password,
    re_password,
  }),
);
export const ResendMobileVerifyAPIReuest = post('/register/personal/mobile/resend', resend);
export const SignupMobileVerifyAPIRequest = post('/register/personal/mobile/verify', verify);
