/*
 * Draws SVG markup centred at 40 by 40; `logo` is the picture itself, not an address to load.
 */
import { StyleSheet, View } from 'react-native';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';

/** A channel's picture, given as markup. */
export const BottomMethodsPayment = ({ logo }: { logo: string }) => (
  <View style={styles.frame}>
    <SVGBase xml={logo} width={40} height={40} />
  </View>
);

const styles = StyleSheet.create({ frame: { alignItems: 'center' } });
