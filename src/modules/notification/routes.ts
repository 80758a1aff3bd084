import type { NativeStackScreenProps } from '@react-navigation/native-stack';

/** The routes of the inbox. */
export const Notification = {
  NotificationMain: 'NotificationMain',
  NotificationContent: 'NotificationContent',
} as const;

export interface ContentParams {
  readonly uri?: string;
  readonly title?: string;
  readonly message?: string;
  /** Markup. */
  readonly content?: string;
  /** A push was tapped: the inbox may know more of it than it carried. */
  readonly showDetail?: boolean;
}
export type NotificationParams = { NotificationMain: undefined; NotificationContent: ContentParams | undefined };
export type NotificationScreenProps<Name extends keyof NotificationParams> = NativeStackScreenProps<
  NotificationParams,
  Name
>;

/** The one route of the settings. */
export const NotificationSetting = { NotificationSetting: 'NotificationSettingStack' } as const;
