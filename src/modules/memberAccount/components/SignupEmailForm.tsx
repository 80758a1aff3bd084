import { observer } from 'mobx-react-lite';
import { useLayoutEffect } from 'react';
import { Button } from '@/common/components/Base/Button';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { EmailField } from './EmailField';
import { FormPage } from './FormPage';
import { NewPasswordFields } from './NewPasswordFields';

type Props = {
  emailTitle: string;
  emailIcon?: string;
  passwordError?: string;
  /** The password must be typed again, not pasted. */
  clearClipboard?: boolean;
};

export const SignupEmailForm = observer(function SignupEmailForm(props: Props) {
  const { emailTitle, emailIcon, passwordError, clearClipboard } = props;
  const { SignupEmailUIStore: store } = useStores().MemberAccountRootStore;
  const { t } = useTranslation();
  useLayoutEffect(() => {
    store.clearStoreSignup();
    return () => store.clearStoreSignup();
  }, [store]);

  return (
    <FormPage
      buttons={
        <Button
          type="solid"
          size="large"
          text={t('member.signup.button.signup')}
          disabled={store.disableSignup}
          onPress={() => store.signupWithEmail()}
        />
      }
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
      <NewPasswordFields
        store={store}
        errorMessage={passwordError}
        maxLengthConfirm={100}
        clearClipboard={clearClipboard}
      />
    </FormPage>
  );
});
