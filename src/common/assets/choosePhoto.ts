import { type Photo, photos } from '@/platform/photos/photos';

type Size = { width: number; height: number };

type PhotoOptions = {
  /** Shrinks every picture and keeps only JPEG and PNG ones. */
  resizeImage?: boolean;
  /** The exact size to resize to. */
  resize?: Size | null;
  /** Otherwise the picker lets the traveller crop. */
  disableEditing?: boolean;
  allowsMultipleSelection?: boolean;
  selectionLimit?: number;
};

const MOST_PIXELS = 1_500_000;

/** A copy of the picture in the given size, or shrunk until it holds few enough pixels. */
export function resizeImage(picture: Photo, size?: Size | null): Promise<Photo> {
  let { width, height } = size ?? picture;
  while (!size && width * height > MOST_PIXELS) {
    width *= 0.9;
    height *= 0.9;
  }
  return photos.resize(picture.uri, { width, height });
}

export const checkType = (kind?: string): boolean => kind === 'jpeg' || kind === 'png';

/** The address of a picture that is small enough to send; null for a kind that the services do not take. */
export async function shrunk(picture: Photo, size?: Size | null): Promise<string | null> {
  const { uri } = await resizeImage(picture, size);
  const type = await photos.typeOf(uri);
  return checkType(type.split('/')[1]) ? uri : null;
}

/**
 * The address of the picture that the traveller picks, or a list of them when they may pick several; null when they
 * pick none or do not let the app see their photos.
 */
export async function choosePhotoFromLibrary(
  options: PhotoOptions = { disableEditing: true },
): Promise<string | string[] | null> {
  if (!(await photos.ask())) return null;
  const several = Boolean(options.allowsMultipleSelection);
  const picked = await photos.pick({ editing: !options.disableEditing, several, limit: options.selectionLimit });
  if (!picked) return null;

  const addresses = options.resizeImage
    ? await Promise.all(picked.map((picture) => shrunk(picture, options.resize)))
    : picked.map(({ uri }) => uri);
  return several ? addresses.filter((address) => address !== null) : (addresses[0] ?? null);
}
