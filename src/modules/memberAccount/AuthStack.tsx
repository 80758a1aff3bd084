/*
 * Declares the navigation stack for members who are not signed in yet, opening on the sign-in
 * screen. Every screen is registered under a name from `Auth` and handed over through a
 * `getComponent` function. The header titles go through `titled`, as a translation key or as plain
 * words; the sign-in and `ForgotPassword` screens get no options here.
 */
import { titled } from '@/common/components/Base/titled';
import { createStack } from '@/common/functions/createStack';
import { useTranslation } from '@/core/locale/useTranslation';
import { Auth, type AuthParams } from './routes';
import { ForgotByEmailScreen } from './screens/ForgotPassword/ForgotByEmailScreen';
import { ForgotByMobileScreen } from './screens/ForgotPassword/ForgotByMobileScreen';
import { ForgotPasswordScreen } from './screens/ForgotPassword/ForgotPasswordScreen';
import { SigninScreen } from './screens/Signin/SigninScreen';
import { SignupEmailScreen } from './screens/Signup/SignupEmailScreen';
import { SignupMobileScreen } from './screens/Signup/SignupMobileScreen';
import { SignupScreen } from './screens/Signup/SignupScreen';
import { VerifyEmailScreen } from './screens/Signup/VerifyEmailScreen';

/**
 * Typed by `AuthParams`, so the screen names below are checked against it. It is made once,
 * outside the component: a stack made during render would be a new one each time and would remount
 * its screens.
 */
const Stack = createStack<AuthParams>();

/** Signing in and up, and the way back to an account whose password is forgotten. */
export function AuthStack() {
  // The result is not needed, because the titles below are passed on as strings and not translated
  // in this component.
  useTranslation();
  return (
    <Stack.Navigator initialRouteName={Auth.SigninScreen}>
      <Stack.Screen name={Auth.SigninScreen} getComponent={() => SigninScreen} />
      <Stack.Screen
        name={Auth.SignupMobile}
        getComponent={() => SignupMobileScreen}
        options={titled('Create account')}
      />
      <Stack.Screen name={Auth.SignupEmail} getComponent={() => SignupEmailScreen} options={titled('Create account')} />
      <Stack.Screen
        name={Auth.ForgotMobile}
        getComponent={() => ForgotByMobileScreen}
        options={titled('navbar.auth.forgot.mobile')}
      />
      <Stack.Screen
        name={Auth.ForgotEmail}
        getComponent={() => ForgotByEmailScreen}
        options={titled('navbar.auth.forgot.email')}
      />
      <Stack.Screen
        name={Auth.VerifyEmail}
        getComponent={() => VerifyEmailScreen}
        options={titled('navbar.auth.verify.email')}
      />
      <Stack.Screen name={Auth.Signup} getComponent={() => SignupScreen} options={titled('navbar.auth.signup')} />
      <Stack.Screen name={Auth.ForgotPassword} getComponent={() => ForgotPasswordScreen} />
    </Stack.Navigator>
  );
}
