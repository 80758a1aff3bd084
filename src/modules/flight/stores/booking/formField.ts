import { type InputTextMode, InputTextModeEnum } from '@/common/components/Base/inputs/InputTextModeEnum';
import { t } from '@/core/locale/Translations';
import { RegularExpression } from '@/core/validation/RegularExpression';

const { NORMAL, PASS, ERROR } = InputTextModeEnum;

/** What a screen needs to know to draw a field of a traveller form. Texts are ready to read. */
export interface FormField {
  readonly visible: boolean;
  readonly required: boolean;
  readonly value: string;
  readonly validateExpression: RegExp;
  readonly title: string;
  readonly placeholder: string;
  readonly errorMessage: string;
}

/** `key` is what the labels of the field begin with. */
export const formField = (
  key: string,
  value: string,
  validateExpression: RegExp,
  rest: Partial<FormField> = {},
): FormField => ({
  visible: true,
  required: true,
  value,
  validateExpression,
  title: t(`${key}.title`),
  placeholder: t(`${key}.placeholder`),
  errorMessage: t(`${key}.error.message`),
  ...rest,
});

/** An empty field is not wrong. */
export const isRight = ({ validateExpression, value }: FormField): boolean =>
  RegularExpression.validate(validateExpression, value, true);

/** Whether the form can be sent, as far as this field goes. */
export const isReady = ({ visible, required, validateExpression, value }: FormField): boolean =>
  !visible || !required || RegularExpression.validate(validateExpression, value, false);

/** What is missing counts as wrong only once the traveller has tried to save. */
export function fieldMode(field: FormField, isValid: boolean, isTried: boolean): InputTextMode {
  if (!isValid || (isTried && !isReady(field))) return ERROR;
  return field.value ? PASS : NORMAL;
}
