import { TextFormatUtil } from '@/core/locale/TextFormatUtil';
import { accepts, load } from '@/core/network/memberCalls';
import { RequestResetPincodeAPIRequest, VerifyPincodeResetAPIRequest } from '../api/pincodeRecoveryRequests';
import { ResetPincodeResponse } from '../models/ResetPincodeResponse';

/** `data`: where the code went, masked. */
type SentCode = { readonly success: boolean; readonly data?: string; readonly otpToken?: string };

const masks: Readonly<Record<string, (to: string) => string>> = {
  EMAIL: (address) => TextFormatUtil.FormatSensorEmail(address),
  MOBILE: (number) => TextFormatUtil.FormatSensorPhone(TextFormatUtil.phoneFormatNational(number).replaceAll(' ', '-')),
};

const sendCode = async () => new ResetPincodeResponse(await load(new RequestResetPincodeAPIRequest()));

/** Turns a forgotten pincode off for the member who is signed in. A refusal and a failed call look alike. */
export const PincodeManager = {
  async forgotPincode(): Promise<SentCode> {
    const { to, verifyType, otpToken } = await sendCode();
    const mask = masks[verifyType];
    return mask ? { success: true, data: mask(to), otpToken } : { success: false };
  },
  verifyOTP(otpToken: string, otp: string): Promise<boolean> {
    return accepts(new VerifyPincodeResetAPIRequest(otpToken, otp));
  },
  async resendVerify(): Promise<string | null> {
    return (await sendCode()).otpToken || null;
  },
};
