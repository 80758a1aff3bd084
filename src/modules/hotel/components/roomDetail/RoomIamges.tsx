/*
 * Shows a room's pictures as pages to turn, with a counter over them. Turning a page updates the
 * index behind the counter, and a tap opens the gallery with the whole list.
 */
import { useCallback, useState } from 'react';
import { View } from 'react-native';
import type { SlidePicture } from '@/app/stores/HotelModelStore';
import { WrapTextRight } from '@/common/components/Base/layout/StyledBoxes';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { CM } from '@/common/components/Base/theme/CM';
import { showPictures } from '@/common/components/UI/gallery/showPictures';
import { PicturePages } from '../sections/PicturePages';

// The page's card lies over the lower edge.
const WATERMARK = { paddingTop: 12, paddingBottom: 34 };

/** The pictures at the top of a room's page. */
export function RoomIamges({ images }: { images: readonly SlidePicture[] }) {
  const [index, setIndex] = useState(0);
  const height = CM.getPoint(210);
  // Without pictures a tap does nothing. The callback stays the same while pages turn, since only
  // a new list renews it.
  const enlarge = useCallback(() => {
    if (images.length > 0) showPictures(images);
  }, [images]);
  // The index starts at 0, so the first of five reads 1/5; an empty list reads 1/1 and not 1/0.
  // The counter lets touches through to the pages.
  return (
    <View style={{ height }}>
      <PicturePages images={images} height={height} onTurn={setIndex} onTap={enlarge} watermarkStyle={WATERMARK} />
      <WrapTextRight pointerEvents="none">
        <TextStyled color="textWhite" size="extraSmall">
          {` ${index + 1}/${Math.max(images.length, 1)} `}
        </TextStyled>
      </WrapTextRight>
    </View>
  );
}
