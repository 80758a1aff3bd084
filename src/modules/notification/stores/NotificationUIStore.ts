import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { NotificationHistoryManager } from '../managers/NotificationHistoryManager';
import { NotificationManager } from '../managers/NotificationManager';
import type { PushFlags } from '../models/PushFlags';
import { dataListActivity, type IconName } from '../models/settingTables';

export interface TypeRow {
  readonly key: string;
  readonly icon: IconName;
  /** A label key, or the service's name of a type that the app does not know. */
  readonly title: string;
  readonly push: boolean;
}

type PushSwitch = 'mute_notification_push' | 'mute_notification_sound';

/** The notification settings, and the number on the bell. */
export class NotificationUIStore {
  modalPushVisible = false;
  modalEmailVisible = false;
  modalActivityVisible = false;
  flags: PushFlags = { isMute: false, isSound: true };
  /** Held for the run and sent nowhere. */
  emailSelectedIndex = 0;
  typeNotification: readonly TypeRow[] = [];
  /** The type of the sheet, with what its switch shows: that is ahead of the list until the service has answered. */
  selectedNotification?: TypeRow = undefined;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, {
      rootStore: false,
      flags: observableRef,
      typeNotification: observableRef,
      selectedNotification: observableRef,
    });
  }

  get numberOfUnreadMessage(): number {
    return NotificationHistoryManager.unread;
  }
  get listPushSetting(): readonly { key: PushSwitch; title: string; active: boolean }[] {
    return [
      { key: 'mute_notification_push', title: 'modal.bottom.push.mute.push.noti', active: this.flags.isMute },
      { key: 'mute_notification_sound', title: 'modal.bottom.push.sounds', active: this.flags.isSound },
    ];
  }

  async getPushSetting(): Promise<void> {
    const flags = await NotificationManager.getFlags();
    runInAction(() => {
      this.flags = flags;
    });
  }
  /** Either switch turns the other off. */
  setPushSetting(key: PushSwitch, isOn: boolean): void {
    this.flags = {
      isMute: isOn && key === 'mute_notification_push',
      isSound: isOn && key === 'mute_notification_sound',
    };
    NotificationManager.updateFlags(this.flags).catch(() => {});
  }

  /** When the phone cannot tell, the rows stay as they are; at first every type is on. */
  async setupNotifications(): Promise<void> {
    const shownOff = () => this.typeNotification.filter((row) => !row.push).map(({ key }) => key);
    const excluded = await NotificationManager.getExcludedNotifications().catch(shownOff);
    runInAction(() => {
      this.typeNotification = NotificationManager.typeNotification.map(({ key, type }) => {
        const known = dataListActivity.find((activity) => activity.key === key);
        return { key, icon: known?.icon ?? 'Review_32px', title: known?.title ?? type, push: !excluded.includes(key) };
      });
    });
  }
  /** Never fails: when the service cannot be told, the row stays as it was. */
  async setNotificationActivity(push: boolean, key: string): Promise<void> {
    if (this.selectedNotification?.key === key) this.selectedNotification = { ...this.selectedNotification, push };
    try {
      await NotificationManager.updateTokenType(key, !push);
      await this.setupNotifications();
    } catch {
      // What the phone has of the change, the next start sends.
    }
  }

  openChannel(key: string): void {
    switch (key) {
      case 'notification.push':
        this.modalPushVisible = true;
        break;
      case 'notification.email':
        this.modalEmailVisible = true;
    }
  }
  openActivity(row: TypeRow): void {
    this.selectedNotification = row;
    this.modalActivityVisible = true;
  }
  selectEmail(index: number): void {
    this.emailSelectedIndex = index;
  }
  closeSheets(): void {
    this.modalPushVisible = this.modalEmailVisible = this.modalActivityVisible = false;
  }
}
