import { ImageManager } from '@/common/assets/ImageManager';
import { ImageError } from '@/common/components/UI/gallery/ImageError';

const NOT_FOUND = { xml: ImageManager.v2.icon64.Activities_64px, textStyle: { marginTop: 8 } };

/** A picture of an activity that fills its box, or the product's own where there is none. */
export const ActivitiesImageError = (props: { uri?: string; isLoading?: boolean }) => (
  <ImageError {...props} propsImageNotFound={NOT_FOUND} />
);
