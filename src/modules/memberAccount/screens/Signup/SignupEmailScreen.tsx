/*
 * Puts the shared e-mail sign-up form on a page of its own. It passes an icon, a password error
 * and clearClipboard, which the tabbed sign-up leaves out, and a different title.
 */
import { ImageManager } from '@/common/assets/ImageManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { AccountPage } from '../../components/AccountPage';
import { SignupEmailForm } from '../../components/SignupEmailForm';

/** Opens an account with an e-mail address alone. */
export function SignupEmailScreen() {
  const { t } = useTranslation();
  return (
    <AccountPage>
      <SignupEmailForm
        emailTitle={t('member.signup.email.placeholder.email')}
        emailIcon={ImageManager.v2.icon16.Mail_16px}
        passwordError={t('member.signup.email.error.password')}
        clearClipboard
      />
    </AccountPage>
  );
}
