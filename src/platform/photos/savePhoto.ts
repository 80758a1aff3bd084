import { Asset, requestPermissionsAsync } from 'expo-media-library';
import { settle } from '../settle';

/** Whether the app may add to the phone's photos. The traveller is asked once. */
export const maySavePhotos = () => settle(async () => (await requestPermissionsAsync(true)).granted, false);

/** Puts a local image file into the phone's photos; false when refused. */
export const savePhoto = (uri: string) =>
  settle(async () => (await maySavePhotos()) && Boolean(await Asset.create(uri)), false);
