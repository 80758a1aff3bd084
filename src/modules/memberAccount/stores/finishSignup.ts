import { AuthManager } from '@/core/auth/AuthManager';
import { t } from '@/core/locale/Translations';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { Fields } from '@/core/network/Fields';
import type { Response } from '@/core/network/Response';
import { whileBusy } from '@/core/state/whileBusy';
import { enterAccount } from '../managers/enterAccount';
import type { SignupResponse } from '../models/SignupResponse';
import { Auth } from '../routes';
import { showRefusal } from './showRefusal';

/** What the one-time-password screen gets from whoever had a code sent. */
export type CodeCheck = {
  readonly verify: (code: string, otpToken: string) => Promise<boolean>;
  /** The token of a new code, if one was sent. */
  readonly resend: (otpToken: string) => Promise<string | null>;
  /** Where the code went, masked. */
  readonly sendTo: string;
};

/** Asks for the code that was sent, or says with the texts of `refusal` why there is none. */
export function askForCode(
  { success, otp_token, message, mustWait }: SignupResponse,
  check: CodeCheck,
  refusal: string,
) {
  const close = 'member.signup.button.close';
  if (success && otp_token)
    DeeplinkManager.navigation.navigate(MainStack.ConfirmOTP, { ...check, otpToken: otp_token });
  else if (mustWait) showRefusal('', t(`${refusal}.time.wait.title`, { value: message }), close);
  else showRefusal(t(`${refusal}.header`), t(`${refusal}.title`), close);
}

/** Signs a new member in whose code was right, and leads on to the name. False for a wrong code. */
export async function finishSignup(verify: () => Promise<Response | undefined>, refusal: string): Promise<boolean> {
  const { navigation } = DeeplinkManager;
  const codeScreen = navigation.getCurrentRoute()?.name;
  const { token, isIn } = await whileBusy(async () => {
    const token = new Fields((await verify())?.data).text('auth_token');
    // Whoever has left the code is not drawn into the account: it is there, and a sign-in away.
    const isLeft = navigation.getCurrentRoute()?.name !== codeScreen;
    return isLeft ? { token: '', isIn: false } : { token, isIn: Boolean(token) && (await enterAccount(token)) };
  });
  if (isIn) {
    AuthManager.keepToken();
    navigation.navigate(MainStack.UpdateAccountStack);
  } else if (token) {
    // The account is there, but its profile cannot be loaded: the completion could neither save nor be left.
    navigation.navigate(Auth.SigninScreen);
    showRefusal(t(`${refusal}.header`), t(`${refusal}.title`), 'alert.button.close');
  }
  return Boolean(token);
}
