/*
 * Writes a small text over a gradient strip pinned to the bottom of its parent. The strip has no
 * fixed height: it grows upwards with the text.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { GradientColor } from '@/common/components/Base/GradientColor';
import { Text } from '@/common/components/Base/Text';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

type Props = {
  textWatermark: string;
  /**
   * Goes to the inner box, while `styleContent` goes to the strip around it.
   */
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  styleContent?: StyleProp<ViewStyle>;
};

/**
 * Starts clear and is darkest from 0.8 on, so that white text stands out on a bright picture.
 */
const SHADE = {
  colors: ['transparent', 'rgba(0, 0, 0, 0.5)', 'rgba(0, 0, 0, 0.8)'],
  locations: [0, 0.4, 0.8],
} as const;

/** A dark strip along the lower edge of a picture, with the text of its owner. */
export function TagsWrapWatermark({ textWatermark, style, textStyle, styleContent }: Props) {
  const styles = useStyles();
  // The leading line break adds an empty line of 14, so the shade begins above the words: one line
  // of text makes a strip of 8 + 28 + 8 = 44.
  return (
    <GradientColor gradient={SHADE} style={[styles.strip, styleContent]}>
      <View style={[styles.inner, style]}>
        <Text style={[styles.watermark, textStyle]}>{`\n${textWatermark}`}</Text>
      </View>
    </GradientColor>
  );
}

/**
 * The `zIndex` keeps the text above the notice that `ImageError` renders after it.
 */
const useStyles = themedStyles(({ typography }) => ({
  strip: { position: 'absolute', right: 0, bottom: 0, left: 0, zIndex: 1 },
  inner: { padding: 8 },
  watermark: { fontSize: 8, lineHeight: 14, color: typography.textWhite },
}));
