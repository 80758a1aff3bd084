/*
 * Connects a contact's or a traveller's form store to the shared `PersonForm`. The store supplies
 * the titles, the selected one and the family switch, and its own methods take the changes, so
 * nothing is kept here. As an observer the component renders again when the observable values it
 * reads change.
 */
import { observer } from 'mobx-react-lite';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { PersonForm } from '@/modules/checkout/components/form/PersonForm';
import { TitleChoice } from '@/modules/checkout/components/form/TitleChoice';
import type { TravellerFormProps } from '@/modules/checkout/components/form/TravellerForm';
import type { ContractInfo } from '../../stores/booking/ContractInfo';
import type { TravelerDetail } from '../../stores/booking/TravelerDetail';

/**
 * With a union only what both stores have in common can be used here; fields of one kind come in
 * as `children`.
 */
type Props = Pick<TravellerFormProps, 'navigation' | 'isComplete' | 'onSave' | 'children'> & {
  form: ContractInfo | TravelerDetail;
  heading: string;
};

/** What the forms of contact and traveller share: the profile's people, and a title before all else. */
export const TourPersonForm = observer(function TourPersonForm({ form, heading, children, ...frame }: Props) {
  // The people to pick from belong to the profile, while the pick itself goes to `form`. Its
  // methods are passed on without a call and must work detached from the store.
  const { FamilyStore } = useStores().AccountProfileStore;
  const { t } = useTranslation();
  return (
    <PersonForm
      {...frame}
      isReady={!form.isLoading}
      family={{ members: FamilyStore.FamilyMembers, onSelect: form.onSelectFamilyMember }}
      addToFamily={{ value: form.addToFamily, onChange: form.toggleAddToFamily }}
    >
      <TitleChoice
        heading={heading}
        caption={t('flight.contact.detail.title', { context: 'tour' })}
        titles={form.titleList}
        selectedIndex={form.selectedTitleIndex}
        onSelect={form.selectTitle}
      />
      {children}
    </PersonForm>
  );
});
