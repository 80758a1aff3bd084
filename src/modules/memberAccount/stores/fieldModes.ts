import { type InputTextMode, InputTextModeEnum } from '@/common/components/Base/inputs/InputTextModeEnum';
import { RegularExpression } from '@/core/validation/RegularExpression';

const { HINT, PASS, ERROR } = InputTextModeEnum;

/** A field of a new account: it shows both that it is right and that it is wrong. */
export const judge = (text: string, isRight: boolean): InputTextMode => (text ? (isRight ? PASS : ERROR) : HINT);
export const judgeNewPassword = (password: string): InputTextMode =>
  judge(password, RegularExpression.ValidatePasswordWithSpecialChar(password));
export const judgeRepeatedPassword = (password: string, repeated: string): InputTextMode =>
  judge(repeated, repeated === password);

/** A new password that follows the rules and was repeated right. */
export const isNewPassword = (password: string, repeated: string): boolean =>
  judgeNewPassword(password) === PASS && repeated === password;

/** A password that signs in may be older than the rules for new ones: only its length counts. */
export const isPassword = (password: string): boolean => password.length >= 8;
export const judgePassword = (password: string): InputTextMode => (password && !isPassword(password) ? ERROR : HINT);
