/*
 * Draws a narrow pressable tile: a rounded picture with a title and a subtitle beneath, each cut
 * to one line. It keeps no state, and the whole tile is one target for `onPress`.
 */
import { View } from 'react-native';
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

type Props = { title?: string; subtitle?: string; url?: string; onPress?: () => void };

/** A suggested destination: its picture and its name. */
export function SuggestSearch({ title, subtitle, url, onPress }: Props) {
  // A missing title becomes an empty string, since the template would otherwise print "undefined".
  const styles = useStyles();
  return (
    <Touchable onPress={onPress} style={styles.tile}>
      <View style={styles.frame}>
        <CachedImage source={{ uri: url }} style={styles.picture} />
      </View>
      <Text numberOfLines={1} centered style={styles.title}>{` ${title ?? ''} `}</Text>
      <Text numberOfLines={1} centered style={styles.subtitle}>
        {subtitle}
      </Text>
    </Touchable>
  );
}

/**
 * The frame clips the picture to its round corners, and its own colour shows where no picture is
 * drawn. `maxWidth` holds the texts within the 82 of the tile.
 */
const useStyles = themedStyles(({ background, typography }) => ({
  tile: { width: 82, alignItems: 'center', marginRight: 2, marginVertical: 12 },
  frame: {
    width: 63,
    height: 63,
    marginBottom: 10,
    overflow: 'hidden',
    borderRadius: 12,
    backgroundColor: background.disabled,
  },
  picture: { width: 63, height: 63 },
  title: { maxWidth: '100%', fontSize: FontManager.textSmall },
  subtitle: { maxWidth: '100%', fontSize: FontManager.bage, color: typography.textPlaceholder },
}));
