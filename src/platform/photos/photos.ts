import { answer, settle } from '../settle';
import { cacheFolder } from '../storage/cacheFolder';
import { oncePickerLeft } from './oncePickerLeft';

// The picture registry offers these calls, and no start makes one.
const picker = () => import('expo-image-picker');

export type Photo = { uri: string; width: number; height: number };

const mediaTypes: Record<string, string | undefined> = {
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  png: 'image/png',
  gif: 'image/gif',
  webp: 'image/webp',
  heic: 'image/heic',
  heif: 'image/heif',
};

/** Where the picker, the image tool and the camera leave a copy of each photo, of passports too. */
const COPIES = ['ImagePicker', 'ImageManipulator', 'Camera'];

/** The phone's photo library. */
export const photos = {
  /** Whether the app may read it. The traveller is asked once. */
  ask: () => settle(async () => (await (await picker()).requestMediaLibraryPermissionsAsync()).granted, false),

  /** What the traveller picks; no value when they close the picker. */
  pick: (wish: { editing: boolean; several: boolean; limit?: number }): Promise<readonly Photo[] | null> =>
    answer(async () => {
      const { launchImageLibraryAsync } = await picker();
      const picking = launchImageLibraryAsync({
        mediaTypes: ['images'],
        allowsEditing: wish.editing,
        aspect: [4, 4],
        quality: 0.6,
        allowsMultipleSelection: wish.several,
        ...(wish.limit === undefined ? undefined : { selectionLimit: wish.limit }),
      });
      return (await oncePickerLeft(picking)).assets;
    }),

  /** A new file of the picture in another size. */
  resize: (uri: string, { width, height }: { width: number; height: number }): Promise<Photo> =>
    answer(async () => {
      const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
      // Android takes whole pixels only.
      const size = { width: Math.max(1, Math.round(width)), height: Math.max(1, Math.round(height)) };
      const picture = await ImageManipulator.manipulate(uri).resize(size).renderAsync();
      return picture.saveAsync({ format: SaveFormat.JPEG, compress: 0.9 });
    }, 30_000),

  forgetCopies(): void {
    for (const folder of COPIES) void cacheFolder.remove(folder);
  },

  /** The media type of a picture, such as "image/jpeg". A browser's own addresses ("blob:") have no extension. */
  typeOf: (uri: string): Promise<string> =>
    answer(async () => {
      if (/^(blob|data):/.test(uri)) return (await (await fetch(uri)).blob()).type;
      const type = mediaTypes[uri.replace(/^.*\./, '').toLowerCase()];
      if (!type) throw new Error('A picture of an unknown kind');
      return type;
    }, 10_000),
};
