/*
 * Builds the shared part of a traveller form around a store: family picker, title, names, the
 * fields passed as children, and the checkbox for the family. Input is written straight into the
 * store, whose validity flags come back on the next render and decide what is marked as wrong.
 * Saving goes through submit of the store, and its result decides whether the screen closes.
 */
import { observer } from 'mobx-react-lite';
import type { ComponentProps, ReactNode } from 'react';
import { CheckBox } from '@/common/components/Base/inputs/CheckBox';
import { Title } from '@/common/components/Base/Title';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import type { FormField } from '../../stores/booking/formField';
import { FormPlace } from './FormPlace';
import { LatinField } from './LatinField';
import { ProfileRow } from './ProfileRow';
import { TitleChoice } from './TitleChoice';
import { TravellerForm } from './TravellerForm';

/**
 * What a store must offer to be used with this form. The fields without readonly are assigned by
 * the form itself; the readonly ones are just read. The part for the family picker is taken from
 * ProfileRow, so the two cannot drift apart.
 */
type Store = ComponentProps<typeof ProfileRow>['store'] & {
  /**
   * An index into titleList; a negative value means that no title is chosen.
   */
  selectedTitleIndex: number;
  firstname: string;
  lastname: string;
  addToFamily: boolean;
  readonly titleList: ComponentProps<typeof TitleChoice>['titles'];
  readonly fieldMetadata: Readonly<Record<'firstname' | 'lastname', FormField>>;
  readonly validateFirstName: boolean;
  readonly validateLastName: boolean;
  /**
   * Set once the traveller has tried to save. Before that, a missing title is not reported.
   */
  readonly forceValidated: boolean;
  readonly isReady: boolean;
  readonly isAllValid: boolean;
  readonly loading: boolean;
  /**
   * Must resolve to true only if the traveller was saved, because the form closes on it.
   */
  submit(): Promise<boolean>;
};
type Props = {
  store: Store;
  navigation: { goBack: () => void; isFocused: () => boolean };
  /** Whom the form is for. */
  heading: string;
  /** Another traveller has the same names. */
  isNameTaken?: boolean;
  /** The fields after the names. */
  children: ReactNode;
};

/** A traveller form with what all of them ask for. It closes once it is saved. */
export const PersonForm = observer(function PersonForm(props: Props) {
  const { store, navigation, heading, isNameTaken = false, children } = props;
  const { AuthStore } = useStores();
  const { t } = useTranslation();
  const { fieldMetadata: fields, forceValidated: isTried, selectedTitleIndex } = store;
  // Index 0 is a valid title, so the test is for less than 0 and not for a falsy value.
  const isTitleMissing = isTried && selectedTitleIndex < 0;
  // When submit gives false, the form stays open with what was typed. The focus is checked after
  // the wait, because the traveller may have left in the meantime and goBack would then close some
  // other screen. The result is also returned, so that TravellerForm learns of it.
  const save = async () => {
    const isSaved = await store.submit();
    if (isSaved && navigation.isFocused()) navigation.goBack();
    return isSaved;
  };
  // A name that is taken makes both name fields invalid, since it is the pair that clashes and not
  // one of them.
  return (
    <TravellerForm isReady={store.isReady} isComplete={store.isAllValid} isSaving={store.loading} onSave={save}>
      <ProfileRow store={store} />
      <FormPlace isWrong={isTitleMissing}>
        <Title type="normal" text={heading} />
        <TitleChoice
          titles={store.titleList}
          selectedIndex={selectedTitleIndex}
          onSelect={(index) => {
            store.selectedTitleIndex = index;
          }}
          isMissing={isTitleMissing}
        />
      </FormPlace>
      <LatinField
        field={fields.firstname}
        isValid={store.validateFirstName && !isNameTaken}
        isTried={isTried}
        autoFill="given-name"
        onChangeText={(text) => {
          store.firstname = text;
        }}
      />
      <LatinField
        field={fields.lastname}
        isValid={store.validateLastName && !isNameTaken}
        isTried={isTried}
        autoFill="family-name"
        onChangeText={(text) => {
          store.lastname = text;
        }}
      />
      {children}
      {AuthStore.isAuthenticated && (
        <CheckBox
          text={t('flight.add.to.family.member')}
          value={store.addToFamily}
          onPress={() => {
            // Offered to signed-in users alone; for others the value in the store stays as it is.
            store.addToFamily = !store.addToFamily;
          }}
        />
      )}
    </TravellerForm>
  );
});
