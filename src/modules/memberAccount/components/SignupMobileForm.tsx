import { observer } from 'mobx-react-lite';
import { useLayoutEffect } from 'react';
import { Button } from '@/common/components/Base/Button';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { FormPage } from './FormPage';
import { MobileNumberField } from './MobileNumberField';
import { NewPasswordFields } from './NewPasswordFields';

type Props = {
  /** The password must be typed again, not pasted. */
  clearClipboard?: boolean;
};

export const SignupMobileForm = observer(function SignupMobileForm({ clearClipboard }: Props) {
  const { SignupMobileUIStore: store } = useStores().MemberAccountRootStore;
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
          onPress={() => store.signupWithMobile()}
        />
      }
    >
      <MobileNumberField
        title={t('member.signin.mobile.placeolder.username')}
        placeholder={t('member.signin.mobile.placeolder.username')}
        store={store}
        mode={store.checkUsername}
        errorMessage={t('member.signin.mobile.error.username')}
      />
      <NewPasswordFields store={store} clearClipboard={clearClipboard} />
    </FormPage>
  );
});
