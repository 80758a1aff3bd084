import * as Notifications from 'expo-notifications';
import { Platform } from 'react-native';
import { done, settle } from '../settle';
import type { PushContent, PushNotification, PushResponse } from './push.types';

const hidden = { shouldShowBanner: false, shouldShowList: false, shouldPlaySound: false, shouldSetBadge: false };
const channel = {
  name: 'default',
  importance: Notifications.AndroidImportance.MAX,
  vibrationPattern: [0, 250, 250, 250],
};

/** iOS hands over as `data` only what a push carries in "body"; the rest of it hangs on the trigger. */
function read({ request }: Notifications.Notification): PushNotification {
  const { identifier, content, trigger } = request;
  const payload = trigger && 'payload' in trigger ? trigger.payload : undefined;
  return {
    request: { identifier, content: { title: content.title, body: content.body, data: content.data ?? payload } },
  };
}

export const push = {
  /** Android shows no message without a channel; iOS keeps the old number on the app's icon. */
  prepare: () =>
    settle<unknown>(
      () =>
        Platform.OS === 'android'
          ? Notifications.setNotificationChannelAsync('default', channel)
          : Notifications.setBadgeCountAsync(0),
      undefined,
      3000,
    ),
  isGranted: () => settle(async () => (await Notifications.getPermissionsAsync()).granted, false, 3000),
  ask: () => settle(async () => (await Notifications.requestPermissionsAsync()).granted, false, 60_000),
  /** The phone's own FCM or APNs token. Without a network neither answers. */
  token: () =>
    settle<string | null>(async () => String((await Notifications.getDevicePushTokenAsync()).data), null, 10_000),
  /** Shows a message of the app's own after so many seconds. */
  schedule: (content: PushContent, seconds: number) =>
    done(() =>
      Notifications.scheduleNotificationAsync({
        content,
        trigger: { type: Notifications.SchedulableTriggerInputTypes.TIME_INTERVAL, seconds },
      }),
    ),

  /** Messages that arrive while the app is open are left to the app to show. */
  hideWhileOpen(): void {
    Notifications.setNotificationHandler({ handleNotification: async () => hidden });
  },
  /** Hears messages that arrive while the app is open; gives the way to stop. */
  onReceived(heard: (notification: PushNotification) => void): () => void {
    const messages = Notifications.addNotificationReceivedListener((notification) => heard(read(notification)));
    return () => messages.remove();
  },
  /** Hears taps on messages, also the one that started the app; gives the way to stop. */
  onTapped(heard: (response: PushResponse) => void): () => void {
    let last: string | undefined;
    const hear = (response: Notifications.NotificationResponse) => {
      const { identifier } = response.notification.request;
      if (identifier !== last) heard({ notification: read(response.notification) });
      last = identifier;
    };
    const taps = Notifications.addNotificationResponseReceivedListener(hear);
    const first = Notifications.getLastNotificationResponse(); // tapped before anybody could hear it
    Notifications.clearLastNotificationResponse(); // otherwise a reload of the app would follow it again
    if (first) hear(first);
    return () => taps.remove();
  },
};
