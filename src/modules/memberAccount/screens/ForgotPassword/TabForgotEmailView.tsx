/*
 * Wraps the e-mail recovery form as a tab, clearing its store before the first paint and again on
 * unmounting, so that an address typed here does not stay behind.
 */
import { useLayoutEffect } from 'react';
import type { TabPageProps } from '@/common/components/Base/tabs/NewTabView';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { ForgotEmailForm } from '../../components/ForgotEmailForm';

export function TabForgotEmailView(_: TabPageProps) {
  const { ForgotEmailUIStore: store } = useStores().MemberAccountRootStore;
  const { t } = useTranslation();
  useLayoutEffect(() => {
    store.clearStoreEmail();
    return () => store.clearStoreEmail();
  }, [store]);
  return <ForgotEmailForm title={t('member.signin.email.title.username')} />;
}
