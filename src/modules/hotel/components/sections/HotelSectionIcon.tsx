import { StyleSheet, View, type ViewProps } from 'react-native';
import { SVGBase, type SVGBaseProps } from '@/common/components/Base/pictures/SVGBase';

/** A small icon in a box that is as high as a line of text. */
export const HotelSectionIcon = ({ width = 14, height = 14, ...rest }: SVGBaseProps) => (
  <View style={styles.box}>
    <SVGBase {...rest} width={width} height={height} />
  </View>
);

/** Keeps an icon beside the first line of its text. */
export const WrapIcon = ({ style, ...rest }: ViewProps) => <View {...rest} style={[styles.start, style]} />;

const styles = StyleSheet.create({
  box: { width: 20, height: 20, alignItems: 'center', justifyContent: 'center' },
  start: { marginRight: 4, alignSelf: 'flex-start' },
});
