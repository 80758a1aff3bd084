import type { ComponentProps } from 'react';
import { ImageManager } from '@/common/assets/ImageManager';
import { ImageError } from '@/common/components/UI/gallery/ImageError';

const NOT_FOUND = { xml: ImageManager.v2.icon64.Package_tour_64px, width: 48, height: 48 };

/** A tour's picture that fills its box, or the tours' own where there is none. */
export const TourPicture = (props: Pick<ComponentProps<typeof ImageError>, 'uri' | 'isLoading'>) => (
  <ImageError {...props} propsImageNotFound={NOT_FOUND} />
);
