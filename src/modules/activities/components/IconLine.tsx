/*
 * Sets a small icon and a short text side by side in one row, with the icon looked up by its key
 * in ImageManager.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import type { icon16 } from '@/common/assets/icons/icon16';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import type { TextStyledProps } from '@/common/components/Base/TextStyled';
import { TextStyled } from '@/common/components/Base/TextStyled';

type Props = Pick<TextStyledProps, 'color' | 'weight' | 'numberOfLines'> & {
  icon: keyof typeof icon16;
  iconColor?: string;
  iconSize?: number;
  text: string;
  style?: StyleProp<ViewStyle>;
};

/** A small fact behind its icon: a place, a rating, how it can be cancelled. */
export function IconLine({ icon, iconColor, iconSize = 14, text, style, color = 'textBody', ...words }: Props) {
  // The weight and the line limit travel in words, which is spread before size and color, so the
  // text size is fixed here and a caller can't change it.
  return (
    <View style={[styles.row, style]}>
      <SVGBase xml={ImageManager.v2.icon16[icon]} width={iconSize} height={iconSize} color={iconColor} />
      <TextStyled {...words} size="bage" color={color} style={styles.text}>
        {text}
      </TextStyled>
    </View>
  );
}

/**
 * Shrinking lets a long text wrap or be cut within the row instead of pushing past its edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { flexShrink: 1 },
});
