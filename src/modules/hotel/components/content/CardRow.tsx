import { type ReactElement, useEffect } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { scrollByMouse } from '@/platform/screen/mouseScroll';

type Props<Item> = { items: readonly Item[]; renderItem: (item: Item) => ReactElement; gap?: number };

/** Cards that scroll from one edge of the screen to the other, and rest in line with the page's text. */
export function CardRow<Item>({ items, renderItem, gap = 12 }: Props<Item>) {
  useEffect(scrollByMouse, []);
  if (items.length === 0) return null;
  return (
    <FlatList
      horizontal
      tabIndex={0}
      data={items}
      keyExtractor={(_item, index) => String(index)}
      renderItem={({ item }) => renderItem(item)}
      showsHorizontalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={[styles.content, { gap }]}
    />
  );
}

// The room above and below is for shadows.
const styles = StyleSheet.create({
  list: { flexGrow: 0, marginHorizontal: -MAIN_PADDINGHORIZONTAL, marginVertical: -6 },
  content: { paddingHorizontal: MAIN_PADDINGHORIZONTAL, paddingVertical: 6 },
});
