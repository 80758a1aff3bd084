/*
 * Edits the details of one person, picked by the route's type: 'diver' is the driver, and any
 * other type is treated as the contact. The people store holds a draft for each type and the flag
 * that the driver is the same as the contact. The form works on the draft, and saving submits that
 * type. Only the driver's form has the checkbox that switches the flag.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useLayoutEffect, useState } from 'react';
import { CheckBox } from '@/common/components/Base/inputs/CheckBox';
import { Title } from '@/common/components/Base/Title';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { ContactDraftForm, type ContactLabels } from '@/modules/checkout/components/form/ContactDraftForm';
import type { CarScreenProps } from '../../routes';

const labels: ContactLabels = {
  title: 'carRental.contact.title',
  firstName: {
    title: 'account.profile.placeholder.first.name',
    placeholder: 'account.profile.placeholder.first.name',
    error: 'flight.contact.detail.first.name.error.message',
  },
  familyName: {
    title: 'account.profile.placeholder.last.name',
    placeholder: 'account.profile.placeholder.last.name',
    error: 'car.last.name.error',
  },
  email: {
    title: 'member.signin.email.title.username',
    placeholder: 'member.signin.email.title.username',
    error: 'member.signin.email.error.username',
  },
  emailWarning: 'flight.contact.detail.email.warning.message',
  familyNote: 'car.rental.contact1',
  familyButton: 'flight.button.family.member',
  save: 'hotel.booking.save',
};

/** The form of the contact person or of the driver. */
export const CarContactScreen = observer(function CarContactScreen({
  navigation,
  route,
}: CarScreenProps<'CarContact'>) {
  const { CarRootStore, AccountProfileStore } = useStores();
  const { CarContactUIStore: people } = CarRootStore;
  const { type } = route.params;
  const { t } = useTranslation();
  const isDriver = type === 'diver';

  // The form is filled before its fields are drawn: the phone field hands back the number that it starts with.
  const [isOpen, setOpen] = useState(false);
  // A state change in a layout effect is rendered before the paint, so the empty first render
  // isn't seen. A new type fills its draft in the same way.
  useLayoutEffect(() => {
    people.init(type);
    setOpen(true);
  }, [people, type]);
  // The fields are compared only while the box is ticked. The effect below depends on this boolean
  // and not on the fields, so it runs when the answer flips: the first differing letter turns
  // false into true and calls untickIfChanged, while further letters that leave it true don't call
  // it again.
  const differs = people.isSameAsContact && !people.checkSameValueFieds();
  useEffect(() => {
    if (differs) people.untickIfChanged();
  }, [people, differs]);

  if (!isOpen) return null;
  return (
    <ContactDraftForm
      navigation={navigation}
      draft={people.drafts[type]}
      labels={labels}
      members={AccountProfileStore.FamilyStore.FamilyMembersAdults}
      onSave={() => people.submit(type)}
    >
      <Title type="normal" text={t(isDriver ? 'car.rental.Driver' : 'flight.contact.detail.title')} />
      {isDriver && (
        <CheckBox
          text={t('car.rental.contact2')}
          value={people.isSameAsContact}
          onPress={() => people.autoFields(!people.isSameAsContact)}
        />
      )}
    </ContactDraftForm>
  );
});
