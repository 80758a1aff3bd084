import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { launchCameraAsync, requestCameraPermissionsAsync } from 'expo-image-picker';
import { answer, settle } from '../settle';
import { oncePickerLeft } from './oncePickerLeft';
import type { Photo } from './photos';

/** The phone's own camera screen. A browser on a computer shows its files instead. */
export const newPhoto = {
  /** Whether the app may use the camera. The traveller is asked once. */
  ask: () => settle(async () => (await requestCameraPermissionsAsync()).granted, false),

  /** The photo that the traveller takes; no value when they change their mind. */
  take: ({ editing }: { editing: boolean }): Promise<Photo | undefined> =>
    answer(async () => {
      const taking = launchCameraAsync({
        mediaTypes: ['images'],
        allowsEditing: editing,
        aspect: [4, 4],
        quality: 0.6,
      });
      return (await oncePickerLeft(taking)).assets?.[0];
    }),
};

/** The middle of a picture in the proportions of `form`. */
export const cutTo = ({ uri, width, height }: Photo, form: { width: number; height: number }): Promise<Photo> =>
  answer(async () => {
    const scale = Math.min(width / form.width, height / form.height);
    const part = { width: Math.round(form.width * scale), height: Math.round(form.height * scale) };
    const place = { originX: Math.floor((width - part.width) / 2), originY: Math.floor((height - part.height) / 2) };
    const picture = await ImageManipulator.manipulate(uri)
      .crop({ ...part, ...place })
      .renderAsync();
    return picture.saveAsync({ format: SaveFormat.JPEG, compress: 0.9 });
  }, 30_000);
