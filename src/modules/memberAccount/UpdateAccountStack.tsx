import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { getNormalNavbar } from '@/common/components/Base/navbar';
import { titled } from '@/common/components/Base/titled';
import { createStack } from '@/common/functions/createStack';
import { t } from '@/core/locale/Translations';
import { useTranslation } from '@/core/locale/useTranslation';
import { backKey } from '@/platform/screen/backKey';
import { UpdateAccountStackEnum } from './routes';
import { EnableSecurityScreen } from './screens/UpdateAccount/EnableSecurityScreen';
import { UpdateAccountScreen } from './screens/UpdateAccount/UpdateAccountScreen';

const Stack = createStack();

/** What a new account still lacks. There is no way round it, so the phone's back key does nothing here. */
export function UpdateAccountStack() {
  useTranslation();
  // The stack may stay open below what the member goes on to.
  const isFocused = useIsFocused();
  useEffect(() => (isFocused ? backKey.take(() => {}) : undefined), [isFocused]);

  return (
    <Stack.Navigator initialRouteName={UpdateAccountStackEnum.UpdateAccount} screenOptions={{ gestureEnabled: false }}>
      <Stack.Screen
        name={UpdateAccountStackEnum.UpdateAccount}
        getComponent={() => UpdateAccountScreen}
        options={({ navigation, route }) => getNormalNavbar(navigation, route, t('navbar.update.account'), '', true)}
      />
      <Stack.Screen
        name={UpdateAccountStackEnum.EnableSecurity}
        getComponent={() => EnableSecurityScreen}
        options={titled('navbar.enable.security')}
      />
    </Stack.Navigator>
  );
}
