/*
 * Joins the shared sign-up form to the store for mobile numbers. MobileNumberField gets the whole
 * store rather than a value and a handler, and SignupForm uses the same object for the passwords,
 * the state of the button and the clearing; a press of the button calls signupWithMobile.
 */
import { observer } from 'mobx-react-lite';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { MobileNumberField } from './MobileNumberField';
import { SignupForm } from './SignupForm';

type Props = {
  /** The password must be typed again, not pasted. */
  clearClipboard?: boolean;
};

export const SignupMobileForm = observer(function SignupMobileForm({ clearClipboard }: Props) {
  const { SignupMobileUIStore: store } = useStores().MemberAccountRootStore;
  const { t } = useTranslation();
  return (
    <SignupForm store={store} onSignup={() => store.signupWithMobile()} clearClipboard={clearClipboard}>
      <MobileNumberField
        title={t('member.signin.mobile.placeolder.username')}
        placeholder={t('member.signin.mobile.placeolder.username')}
        store={store}
        mode={store.checkUsername}
        errorMessage={t('member.signin.mobile.error.username')}
      />
    </SignupForm>
  );
});
