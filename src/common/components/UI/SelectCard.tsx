/*
 * Draws a pressable card with a small caption over one line of text and an arrow at its right. It
 * keeps no state: the caller passes the chosen text in and reacts to `onPress`. An empty `value`
 * counts as nothing chosen, so the placeholder takes its place, in regular weight and its own
 * colour.
 */
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Card } from '../Base/Card';
import { SVGBase } from '../Base/pictures/SVGBase';
import { Text } from '../Base/Text';
import { FontManager } from '../Base/theme/FontManager';
import { useTheme } from '../Base/theme/ThemeProvider';
import { themedStyles } from '../Base/theme/themedStyles';

type Props = { textTitle: string; value?: string; placeholder?: string; onPress: () => void };

/** Opens a choice, and grows with what is chosen. */
export function SelectCard({ textTitle, value, placeholder, onPress }: Props) {
  const styles = useStyles();
  const { black } = useTheme().color.icon;
  return (
    <Card onPress={onPress} style={styles.card}>
      <View style={styles.texts}>
        <Text style={styles.caption}>{textTitle}</Text>
        <Text weight={value ? 'semibold' : 'regular'} style={value ? styles.value : styles.placeholder}>
          {value || placeholder}
        </Text>
      </View>
      <SVGBase xml={ImageManager.v2.icon16.Right_S_16px} width={28} height={28} color={black} />
    </Card>
  );
}

/**
 * `flex: 1` gives the texts all the width that the arrow leaves, which keeps the arrow at the
 * right edge.
 */
const useStyles = themedStyles(({ typography }) => ({
  card: { flexDirection: 'row', alignItems: 'center', paddingVertical: 8, paddingLeft: 16, paddingRight: 8 },
  texts: { flex: 1 },
  caption: { fontSize: FontManager.bage, color: typography.textBody },
  value: { color: typography.textComplete },
  placeholder: { color: typography.textPlaceholder },
}));
