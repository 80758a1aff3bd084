/*
 * Loads the member's e-mail addresses and phones, then shows the form for a change or, to an
 * account without a password, the way to create one.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { Loading } from '@/common/components/Base/loading/Loading';
import { useStores } from '@/common/functions/hook/useStores';
import type { StackScreenProps } from '../../components/StackScreenProps';
import { useFirstLoad } from '../../components/useFirstLoad';
import { ChangePasswordForm } from '../components/ChangePasswordForm';
import { NoPasswordView } from '../components/NoPasswordView';
import { ChangePassword } from '../routes';

export const InitialChangePasswordScreen = observer(function InitialChangePasswordScreen({
  navigation,
}: StackScreenProps) {
  const { ProfileStore, AccountProfileStore } = useStores();
  const { ChangePasswordUIStore: store } = AccountProfileStore;
  const loading = useFirstLoad(() => Promise.all([ProfileStore.setupEmails(), ProfileStore.setupPhones()]));
  // `close` is the clean-up and runs when the screen goes. The hooks have to stay above the early
  // returns.
  useEffect(() => store.close, [store]);

  if (loading) return <Loading />;
  // Mounted only after loading, so its `initChoice` does not run before that.
  if (store.isLocal) return <ChangePasswordForm navigation={navigation} />;
  return <NoPasswordView onCreate={() => navigation.navigate(ChangePassword.CreatePasswordScreen)} />;
});
