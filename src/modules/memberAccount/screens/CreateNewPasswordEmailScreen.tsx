/*
 * Sets a new password for an account known by its e-mail address, using the address and token from
 * the route. Both go into the UI store, from which NewPasswordPage works.
 */
import type { ParamListBase } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { ImageManager } from '@/common/assets/ImageManager';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { NewPasswordPage } from '../components/NewPasswordPage';

/** A link in a mail also opens the screen, with whatever that holds. */
type Params = { email?: string; token?: string };

export const CreateNewPasswordEmailScreen = observer(function CreateNewPasswordEmailScreen({
  navigation,
  route,
}: NativeStackScreenProps<ParamListBase>) {
  const { email, token } = (route.params ?? {}) as Params;
  const { CreateNewPasswordEmailUIStore: store } = useStores().MemberAccountRootStore;
  const { t } = useTranslation();

  useEffect(() => {
    // An empty string counts as missing, so an incomplete link closes the screen at once. The
    // cleanup clears the store on leaving and before other params are taken in.
    if (email && token) store.handleDataFromDeeplink(email, token);
    else navigation.pop();
    return () => store.clearStoreNewPassword();
  }, [navigation, store, email, token]);

  return (
    <NewPasswordPage
      store={store}
      title={t('ACCOUNT.PROFILE.PASSWORD.TEXT.EMAIL')}
      account={store.email}
      icon={ImageManager.v2.icon20.Mail_20px}
    />
  );
});
