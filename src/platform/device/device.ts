import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { Platform } from 'react-native';
import { answer } from '../settle';

/** What the phone says of itself. */
export const device = {
  platform: Platform.OS as string,
  model: () => Device.modelName ?? undefined,
  name: () => Device.deviceName ?? undefined,
  system: () => Device.osVersion ?? undefined,
  /** The phone's own id for this maker's apps. */
  id: (): Promise<string | undefined> =>
    answer(async () => {
      const id = Platform.OS === 'android' ? Application.getAndroidId() : await Application.getIosIdForVendorAsync();
      return id ?? '';
    }, 5000),
};
