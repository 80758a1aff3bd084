import { makeAutoObservable } from 'mobx';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import type { RootStore } from '../RootStore';
import type { AlertIcon } from './AlertStore';

/** The short message band that tells how an action ended and closes by itself. */
export class StickyStore {
  visible = false;
  message = '';
  success = false;
  /** Names a picture of the 32-point set. */
  iconCommon: AlertIcon | '' = '';
  iconCommonColor = '';
  private timer?: ReturnType<typeof setTimeout> = undefined;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable<this, 'timer'>(this, { rootStore: false, timer: false });
  }

  get getVisible(): boolean {
    return this.visible;
  }

  /** A toast over another has its own full time: a failure right after a success must not go unread. */
  show({ message, success }: { message: string; success: boolean }): void {
    this.visible = true;
    this.message = message;
    this.iconCommon = success ? 'Check_Fill_32px' : 'Notice_Fill_32px';
    this.iconCommonColor = success ? ColorManager.white : ColorManager.error;
    this.success = success;
    const seconds = Number(ConfigurationManager.get('sticky.seconds') || '3');
    clearTimeout(this.timer);
    this.timer = setTimeout(() => this.close(), seconds * 1000 || 0);
  }

  close(): void {
    this.visible = false;
    this.message = '';
    this.iconCommon = '';
    this.iconCommonColor = '';
  }

  getColor(): string {
    return this.success ? ColorManager.complete : ColorManager.error;
  }
}
