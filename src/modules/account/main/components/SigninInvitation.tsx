/*
 * Shows a visitor a placeholder badge and a button that leads to signing in. The press goes
 * through the shared navigation object instead of a navigation prop, so the component needs
 * nothing from its parent.
 */
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { Auth } from '@/modules/memberAccount/routes';

/**
 * The navigation object is read at the press, not at module load, so one that is set or replaced
 * later is still the one used. The nested screen opens the sign-in page inside the authentication
 * stack.
 */
const signIn = () => DeeplinkManager.navigation.navigate(MainStack.AuthStack, { screen: Auth.SigninScreen });

/** Stands in the place of the member's card. */
export function SigninInvitation() {
  const { t } = useTranslation();
  const { User_Fill_24px, Logout_24px } = ImageManager.v2.icon24;
  return (
    <View style={styles.row}>
      <View style={styles.badge}>
        <SVGBase xml={User_Fill_24px} width={40} height={40} color={ColorManager.neutral2} />
      </View>
      <Button type="solid" size="medium" icon={Logout_24px} text={t('account.button.sign.in')} onPress={signIn} />
    </View>
  );
}

/**
 * The badge is a fixed square of 72 with a centred icon of 40, which leaves 16 on each side.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  badge: {
    width: 72,
    height: 72,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 26,
    backgroundColor: ColorManager.neutral4,
  },
});
