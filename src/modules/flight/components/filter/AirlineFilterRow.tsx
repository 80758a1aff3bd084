/*
 * Draws one airline as a pressable row with a check box, a logo, the name and a link that picks
 * this airline alone. The row and the check box share one handler, so a press on either does the
 * same, and the row keeps no state: selected comes from the caller.
 */
import { Pressable, StyleSheet } from 'react-native';
import { CheckBox } from '@/common/components/Base/inputs/CheckBox';
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';
import { Text } from '@/common/components/Base/Text';
import { fingersOnly, Touchable } from '@/common/components/Base/Touchable';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';

type Props = {
  selected: boolean;
  text: string;
  iconUri?: string;
  onPress: () => void;
  /** No other airline. */
  onPressOnly: () => void;
};

/** An airline to fly with. */
export function AirlineFilterRow({ selected, text, iconUri, onPress, onPressOnly }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  // The link's label adds the airline's name, because the visible word is the same on every row
  // and a screen reader could not tell the links apart. hitSlop widens its touch area by 12 points
  // on each side.
  return (
    <Pressable {...fingersOnly} onPress={onPress} style={styles.row}>
      <CheckBox value={selected} onPress={onPress} accessibilityLabel={text} />
      <CachedImage source={{ uri: iconUri }} resizeMode="contain" style={fixed.logo} />
      <Text weight="semibold" style={[styles.name, selected && styles.chosen]}>
        {text}
      </Text>
      <Touchable accessibilityLabel={`${t('flight.filter.text.only')}, ${text}`} hitSlop={12} onPress={onPressOnly}>
        <Text underline style={styles.only}>
          {t('flight.filter.text.only')}
        </Text>
      </Touchable>
    </Pressable>
  );
}

/**
 * Needs no theme colours, so it is created once, outside the themed hook.
 */
const fixed = StyleSheet.create({ logo: { width: 24, height: 24 } });
const useStyles = themedStyles(({ typography }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52 },
  name: { flex: 1, fontSize: FontManager.small, color: typography.textPrimary },
  chosen: { color: typography.textComplete },
  only: { fontSize: FontManager.extraSmall, color: typography.textTextLink },
}));
