/*
 * Draws the set-up of a second factor by mobile number. The default number of the profile goes to
 * `SetupPage` as its value, and the field for another number works on the security store itself.
 */
import { observer } from 'mobx-react-lite';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { MobileNumberField } from '@/modules/memberAccount/components/MobileNumberField';
import { useFilled } from '../../../components/useFilled';
import { defaultMobile } from '../../../models/signinWays';
import { SetupPage } from '../../components/SetupPage';

export const Setup2FAMobileScreen = observer(function Setup2FAMobileScreen() {
  const { ProfileStore, AccountProfileStore } = useStores();
  const { SecurityMainUIStore: store } = AccountProfileStore;
  const { t } = useTranslation();
  // `clearStorePhone` can be passed bare because the store binds its methods. The number field is
  // mounted only while `isFilled` is true.
  const isFilled = useFilled(store.clearStorePhone);
  const another = t('set.up.2fa.mobile.number.placeholder.another.mobile.number');
  return (
    <SetupPage
      note="set.up.2fa.mobile.number.note"
      value={defaultMobile(ProfileStore.profileInfo)?.cnumber}
      placeholder={t('Default Phone number')}
      onNext={store.request2FAMobile}
    >
      {isFilled && <MobileNumberField anyCountry store={store} placeholder={another} />}
    </SetupPage>
  );
});
