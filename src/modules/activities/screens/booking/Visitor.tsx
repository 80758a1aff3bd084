/*
 * Shows the form for one visitor and writes the answers back to the party. The route's `position`
 * picks the same place in the item's visitors and in the saved ones, so both lists have to keep
 * the same order.
 */
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { useTranslation } from '@/core/locale/useTranslation';
import type { BookingScreenProps } from '../../bookingRoutes';
import { BookingPersonForm } from '../../components/booking/information/BookingPersonForm';
import { useOwnBooking } from '../../components/booking/useOwnBooking';
import { localeVisitors } from '../../locale/booking';
import { activitiesLabels } from '../../models/booking/BookingLabels';
import { name_match_type } from '../../models/booking/visitorLabels';
import type { PersonDraft } from '../../stores/booking/PersonDraft';

/** One visitor of the booking. */
export function Visitor({ navigation, route }: BookingScreenProps<'ActivitiesVisitorDetail'>) {
  const party = useOwnBooking();
  const { t } = useTranslation();
  // Only the first item of the party is edited here.
  const [item] = party.items;
  const { position, extraDatas: extraDetailist } = route.params;
  const visitor = item?.visitors[position];
  // Covers a party without items and a position past the last visitor.
  if (!item || !visitor) return null;
  const { contact } = party;
  const saved = party.visitorsOf(item)[position];
  // Anything but 'child' becomes 'adult', and only an adult is offered the contact's details.
  const type = name_match_type(visitor.row.paxType) === 'child' ? 'child' : 'adult';
  const canDuplicatePerson = !!ConfigurationManager.getNumber('activities.visitors.allow.duplicate');
  // With the setting at 0, a saved visitor who already matches the contact is not offered the
  // contact again; with 1, the offer stays.
  const filledWithContact = (draft: PersonDraft) => !canDuplicatePerson && !!saved && draft.isSameAsContact;
  return (
    <BookingPersonForm
      navigation={navigation}
      party={party}
      labels={activitiesLabels.form}
      heading={t(localeVisitors.title.main)}
      settings={{ type, saved, contact, nationable: visitor.nationable, extraDetailist, extradata: saved?.answers }}
      offersContact={(draft) => !!contact && type === 'adult' && !filledWithContact(draft)}
      onSave={({ person, extradata }) => party.saveVisitor(item, position, { ...person, answers: extradata })}
    />
  );
}
