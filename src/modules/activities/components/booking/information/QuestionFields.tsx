/*
 * Maps each question to a text field whose value comes from `answers` and whose edits go back to
 * the caller under the question's code. It keeps no state, so an edit shows only once the caller
 * passes new answers.
 */
import { capitalized } from '@/core/locale/capitalized';
import { useTranslation } from '@/core/locale/useTranslation';
import { RegularExpression } from '@/core/validation/RegularExpression';
import { LatinField } from '@/modules/checkout/components/form/LatinField';
import type { ExtraData } from '../../../models/ActivityPackage';
import { ANSWER, type Answers } from '../../../models/booking/questions';

type Props = {
  questions: readonly ExtraData[];
  /**
   * Keyed by question code. Codes must differ within one list, as they also serve as the React
   * keys.
   */
  answers: Answers;
  /** The optional ones need an answer too. */
  allRequired?: boolean;
  errorLabel: string;
  onChange: (code: string, text: string) => void;
};

/** The organiser's questions, as fields of a traveller form. */
export function QuestionFields({ questions, answers, allRequired, errorLabel, onChange }: Props) {
  const { t } = useTranslation();
  return questions.map(({ code, text, required }) => {
    const isRequired = required || !!allRequired;
    // The title is made from the code: `pick_up-point` becomes `pick up point` before it is
    // capitalized. The question's own text is the placeholder, and a missing answer shows as an
    // empty field.
    const field = {
      visible: true,
      required: isRequired,
      value: answers[code] ?? '',
      validateExpression: isRequired ? ANSWER : RegularExpression.regEx.any,
      title: capitalized(code.replace(/[-_]/g, ' ')),
      placeholder: text,
      errorMessage: t(errorLabel),
    };
    return (
      <LatinField
        key={code}
        field={field}
        keyboardType="default"
        useUpperCase={false}
        onChangeText={(answer) => onChange(code, answer)}
      />
    );
  });
}
