import { useState } from 'react';
import { useStores } from '@/common/functions/hook/useStores';
import { capitalized } from '@/core/locale/capitalized';
import { QuestionFields } from '@/modules/activities/booking/components/information/QuestionFields';
import { areAnswered } from '@/modules/activities/booking/models/questions';
import { TravellerForm } from '@/modules/checkout/components/form/TravellerForm';
import { cartLabels } from '../../models/cartLabels';
import type { CartScreenProps } from '../../routes';

/** The organiser's questions about one item. All need an answer; leaving without saving changes nothing. */
export function ExtrasFormScreen({ navigation, route }: CartScreenProps<'CartExtrasFormScreen'>) {
  const { bookingRoot } = useStores().CartGlobalStore;
  const { party } = bookingRoot;
  const item = bookingRoot.itemOf(route.params.key);
  const [answers, setAnswers] = useState(() => (item ? party.answersOf(item) : {}));
  if (!item) return null;
  return (
    <TravellerForm
      navigation={navigation}
      isComplete={areAnswered(item.questions, answers, true)}
      onSave={() => party.saveAnswers(item, answers)}
    >
      <QuestionFields
        questions={item.questions.map((question) => ({ ...question, text: capitalized(question.text) }))}
        answers={answers}
        allRequired
        errorLabel={cartLabels.form.answerError}
        onChange={(code, text) => setAnswers((others) => ({ ...others, [code]: text }))}
      />
    </TravellerForm>
  );
}
