import { useMemo } from 'react';
import { ImageManager } from '@/common/assets/ImageManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { ImageError } from '@/common/components/UI/gallery/ImageError';

/** A picture of an activity that fills its box, or the product's own where there is none. */
export function ActivitiesImageError(props: { uri?: string; isLoading?: boolean }) {
  const { box, text } = useStyles();
  const notFound = useMemo(
    () => ({ xml: ImageManager.v2.icon64.Activities_64px, style: box, textStyle: text }),
    [box, text],
  );
  return <ImageError {...props} propsImageNotFound={notFound} />;
}

const useStyles = themedStyles(({ background }) => ({
  box: { backgroundColor: background.whiteOverlay },
  text: { marginTop: 8 },
}));
