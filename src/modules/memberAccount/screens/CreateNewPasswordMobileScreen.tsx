/*
 * Sets a new password for an account known by its mobile number. The number and the token go from
 * the route into the UI store, and NewPasswordPage shows the number in the store's international
 * form.
 */
import type { ParamListBase } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { ImageManager } from '@/common/assets/ImageManager';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import type { PhoneNumberValue } from '@/core/lookups/PhoneNumberValue';
import { NewPasswordPage } from '../components/NewPasswordPage';

type Params = { mobileNumber?: Readonly<PhoneNumberValue>; token?: string };

export const CreateNewPasswordMobileScreen = observer(function CreateNewPasswordMobileScreen({
  navigation,
  route,
}: NativeStackScreenProps<ParamListBase>) {
  const { mobileNumber, token } = (route.params ?? {}) as Params;
  const { CreateNewPasswordMobileUIStore: store } = useStores().MemberAccountRootStore;
  const { t } = useTranslation();

  useEffect(() => {
    // Without either value the screen closes itself. The cleanup clears the store, so that a
    // number or token does not outlast the screen or mix with the next params.
    if (mobileNumber && token) Object.assign(store, { mobileNumber, tokenReset: token });
    else navigation.pop();
    return () => store.clearStoreNewPassword();
  }, [navigation, store, mobileNumber, token]);

  return (
    <NewPasswordPage
      store={store}
      title={t('ACCOUNT.PROFILE.PASSWORD.TEXT.PHONE')}
      account={store.phoneInternational}
      icon={ImageManager.v2.icon20.Phone_20px}
    />
  );
});
