/*
 * Binds the fields of a contact form to a `ContactDraft`, which holds the values and judges them.
 * Input is written straight into the draft, and `observer` renders the form again when what it
 * read there changes. `PersonForm` gets the rest: whether the draft is complete, the choice of a
 * family member, the box for adding one, and the caller's `navigation` and `onSave`. The e-mail
 * address is trimmed on each change, whereas names go in as the field reports them.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { useTranslation } from '@/core/locale/useTranslation';
import { RegularExpression } from '@/core/validation/RegularExpression';
import { MobileNumberField } from '@/modules/memberAccount/components/MobileNumberField';
import type { FamilyTraveller } from '../../managers/FamilyMemberManager';
import { type FieldLabels, formField, NAME } from '../../models/formField';
import type { ContactDraft } from '../../stores/ContactDraft';
import { EmailField } from './EmailField';
import { LatinField } from './LatinField';
import { PersonForm } from './PersonForm';
import { TitleChoice } from './TitleChoice';
import type { TravellerFormProps } from './TravellerForm';

/**
 * Translation keys, not finished texts: `title` and `emailWarning` are translated in this
 * component, the others are handed on. The tests leave out `save` and `familyButton`, and the
 * buttons then show `flight.button.save` and `flight.button.family.member`.
 */
export interface ContactLabels {
  readonly title: string;
  readonly firstName: FieldLabels;
  readonly familyName: FieldLabels;
  readonly email: FieldLabels;
  readonly emailWarning: string;
  readonly familyNote?: string;
  readonly familyButton?: string;
  readonly addToFamily?: string;
  readonly save?: string;
}
type Props = Pick<TravellerFormProps, 'navigation' | 'onSave'> & {
  draft: ContactDraft;
  labels: ContactLabels;
  /** The people whom the profile can fill the form with. */
  members: readonly FamilyTraveller[];
  /** A press on the chosen title takes the choice back. */
  canClearTitle?: boolean;
  /** Stands above the fields: a heading, a box that copies another person. */
  children?: ReactNode;
};

const { regEx } = RegularExpression;

/** Title, names, mobile number and e-mail address of one adult. */
export const ContactDraftForm = observer(function ContactDraftForm(props: Props) {
  // `form` is left with `navigation` and `onSave`, which go to `PersonForm` untouched.
  const { draft, labels, members, canClearTitle, children, ...form } = props;
  const { t } = useTranslation();
  // Makes a setter for one field, with the value's type tied to the key: `set('firstName')` takes
  // only what `draft.firstName` can hold.
  const set =
    <Key extends keyof ContactDraft>(key: Key) =>
    (value: ContactDraft[Key]) => {
      draft[key] = value;
    };
  // A warning, not an error: completeness is read from `disableSignin` alone, and the visitor's
  // test saves a contact while this text is showing.
  const warningMessage = draft.shouldWarningEmail ? t(labels.emailWarning) : '';
  return (
    <PersonForm
      {...form}
      isComplete={!draft.disableSignin}
      saveLabel={labels.save}
      family={{
        members,
        // Wrapped in a function so that the method is called on the draft and keeps its `this`.
        onSelect: (member) => draft.onSelectFamilyMember(member),
        noteLabel: labels.familyNote,
        buttonLabel: labels.familyButton,
      }}
      addToFamily={{ value: draft.addToFamily, onChange: set('addToFamily'), label: labels.addToFamily }}
    >
      {children}
      <TitleChoice
        caption={t(labels.title)}
        titles={draft.titleList}
        selectedIndex={draft.selectedTitleIndex}
        onSelect={(index) => {
          // -1 means that no title is chosen, which makes the draft incomplete. With index 1
          // chosen, another press on 1 gives -1 if `canClearTitle` is set, and otherwise leaves 1.
          draft.selectedTitleIndex = canClearTitle && index === draft.selectedTitleIndex ? -1 : index;
        }}
      />
      <LatinField
        field={formField(labels.firstName, draft.firstName, NAME)}
        autoFill="given-name"
        onChangeText={set('firstName')}
      />
      <LatinField
        field={formField(labels.familyName, draft.familyName, NAME)}
        autoFill="family-name"
        onChangeText={set('familyName')}
      />
      <MobileNumberField
        store={draft}
        useAsterisk
        title={t('member.signin.mobile.placeolder.username')}
        placeholder={t('member.signin.mobile.placeolder.username')}
        mode={draft.checkMobileNumber}
        errorMessage={t('member.signin.mobile.error.username')}
      />
      <EmailField
        field={formField(labels.email, draft.email, regEx.email, { warningMessage })}
        onChangeText={(text) => set('email')(text.trim())}
      />
    </PersonForm>
  );
});
