import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { Platform } from 'react-native';
import { answer } from '../settle';

const onPhone = Platform.OS === 'ios' || Platform.OS === 'android';

/** What the phone says of itself. In a browser only the platform has a value. */
export const device = {
  platform: Platform.OS as string,
  model: () => (onPhone ? (Device.modelName ?? undefined) : undefined),
  name: () => Device.deviceName ?? undefined,
  system: () => (onPhone ? (Device.osVersion ?? undefined) : undefined),
  /** The phone's own id for this maker's apps; no value where the platform has none. */
  id: (): Promise<string | undefined> =>
    answer(async () => {
      if (Platform.OS === 'android') return Application.getAndroidId() ?? '';
      return Platform.OS === 'ios' ? ((await Application.getIosIdForVendorAsync()) ?? '') : undefined;
    }, 5000),
};
