/*
 * Centres a picture above an optional heading and an optional text, for places with nothing else
 * to show. Without a `picture` the stock one is drawn, while an absent or empty heading or text
 * leaves no element behind.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { CM } from '@/common/components/Base/theme/CM';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

export type NotFoundBlockProps = {
  /** Markup. */
  picture?: string;
  /** The size of the picture: half the width of the screen when absent. */
  width?: number;
  /**
   * Falls back on its own, apart from `width`: on a screen 390 wide, a `width` of 120 alone gives
   * a picture of 120 by 195.
   */
  height?: number;
  heading?: string;
  text?: string;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
};

/** Stands where there is no booking to show, or nothing to list. */
export function NotFoundBlock({ picture, width, height, heading, text, textStyle, style }: NotFoundBlockProps) {
  const styles = useStyles();
  const half = CM.screenWidth() / 2;
  return (
    <View style={[styles.block, style]}>
      <SVGBase xml={picture ?? ImageManager.v2.commons.no_searching} width={width ?? half} height={height ?? half} />
      <View>
        {!!heading && (
          <Text centered weight="semibold">
            {heading}
          </Text>
        )}
        {!!text && (
          <Text centered style={[styles.text, textStyle]}>
            {text}
          </Text>
        )}
      </View>
    </View>
  );
}

/**
 * The caller's `style` and `textStyle` come after these in their arrays, so they win wherever both
 * set the same property.
 */
const useStyles = themedStyles(({ typography }) => ({
  block: { alignItems: 'center', justifyContent: 'center', gap: 16, padding: 16 },
  text: { fontSize: FontManager.textSmall, color: typography.textBody },
}));
