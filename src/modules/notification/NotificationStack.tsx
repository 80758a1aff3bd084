/*
 * Sets up the navigator of the inbox, which starts at the list and can go on to the content of a
 * notification. Both screens share one translated title, but only the list has the bell icon
 * beside it.
 */
import { ImageManager } from '@/common/assets/ImageManager';
import { getNormalNavbar, getNormalNavbarWithIcon } from '@/common/components/Base/navbar';
import { createStack } from '@/common/functions/createStack';
import { useTranslation } from '@/core/locale/useTranslation';
import { Notification, type NotificationParams } from './routes';
import { NotificationContent } from './screens/NotificationContent';
import { NotificationMain } from './screens/NotificationMain';

/**
 * Typed by the stack's params, so a wrong screen name fails to compile. It is made outside the
 * component to stay the same across renders.
 */
const Stack = createStack<NotificationParams>();

/** The inbox. */
export function NotificationStack() {
  const title = useTranslation().t('notification.header');
  return (
    <Stack.Navigator initialRouteName={Notification.NotificationMain}>
      <Stack.Screen
        name={Notification.NotificationMain}
        getComponent={() => NotificationMain}
        options={({ navigation, route }) =>
          getNormalNavbarWithIcon(navigation, route, title, ImageManager.v2.icon32.bell_illus, 31, 31)
        }
      />
      <Stack.Screen
        name={Notification.NotificationContent}
        getComponent={() => NotificationContent}
        options={({ navigation, route }) => getNormalNavbar(navigation, route, title)}
      />
    </Stack.Navigator>
  );
}
