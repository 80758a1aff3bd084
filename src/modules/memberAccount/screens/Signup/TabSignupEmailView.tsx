/*
 * Fits the shared e-mail sign-up form into a tab, giving it a title only; the tab props go unread.
 */
import type { TabPageProps } from '@/common/components/Base/tabs/NewTabView';
import { useTranslation } from '@/core/locale/useTranslation';
import { SignupEmailForm } from '../../components/SignupEmailForm';

export function TabSignupEmailView(_: TabPageProps) {
  const { t } = useTranslation();
  return <SignupEmailForm emailTitle={t('member.signin.email.title.username')} />;
}
