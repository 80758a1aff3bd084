/*
 * Draws a password field and its repetition, with a note below them, for whichever form passes in
 * a store. Typing and the show or hide toggles write straight to that store, and its two checks
 * come back as the modes of the fields. The store thus judges the input, while `Validator`
 * supplies the wording for a broken rule.
 */
import { observer } from 'mobx-react-lite';
import { type ReactNode, useRef } from 'react';
import type { InputTextMode } from '@/common/components/Base/inputs/InputTextModeEnum';
import type { TextInputHandle } from '@/common/components/Base/inputs/TextInput';
import { useTranslation } from '@/core/locale/useTranslation';
import { Validator } from '@/core/validation/Validator';
import { NotePasswordSignup } from './NotePasswordSignup';
import { PasswordField } from './PasswordField';

/**
 * This component assigns the four writable fields and only reads the two checks, so any store of
 * this shape will do.
 */
type Store = {
  password: string;
  confirmPassword: string;
  hidePassword: boolean;
  hideConfirmPassword: boolean;
  readonly checkPassword: InputTextMode;
  readonly checkConfirmPassword: InputTextMode;
};
/** Labels. */
interface Texts {
  readonly title: string;
  readonly placeholder: string;
}
const signupTexts = {
  password: {
    title: 'member.signup.email.placeholder.password',
    placeholder: 'member.signup.email.placeholder.password',
  },
  repeated: {
    title: 'member.signup.email.placeholder.confirmpassword',
    placeholder: 'member.signup.email.placeholder.confirmpassword',
    error: 'member.signup.email.error.confirmpassword',
  },
};

type Props = {
  store: Store;
  texts?: { readonly password: Texts; readonly repeated: Texts & { readonly error: string } };
  /** Says what is wrong with the password, in place of the rule that it breaks. */
  errorMessage?: string;
  /**
   * Limits the repetition alone; the password itself is limited to 100. A smaller number here, say
   * 50, would keep a password of 60 characters from being repeated in full.
   */
  maxLengthConfirm?: number;
  /**
   * Goes to the repetition only, unlike `marksPass`, which goes to both fields.
   */
  clearClipboard?: boolean;
  marksPass?: boolean;
  /** The keyboard's last key leads from the password to its repetition. */
  leadsOn?: boolean;
  /** Shown in place of the note on the rules. */
  note?: ReactNode;
};

/** A new password, twice, and what it must hold. */
export const NewPasswordFields = observer(function NewPasswordFields(props: Props) {
  const { store, texts = signupTexts, errorMessage, maxLengthConfirm, clearClipboard, marksPass, leadsOn } = props;
  // The default applies only when `note` is undefined, so passing `null` leaves the space empty.
  const { note = <NotePasswordSignup /> } = props;
  // Filled by the second field's `onRef` and read when the key is pressed, not during render, so
  // the first field can lead to one that is drawn after it.
  const repetition = useRef<TextInputHandle>(null);
  const { t } = useTranslation();
  // A translation key, used only when the caller gives no `errorMessage` of its own.
  const brokenRule = Validator.default.keyRenderPassword(store.password);
  return (
    <>
      <PasswordField
        title={t(texts.password.title)}
        placeholder={t(texts.password.placeholder)}
        maxLength={100}
        marksPass={marksPass}
        onNext={leadsOn ? () => repetition.current?.focus() : undefined}
        value={store.password}
        onChangeText={(text) => {
          store.password = text;
        }}
        mode={store.checkPassword}
        errorMessage={errorMessage ?? (brokenRule && t(brokenRule))}
        hidden={store.hidePassword}
        onToggle={() => {
          store.hidePassword = !store.hidePassword;
        }}
      />
      <PasswordField
        title={t(texts.repeated.title)}
        placeholder={t(texts.repeated.placeholder)}
        maxLength={maxLengthConfirm}
        clearClipboard={clearClipboard}
        marksPass={marksPass}
        onRef={(field) => {
          repetition.current = field;
        }}
        value={store.confirmPassword}
        onChangeText={(text) => {
          store.confirmPassword = text;
        }}
        mode={store.checkConfirmPassword}
        errorMessage={t(texts.repeated.error)}
        hidden={store.hideConfirmPassword}
        onToggle={() => {
          store.hideConfirmPassword = !store.hideConfirmPassword;
        }}
      />
      {note}
    </>
  );
});
