/** The bodies that all calls about a one-time code share. */
export const resendBody = (otp_token: string) => ({ otp_token });
export const verifyBody = (otp_token: string, pin: string) => ({ otp_token, pin });
