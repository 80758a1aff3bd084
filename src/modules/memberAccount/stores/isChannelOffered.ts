import { AppAuthenConfigManager } from '@/core/config/AppAuthenConfigManager';
import { DeviceManager } from '@/core/device/DeviceManager';
import { type OAuthChannel, OAuthChannelEnum } from '../api/OAuthChannelEnum';

/** Apple signs in on its own phones only. */
const hasAppleSignin = () =>
  DeviceManager.getPlatform() === 'ios' && Number.parseInt(DeviceManager.getSystemVersion() ?? '', 10) >= 13;

/** Whether accounts of this provider sign in on this phone. `key` names its switch. */
export const isChannelOffered = ({ key, type }: { key: string; type: OAuthChannel }): boolean =>
  AppAuthenConfigManager.get(key).visible && (type !== OAuthChannelEnum.APPLE || hasAppleSignin());
