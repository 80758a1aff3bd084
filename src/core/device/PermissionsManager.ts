import { location } from '@/platform/device/location';
import { share } from '@/platform/links/share';
import { capture } from '@/platform/photos/capture';
import { maySavePhotos, savePhoto } from '@/platform/photos/savePhoto';
import { tell } from '@/platform/screen/alert';

type DrawnView = Parameters<typeof capture>[0];

/** What the app asks of the phone's owner, and what it does with the answers. */
export const PermissionsManager = {
  async requestPermissionsAll(): Promise<void> {
    await location.ask();
  },

  /** Whether a picture of the view is now among the phone's photos; no value when the traveller does not allow it. */
  async captureViewContentToGallery(view: DrawnView): Promise<boolean | undefined> {
    if (!(await maySavePhotos())) return undefined;
    const picture = await capture(view, 'png');
    return picture !== null && savePhoto(picture);
  },

  async shareImage(view: DrawnView): Promise<void> {
    if (!(await maySavePhotos())) return;
    const picture = await capture(view, 'jpg');
    if (picture === null || !(await share.file(picture))) tell('error');
  },
};
