import { type InputTextMode, InputTextModeEnum } from '@/common/components/Base/inputs/InputTextModeEnum';
import { t } from '@/core/locale/Translations';
import { RegularExpression } from '@/core/validation/RegularExpression';

const { NORMAL, PASS, WARNING, ERROR } = InputTextModeEnum;

/** What a screen needs to know to draw a field of a traveller form. Texts are ready to read. */
export interface FormField {
  readonly visible: boolean;
  readonly required: boolean;
  readonly value: string;
  readonly validateExpression: RegExp;
  readonly title: string;
  readonly placeholder: string;
  readonly errorMessage: string;
  /** Given only while the value is doubtful. */
  readonly warningMessage?: string;
  readonly maxLength?: number;
  readonly disabled?: boolean;
  /** May be left empty, but not wrong. */
  readonly strict?: boolean;
}
export type DateFormField = FormField & {
  readonly minDate: string;
  readonly maxDate: string;
  readonly isBirthDate?: boolean;
};

/** The labels of a field, or what they begin with where they end in ".title", ".placeholder" and ".error.message". */
export type FieldLabels = string | { readonly title: string; readonly placeholder?: string; readonly error: string };

/** Blanks around a name are dropped, so blanks alone are no name. */
export const NAME = /^ *[a-zA-Z][a-zA-Z ]*$/;

export function formField(
  labels: FieldLabels,
  value: string,
  validateExpression: RegExp,
  rest: Partial<FormField> = {},
): FormField {
  const { title, placeholder, error } =
    typeof labels === 'string'
      ? { title: `${labels}.title`, placeholder: `${labels}.placeholder`, error: `${labels}.error.message` }
      : labels;
  const texts = { title: t(title), placeholder: t(placeholder ?? title), errorMessage: t(error) };
  return { visible: true, required: true, value, validateExpression, ...texts, ...rest };
}

/** An empty field is not wrong. */
export const isRight = ({ validateExpression, value }: FormField): boolean =>
  RegularExpression.validate(validateExpression, value, true);

/** Whether the form can be sent, as far as this field goes. */
export const isReady = ({ visible, required, strict, validateExpression, value }: FormField): boolean =>
  !visible || (!required && !strict) || RegularExpression.validate(validateExpression, value, !required);

/** What is missing is not wrong yet. */
export function fieldMode(field: FormField, isValid = isRight(field)): InputTextMode {
  if (!isValid) return ERROR;
  if (field.warningMessage) return WARNING;
  return field.value ? PASS : NORMAL;
}
