type BrokenRule = { validation: string; message: string };

const RULES: readonly (BrokenRule & { holds: (password: string) => boolean })[] = [
  { validation: 'min', message: 'at least 8 characters', holds: (password) => password.length >= 8 },
  { validation: 'max', message: 'at most 100 characters', holds: (password) => password.length <= 100 },
  { validation: 'letters', message: 'at least one letter', holds: (password) => /[A-Za-z]/.test(password) },
  { validation: 'lowercase', message: 'at least one lower-case letter', holds: (password) => /[a-z]/.test(password) },
  { validation: 'uppercase', message: 'at least one upper-case letter', holds: (password) => /[A-Z]/.test(password) },
  { validation: 'digits', message: 'at least one digit', holds: (password) => /\d/.test(password) },
  { validation: 'spaces', message: 'no blanks', holds: (password) => !/\s/.test(password) },
];

/** What a password of a member must be. */
export const passwordRule = {
  /** No white space, and at the end at least 8 letters, digits or signs of this set. */
  pattern: /^\S*[A-Za-z0-9@!#$%^&*()_+\-=[\]{};':"\\|,.<>/?]{8,100}$/,

  /** The rules that a password breaks, the most telling first. */
  broken: (password: string): readonly BrokenRule[] => RULES.filter(({ holds }) => !holds(password)),

  check(password: string): BrokenRule & { isPass: boolean } {
    const [{ validation, message } = { validation: '', message: '' }] = passwordRule.broken(password);
    return { isPass: !validation && passwordRule.pattern.test(password), message, validation };
  },
};
