import { Fields } from '@/core/network/Fields';
import { Response } from '@/core/network/Response';

/** The service's answer to a registration. */
export class SignupResponse {
  readonly success: boolean;
  readonly message: string | null;
  /** Names the code that was sent. */
  readonly otp_token: string | null;
  /** A code was sent too recently: `message` is the number of seconds to wait. */
  readonly mustWait: boolean;

  constructor(reply?: Response, secondsToWait?: string) {
    this.success = reply?.success ?? false;
    this.message = secondsToWait ?? reply?.message ?? null;
    this.otp_token = new Fields(reply?.data).optionalText('otp_token') ?? null;
    this.mustWait = secondsToWait !== undefined;
  }

  /** Only "Please wait for 45 seconds" in a refusal tells the member something. */
  static refused(body: unknown): SignupResponse {
    const reply = new Response(body);
    const seconds = /^Please wait for (\S+)/.exec(reply.message ?? '')?.[1];
    return seconds ? new SignupResponse(reply, seconds) : new SignupResponse();
  }
}
