/*
 * Builds the rows of the security settings: activities that can be locked, personal data that can
 * be masked, and second-factor methods. Each row ties its display texts to the storage key of its
 * flag. The three builders return new arrays with new objects on each call, so a caller can change
 * its rows without touching another's, and `isActive` starts as false until somebody reads the
 * stored flag.
 */
import {
  ACTIVITY_BUY_PRODUCTS,
  ACTIVITY_DELETE_ACCOUNT,
  ACTIVITY_OPEN_APP,
  ACTIVITY_OPEN_WEB,
  ACTIVITY_REDEEM_POINTS,
  ACTIVITY_SIGN_IN,
  ACTIVITY_TRANSFER_POINTS,
  SECURITY_2FA_AUTHENTICATOR,
  SECURITY_2FA_EMAIL,
  SECURITY_2FA_MOBILE,
  VISIBILITY_CREDIT_CARD,
  VISIBILITY_EMAIL,
  VISIBILITY_PHONE,
} from '../constants';
import { Security2FAEnum } from './Security2FAEnum';

export interface SecurityRow {
  /**
   * Looked up in `AppMenuConfigManager`: `AuthManager` leaves rows that are not visible there out
   * when it sets or clears flags in bulk.
   */
  readonly configKey: string;
  readonly name: string;
  /** The security settings fill it from storage, in copies of their own. */
  readonly isActive: boolean;
}
/** Something that asks for the pincode first. `activity` is the storage key of its flag. */
export interface SecurityActivity extends SecurityRow {
  readonly activity: string;
}
/** Personal data that is masked. `visibility` is the storage key of its flag. */
export interface SecurityVisibility extends SecurityRow {
  readonly visibility: string;
}

/**
 * The short key goes into both texts: 'open.app' gives the config key 'security.activity.open.app'
 * and the name 'security.setting.activity.open.app.title'. The storage key is separate and comes
 * from the constant.
 */
export const securityActivities = (): SecurityActivity[] =>
  (
    [
      ['open.app', ACTIVITY_OPEN_APP],
      ['open.web', ACTIVITY_OPEN_WEB],
      ['sign.in', ACTIVITY_SIGN_IN],
      ['redeem.points', ACTIVITY_REDEEM_POINTS],
      ['transfer.points', ACTIVITY_TRANSFER_POINTS],
      ['buy.products', ACTIVITY_BUY_PRODUCTS],
      ['delete.account', ACTIVITY_DELETE_ACCOUNT],
    ] as const
  ).map(([key, activity]) => ({
    configKey: `security.activity.${key}`,
    name: `security.setting.activity.${key}.title`,
    isActive: false,
    activity,
  }));

/**
 * Names have no '.title' ending here, unlike those of the activities: 'phone' gives
 * 'security.setting.visibility.phone'.
 */
export const securityVisibilities = (): SecurityVisibility[] =>
  (
    [
      ['credit.card', VISIBILITY_CREDIT_CARD],
      ['phone', VISIBILITY_PHONE],
      ['email', VISIBILITY_EMAIL],
    ] as const
  ).map(([key, visibility]) => ({
    configKey: `security.visibility.${key}`,
    name: `security.setting.visibility.${key}`,
    isActive: false,
    visibility,
  }));

export interface SecurityMethod {
  readonly type: Security2FAEnum;
  /**
   * Not interchangeable with `type`: the authenticator has the type 'authenticator' but the key
   * 'authenticationApp'.
   */
  readonly key: string;
  readonly title: string;
  readonly note: string;
  /** Where codes go, masked. */
  readonly value?: string;
  readonly icon: 'Mail_32px' | 'Phone_32px' | 'Scan_32px';
  readonly storage: string;
  /**
   * Writable, unlike the flag of the other rows: `AuthManager.getListSecurityMethod` refreshes it
   * in place and hands out the same array each time, so a list fetched earlier changes too.
   */
  isActive: boolean;
}

export const securityMethods = (): SecurityMethod[] => [
  {
    type: Security2FAEnum.EMAIL,
    key: 'email',
    title: '2fa.setting.security.method.email.title',
    note: '2fa.setting.security.method.email.note',
    icon: 'Mail_32px',
    storage: SECURITY_2FA_EMAIL,
    isActive: false,
  },
  {
    type: Security2FAEnum.MOBILE,
    key: 'mobile',
    title: '2fa.setting.security.method.mobile.number.title',
    note: '2fa.setting.security.method.mobile.number.note',
    icon: 'Phone_32px',
    storage: SECURITY_2FA_MOBILE,
    isActive: false,
  },
  {
    type: Security2FAEnum.AUTHENTICATOR,
    key: 'authenticationApp',
    title: '2fa.setting.security.method.authentication.app.title',
    note: '2fa.setting.security.method.authentication.app.note',
    icon: 'Scan_32px',
    storage: SECURITY_2FA_AUTHENTICATOR,
    isActive: false,
  },
];
