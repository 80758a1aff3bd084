import { Fields } from '@/core/network/Fields';

/** A code that was sent to a member who forgot the pincode. */
export class ResetPincodeResponse {
  /** The address or the number that it went to. */
  readonly to: string;
  /** "EMAIL" or "MOBILE". */
  readonly verifyType: string;
  readonly otpToken: string;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.to = fields.text('to');
    this.verifyType = fields.text('verify_type');
    this.otpToken = fields.text('otp_token');
  }
}
