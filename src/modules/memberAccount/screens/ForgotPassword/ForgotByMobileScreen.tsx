/*
 * Shows the mobile recovery form on its own page, after a layout effect has cleared the store, so
 * that input from an earlier visit is never painted.
 */
import { useLayoutEffect } from 'react';
import { useStores } from '@/common/functions/hook/useStores';
import { AccountPage } from '../../components/AccountPage';
import { ForgotMobileForm } from '../../components/ForgotMobileForm';

/** Recovers an account by its mobile number alone. */
export function ForgotByMobileScreen() {
  const { ForgotMobileUIStore: store } = useStores().MemberAccountRootStore;
  useLayoutEffect(() => store.clearStoreForgot(), [store]);
  return (
    <AccountPage>
      <ForgotMobileForm />
    </AccountPage>
  );
}
