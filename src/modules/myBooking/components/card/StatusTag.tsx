/*
 * Draws a small pill with an icon and one line of text, in colours that the caller chooses.
 */
import { StyleSheet, View } from 'react-native';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';

/**
 * The one color goes to both icon and text, so it has to be readable on BGcolor.
 */
type Props = { text: string; BGcolor: string; icon?: string; color: string };

export const StatusTag = ({ text, BGcolor, icon, color }: Props) => (
  <View style={[styles.pill, { backgroundColor: BGcolor }]}>
    <SVGBase xml={icon} width={14} height={14} color={color} />
    <Text numberOfLines={1} style={[styles.text, { color }]}>
      {text}
    </Text>
  </View>
);

/**
 * Line height equals the pill's height, which centres the text.
 */
const styles = StyleSheet.create({
  pill: { height: 20, flexDirection: 'row', alignItems: 'center', gap: 3, paddingHorizontal: 6, borderRadius: 10 },
  text: { marginVertical: 0, fontSize: FontManager.bage, lineHeight: 20 },
});
