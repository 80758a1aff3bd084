/*
 * Draws one pressable tile, a square picture over a one-line title, sized for a grid that the
 * parent lays out.
 */
import { StyleSheet } from 'react-native';
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { CM } from '@/common/components/Base/theme/CM';
import { FontManager } from '@/common/components/Base/theme/FontManager';

type Props = { title: string; url: string; onPress: () => void };

/** A place of a category, four to a row. */
export function TourSuggestTile({ title, url, onPress }: Props) {
  // The divisor is above 4, so the picture stays narrower than a quarter of the screen: at a width
  // of 390 the side is 80, and a quarter is 97.5.
  const side = CM.screenWidth() / 4.875;
  return (
    <Touchable onPress={onPress} style={styles.tile}>
      <CachedImage source={{ uri: url }} resizeMode="cover" style={{ width: side, height: side, borderRadius: 16 }} />
      <Text centered numberOfLines={1} style={styles.title}>
        {title}
      </Text>
    </Touchable>
  );
}

/**
 * The 25% is taken from the parent, which has to be a wrapping row for a fifth tile to start a new
 * line.
 */
const styles = StyleSheet.create({
  tile: { width: '25%', alignItems: 'center', marginBottom: 16 },
  title: { width: '100%', marginTop: 4, paddingHorizontal: 3, fontSize: FontManager.bage },
});
