/*
 * Draws a pressable card with a plus icon, a title and an optional second line. It holds no state
 * and adds nothing itself: a press just calls `onPress`, and the caller does the rest.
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
 * Both texts are shown as given, so they must be translated beforehand. An empty `textSubTitle` is
 * treated like an absent one and leaves no blank line.
 */
type Props = { textTitle: string; textSubTitle?: string; onPress: () => void };

/** Adds one more to the list above it. */
export function AddInput({ textTitle, textSubTitle, onPress }: Props) {
  const styles = useStyles();
  const { fillPrimary } = useTheme().color.icon;
  return (
    <Card onPress={onPress} style={styles.row}>
      <SVGBase xml={ImageManager.v2.icon24.Plus_24px} color={fillPrimary} />
      <View style={styles.texts}>
        <Text weight="semibold" style={styles.title}>
          {textTitle}
        </Text>
        {!!textSubTitle && <Text style={styles.subTitle}>{textSubTitle}</Text>}
      </View>
    </Card>
  );
}

/**
 * `texts` fills the width beside the icon, so long texts wrap there. The title shares its link
 * colour with nothing else in the card, which marks it as the action.
 */
const useStyles = themedStyles(({ background, typography }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, backgroundColor: background.whiteOverlay },
  texts: { flex: 1 },
  title: { color: typography.textTextLink },
  subTitle: { marginVertical: 0, fontSize: FontManager.bage, color: typography.textBody },
}));
