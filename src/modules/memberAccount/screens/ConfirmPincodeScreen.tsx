import type { ParamListBase } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useLayoutEffect, useState } from 'react';
import { BackHandler, Platform, TextInput, View } from 'react-native';
import { FontManager } from '@/common/components/Base/FontManager';
import { Text } from '@/common/components/Base/Text';
import { themedStyles } from '@/common/components/Base/themedStyles';
import { AuthManager } from '@/core/auth/AuthManager';
import { useTranslation } from '@/core/locale/useTranslation';

const LENGTH = 6;

type Params = {
  /** Runs once the pincode is confirmed and this screen has closed. */
  callFunction?: (pincode: string) => void;
  /** The check stands before the whole app: there is no way back. */
  disableBack?: boolean;
};

/** Asks for the member's pincode before something that only the member may do. */
export function ConfirmPincodeScreen({ navigation, route }: NativeStackScreenProps<ParamListBase>) {
  const { callFunction, disableBack = false } = (route.params ?? {}) as Params;
  const { t } = useTranslation();
  const styles = useStyles();
  const [pincode, setPincode] = useState('');
  const [isWrong, setIsWrong] = useState(false);

  useLayoutEffect(() => {
    if (disableBack) navigation.setOptions({ headerShown: false });
  }, [navigation, disableBack]);
  useEffect(() => {
    if (!disableBack || Platform.OS !== 'android') return;
    const back = BackHandler.addEventListener('hardwareBackPress', () => true);
    return () => back.remove();
  }, [disableBack]);

  const enter = async (text: string) => {
    if (pincode.length === LENGTH) return; // it is being checked
    const digits = text.replace(/\D/g, '').slice(0, LENGTH);
    setPincode(digits);
    if (digits.length < LENGTH) return;
    const isRight = await AuthManager.checkPincode(digits);
    setPincode('');
    setIsWrong(!isRight);
    // Whoever left meanwhile no longer wants what the pincode was for.
    if (!isRight || !navigation.isFocused()) return;
    if (navigation.canGoBack()) navigation.goBack();
    callFunction?.(digits);
  };

  const message = t(isWrong ? 'pincode.text.error' : 'pincode.text.put');
  return (
    <View style={styles.screen}>
      <Text centered style={[styles.message, isWrong && styles.error]}>
        {message}
      </Text>
      <TextInput
        autoFocus
        secureTextEntry
        autoComplete="off"
        keyboardType="number-pad"
        maxLength={LENGTH}
        aria-label={message}
        value={pincode}
        onChangeText={enter}
        style={styles.field}
      />
    </View>
  );
}

const useStyles = themedStyles(({ background, dividers, typography }) => ({
  screen: { flex: 1, justifyContent: 'center', gap: 24, padding: 32, backgroundColor: background.white },
  message: { fontSize: FontManager.small },
  error: { color: typography.textError },
  field: {
    alignSelf: 'center',
    width: 200,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderColor: dividers.activeInputBoarder,
    color: typography.textPrimary,
    fontSize: FontManager.header,
    letterSpacing: 12,
    textAlign: 'center',
  },
}));
