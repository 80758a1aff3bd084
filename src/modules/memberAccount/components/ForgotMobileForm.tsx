/*
 * Shows the mobile form of password recovery. The number field gets the whole store, because it
 * replaces `mobileNumber` on every change; `requestReset` then works from that store. Without
 * `anyCountry`, configuration decides whether the country can be changed.
 */
import { observer } from 'mobx-react-lite';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { MobileNumberField } from './MobileNumberField';
import { RecoveryPage } from './RecoveryPage';

export const ForgotMobileForm = observer(function ForgotMobileForm() {
  const { ForgotMobileUIStore: store } = useStores().MemberAccountRootStore;
  const { t } = useTranslation();
  return (
    <RecoveryPage disabled={store.disableRequest} onRequest={() => store.requestReset()}>
      <MobileNumberField
        title={t('member.signin.mobile.placeolder.username')}
        placeholder={t('member.signin.mobile.placeolder.username')}
        store={store}
      />
    </RecoveryPage>
  );
});
