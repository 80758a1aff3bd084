/*
 * Lays out a pressable row of an icon, two texts and an arrow; the caller supplies finished
 * strings and decides what a press does.
 */
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Card } from '@/common/components/Base/Card';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import type { IconName } from '../../models/settingTables';

/**
 * `isOn` recolours the note but does not change its words, so the caller must pass a `note` that
 * agrees with it. Left out, it looks the same as false.
 */
type Props = { icon: IconName; title: string; note: string; isOn?: boolean; onPress: () => void };

/** A channel or a type of notification: opens its sheet. */
export function SettingCard({ icon, title, note, isOn, onPress }: Props) {
  const styles = useStyles();
  return (
    <Card onPress={onPress} style={styles.card}>
      <SVGBase xml={ImageManager.v2.icon32[icon]} />
      <View style={styles.texts}>
        <Text weight="semibold">{title}</Text>
        <Text style={[styles.note, isOn && styles.on]}>{note}</Text>
      </View>
      <SVGBase xml={ImageManager.v2.icon16.Right_16px} color={useTheme().color.icon.black} />
    </Card>
  );
}

/**
 * `on` holds a colour alone and is applied after `note` in the style array, where the later entry
 * wins; the font size of `note` stays.
 */
const useStyles = themedStyles(({ typography }) => ({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1 },
  note: { fontSize: FontManager.extraSmall, color: typography.textBody },
  on: { color: typography.textComplete },
}));
