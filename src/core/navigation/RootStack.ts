/** The outermost routes: the app itself, and the gates before it. Two of them share their names with routes inside. */
export const RootStack = {
  HomeNav: 'HomeNav',
  ConsentMain: 'ConsentMain',
  ConfirmPincode: 'ConfirmPincode',
  ConfirmOTP: 'ConfirmOTP',
} as const;
