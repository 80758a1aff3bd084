import type { NativeStackScreenProps } from '@react-navigation/native-stack';

/** The routes of the sign-in stack. Links and other features name them. */
export const Auth = {
  SigninScreen: 'SigninScreen',
  ForgotEmail: 'ForgotEmail',
  ForgotMobile: 'ForgotMobile',
  SignupMobile: 'SignupMobile',
  SignupEmail: 'SignupEmail',
  VerifyEmail: 'VerifyEmail',
  Signup: 'Signup',
  ForgotPassword: 'ForgotPassword',
} as const;

export type AuthParams = {
  SigninScreen:
    | {
        /** Runs once the sign-in is complete, in place of going home. */
        callback?: () => unknown;
        /** Runs for the back button, in place of closing the screen. */
        cancel?: () => void;
      }
    | undefined;
  ForgotEmail: { email?: string } | undefined;
  ForgotMobile: undefined;
  SignupMobile: undefined;
  SignupEmail: undefined;
  VerifyEmail:
    | {
        email?: string;
        /** Sends the mail again; a result that holds something tells that it was sent. */
        resend?: (email?: string) => Promise<unknown>;
        /** Seconds to wait between two mails. */
        resendCooldown?: number;
      }
    | undefined;
  Signup: undefined;
  ForgotPassword: undefined;
};

export type AuthScreenProps<Route extends keyof AuthParams> = NativeStackScreenProps<AuthParams, Route>;

/** The routes that complete a new account. */
export const UpdateAccountStackEnum = {
  UpdateAccount: 'UpdateAccount',
  EnableSecurity: 'EnableSecurity',
} as const;
