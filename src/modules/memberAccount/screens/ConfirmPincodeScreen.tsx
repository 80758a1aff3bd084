/*
 * Lets a guarded action run once the member gives the right pincode or passes a biometric check.
 * The route params are handed to the UI store on opening, and the store then holds the digits, the
 * prompt and the action. Both ways in end in the same pass function, which closes the screen
 * before it runs the action.
 */
import { type ParamListBase, useFocusEffect } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useLayoutEffect } from 'react';
import { SafeAreaWrapper } from '@/common/components/Base/layout/SafeAreaWrapper';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { NAVBAR_HEIGHT } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { backKey } from '@/platform/screen/backKey';
import { Pincode } from '../components/Pincode';
import { useBiometrics } from '../components/useBiometrics';
import type { PincodeCheck } from '../stores/ConfirmPincodeUIStore';
import { enterPincode } from '../stores/pincodeSteps';

type Params = PincodeCheck & {
  /** Only the pincode itself will do. */
  disableBiometric?: boolean;
  /** There is no way back. */
  disableBack?: boolean;
};

type Props = NativeStackScreenProps<ParamListBase>;

/** Asks for the member's pincode before something that only the member may do. */
export const ConfirmPincodeScreen = observer(function ConfirmPincodeScreen({ navigation, route }: Props) {
  const params = route.params as Params | undefined;
  const { disableBiometric = false, disableBack = false } = params ?? {};
  const { ConfirmPincodeUIStore: store } = useStores().MemberAccountRootStore;
  const { t } = useTranslation();
  const styles = useStyles();

  useEffect(() => {
    // New params close the old check before they open the next, and unmounting closes the last
    // one.
    store.open(params);
    return store.close;
  }, [store, params]);
  // Whoever comes back from the code for a forgotten pincode starts afresh.
  useFocusEffect(store.resetStore);
  useNoWayBack(navigation, disableBack);

  const pass = (answer: string) => {
    // Whoever left meanwhile no longer wants what the check was for.
    if (!navigation.isFocused()) return;
    // The action is taken out of the store before going back, because unmounting runs store.close.
    // It runs last, so that any navigation it does starts from the screen below and is not undone
    // by goBack.
    const guarded = store.pass();
    if (navigation.canGoBack()) navigation.goBack();
    guarded?.(answer);
  };
  const submit = async (pincode: string) => {
    // A refused pincode leaves the screen open.
    if (await store.authPincode()) pass(pincode);
  };
  const biometrics = useBiometrics({
    isOff: disableBiometric,
    isOnTop: navigation.isFocused,
    // There are no digits to hand on here, so the action receives an empty string.
    onSuccess: () => pass(''),
  });

  return (
    <SafeAreaWrapper noneFocus={disableBack ? [] : ['top']} style={styles.screen}>
      <Pincode
        value={store.value}
        onChange={(value) => enterPincode(store, value, submit)}
        text={store.renderText}
        mode={store.checkMode}
        buttonOption={biometrics.icon}
        buttonOptionLabel={t('member.enable.security.function.fingerprint')}
        onClickButtonoption={biometrics.ask}
        textBottom={t('pincode.text.forgot')}
        onClickTextBottom={store.forgotPincode}
        style={!disableBack && styles.belowHeader}
      />
    </SafeAreaWrapper>
  );
});

/**
 * Closes both ways out, the header and the back key. The key is taken only while the screen has
 * focus, so screens opened above it keep their own back behaviour.
 */
function useNoWayBack(navigation: Props['navigation'], isOn: boolean): void {
  useLayoutEffect(() => {
    if (isOn) navigation.setOptions({ headerShown: false });
  }, [navigation, isOn]);
  useFocusEffect(useCallback(() => (isOn ? backKey.take(() => {}) : undefined), [isOn]));
}

const useStyles = themedStyles(({ background }) => ({
  screen: { flex: 1, backgroundColor: background.white },
  belowHeader: { paddingBottom: NAVBAR_HEIGHT },
}));
