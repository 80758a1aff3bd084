/*
 * Draws a sideways strip of picture tiles, one for each entry of the list, and hands the whole
 * entry back through `onPress` when its tile is pressed. It keeps no state and fetches nothing:
 * the parent owns the list and decides where a press leads. An empty list leaves an empty strip.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { scrollByMouse } from '@/platform/screen/mouseScroll';
import type { TourSearchListEntry } from '../../models/search/TourCatalogue';

type Props = { list: readonly TourSearchListEntry[]; onPress: (route: TourSearchListEntry) => void };

/** The popular routes, in a row. */
export function PopularList({ list, onPress }: Props) {
  // The empty dependency list ties this to mounting, so redraws do not repeat it. Whatever the
  // function returns is what React takes as the cleanup.
  useEffect(scrollByMouse, []);
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={styles.row}
    >
      {list.map((route) => (
        <Touchable key={route.key + route.displayName} onPress={() => onPress(route)} style={styles.tile}>
          <CachedImage source={{ uri: route.image }} resizeMode="cover" style={styles.picture} />
          <Text weight="semibold" centered numberOfLines={1} style={styles.name}>
            {route.displayName}
          </Text>
        </Touchable>
      ))}
    </ScrollView>
  );
}

/**
 * `flexGrow: 0` keeps the strip as high as its tiles; a ScrollView would otherwise take the free
 * height of its column.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 0 },
  row: { gap: 16, paddingHorizontal: MAIN_PADDINGHORIZONTAL },
  tile: { width: 72, alignItems: 'center' },
  picture: { width: 63, height: 63, borderRadius: 12 },
  name: { width: '100%', marginTop: 8, fontSize: FontManager.extraSmall },
});
