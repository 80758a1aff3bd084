/*
 * Shows a switch for each lock that the device and the menu configuration allow, and one button to
 * go on. The switches display what SecurityMainUIStore holds, while a change goes to
 * securitySwitches, so the screen keeps no state of its own and follows the store as an observer.
 */
import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { Switch } from '@/common/components/Base/inputs/Switch';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { useStores } from '@/common/functions/hook/useStores';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { AccountPage } from '../../components/AccountPage';
import { FormPage } from '../../components/FormPage';
import { checkCallBack } from '../../stores/finishSignin';
import { securitySwitches } from '../../stores/securitySwitches';

const isOffered = (key: string) => AppMenuConfigManager.get(key).visible;

/**
 * The links are unlocked only after checkCallBack has returned; if that throws, they stay as they
 * were.
 */
const goOn = () => {
  checkCallBack();
  DeeplinkManager.unlockDeeplink();
};

/** Offers a new member the locks of the app. All of them can wait. */
export const EnableSecurityScreen = observer(function EnableSecurityScreen() {
  const { SecurityMainUIStore: settings } = useStores().AccountProfileStore;
  const { t } = useTranslation();
  // An effect may return nothing but a cleanup function, so void drops what load returns. The
  // empty list runs it on mount only.
  useEffect(() => void securitySwitches.load(), []);
  // Runs each time the screen gets the focus, so also on the way back from a screen opened above
  // it. Without useCallback the function would be new at every render, and the effect would run
  // again each time.
  useFocusEffect(useCallback(() => securitySwitches.forgetUnprotected(), []));

  // The biometric switch needs a compatible device, disableBiometric off and a visible menu entry;
  // the pincode switch needs its menu entry alone. pincodeActive also changes the button's text
  // from skip to next, but the press does the same in both cases.
  const { pincodeActive, biometricActive, compatible, disableBiometric } = settings;
  return (
    <AccountPage>
      <FormPage
        buttons={
          <Button
            type="solid"
            size="large"
            text={t(pincodeActive ? 'member.enable.security.button.next' : 'member.enable.security.button.skip')}
            onPress={goOn}
          />
        }
      >
        <Title text={t('member.enable.security.title')} />
        {compatible && !disableBiometric && isOffered('security.biometric') && (
          <SwitchRow
            text={t('member.enable.security.function.fingerprint')}
            value={biometricActive}
            onChange={securitySwitches.switchBiometric}
          />
        )}
        {isOffered('security.pincode') && (
          <SwitchRow
            text={t('member.enable.security.function.pincode')}
            value={pincodeActive}
            onChange={securitySwitches.switchPincode}
          />
        )}
      </FormPage>
    </AccountPage>
  );
});

type SwitchRowProps = { text: string; value: boolean; onChange: (isOn: boolean) => void };

function SwitchRow({ text, value, onChange }: SwitchRowProps) {
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{text}</Text>
      <Switch mode="dark" value={value} onValueChange={onChange} accessibilityLabel={text} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderRadius: 16,
    backgroundColor: ColorManager.neutral5,
  },
  label: { flex: 1 },
});
