/*
 * Draws one line of a card: a coloured pill with icon and text on the left, and a link with an
 * arrow on the right. It keeps no state; colours, texts and the press handler come from the
 * caller, and the theme fills in what is left open.
 */
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';

type Props = {
  tagIcon: string;
  tagText: string;
  tagColor: string;
  /** The colour of text and icon; white when absent. */
  tagTextColor?: string;
  pressText: string;
  onPress?: () => void;
  /** Leaves the link out, or draws it grey. */
  hide?: boolean;
  disable?: boolean;
};

/** Where a booking stands, in a pill, beside the way to its confirmation. */
export function ExtenderInCard({ tagIcon, tagText, tagColor, tagTextColor, pressText, onPress, hide, disable }: Props) {
  const { typography } = useTheme().color;
  // Icon and text of the pill share this colour, so it has to stand out against `tagColor`.
  const color = tagTextColor ?? typography.textWhite;
  // Only the link's colour depends on this. Whether a press is taken is decided by `onPress`
  // alone.
  const isOff = disable || !onPress;
  const linkColor = isOff ? typography.textDisable : typography.textTextLink;
  return (
    <View style={styles.row}>
      <View style={[styles.tag, { backgroundColor: tagColor }]}>
        <SVGBase xml={tagIcon} width={16} height={16} color={color} />
        <Text weight="semibold" style={[styles.text, { color }]}>
          {tagText}
        </Text>
      </View>
      {!hide && (
        <Touchable disabled={!onPress} hitSlop={10} onPress={onPress} style={styles.link}>
          <Text style={[styles.text, { color: linkColor }]}>{pressText}</Text>
          <SVGBase xml={ImageManager.v2.icon20.Right_S_20px} color={linkColor} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * With `flexWrap` the link moves below the pill when both do not fit side by side.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  tag: { height: 24, flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 8, borderRadius: 12 },
  link: { flexDirection: 'row', alignItems: 'center' },
  text: { fontSize: FontManager.bage },
});
