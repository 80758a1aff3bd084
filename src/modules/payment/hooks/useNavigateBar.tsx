/*
 * Sets the calling screen's header from inside that screen, so it has to be called beneath a
 * navigator.
 */
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { ImageManager } from '@/common/assets/ImageManager';
import { ButtonRight } from '@/common/components/Base/navbar';
import { t } from '@/core/locale/Translations';
import { MainStack } from '@/core/navigation/MainStack';

/** Puts a home button into the header of the screen that calls it. */
export function useNavigateBar(): void {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  // A layout effect runs before the screen is painted, so the header does not first appear without
  // its button.
  useLayoutEffect(() => {
    const home = () => navigation.navigate(MainStack.Home);
    const item = { icon: ImageManager.v2.icon20.Home_20px, active: true, onPress: home, label: t('payment.home') };
    navigation.setOptions({ headerRight: () => <ButtonRight items={[item]} /> });
  }, [navigation]);
}
