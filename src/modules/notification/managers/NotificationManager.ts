import { NOTIFICATION_TOKEN } from '@/core/constants';
import { DeviceManager } from '@/core/device/DeviceManager';
import { StorageManager } from '@/core/device/StorageManager';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { APIManager } from '@/core/network/APIManager';
import type { APIRequest } from '@/core/network/APIRequest';
import { Fields } from '@/core/network/Fields';
import { HTTPMethod } from '@/core/network/HTTPMethod';
import { PlainAPIRequest } from '@/core/network/PlainAPIRequest';
import { ServiceURLs } from '@/core/network/ServiceURLs';
import { rootStore } from '@/core/rootStore';
import { push } from '@/platform/device/push';
import type { PushResponse } from '@/platform/device/push.types';

/** Keys of phone storage. The first holds "true" while messages are muted. */
export const NOTIFICATION_PUSH = 'notificationPush';
export const NOTIFICATION_SOUND = 'notificationSound';

interface Settings {
  /** Keys of the types that the member switched off. */
  readonly typeNotifications: readonly string[];
  readonly isMute: boolean;
  readonly isSound: boolean;
}

export class SaveNotificationTokenAPIRequest implements APIRequest {
  readonly method = HTTPMethod.POST;
  readonly url = `${ServiceURLs.appNotification}/notification-token`;
  constructor(
    private readonly pushToken: string,
    private readonly settings: Settings,
  ) {}
  makeQuery() {
    return {};
  }
  makeBody() {
    return {
      tokenID: this.pushToken,
      deviceType: DeviceManager.getPlatform(),
      deviceID: DeviceManager.getDeviceId(),
      ...this.settings,
    };
  }
}

export class GetTypeNotificationToken extends PlainAPIRequest {
  readonly url = `${ServiceURLs.appNotification}/type-notification/get`;
}

export class TypeNotification {
  readonly key: string;
  readonly type: string;
  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.key = fields.text('key');
    this.type = fields.text('type');
  }
}

const storage = StorageManager.default;

async function storedSettings(): Promise<Settings> {
  const [types, muted, sound] = await Promise.all(
    [NOTIFICATION_TOKEN, NOTIFICATION_PUSH, NOTIFICATION_SOUND].map((key) => storage.getData(key)),
  );
  return {
    typeNotifications: JSON.parse(types || '[]'),
    isMute: muted === 'true',
    isSound: (sound || 'true') === 'true',
  };
}

/** Push messages: this phone's registration, and what a tap on one opens. */
class Notifications {
  typeNotification: readonly TypeNotification[] = [];
  /** Kept in step by the start-up: a tap can open something only when both are true. */
  appIsReady = false;
  navigationIsReady = false;

  async registerForPushNotificationsAsync(): Promise<void> {
    try {
      await push.prepare();
      if (!((await push.isGranted()) || (await push.ask()))) return;
      rootStore().HomeRootStore.WNDHomeUIStore.allowNotification = true;
      const token = await push.token();
      if (!token) return;
      await DeviceManager.loadPreDefinedData(); // the registration names the device
      await APIManager.fetch(new SaveNotificationTokenAPIRequest(token, await storedSettings()));
    } catch {
      // The app works without push messages; the next start tries again.
    }
  }

  async fetch(): Promise<'success'> {
    const reply = await APIManager.fetch(new GetTypeNotificationToken());
    const types = reply.data || [];
    if (!Array.isArray(types)) throw reply;
    this.typeNotification = types.map((type) => new TypeNotification(type));
    return 'success';
  }

  async init(): Promise<void> {
    const flags = await Promise.all([storage.getData(NOTIFICATION_PUSH), storage.getData(NOTIFICATION_SOUND)]);
    if (!flags.some(Boolean))
      await storage.setData([
        [NOTIFICATION_PUSH, 'false'],
        [NOTIFICATION_SOUND, 'true'],
      ]);
    push.hideWhileOpen();
  }

  /** Opens a tapped message, or keeps its link until the app can follow it. */
  handlerNotification({ notification }: PushResponse): void {
    const data = new Fields(notification.request.content.data);
    const deeplink = data.text('deeplink');
    if (this.appIsReady && this.navigationIsReady && !DeeplinkManager.lockDeeplink)
      DeeplinkManager.navigation.navigate(MainStack.NotificationStack, {
        screen: 'NotificationContent',
        params: { showDetail: true, uri: deeplink || data.optionalText('link') },
      });
    else if (deeplink) DeeplinkManager.setDeeplink(deeplink);
  }
}

export const NotificationManager = new Notifications();
