/*
 * Sets up the navigator of the notification settings, with one screen under a translated title and
 * a bell icon.
 */
import { ImageManager } from '@/common/assets/ImageManager';
import { getNormalNavbarWithIcon } from '@/common/components/Base/navbar';
import { createStack } from '@/common/functions/createStack';
import { useTranslation } from '@/core/locale/useTranslation';
import { NotificationSetting } from './routes';
import { NotificationSettingScreen } from './screens/NotificationSettingScreen';

/**
 * Created once, outside the component: a navigator made during render would be a new component
 * type each time and would remount its screen.
 */
const Stack = createStack();

export function NotificationSettingStack() {
  const title = useTranslation().t('notification.header');
  return (
    <Stack.Navigator>
      <Stack.Screen
        name={NotificationSetting.NotificationSetting}
        getComponent={() => NotificationSettingScreen}
        options={({ navigation, route }) =>
          getNormalNavbarWithIcon(navigation, route, title, ImageManager.v2.icon32.bell_illus)
        }
      />
    </Stack.Navigator>
  );
}
