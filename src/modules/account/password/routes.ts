/**
 * Names the routes that the password stack and its screens share.
 */
export const ChangePassword = {
  InitialChangePasswordScreen: 'InitialChangePasswordScreen',
  CreatePasswordScreen: 'CreatePasswordScreen',
} as const;
