/*
 * Stacks a picture, an optional caption, a title and a second line in a narrow tile, centred and
 * with each text cut to one line.
 */
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { Picture } from './Picture';

type Props = {
  picture: string;
  /** Stands above the title. */
  caption?: string;
  title?: string;
  subTitle?: string;
  /** What a screen reader says, where the texts leave something out. */
  label?: string;
  /**
   * Without it the tile is disabled and only shows the place.
   */
  onPress?: () => void;
};

/** A small picture of a place with its name. */
export function PlaceTile({ picture, caption, title, subTitle, label, onPress }: Props) {
  const styles = useStyles();
  // An empty caption is left out entirely, whereas the title and the second line are rendered even
  // when undefined. A tile with a caption is therefore one line taller than its neighbours without
  // one.
  return (
    <Touchable accessibilityLabel={label} disabled={!onPress} onPress={onPress} style={styles.tile}>
      <Picture uri={picture} width={63} height={63} radius={12} style={styles.picture} />
      {!!caption && (
        <Text centered numberOfLines={1} style={styles.subTitle}>
          {caption}
        </Text>
      )}
      <Text centered weight="semibold" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <Text centered numberOfLines={1} style={styles.subTitle}>
        {subTitle}
      </Text>
    </Touchable>
  );
}

/**
 * The picture of 63 leaves 4.5 free on either side of the 72, while the texts may use the full
 * width.
 */
const useStyles = themedStyles(({ typography }) => ({
  tile: { width: 72 },
  picture: { alignSelf: 'center', marginBottom: 8 },
  title: { fontSize: FontManager.bage },
  subTitle: { fontSize: FontManager.bage, color: typography.textBody },
}));
