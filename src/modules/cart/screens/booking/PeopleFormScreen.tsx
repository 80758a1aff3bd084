/*
 * Finds the visitor by the item's key and their place in it, and edits them in the activities'
 * person form. The same `index` reads the saved person and stores the new one, so it must follow
 * the order of the item's `visitors`.
 */
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { BookingPersonForm } from '@/modules/activities/components/booking/information/BookingPersonForm';
import type { PassengerTypeEnum } from '@/modules/checkout/models/PassengerTypeEnum';
import { cartLocalForm } from '../../locale/cartLocalForm';
import { cartLabels } from '../../models/cartLabels';
import type { CartScreenProps } from '../../routes';

/**
 * Looks for the word anywhere and in any case: "CHILDREN" gives `child`, while "YOUTH" and
 * "SENIOR_CITIZEN" fall through to `adult`.
 */
function kindOf(paxType: string): PassengerTypeEnum {
  if (/child/i.test(paxType)) return 'child';
  return /infant/i.test(paxType) ? 'infant' : 'adult';
}

/** One visitor of one item. */
export function PeopleFormScreen({ navigation, route }: CartScreenProps<'CartPeopleFormScreen'>) {
  const { bookingRoot } = useStores().CartGlobalStore;
  const { t } = useTranslation();
  const { key, index } = route.params;
  const item = bookingRoot.itemOf(key);
  const visitor = item?.visitors[index];
  // A key without an item, or an index past its visitors, shows nothing.
  if (!item || !visitor) return null;
  const { party } = bookingRoot;
  const { contact } = party;
  return (
    <BookingPersonForm
      navigation={navigation}
      party={party}
      labels={cartLabels.form}
      heading={t(cartLocalForm.title.visitor)}
      settings={{
        type: kindOf(visitor.row.paxType),
        saved: party.visitorsOf(item)[index],
        contact,
        nationable: visitor.nationable,
        keepsNationality: true,
        secondPressEmpties: true,
      }}
      offersContact={() => !!contact}
      onSave={({ person }) => party.saveVisitor(item, index, person)}
    />
  );
}
