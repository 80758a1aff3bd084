export interface Issue {
  readonly id: number;
  readonly title: string;
  /** The article; its paragraphs have a blank line between them. */
  readonly detail?: { readonly id: number; readonly title: string; readonly detail: string };
}
export interface Topic {
  readonly id: number;
  readonly title: string;
  readonly issues: readonly Issue[];
}

/** The articles by the title of their issue. */
const articles: Readonly<Record<string, Issue['detail']>> = {
  'Sign in account': {
    id: 1,
    title: "I can't sign in to my account",
    detail: [
      'Check that you use the e-mail address or mobile number of your account, and that it has been verified. Passwords tell capital letters from small ones.',
      'If you opened your account with Google, Facebook, Apple or LINE, it may have no password yet. Sign in the same way again, then create one in the Account tab.',
      'If you have forgotten your password, choose "Forgot password?" on the sign-in screen. We send you a six-digit code with which you can set a new one.',
      'No code? Look in your spam folder, wait until the countdown has ended and ask for another. Only the newest code works.',
    ].join('\n\n'),
  },
};

/** A topic that names no issues has one, with its own title. */
const titles: readonly (readonly [topic: string, ...issues: string[]])[] = [
  [
    'Account',
    'Sign in account',
    'Create account',
    'Sign in with social media',
    'Sign in with phone number',
    'Forget password',
    'Change Password',
    'Profile',
    'Family member',
    'Email',
    'Notification Settings',
    'Security',
  ],
  ['Booking', 'Wrong booking no.', 'Problem with booking no.'],
  ['Buying', 'Cannot buy', 'Cannot buy'],
  ['Refund'],
  ['Kudora'],
  ['Coupon'],
  ['Payment'],
  ['Country'],
  ['Language'],
  ['Currency'],
  ['Distance unit'],
  ['Term & Policy'],
  ['Help center'],
  ['Report a problem'],
];

/** The help centre's contents, in English whatever the language of the app. */
export const topic: readonly Topic[] = titles.map(([title, ...issues], place) => ({
  id: place + 1,
  title,
  issues: (issues.length ? issues : [title]).map((issue, n) => ({ id: n + 1, title: issue, detail: articles[issue] })),
}));
