/*
 * Draws the set-up of a second factor by email: the default address of the profile goes to
 * `SetupPage` as its value, and the field for another address is handed over as its child.
 */
import { observer } from 'mobx-react-lite';
import { TextInput } from '@/common/components/Base/inputs/TextInput';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { defaultEmail } from '../../../models/signinWays';
import { SetupPage } from '../../components/SetupPage';

/**
 * A profile without a default address gives `value` as undefined; the placeholder is handed over
 * in both cases.
 */
export const Setup2FAEmailScreen = observer(function Setup2FAEmailScreen() {
  const { ProfileStore, AccountProfileStore } = useStores();
  const { t } = useTranslation();
  return (
    <SetupPage
      note="set.up.2fa.email.note"
      value={defaultEmail(ProfileStore.profileInfo)?.address}
      placeholder={t('Default Email')}
      onNext={AccountProfileStore.SecurityMainUIStore.request2FAEmail}
    >
      <TextInput editable keyboardType="email-address" placeholder={t('set.up.2fa.email.placeholder.another.email')} />
    </SetupPage>
  );
});
