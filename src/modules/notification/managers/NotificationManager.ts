import { NOTIFICATION_TOKEN } from '@/core/constants';
import { DeviceManager } from '@/core/device/DeviceManager';
import { StorageManager } from '@/core/device/StorageManager';
import { storedList } from '@/core/device/storedList';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { APIManager } from '@/core/network/APIManager';
import { Fields } from '@/core/network/Fields';
import { rootStore } from '@/core/rootStore';
import { push } from '@/platform/device/push';
import type { PushContent, PushResponse } from '@/platform/device/push.types';
import {
  GetTypeNotificationToken,
  SaveNotificationTokenAPIRequest,
  SetNotificationAPIRequest,
  UpdateStatusNotificationAPIRequest,
  UpdateTypeNotificationAPIRequest,
} from '../api/notificationRequests';
import type { PushFlags } from '../models/PushFlags';
import { TypeNotification } from '../models/TypeNotification';
import { type ContentParams, Notification } from '../routes';

/** Keys of phone storage. The first holds "true" while messages are muted. */
export const NOTIFICATION_PUSH = 'notificationPush';
export const NOTIFICATION_SOUND = 'notificationSound';

const storage = StorageManager.default;
const storedFlags = () => Promise.all([storage.getData(NOTIFICATION_PUSH), storage.getData(NOTIFICATION_SOUND)]);
const storeFlags = ({ isMute, isSound }: PushFlags) =>
  storage.setData([
    [NOTIFICATION_PUSH, String(isMute)],
    [NOTIFICATION_SOUND, String(isSound)],
  ]);

/** Push messages: this phone's registration and settings, and what a tap on one opens. */
class Notifications {
  typeNotification: readonly TypeNotification[] = [];
  /** Kept in step by the start-up: a tap can open something only when both are true. */
  appIsReady = false;
  navigationIsReady = false;

  async registerForPushNotificationsAsync(): Promise<void> {
    try {
      if (!(await this.getNotificationPermissions())) return;
      rootStore().HomeRootStore.WNDHomeUIStore.allowNotification = true;
      const token = await push.token();
      if (!token) return;
      await DeviceManager.loadPreDefinedData(); // the registration names the device
      const settings = { typeNotifications: await this.getExcludedNotifications(), ...(await this.getFlags()) };
      await APIManager.fetch(new SaveNotificationTokenAPIRequest(token, settings));
    } catch {
      // The app works without push messages; the next start tries again.
    }
  }

  /** Asks the member where the phone has no answer yet. */
  async getNotificationPermissions(): Promise<boolean> {
    await push.prepare();
    return (await push.isGranted()) || push.ask();
  }
  checkPermission(): Promise<boolean> {
    return push.isGranted();
  }

  async fetch(): Promise<'success'> {
    const reply = await APIManager.fetch(new GetTypeNotificationToken());
    const types = reply.data || [];
    if (!Array.isArray(types)) throw reply;
    this.typeNotification = types.map((type) => new TypeNotification(type));
    return 'success';
  }

  async init(): Promise<void> {
    // A phone without room goes by the same flags: they are what missing ones mean.
    if (!(await storedFlags()).some(Boolean)) await storeFlags({ isMute: false, isSound: true }).catch(() => {});
    push.hideWhileOpen();
  }

  async getFlags(): Promise<PushFlags> {
    const [muted, sound] = await storedFlags();
    return { isMute: muted === 'true', isSound: (sound || 'true') === 'true' };
  }
  /** Fails as the request does; the phone keeps the flags, and the next start sends them. */
  async updateFlags(flags: PushFlags): Promise<void> {
    await storeFlags(flags);
    await APIManager.fetch(new UpdateStatusNotificationAPIRequest(flags.isMute, flags.isSound));
  }

  /** The keys of the types that the member switched off. */
  async getExcludedNotifications(): Promise<readonly string[]> {
    return (await storedList(NOTIFICATION_TOKEN)).filter((key) => typeof key === 'string');
  }
  /** Fails as the request does; the phone keeps the change, and the next start sends it. */
  async updateTokenType(key: string, isOff: boolean): Promise<void> {
    const others = (await this.getExcludedNotifications()).filter((excluded) => excluded !== key);
    await storage.setData([[NOTIFICATION_TOKEN, JSON.stringify(isOff ? [...others, key] : others)]]);
    await APIManager.fetch(new UpdateTypeNotificationAPIRequest(isOff, key));
  }
  /** Switches a type at the service alone. Gives the service's status; false without permission or an answer. */
  async setNotification(active: boolean, key: string): Promise<unknown> {
    if (!(await this.getNotificationPermissions())) return false;
    return APIManager.fetch(new SetNotificationAPIRequest(key, active)).then(
      (reply) => new Fields(reply.data).value('data.status'),
      () => false,
    );
  }

  async schedulePushNotification(content: PushContent): Promise<void> {
    await push.schedule(content, 2);
  }

  /** Opens a tapped message, or keeps its link until the app can follow it. */
  handlerNotification({ notification }: PushResponse): void {
    this.open(notification.request.content);
  }
  open({ title, body, data }: PushContent): void {
    const links = new Fields(data);
    const deeplink = links.text('deeplink');
    if (!this.appIsReady || !this.navigationIsReady || DeeplinkManager.lockDeeplink) {
      if (deeplink) DeeplinkManager.setDeeplink(deeplink);
      return;
    }
    const uri = deeplink || links.optionalText('link');
    const params: ContentParams = { showDetail: true, uri, title: title || undefined, message: body || undefined };
    DeeplinkManager.openAbove(MainStack.NotificationStack, {
      screen: Notification.NotificationContent,
      params,
    });
  }
}

export const NotificationManager = new Notifications();
