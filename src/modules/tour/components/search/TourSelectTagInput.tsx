/*
 * Draws a card that looks like a form field but takes no typing: a press anywhere on it calls
 * `onPress`, and the parent supplies the text that results. A caption stands above the value, with
 * an arrow at the right. The field keeps no state, so what it shows follows its props alone.
 */
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Card } from '@/common/components/Base/Card';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

/**
 * An empty `value` counts as a missing one: both show the placeholder, in regular weight and its
 * own colour.
 */
type Props = { textTitle: string; value?: string; placeholder: string; onPress: () => void };

/** The months field of the search form. It grows with what is chosen. */
export function TourSelectTagInput({ textTitle, value, placeholder, onPress }: Props) {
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
 * `flex: 1` gives the texts the width that the arrow leaves. The value has no line limit, so a
 * long one wraps and makes the card higher.
 */
const useStyles = themedStyles(({ typography }) => ({
  card: { flexDirection: 'row', alignItems: 'center', paddingVertical: 8, paddingLeft: 16, paddingRight: 8 },
  texts: { flex: 1 },
  caption: { fontSize: FontManager.bage, color: typography.textBody },
  value: { color: typography.textComplete },
  placeholder: { color: typography.textPlaceholder },
}));
