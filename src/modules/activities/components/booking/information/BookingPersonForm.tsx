/*
 * Edits one person in a draft that lives as long as the form is mounted. The outer component waits
 * for the party's lists, and then the inner one creates the draft. The fields show what the draft
 * holds and send each edit back to it, and the draft also decides whether the form is complete.
 * Saving hands the draft to the caller first and then starts its family submit.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CheckBox } from '@/common/components/Base/inputs/CheckBox';
import { LoadingView } from '@/common/components/Base/loading/LoadingView';
import { Title } from '@/common/components/Base/Title';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { RegularExpression } from '@/core/validation/RegularExpression';
import { ChoiceField } from '@/modules/checkout/components/form/ChoiceField';
import { chooseNationality } from '@/modules/checkout/components/form/chooseFrom';
import { EmailField } from '@/modules/checkout/components/form/EmailField';
import { LatinField } from '@/modules/checkout/components/form/LatinField';
import { PersonForm } from '@/modules/checkout/components/form/PersonForm';
import { PhoneField } from '@/modules/checkout/components/form/PhoneField';
import { TitleChoice } from '@/modules/checkout/components/form/TitleChoice';
import type { TravellerFormProps } from '@/modules/checkout/components/form/TravellerForm';
import { formField, NAME } from '@/modules/checkout/models/formField';
import { titleChips } from '@/modules/checkout/models/titleChips';
import type { BookingLabels } from '../../../models/booking/BookingLabels';
import type { BookingParty } from '../../../stores/booking/BookingParty';
import { type DraftSettings, PersonDraft } from '../../../stores/booking/PersonDraft';
import { QuestionFields } from './QuestionFields';

/**
 * `party` serves here just to tell whether the lists are still loading; what was entered reaches
 * the caller through `onSave`.
 */
type Props = Pick<TravellerFormProps, 'navigation'> & {
  party: BookingParty;
  labels: BookingLabels['form'];
  heading: string;
  /** Read once, when the lists have come. */
  settings: DraftSettings;
  /** Whether the box that copies the contact is there. */
  offersContact?: (draft: PersonDraft) => boolean;
  /** Keeps `draft.person`, and `draft.extradata` where it had questions. The form closes afterwards. */
  onSave: (draft: PersonDraft) => void;
};

const { regEx } = RegularExpression;

/** The form of a contact or a visitor. */
export const BookingPersonForm = observer(function BookingPersonForm(props: Props) {
  // While the flag is true the lists are still on their way. Mounting `Form` only afterwards
  // matters, as its draft reads `settings` a single time; a draft made earlier would be built
  // without the lists.
  return props.party.isInitailizeFormData ? (
    <LoadingView type="loading_default" style={styles.wait} />
  ) : (
    <Form {...props} />
  );
});

/**
 * Kept apart from the outer component so that its state starts when the wait is over. It is an
 * observer in its own right, as the draft is read here and not in the parent.
 */
const Form = observer(function Form({ navigation, labels, heading, settings, offersContact, onSave }: Props) {
  const { FamilyStore } = useStores().AccountProfileStore;
  const { t } = useTranslation();
  // The function passed to `useState` runs on the first render only, so later `settings` don't
  // replace what was typed. No setter is kept: the draft stays the same object, and edits go
  // through its methods.
  const [draft] = useState(() => new PersonDraft(settings));
  const { fields } = draft;
  const { phoneNumber } = fields;
  // Builds the props that the three name fields share. `key` picks the label, the value and the
  // property to change, so `name('lastName')` reads `fields.lastName` and writes `{ lastName: text
  // }`. A required name is held to `NAME`; the middle name passes `false` and is held to
  // `regEx.fullName` instead.
  const name = (key: 'firstName' | 'middleName' | 'lastName', required = true) => ({
    field: formField(labels[key], fields[key], required ? NAME : regEx.fullName, { required }),
    onChangeText: (text: string) => draft.change({ [key]: text }),
  });
  // The phone field has one place for an error but two parts that can be wrong. Until a country
  // code is chosen, its message asks for the code; after that it is about the number. The other
  // phone labels stay as they are.
  const phoneLabels = phoneNumber.phoneCode ? labels.phone : { ...labels.phone, error: labels.phoneCodeError };
  // This goes to the email field as a warning, beside the error that its expression gives. An
  // empty string stands for no warning.
  const warningMessage = draft.shouldWarningEmail ? t(labels.emailWarning) : '';
  // Titles are chosen by index and looked up in `draft.titleList`, so the chips must keep the
  // order of that list. Closing the nationality chooser without a choice leaves the former one, as
  // an empty result never reaches `draft.change`. The email is trimmed at every change, so blanks
  // around it are not stored.
  return (
    <PersonForm
      navigation={navigation}
      isComplete={draft.isValidateAll}
      saveLabel={labels.save}
      onSave={() => {
        // The caller gets the draft itself, not a copy, and gets it before the family submit
        // begins.
        onSave(draft);
        // Not awaited, so adding to the family doesn't hold up the save. It is called on every
        // save, whether or not the box is ticked, which leaves that decision to the draft.
        void draft.addToFamilySubmit();
      }}
      family={{
        members: FamilyStore.FamilyMembers,
        withMiddleNames: true,
        // The member goes to the draft and not to the fields, as the fields take their values from
        // there.
        onSelect: (member) => draft.onSelectFamilyMember(member),
      }}
      addToFamily={{ value: draft.isAddToFamily, onChange: () => draft.toggleAddToFamily() }}
    >
      <Title type="normal" text={heading} />
      {offersContact?.(draft) && (
        <CheckBox
          text={t(labels.sameAsContact)}
          value={draft.isSameAsContact}
          onPress={() => draft.onToggleSameAsContact()}
        />
      )}
      <TitleChoice
        caption={t(labels.title)}
        titles={titleChips(draft.titleList)}
        selectedIndex={draft.selectedTitleIndex}
        onSelect={(index) => draft.change({ title: draft.titleList[index] })}
      />
      <LatinField {...name('firstName')} autoFill="given-name" />
      <LatinField {...name('middleName', false)} autoFill="additional-name" />
      <LatinField {...name('lastName')} autoFill="family-name" />
      <ChoiceField
        field={formField(labels.nationality, fields.nationality?.name ?? '', regEx.any)}
        onPress={() =>
          chooseNationality(
            fields.nationality,
            (nationality) => nationality && draft.change({ nationality }),
            draft.nationalities,
          )
        }
      />
      <PhoneField
        field={formField(phoneLabels, phoneNumber.value, regEx.phoneNumber)}
        phone={phoneNumber}
        onChangeNumber={(value) => draft.changePhone({ value })}
        onChangeCode={(phoneCode) => draft.changePhone({ phoneCode })}
      />
      <EmailField
        field={formField(labels.email, fields.email, regEx.email, { warningMessage })}
        onChangeText={(text) => draft.change({ email: text.trim() })}
      />
      <QuestionFields
        questions={draft.settings.extraDetailist ?? []}
        answers={draft.extradata}
        errorLabel={labels.answerError}
        onChange={(code, text) => draft.onChangeExtra(code, text)}
      />
    </PersonForm>
  );
});

const styles = StyleSheet.create({ wait: { flex: 1, alignSelf: 'center' } });
