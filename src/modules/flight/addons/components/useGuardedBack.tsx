import { useFocusEffect } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useCallback, useLayoutEffect } from 'react';
import { ButtonBack } from '@/common/components/Base/navbar';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { backKey } from '@/platform/screen/backKey';
import type { AddonKind } from '../models/addonKinds';
import { useAddons } from './useAddons';

type Stack = {
  setOptions: (options: NativeStackNavigationOptions) => void;
  getParent: () => Stack | undefined;
};
type Navigation = Stack & { pop: () => void };

/**
 * The header's chevron and the back key ask whether to save the kind's changes before its screen is left. An iPhone's
 * swipe back cannot ask, and rests meanwhile.
 */
export function useGuardedBack(navigation: Navigation, kind: AddonKind): void {
  const addons = useAddons();
  const { fillPrimary } = useTheme().color.icon;
  const goBack = useCallback(() => {
    const store = addons.addonItemUIStore[kind];
    if (store) store.onClickBack();
    else navigation.pop();
  }, [addons, kind, navigation]);
  useLayoutEffect(() => {
    navigation.setOptions({
      headerLeft: () => <ButtonBack navigation={navigation} color={fillPrimary} onPress={goBack} />,
    });
  }, [navigation, fillPrimary, goBack]);
  useFocusEffect(useCallback(() => backKey.take(goBack), [goBack]));

  const hasChanges = addons.addonItemUIStore[kind]?.disableButton === false;
  useFocusEffect(
    useCallback(() => {
      if (!hasChanges) return;
      // What the swipe of one stack refuses, that of the next one out takes.
      const letSwipe = (gestureEnabled: boolean) => {
        for (let stack: Stack | undefined = navigation; stack; stack = stack.getParent())
          stack.setOptions({ gestureEnabled });
      };
      letSwipe(false);
      return () => letSwipe(true);
    }, [navigation, hasChanges]),
  );
}
