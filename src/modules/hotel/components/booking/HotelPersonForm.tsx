/*
 * Joins a contact store to the checkout's draft form. The store is filled when the form appears
 * and emptied when it goes, while the form works on it as `draft` and writes it back through
 * `setContactUser` on save.
 */
import { observer } from 'mobx-react-lite';
import { type ComponentProps, useEffect } from 'react';
import { useStores } from '@/common/functions/hook/useStores';
import { ContactDraftForm, type ContactLabels } from '@/modules/checkout/components/form/ContactDraftForm';
import type { BaseContact } from '../../stores/booking/BaseContact';

type Props = Pick<ComponentProps<typeof ContactDraftForm>, 'navigation' | 'children'> & {
  store: BaseContact;
};

/**
 * Stands outside the component, so the form receives the same object at every render.
 */
const LABELS: ContactLabels = {
  title: 'hotel.personal.passport.title.name',
  firstName: {
    title: 'hotel.contact.detail.title.first.name',
    placeholder: 'hotel.contact.detail.placeholder.first.name',
    error: 'hotel.contact.detail.first.name.error.message',
  },
  familyName: {
    title: 'hotel.contact.detail.title.last.name',
    placeholder: 'hotel.contact.detail.placeholder.last.name',
    error: 'hotel.contact.detail.last.name.error.message',
  },
  email: {
    title: 'hotel.email.titel.username',
    placeholder: 'hotel.email.placeolder.username',
    error: 'hotel.email.error.username',
  },
  emailWarning: 'hotel.contact.detail.email.warning.message',
  familyNote: 'hotel.contract.auto.field.message',
  familyButton: 'hotel.button.family.member',
  addToFamily: 'hotel.add.to.family.member',
  save: 'hotel.booking.save',
};

/** The form of the contact and of the guest. Leaving it without Save discards what was changed. */
export const HotelPersonForm = observer(function HotelPersonForm({ store, ...form }: Props) {
  const { FamilyStore } = useStores().AccountProfileStore;
  // React runs the cleanup before the next effect. When another `store` is passed in, the old one
  // is therefore cleared first and the new one filled afterwards, each through its own closure.
  useEffect(() => {
    store.init();
    return () => store.clearFields();
  }, [store]);
  // `form` is spread first, so the props written after it win over any of the same name.
  return (
    <ContactDraftForm
      {...form}
      canClearTitle
      draft={store}
      labels={LABELS}
      members={FamilyStore.FamilyMembers}
      onSave={() => store.setContactUser()}
    />
  );
});
