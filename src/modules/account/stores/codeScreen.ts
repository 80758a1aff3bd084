import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import type { CodeCheck } from '@/modules/memberAccount/stores/finishSignup';

/** The screen that takes a one-time code. It never leaves by itself. */
export const codeScreen = {
  open(otpToken: string, check: CodeCheck): void {
    DeeplinkManager.navigation.navigate(MainStack.ConfirmOTP, { ...check, otpToken });
  },

  /** Returns to the first screen of the stack below. Whoever left the code meanwhile stays where they are. */
  returnTo(stack: string): void {
    const { navigation } = DeeplinkManager;
    if (navigation.getCurrentRoute()?.name === MainStack.ConfirmOTP) navigation.navigate(stack, { screen: stack });
  },
};
