import { ContentAPIRequest, WHOLE_TABLE } from '@/core/network/ContentAPIRequest';
import { ContentTable } from '@/core/network/ContentTable';
import { Fields } from '@/core/network/Fields';
import { ServiceURLs } from '@/core/network/ServiceURLs';
import { localCopy } from '@/platform/storage/localCopy';
import { Image } from './Image';
import { ImageManager } from './ImageManager';

class AppImageAPIRequest extends ContentAPIRequest {
  readonly url = `${ServiceURLs.cmsContent}/app-images`;
  override makeQuery() {
    return { populate: '*', ...WHOLE_TABLE };
  }
}

/** What `SVGBase` takes for a picture; an empty `uri` draws nothing. */
type PictureSource = { xml?: string; uri?: string; width?: number; height?: number };

type Key = string | undefined;

/** A path into the app's own pictures ("default.v2.icon16.Check_16px") gives their markup. */
const markupAt = (path: Key) => (path ? new Fields({ default: ImageManager }).text(path) : '');

/** Keys come from the content service: coded once to be a name, and once more for the address that holds it. */
const nameInAddress = (text: string) => encodeURIComponent(encodeURIComponent(text.toWellFormed()));

/** The pictures that the content service keeps under keys, beside those of the app itself. */
class AppImage extends ContentTable<Image> {
  readonly imageDir = localCopy.folder('AppimageDir');

  get image(): ReadonlyMap<string, Image> {
    return this.configurationsMap;
  }

  override async fetch(): Promise<'success'> {
    if (this.image.size === 0) this.deleteAllimage().catch(() => {});
    return super.fetch();
  }

  getImage(key: string): Image {
    return this.find(key) ?? new Image();
  }

  /** The first of the keys that has a picture. */
  getSvgProp(key: Key, fallbacks: string | readonly Key[] = []): PictureSource {
    for (const name of [key, ...(typeof fallbacks === 'string' ? [fallbacks] : fallbacks)]) {
      const xml = markupAt(name);
      if (xml) return { xml };
      const uri = name === undefined ? '' : this.getImage(name).url;
      if (uri) return { uri };
    }
    return { uri: '' };
  }

  /** The same as `getSvgProp`; without a fallback the size of a downloaded picture comes with it. */
  getSvgPropFullcontent(key: string, fallback?: string): PictureSource {
    const source = this.getSvgProp(key, fallback);
    if (fallback || source.xml) return source;
    const { width, height } = this.getImage(key);
    return { ...source, ...(width ? { width } : undefined), ...(height ? { height } : undefined) };
  }

  /** Where the local copy of a picture lies, if there is one. */
  FileUri(key: string): string | undefined {
    const picture = this.find(key);
    return picture && `${this.imageDir}image_${nameInAddress(key)}.${nameInAddress(picture.ext)}`;
  }

  /** The address of a local copy, made if need be, else that of the picture itself. */
  async getImageAndSave(key: string): Promise<string | undefined> {
    const file = this.FileUri(key);
    if (!file) return undefined;
    const { url } = this.getImage(key);
    return localCopy.keep(url, file).then(
      () => file,
      () => url,
    );
  }

  deleteAllimage(): Promise<void> {
    return localCopy.remove(this.imageDir);
  }
}

export const AppImageManager = new AppImage(AppImageAPIRequest, Image);
