/*
 * Binds a contact store or a passenger store to the shared person form: title, first name and last
 * name, then whatever fields the caller adds as children. Values are read from the store while
 * drawing and each edit is written straight back to it, so the form holds no copy of its own.
 * Saving calls the store's submit.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { LatinField } from '@/modules/checkout/components/form/LatinField';
import { PersonForm } from '@/modules/checkout/components/form/PersonForm';
import { TitleChoice } from '@/modules/checkout/components/form/TitleChoice';
import type { TravellerFormProps } from '@/modules/checkout/components/form/TravellerForm';
import type { ContactInformationStore } from '../../stores/booking/ContactInformationStore';
import type { PassengerDetailItemUIStore } from '../../stores/booking/PassengerDetailItemUIStore';

type Props = Pick<TravellerFormProps, 'navigation'> & {
  /**
   * Only members that both stores have can be used in this component; fields that belong to one of
   * them come in as children.
   */
  store: ContactInformationStore | PassengerDetailItemUIStore;
  /** Says whom the form is for. */
  heading: string;
  /** Another traveller has the same names. */
  isNameTaken?: boolean;
  /** The fields after the names. */
  children: ReactNode;
};

/** What the forms of the contact and of the passengers both ask for. */
export const FlightPersonForm = observer(function FlightPersonForm(props: Props) {
  // A taken name marks both name fields as invalid, since the pair is what clashes. It does not
  // enter isComplete, which is the store's isAllValid alone.
  const { store, navigation, heading, isNameTaken = false, children } = props;
  const { fieldMetadata: fields, selectedTitleIndex } = store;
  return (
    <PersonForm
      navigation={navigation}
      isReady={store.isReady}
      isComplete={store.isAllValid}
      isSaving={store.loading}
      isRefused={store.forceValidated}
      onSave={() => store.submit()}
      family={{
        members: store.familyMemberList,
        // Wrapped in an arrow function so that the method is called on the store and keeps its
        // `this`.
        onSelect: (member, index) => store.onSelectFamilyMember(member, index),
      }}
      addToFamily={{
        value: store.addToFamily,
        onChange: (value) => {
          store.addToFamily = value;
        },
      }}
    >
      <TitleChoice
        heading={heading}
        titles={store.titleList}
        selectedIndex={selectedTitleIndex}
        onSelect={(index) => {
          store.selectedTitleIndex = index;
        }}
      />
      <LatinField
        field={fields.firstname}
        isValid={store.validateFirstName && !isNameTaken}
        autoFill="given-name"
        onChangeText={(text) => {
          store.firstname = text;
        }}
      />
      <LatinField
        field={fields.lastname}
        isValid={store.validateLastName && !isNameTaken}
        autoFill="family-name"
        onChangeText={(text) => {
          store.lastname = text;
        }}
      />
      {children}
    </PersonForm>
  );
});
