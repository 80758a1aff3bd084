/*
 * Shows a bottom sheet with a welcome and a way to sign in, 700 ms after its screen has come into
 * focus. The effect starts the timer; the timer checks the token and the stored mark, then opens
 * the sheet and sets the mark. Both buttons close the sheet, and the sign-in button then
 * navigates.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Button } from '@/common/components/Base/Button';
import { ModalBottom } from '@/common/components/Base/sheets/ModalBottom';
import { Text } from '@/common/components/Base/Text';
import { CM } from '@/common/components/Base/theme/CM';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { AuthManager } from '@/core/auth/AuthManager';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { APP_STARTED_WELCOME } from '@/core/constants';
import { StorageManager } from '@/core/device/StorageManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { Picture } from './Picture';

const storage = StorageManager.default;

/** Greets whoever starts the app for the first time without an account. */
export function WelcomeModal() {
  const { t } = useTranslation();
  const styles = useStyles();
  const [visible, setVisible] = useState(false);
  // A link may have opened another screen: the greeting waits until the traveller comes home.
  const isHome = useIsFocused();

  // Losing the focus or unmounting clears a timer that still waits, and coming back starts a full
  // new one. Opening or closing the sheet does not run this again, as the focus is the sole
  // dependency.
  useEffect(() => {
    if (!isHome) return;
    const greet = async () => {
      // Checked when the timer fires and not when it is set, so a sign-in during the wait still
      // counts. For a member it returns before the mark is read or written, which leaves the
      // greeting open for a time after signing out.
      if (AuthManager.token || (await storage.getData(APP_STARTED_WELCOME))) return;
      setVisible(true);
      // Set as soon as the sheet is asked to open and not when it closes, so someone who quits the
      // app with the sheet open is not greeted again.
      await storage.setData([[APP_STARTED_WELCOME, 'true']]);
    };
    // If reading the mark fails, no greeting appears. If writing it fails, the sheet is already
    // open and stays, but the greeting may come again.
    const timer = setTimeout(() => void greet().catch(() => {}), 700);
    return () => clearTimeout(timer);
  }, [isHome]);

  const close = () => setVisible(false);
  const signIn = () => {
    close();
    // Once the sheet is gone.
    setTimeout(() => DeeplinkManager.navigation.navigate(MainStack.AuthStack), 500);
  };
  // Moving to another screen hides the sheet without closing it: `visible` stays true, so the
  // sheet returns together with the focus.
  return (
    <ModalBottom visible={visible && isHome} onClose={close} containerStyle={styles.sheet}>
      <Picture uri={ConfigurationManager.get('image.welcome.url') ?? ''} width={CM.screenWidth()} height={180} />
      <Text weight="semibold" centered style={styles.title}>
        {t('welcome.title')}
      </Text>
      <Text centered style={styles.text}>
        {t('welcome.sub.title')}
      </Text>
      <Button
        type="solid"
        size="large"
        text={t('welcome.button.signin')}
        onPress={signIn}
        containerStyle={styles.button}
      />
      <Button
        type="outline"
        size="large"
        text={t('welcome.button.later')}
        onPress={close}
        containerStyle={styles.later}
      />
    </ModalBottom>
  );
}

const useStyles = themedStyles(({ typography }) => ({
  sheet: { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  title: { marginTop: 20, marginHorizontal: 24, fontSize: FontManager.header },
  text: { marginTop: 6, marginBottom: 24, marginHorizontal: 24, color: typography.textBody },
  button: { marginHorizontal: 16 },
  later: { marginTop: 8, marginBottom: 16, marginHorizontal: 16 },
}));
