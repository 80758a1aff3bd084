/*
 * Spreads categories over carousel pages, where each page is a wrapping grid of tiles. The split
 * into pages is already made in data; this code only draws it and reports the pressed category.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CarouselView } from '@/common/components/Base/CarouselView';
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Touchable } from '@/common/components/Base/Touchable';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import type { Category, CategoryPage } from '../../models/content';

type Props = { data: readonly CategoryPage[]; onPressItem: (category: Category) => void };

/** The categories as tiles, four in a row, on pages that are swiped sideways. */
export function CategoriesPaginationComponent({ data, onPressItem }: Props) {
  const { width } = useWindowDimensions();
  // A single page cannot be dragged, as there is nowhere to go. With "handled", a tile reacts to
  // the first tap even while the keyboard is open. A disabled category keeps its place in the
  // grid, but takes no press and has a dimmed icon and paler text.
  return (
    <CarouselView
      data={data}
      sliderWidth={width}
      itemWidth={width}
      usePagination
      scrollEnabled={data.length > 1}
      keyboardShouldPersistTaps="handled"
      renderItem={({ item }) => (
        <View style={styles.grid}>
          {item.data.map((category) => (
            <Touchable
              key={category.key}
              disabled={category.disable}
              onPress={() => onPressItem(category)}
              style={styles.cell}
            >
              <View style={[styles.icon, category.disable && styles.dimmed]}>
                <CachedImage source={{ uri: category.icon.url }} resizeMode="contain" style={styles.icon} />
              </View>
              <TextStyled
                centered
                size="bage"
                color={category.disable ? 'textDisable' : 'textPrimary'}
                numberOfLines={2}
              >
                {category.title}
              </TextStyled>
            </Touchable>
          ))}
        </View>
      )}
    />
  );
}

/**
 * A cell's quarter width makes the row wrap after four, so a page of eight gives two rows. Space
 * between cells must be padding, as here: a sideways margin or gap would push the fourth onto the
 * next row.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: MAIN_PADDINGHORIZONTAL },
  cell: { width: '25%', alignItems: 'center', gap: 12, marginTop: 16, paddingHorizontal: 2 },
  icon: { width: 48, height: 48 },
  dimmed: { opacity: 0.7 },
});
