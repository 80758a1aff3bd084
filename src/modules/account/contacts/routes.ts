/**
 * Route names of the two contact stacks; `as const` keeps them as literal types instead of plain
 * strings.
 */
export const Mobile = {
  MobileAccountScreen: 'MobileAccountScreen',
  AddMobileScreen: 'AddMobileScreen',
  EditMobileScreen: 'EditMobileScreen',
} as const;

export const EmailStackEnum = {
  EmailAccountScreen: 'EmailAccountScreen',
  AddEmailScreen: 'AddEmailScreen',
  EditEmailScreen: 'EditEmailScreen',
} as const;
