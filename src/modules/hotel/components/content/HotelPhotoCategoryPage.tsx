/*
 * Shows a list of pictures as a grid of two columns that scrolls, or a notice when the list is
 * empty. The same array feeds the grid, the spoken labels and the enlarged view, so a cell's index
 * means the same picture in all three.
 */
import { FlatList, StyleSheet } from 'react-native';
import { Touchable } from '@/common/components/Base/Touchable';
import type { TabPageProps } from '@/common/components/Base/tabs/NewTabView';
import { CM } from '@/common/components/Base/theme/CM';
import { ImageError } from '@/common/components/UI/gallery/ImageError';
import { showPictures } from '@/common/components/UI/gallery/showPictures';
import { NotFound } from '@/common/components/UI/NotFound';
import { MAIN_PADDINGBOTTOM, MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import type { ModelImage } from '../../models/ModelImage';
import { PICTURE_NOT_FOUND } from '../sections/PicturePages';

const GAP = 10;

/** Pictures in two columns. A tap enlarges one, and the others of this grid lie beside it. */
export function HotelPhotoCategoryPage({ images }: TabPageProps & { images: readonly ModelImage[] }) {
  const { t } = useTranslation();
  // With 358 between the page margins, a cell is (358 - 10) / 2 = 174 wide and about 149 high.
  // `space-between` then leaves exactly `GAP` between the two, and `marginBottom` repeats it
  // between rows. A last picture without a partner stays on the left.
  const width = (CM.getScreenWidthWithMainPadding() - GAP) / 2;
  // Keys are positions, so a picture that occurs twice still gets two keys. `columnWrapperStyle`
  // is accepted by `FlatList` only with more than one column.
  return (
    <FlatList
      data={images}
      numColumns={2}
      keyExtractor={(_picture, index) => String(index)}
      renderItem={({ item, index }) => (
        <Touchable
          accessibilityLabel={t('hotel.photo.number', { number: index + 1, total: images.length })}
          onPress={() => showPictures(images, index)}
          style={[styles.cell, { width, height: width / 1.17 }]}
        >
          <ImageError uri={item.imageUrl} propsImageNotFound={PICTURE_NOT_FOUND} />
        </Touchable>
      )}
      ListEmptyComponent={<NotFound />}
      showsVerticalScrollIndicator={false}
      columnWrapperStyle={styles.row}
      contentContainerStyle={styles.grid}
    />
  );
}

const styles = StyleSheet.create({
  grid: { paddingTop: 20, paddingHorizontal: MAIN_PADDINGHORIZONTAL, paddingBottom: MAIN_PADDINGBOTTOM },
  row: { justifyContent: 'space-between' },
  cell: { marginBottom: GAP, overflow: 'hidden', borderRadius: 6 },
});
