import { observer } from 'mobx-react-lite';
import type { InputTextMode } from '@/common/components/Base/InputTextModeEnum';
import { useTranslation } from '@/core/locale/useTranslation';
import { Validator } from '@/core/validation/Validator';
import { NotePasswordSignup } from './NotePasswordSignup';
import { PasswordField } from './PasswordField';

type Store = {
  password: string;
  confirmPassword: string;
  hidePassword: boolean;
  hideConfirmPassword: boolean;
  readonly checkPassword: InputTextMode;
  readonly checkConfirmPassword: InputTextMode;
};
type Props = {
  store: Store;
  /** Says what is wrong with the password, in place of the rule that it breaks. */
  errorMessage?: string;
  maxLengthConfirm?: number;
  clearClipboard?: boolean;
};

/** The password of a new account, twice, and what it must hold. */
export const NewPasswordFields = observer(function NewPasswordFields(props: Props) {
  const { store, errorMessage, maxLengthConfirm, clearClipboard } = props;
  const { t } = useTranslation();
  const brokenRule = Validator.default.keyRenderPassword(store.password);
  return (
    <>
      <PasswordField
        title={t('member.signup.email.placeholder.password')}
        placeholder={t('member.signup.email.placeholder.password')}
        maxLength={100}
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
        title={t('member.signup.email.placeholder.confirmpassword')}
        placeholder={t('member.signup.email.placeholder.confirmpassword')}
        maxLength={maxLengthConfirm}
        clearClipboard={clearClipboard}
        value={store.confirmPassword}
        onChangeText={(text) => {
          store.confirmPassword = text;
        }}
        mode={store.checkConfirmPassword}
        errorMessage={t('member.signup.email.error.confirmpassword')}
        hidden={store.hideConfirmPassword}
        onToggle={() => {
          store.hideConfirmPassword = !store.hideConfirmPassword;
        }}
      />
      <NotePasswordSignup />
    </>
  );
});
