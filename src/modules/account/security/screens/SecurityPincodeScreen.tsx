/*
 * Lets the member switch the pincode on or off, change it, or recover a forgotten one. The switch
 * works through SecurityMainUIStore, changing goes to a screen of the main stack, and recovery is
 * handed to ConfirmPincodeUIStore.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { PlainCard } from '@/common/components/Base/Card';
import { useStores } from '@/common/functions/hook/useStores';
import { AuthManager } from '@/core/auth/AuthManager';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { LinkRow } from '../../components/LinkRow';
import { SheetPage } from '../../components/SheetPage';
import { SwitchRow } from '../../components/SwitchRow';

export const SecurityPincodeScreen = observer(function SecurityPincodeScreen() {
  const { AccountProfileStore, MemberAccountRootStore } = useStores();
  const { SecurityMainUIStore: store } = AccountProfileStore;
  const { t } = useTranslation();
  // The store holds its own copy of the flag, so it is brought in line with AuthManager when the
  // screen opens. The switch and both rows below follow that copy.
  useEffect(() => {
    store.pincodeActive = AuthManager.pincode;
  }, [store]);

  // Hidden and disabled are different here: a row vanishes when there is no active pincode or the
  // configuration hides it, but stays in view, disabled, when the configuration only disables it.
  const row = (configKey: string, title: string, onPress: () => void) => {
    const { visible, disable } = AppMenuConfigManager.get(configKey);
    // When a condition is false, the expression yields false, which React draws as nothing.
    return store.pincodeActive && visible && <LinkRow title={t(title)} disabled={disable} onPress={onPress} />;
  };
  return (
    <SheetPage>
      <PlainCard>
        <SwitchRow
          title={t('pincode.setting.pincode.title')}
          value={store.pincodeActive}
          onChange={store.switchPincode}
        />
        {row('security.pin.code.change.pin.code', 'pincode.setting.change.pincode.title', () =>
          DeeplinkManager.navigation.navigate(MainStack.ChangePincode),
        )}
        {row('security.pin.code.forgot.pin.code', 'pincode.setting.forgot.pincode.title', () =>
          MemberAccountRootStore.ConfirmPincodeUIStore.forgotPincode(),
        )}
      </PlainCard>
    </SheetPage>
  );
});
