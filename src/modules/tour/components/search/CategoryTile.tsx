/*
 * Draws a pressable tile: a square card with a picture and a title below. The card is sized from
 * the screen's width, the tile from its parent's, so the parent has to be a wrapping row.
 */
import { StyleSheet } from 'react-native';
import { PlainCard } from '@/common/components/Base/Card';
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { CM } from '@/common/components/Base/theme/CM';
import { FontManager } from '@/common/components/Base/theme/FontManager';

type Props = { title: string; url: string; onPress: () => void };

/** A category of the place search, three to a row. */
export function CategoryTile({ title, url, onPress }: Props) {
  // On a screen 390 wide the card measures 100 and the picture 64, which leaves a margin on both
  // sides of the picture. A third of that screen is 130, so neighbouring cards do not touch.
  const [side, width] = [CM.screenWidth() / 3.9, CM.screenWidth() / 6.093];
  return (
    <Touchable onPress={onPress} style={styles.tile}>
      <PlainCard style={[styles.card, { width: side, height: side }]}>
        <CachedImage source={{ uri: url }} resizeMode="contain" style={{ width, height: '100%' }} />
      </PlainCard>
      <Text weight="bold" centered style={styles.title}>
        {title}
      </Text>
    </Touchable>
  );
}

/**
 * Three times 33.33% stays just under the full width, so the third tile does not wrap.
 */
const styles = StyleSheet.create({
  tile: { width: '33.33%', alignItems: 'center', marginBottom: 16 },
  card: { alignItems: 'center' },
  title: { marginTop: 6, fontSize: FontManager.bage },
});
