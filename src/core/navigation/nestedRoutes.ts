import { MainStack } from './MainStack';

/** Routes that callers name alone although they live in a feature's stack, which may not be open. */
export const nestedRoutes: Readonly<Record<string, string>> = {
  SigninScreen: MainStack.AuthStack,
  ForgotPassword: MainStack.AuthStack,
  ForgotEmail: MainStack.AuthStack,
  ForgotMobile: MainStack.AuthStack,
  SignupMobile: MainStack.AuthStack,
  SignupEmail: MainStack.AuthStack,
  VerifyEmail: MainStack.AuthStack,
  Signup: MainStack.AuthStack,
  SecurityPincodeScreen: MainStack.SecurityStack,
  CarList: MainStack.CarStack,
  CarBooking: MainStack.CarStack,
  ActivitiesList: MainStack.ActivitiesStack,
  ActivitiesDetail: MainStack.ActivitiesStack,
};
