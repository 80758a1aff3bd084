import { StyleSheet, View } from 'react-native';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { CM } from '@/common/components/Base/theme/CM';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { getModuleAssetsUrl } from '@/core/network/ServiceURLs';
import { settings } from '@/core/settings';

/** The companies that carry the payments out: the strip at the foot of every way to pay. */
export const Footer = () => (
  <View style={[styles.strip, { width: CM.screenWidth() }]}>
    <SVGBase uri={`${getModuleAssetsUrl('payment')}/payment_provider.svg`} width={84} height={24} />
  </View>
);

const styles = StyleSheet.create({
  strip: {
    height: 56,
    justifyContent: 'center',
    marginTop: 16,
    marginHorizontal: -MAIN_PADDINGHORIZONTAL,
    paddingHorizontal: MAIN_PADDINGHORIZONTAL,
    backgroundColor: settings.paymentProviderColor,
  },
});
