import { AuthManager } from '@/core/auth/AuthManager';
import { t } from '@/core/locale/Translations';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { rootStore } from '@/core/rootStore';
import { Auth } from '../routes';
import type { CodeCheck } from './finishSignup';
import { showRefusal } from './showRefusal';

/** Asks for the code that was sent, or says that none was. */
export function askForRecoveryCode(otpToken: string | null, check: CodeCheck): void {
  if (otpToken) DeeplinkManager.navigation.navigate(MainStack.ConfirmOTP, { ...check, otpToken });
  else
    showRefusal(
      t('alert.forgot.email.error.header'),
      t('alert.forgot.email.error.title'),
      'member.signup.button.close',
    );
}

/** Leads from a right code to the new password. Without a token the code was wrong. */
export function chooseNewPassword(route: string, account: object, token: string | null): boolean {
  const { navigation } = DeeplinkManager;
  if (!token) return false;
  // Whoever left the code meanwhile stays where they are.
  if (navigation.getCurrentRoute()?.name !== MainStack.ConfirmOTP) return true;
  navigation.pop();
  navigation.navigate(route, { ...account, token });
  return true;
}

type Ways = {
  /** The label of the button that leads away from a refusal. */
  readonly retry: string;
  readonly beforeSignin?: () => void;
};

/** Says whether the password is changed, and leads back to where it is changed or used. */
export function finishNewPassword(isChanged: boolean, { retry, beforeSignin }: Ways): void {
  const { AlertStore } = rootStore();
  const show = (texts: string, button: string, route: string, prepare?: () => void) =>
    AlertStore.show({
      header: t(`${texts}.header`),
      title: t(`${texts}.title`),
      actions: [
        {
          text: t(button),
          onPress() {
            AlertStore.close();
            prepare?.();
            DeeplinkManager.navigation.navigate(route);
          },
        },
      ],
    });
  const settings = AuthManager.token && MainStack.InitialChangePasswordScreen;
  if (!isChanged) show('alert.new.email.password.error.expried', retry, settings || Auth.ForgotPassword);
  else if (settings) show('alert.create.new.pasword.success', 'alert.change.password.button.finish', settings);
  else
    show('alert.new.email.password.error', 'alert.new.email.password.button.signin', Auth.SigninScreen, beforeSignin);
}
