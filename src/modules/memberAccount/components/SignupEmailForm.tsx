/*
 * Joins the shared sign-up form to the store for e-mail addresses. SignupForm draws the password
 * fields and the button and clears the store; the address field is passed in as its child and
 * writes username to that same store, so address and passwords are together when signupWithEmail
 * is called.
 */
import { observer } from 'mobx-react-lite';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { EmailField } from './EmailField';
import { SignupForm } from './SignupForm';

type Props = {
  emailTitle: string;
  emailIcon?: string;
  /**
   * Goes to the password fields as their errorMessage; the address field has a fixed text of its
   * own.
   */
  passwordError?: string;
  /** The password must be typed again, not pasted. */
  clearClipboard?: boolean;
};

export const SignupEmailForm = observer(function SignupEmailForm(props: Props) {
  const { emailTitle, emailIcon, passwordError, clearClipboard } = props;
  const { SignupEmailUIStore: store } = useStores().MemberAccountRootStore;
  const { t } = useTranslation();
  return (
    <SignupForm
      store={store}
      onSignup={() => store.signupWithEmail()}
      errorMessage={passwordError}
      maxLengthConfirm={100}
      clearClipboard={clearClipboard}
    >
      <EmailField
        title={emailTitle}
        placeholder={t('member.signup.email.placeholder.email')}
        icon={emailIcon}
        value={store.username}
        onChangeText={(text) => {
          store.username = text;
        }}
        mode={store.checkUsername}
        errorMessage={t('member.signup.email.error.email')}
      />
    </SignupForm>
  );
});
