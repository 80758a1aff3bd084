/*
 * Lets the user enter the booking's contact and writes the result back to the party. The form
 * starts from the contact and the answers saved so far; the person is saved for the whole party,
 * the answers for its first item.
 */
import { useTranslation } from '@/core/locale/useTranslation';
import type { BookingScreenProps } from '../../bookingRoutes';
import { BookingPersonForm } from '../../components/booking/information/BookingPersonForm';
import { useOwnBooking } from '../../components/booking/useOwnBooking';
import { localeContact } from '../../locale/booking';
import { activitiesLabels } from '../../models/booking/BookingLabels';
import { shownQuestions } from '../../models/booking/questions';

/** The booking's contact, who also answers the organiser's questions. */
export function Contract({ navigation }: BookingScreenProps<'ActivitiesContractDetail'>) {
  const party = useOwnBooking();
  const { t } = useTranslation();
  // Questions and answers both hang on an item, so a party without one renders nothing. The hooks
  // stay above this exit to run in the same order on each render.
  const [item] = party.items;
  if (!item) return null;
  return (
    <BookingPersonForm
      navigation={navigation}
      party={party}
      labels={activitiesLabels.form}
      heading={t(localeContact.title.main)}
      settings={{
        saved: party.contact,
        extraDetailist: shownQuestions(item.questions),
        extradata: party.answersOf(item),
      }}
      onSave={({ person, extradata }) => {
        party.saveContact(person);
        party.saveAnswers(item, extradata);
      }}
    />
  );
}
