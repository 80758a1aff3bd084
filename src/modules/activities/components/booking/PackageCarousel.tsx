/*
 * Shows a list of items as a paged carousel, or a lone item without one.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CarouselView } from '@/common/components/Base/CarouselView';
import { CM } from '@/common/components/Base/theme/CM';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';

type Props<Item> = {
  items: readonly Item[];
  renderItem: (item: Item) => ReactNode;
  onSelect?: (index: number) => void;
};

/** The packages of a booking, a slide each. */
export function PackageCarousel<Item>({ items, renderItem, onSelect }: Props<Item>) {
  const [first] = items;
  // A single item is rendered as it is, without the slide's padding or pagination, and onSelect is
  // not called for it. An empty list renders nothing.
  if (items.length <= 1) return first ? renderItem(first) : null;
  // With a screen 390 wide and a padding of 16, a slide is 358 wide, and its own padding of 4
  // leaves 350 for the card.
  const width = CM.screenWidth() - 2 * MAIN_PADDINGHORIZONTAL;
  return (
    <CarouselView
      data={items}
      keyExtractor={(_item, index) => String(index)}
      sliderWidth={width}
      itemWidth={width}
      usePagination
      onSnapItem={onSelect}
      renderItem={({ item }) => <View style={[styles.slide, { width }]}>{renderItem(item)}</View>}
    />
  );
}

// Room for the cards' shadows.
const styles = StyleSheet.create({ slide: { padding: 4 } });
