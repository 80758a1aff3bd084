/*
 * Lets the user answer an item's questions in a draft of their own. The item is found by the key
 * in the route, its saved answers fill the draft, and saving writes the draft back to the party.
 */
import { useState } from 'react';
import { useStores } from '@/common/functions/hook/useStores';
import { capitalized } from '@/core/locale/capitalized';
import { QuestionFields } from '@/modules/activities/components/booking/information/QuestionFields';
import { shownQuestions, validateAllExtra } from '@/modules/activities/models/booking/questions';
import { TravellerForm } from '@/modules/checkout/components/form/TravellerForm';
import { cartLabels } from '../../models/cartLabels';
import type { CartScreenProps } from '../../routes';

/** The organiser's questions about one item. All need an answer; leaving without saving changes nothing. */
export function ExtrasFormScreen({ navigation, route }: CartScreenProps<'CartExtrasFormScreen'>) {
  const { bookingRoot } = useStores().CartGlobalStore;
  const { party } = bookingRoot;
  const item = bookingRoot.itemOf(route.params.key);
  // The function runs at the first render only, so later renders do not overwrite what has been
  // typed.
  const [answers, setAnswers] = useState(() => (item ? party.answersOf(item) : {}));
  // The key may lead to no item. The check has to follow `useState`, as hooks must not be skipped.
  if (!item) return null;
  const questions = shownQuestions(item.questions);
  return (
    <TravellerForm
      navigation={navigation}
      isComplete={validateAllExtra(questions, answers, true)}
      onSave={() => party.saveAnswers(item, answers)}
    >
      <QuestionFields
        questions={questions.map((question) => ({ ...question, text: capitalized(question.text) }))}
        answers={answers}
        allRequired
        errorLabel={cartLabels.form.answerError}
        onChange={(code, text) => setAnswers((others) => ({ ...others, [code]: text }))}
      />
    </TravellerForm>
  );
}
