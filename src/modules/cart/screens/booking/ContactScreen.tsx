/*
 * Puts the activities' person form around the contact of the cart's party. The form starts from
 * the contact saved so far, and saving hands the person to `party.saveContact`. The route carries
 * no key, since the contact belongs to the party and not to an item.
 */
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { BookingPersonForm } from '@/modules/activities/components/booking/information/BookingPersonForm';
import { cartLocalForm } from '../../locale/cartLocalForm';
import { cartLabels } from '../../models/cartLabels';
import type { CartScreenProps } from '../../routes';

/** The one contact of all the items. */
export function ContactScreen({ navigation }: CartScreenProps<'CartContactScreen'>) {
  const { party } = useStores().CartGlobalStore.bookingRoot;
  const { t } = useTranslation();
  return (
    <BookingPersonForm
      navigation={navigation}
      party={party}
      labels={cartLabels.form}
      heading={t(cartLocalForm.title.contact)}
      settings={{ saved: party.contact, keepsNationality: true }}
      onSave={({ person }) => party.saveContact(person)}
    />
  );
}
