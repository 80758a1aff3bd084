/*
 * Fills the forgotten-password store with the address from the route, or with an empty one, and
 * shows the e-mail form on a page of its own.
 */
import { useLayoutEffect } from 'react';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { AccountPage } from '../../components/AccountPage';
import { ForgotEmailForm } from '../../components/ForgotEmailForm';
import type { AuthScreenProps } from '../../routes';

/** Recovers an account by its e-mail address alone, which a member who is signed in brings along. */
export function ForgotByEmailScreen({ route }: AuthScreenProps<'ForgotEmail'>) {
  const { ForgotEmailUIStore: store } = useStores().MemberAccountRootStore;
  const { t } = useTranslation();
  const email = route.params?.email ?? '';
  useLayoutEffect(() => {
    // Clearing comes first, or it would wipe the address just set. A layout effect does both
    // before the first paint, so no earlier input flashes up.
    store.clearStoreEmail();
    store.email = email;
  }, [store, email]);
  const title = t('member.signup.email.placeholder.email');
  return (
    <AccountPage>
      <ForgotEmailForm title={title} fixedTitle={title} />
    </AccountPage>
  );
}
