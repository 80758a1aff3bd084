import { memo, useState } from 'react';
import { Image, type ImageProps, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { GradientColor } from '@/common/components/Base/GradientColor';
import { Text } from '@/common/components/Base/Text';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { ImageNotFound, type ImageNotFoundProps } from './ImageNotFound';

type Props = Omit<ImageProps, 'source'> & {
  uri?: string;
  /** Written over the lower edge. */
  textWatermark?: string;
  textWatermarkStyle?: ViewStyle;
  textWatermarkStyleContent?: ViewStyle;
  propsImageNotFound?: ImageNotFoundProps;
};

/** A picture that fills its box, or a notice where there is none. */
export const ImageError = memo(function ImageError(props: Props) {
  const { uri, textWatermark, textWatermarkStyle, textWatermarkStyleContent, propsImageNotFound, ...rest } = props;
  const [failed, setFailed] = useState<string>();
  return (
    <>
      {!!uri && (
        <Image resizeMode="cover" style={styles.picture} {...rest} source={{ uri }} onError={() => setFailed(uri)} />
      )}
      {!!textWatermark && (
        <TagsWrapWatermark
          textWatermark={textWatermark}
          style={textWatermarkStyle}
          styleContent={textWatermarkStyleContent}
        />
      )}
      {(!uri || failed === uri) && <ImageNotFound {...propsImageNotFound} />}
    </>
  );
});

type WatermarkProps = { textWatermark: string; style?: ViewStyle; textStyle?: TextStyle; styleContent?: ViewStyle };

/** A dark strip along the lower edge of a picture, with the text of its owner. */
export function TagsWrapWatermark({ textWatermark, style, textStyle, styleContent }: WatermarkProps) {
  const { watermark } = useStyles();
  return (
    <GradientColor gradient={SHADE} style={[styles.strip, styleContent]}>
      <View style={[styles.inner, style]}>
        <Text style={[watermark, textStyle]}>{`\n${textWatermark}`}</Text>
      </View>
    </GradientColor>
  );
}

const SHADE = {
  colors: ['transparent', 'rgba(0, 0, 0, 0.5)', 'rgba(0, 0, 0, 0.8)'],
  locations: [0, 0.4, 0.8],
} as const;

const styles = StyleSheet.create({
  picture: { width: '100%', height: '100%' },
  strip: { position: 'absolute', right: 0, bottom: 0, left: 0 },
  inner: { padding: 8 },
});
const useStyles = themedStyles(({ typography }) => ({
  watermark: { fontSize: 8, lineHeight: 14, color: typography.textWhite },
}));
