/*
 * Describes the calls to the notification service as request objects, which hold the address and
 * build the query or body when asked. The first two read: the notification types and a page of the
 * history. The others post settings of this phone through a shared base class that fixes the
 * method and sends no query. Their bodies name the phone by its device ID, read from DeviceManager
 * while the body is built.
 */
import { DeviceManager } from '@/core/device/DeviceManager';
import type { APIRequest } from '@/core/network/APIRequest';
import { HTTPMethod } from '@/core/network/HTTPMethod';
import { PlainAPIRequest } from '@/core/network/PlainAPIRequest';
import { ServiceURLs } from '@/core/network/ServiceURLs';
import type { PushFlags } from '../models/PushFlags';

export class GetTypeNotificationToken extends PlainAPIRequest {
  readonly url = `${ServiceURLs.appNotification}/type-notification/get`;
}

export class NotificationHistoryAPIRequest extends PlainAPIRequest {
  readonly url = `${ServiceURLs.appNotification}/notification-history`;
  constructor(
    private readonly page: number,
    private readonly limit: number,
  ) {
    super();
  }
  override makeQuery() {
    return { page: this.page, limit: this.limit };
  }
}

/** Tells the service something of this phone's settings. */
abstract class SettingsAPIRequest implements APIRequest {
  readonly method = HTTPMethod.POST;
  abstract readonly url: string;
  makeQuery() {
    return {};
  }
  abstract makeBody(): object;
}

export class SaveNotificationTokenAPIRequest extends SettingsAPIRequest {
  readonly url = `${ServiceURLs.appNotification}/notification-token`;
  /** `typeNotifications` are the keys of the types that are switched off. */
  constructor(
    private readonly pushToken: string,
    private readonly settings: PushFlags & { readonly typeNotifications: readonly string[] },
  ) {
    super();
  }
  /**
   * The settings are spread last and lie beside the token and the device fields, so a setting of
   * the same name would replace one of those.
   */
  makeBody() {
    return {
      tokenID: this.pushToken,
      deviceType: DeviceManager.getPlatform(),
      deviceID: DeviceManager.getDeviceId(),
      ...this.settings,
    };
  }
}

export class UpdateTypeNotificationAPIRequest extends SettingsAPIRequest {
  readonly url: string = `${ServiceURLs.appNotification}/notification-token/update-token`;
  /** What is `active` is the opt-out: true switches the type off. */
  constructor(
    private readonly active: boolean,
    private readonly typeNotification: string,
  ) {
    super();
  }
  /**
   * Unlike the token request, this one wraps its fields in `data`.
   */
  makeBody() {
    const { active, typeNotification } = this;
    return { data: { active, typeNotification, deviceID: DeviceManager.getDeviceId() } };
  }
}

/** The same switch at the service's other address; here `active` is whether the type is wanted. */
export class SetNotificationAPIRequest extends UpdateTypeNotificationAPIRequest {
  override readonly url = `${ServiceURLs.appNotification}/token-notifications/updateToken`;
  constructor(typeNotification: string, active: boolean) {
    // The parent expects the opt-out first, so both the order and the meaning are turned round: a
    // type that is wanted, with active true, is sent as active: false.
    super(!active, typeNotification);
  }
}

export class UpdateStatusNotificationAPIRequest extends SettingsAPIRequest {
  readonly url = `${ServiceURLs.appNotification}/notification-token/update-status`;
  constructor(
    private readonly isMute: boolean,
    private readonly isSound: boolean,
  ) {
    super();
  }
  /**
   * Both flags go out together, so a caller that changes one must also pass the present value of
   * the other.
   */
  makeBody() {
    return { deviceID: DeviceManager.getDeviceId(), isSound: this.isSound, isMute: this.isMute };
  }
}
