/*
 * Draws one pressable card as a row: a calendar picture, a title over a semibold subtitle, and a
 * down arrow. The caller supplies both texts and decides what a press does.
 */
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Card } from '@/common/components/Base/Card';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

type Props = { title: string; subtitle: string; onPress: () => void };

/** The chosen departure, which opens the others. */
export function PeriodCard({ title, subtitle, onPress }: Props) {
  const styles = useStyles();
  const { icon16, icon32 } = ImageManager.v2;
  // The arrow calls useTheme inside the returned JSX. That works because no return or condition
  // comes before it, so the hook runs on each render; an early return above would break the order
  // of hooks.
  return (
    <Card onPress={onPress} style={styles.card}>
      <SVGBase xml={icon32.Carlendar_Stroke_Illus_32px} width={32} height={32} />
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        <Text weight="semibold" style={styles.subtitle}>
          {subtitle}
        </Text>
      </View>
      <SVGBase xml={icon16.Down_16px} color={useTheme().color.icon.black} />
    </Card>
  );
}

/**
 * texts takes the free width, which keeps the arrow at the far end.
 */
const useStyles = themedStyles(({ typography }) => ({
  card: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  texts: { flex: 1 },
  title: { fontSize: FontManager.bage, color: typography.textBody },
  subtitle: { color: typography.textComplete },
}));
