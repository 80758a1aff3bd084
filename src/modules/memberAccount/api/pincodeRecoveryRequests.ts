/*
 * Request classes for recovering a pincode; the code travels as `otp_pin`, not as `pin`.
 */
import { post } from '@/core/network/memberRequest';

export const RequestResetPincodeAPIRequest = post('/account/recovery/pincode/request');
export const VerifyPincodeResetAPIRequest = post(
  '/account/recovery/pincode/verify',
  (otp_token: string, otp_pin: string) => ({ otp_token, otp_pin }),
);
