import { passwordRule } from './passwordRule';
import { RegularExpression } from './RegularExpression';

const hints: Record<string, string> = {
  min: 'min',
  max: 'max',
  letters: 'letters',
  lowercase: 'lowercase.uppercase',
  uppercase: 'lowercase.uppercase',
  digits: 'digits',
  spaces: 'spaces',
};

const matches =
  (pattern: RegExp) =>
  (text = ''): boolean =>
    pattern.test(text);

/** Checks of single fields, and what a password field says of the password in it. */
export class Validator {
  static readonly default = new Validator();
  readonly passwordSchema = passwordRule;
  readonly validate = RegularExpression.validate;

  readonly isPincode = matches(/^\d{6}$/);
  readonly isCurrencyCode = matches(/^[a-z]{3}$/i);
  readonly isAlpha = matches(/^[a-z]+$/i);
  readonly isAlphanumeric = matches(/^[a-z\d]+$/i);
  readonly isNumeric = matches(/^[+-]?\d*\.?\d+$/);
  readonly isPassportNumber = matches(/^[a-z\d]{6,12}$/i);
  readonly isUUID = matches(/^[\da-f]{8}-[\da-f]{4}-[1-8][\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/i);
  readonly isEmail = (text = '') => RegularExpression.ValidateEmailFormat(text, false);
  readonly isAlphaAndSpace = (text = '') => this.isAlpha(text.replace(/\s/g, ''));

  isPassword(password: string) {
    return passwordRule.check(password);
  }

  /** The signs of a password alone, without the other rules. */
  ValidatePassword(password = '', emptyOk = true): boolean {
    return this.validate(passwordRule.pattern, password, emptyOk);
  }

  /** The key of the hint under a password field; none for a good password. */
  keyRenderPassword(password: string): string {
    const { isPass, validation } = this.isPassword(password);
    return isPass ? '' : `note.password.text.${hints[validation] ?? 'validate'}`;
  }

  /** Whether a password follows the rule "digits", say; "lowercase.uppercase" stands for two. */
  validatePasswordType(password: string, rule: string): boolean {
    const isBroken = passwordRule
      .broken(password)
      .some(({ validation }) => rule === validation || rule === hints[validation]);
    return Boolean(password.trim()) && !isBroken;
  }
}
