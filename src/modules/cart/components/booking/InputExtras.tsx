/*
 * Shows one input for the extra questions of a cart item and leaves the answering to whatever
 * onPress opens. Being an observer, it redraws when the observable answers that it reads through
 * the party change.
 */
import { observer } from 'mobx-react-lite';
import { ImageManager } from '@/common/assets/ImageManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { ActivitiesInput } from '@/modules/activities/components/booking/information/ActivitiesInput';
import type { BookedItem } from '@/modules/activities/models/booking/BookedItem';
import { shownQuestions } from '@/modules/activities/models/booking/questions';
import type { BookingParty } from '@/modules/activities/stores/booking/BookingParty';
import { Section } from '@/modules/checkout/components/Section';
import { cartLocalForm } from '../../locale/cartLocalForm';

type Props = { party: BookingParty; item: BookedItem; onPress: () => void };

/** Opens an item's questions, if it has any, and says whether they are answered. */
export const InputExtras = observer(function InputExtras({ party, item, onPress }: Props) {
  // The hook stays above the early return, because React needs the same hooks in each render.
  const { t } = useTranslation();
  const { title, placeholder } = cartLocalForm;
  // Counts the questions that are shown, not all that the item has: an item with none to show gets
  // no section at all.
  if (shownQuestions(item.questions).length === 0) return null;
  return (
    <Section title={t(title.askingInfo)} required>
      <ActivitiesInput
        value={party.isAnswered(item) ? t(title.extrasFilled) : ''}
        placeholder={t(placeholder.extrasForm)}
        icon={ImageManager.v2.icon16.Check_Fill_16px}
        onPress={onPress}
      />
    </Section>
  );
});
