import { AppImageManager } from '@/common/assets/AppImageManager';

export type IconSource = ReturnType<typeof AppImageManager.getSvgProp>;

/** The icons of a hotel's sections: the content service's, or the app's own by their path. */
export const HotelImageManager = {
  get: (key: string | undefined, fallback?: string | readonly (string | undefined)[]): IconSource =>
    AppImageManager.getSvgProp(key, fallback),
};
