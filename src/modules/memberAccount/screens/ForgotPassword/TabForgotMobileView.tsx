/*
 * Wraps the mobile recovery form as a tab and clears its store both before the first paint and on
 * unmounting.
 */
import { useLayoutEffect } from 'react';
import type { TabPageProps } from '@/common/components/Base/tabs/NewTabView';
import { useStores } from '@/common/functions/hook/useStores';
import { ForgotMobileForm } from '../../components/ForgotMobileForm';

export function TabForgotMobileView(_: TabPageProps) {
  const { ForgotMobileUIStore: store } = useStores().MemberAccountRootStore;
  useLayoutEffect(() => {
    store.clearStoreForgot();
    return () => store.clearStoreForgot();
  }, [store]);
  return <ForgotMobileForm />;
}
