import { makeAutoObservable, observableRef } from 'mobx';
import type { ImageManager } from '@/common/assets/ImageManager';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import type { RootStore } from '../RootStore';

/** Names a picture of the 32-point set; the dialog draws it. */
export type AlertIcon = keyof typeof ImageManager.v2.icon32;

export type AlertAction = {
  readonly text: string;
  /** The dialog stays until a handler calls `close`. */
  readonly onPress: () => unknown;
  /** Disabled until the confirmation word is typed. */
  readonly confirm?: boolean;
  /** Colours the label and the border, and fills the button while it is pressed. */
  readonly fontColor?: string;
  readonly bgColor?: string;
};

export type AlertOptions = {
  readonly header?: string;
  /** Plain words, or markup inside a "<div>". */
  readonly title?: string;
  readonly icon?: AlertIcon;
  readonly iconColor?: string;
  readonly iconCommon?: 'success' | 'error' | '';
  readonly actions?: readonly AlertAction[];
  /** Buttons side by side instead of stacked. */
  readonly buttonRow?: boolean;
  /** A word to type before the actions with `confirm` are enabled, and the texts around it. */
  readonly textKeyConfirm?: string;
  readonly perfixlabelConfirm?: string;
  readonly postfixlabelConfirm?: string;
};

const statusIcon = (success: boolean) => (success ? 'Check_Fill_32px' : 'Notice_Fill_32px');

/** The one alert dialog of the app. There is no queue: a new alert takes the place of the one that is shown. */
export class AlertStore {
  alertIcon = false;
  icon?: AlertIcon | '' = '';
  iconColor?: string = '';
  iconCommon: AlertIcon | '' = '';
  iconCommonColor = '';
  header?: string = '';
  title?: string = '';
  actions?: readonly AlertAction[] = [];
  buttonRow?: boolean = false;
  visible = false;
  textKeyConfirm?: string = '';
  valueKeyConfirm = '';
  perfixlabelConfirm?: string = '';
  postfixlabelConfirm?: string = '';

  constructor(readonly rootStore: RootStore) {
    // Bound, so that `close` itself can be an action's handler.
    makeAutoObservable(this, { rootStore: false, actions: observableRef }, { autoBind: true });
  }

  get getVisible(): boolean {
    return this.visible;
  }

  show(options: AlertOptions): void {
    const { icon, iconCommon } = options;
    this.alertIcon = Boolean(icon || iconCommon);
    this.icon = icon;
    this.iconColor = options.iconColor;
    this.iconCommon = iconCommon ? statusIcon(iconCommon === 'success') : '';
    this.iconCommonColor = iconCommon ? (iconCommon === 'success' ? ColorManager.complete : ColorManager.error) : '';
    this.header = options.header;
    this.title = options.title;
    this.actions = options.actions;
    this.buttonRow = options.buttonRow;
    this.textKeyConfirm = options.textKeyConfirm;
    this.perfixlabelConfirm = options.perfixlabelConfirm;
    this.postfixlabelConfirm = options.postfixlabelConfirm;
    this.visible = true;
  }

  close(): void {
    this.visible = false;
    this.alertIcon = false;
    this.icon = '';
    this.iconColor = '';
    this.iconCommon = '';
    this.iconCommonColor = '';
    this.header = '';
    this.title = '';
    this.actions = [];
    this.buttonRow = false;
    this.valueKeyConfirm = '';
  }

  /** Shows an icon alone for a second. Its timer also closes an alert that came up meanwhile. */
  showUpdate(success: boolean): void {
    this.alertIcon = true;
    this.icon = statusIcon(success);
    this.title = '';
    this.visible = true;
    setTimeout(this.close, 1000);
  }
}
