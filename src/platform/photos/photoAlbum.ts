import { documentDirectory, downloadAsync } from 'expo-file-system/legacy';
import { Album, Asset, requestPermissionsAsync } from 'expo-media-library';
import { done, settle } from '../settle';

/** Named albums of the phone's photos. */
export const photoAlbum = {
  /** Finding an album takes more than the right to add a photo. */
  mayUse: () => settle(async () => (await requestPermissionsAsync(false, ['photo'])).granted, false),

  /** Downloads a picture anew and puts it into the album, which is made when there is none. False when it fails. */
  download: (address: string, fileName: string, title: string) =>
    done(async () => {
      if (!/^[\w.]*\w$/.test(fileName)) throw new Error('This names no file');
      const { status, uri } = await downloadAsync(address, `${documentDirectory}${fileName}`);
      if (status !== 200) throw new Error(`A download ended with ${status}`);
      const asset = await Asset.create(uri);
      // The picture is among the photos now, also where an iPhone with "Limit Access" shows the app no albums.
      await done(async () => {
        const album = await Album.get(title);
        await (album ? album.add(asset) : Album.create(title, [asset], true));
      });
    }, 60_000),
};
