/*
 * Draws a header and one coupon across the padded width of the screen. The section comes through
 * `useSection`, and the picture is drawn when its list holds exactly one item.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CM } from '@/common/components/Base/theme/CM';
import { useTranslation } from '@/core/locale/useTranslation';
import { HomeManager } from '../../managers/HomeManager';
import { BlockHeader } from '../BlockHeader';
import { LinkedPicture } from '../LinkedPicture';
import { useSection } from '../useSection';

type Props = { locale: string; style?: StyleProp<ViewStyle> };

/** The coupon of the moment. There is no layout for several. */
export const SpecialCouponBlock = memo(function SpecialCouponBlock({ locale, style }: Props) {
  const { t } = useTranslation();
  const section = useSection(HomeManager.fetchContentCouponSpecial);
  if (!section) return null;
  // Splitting off the rest makes the count easy to test: one item leaves `others` empty and is
  // drawn. With two items `others` has one entry, and with none `coupon` is undefined; in both
  // cases the header stands alone.
  const [coupon, ...others] = section.content;
  // The height is a third of this width, so 360 gives a picture of 360 by 120.
  const width = CM.getScreenWidthWithMainPadding();
  return (
    <View style={[styles.block, style]}>
      <BlockHeader title={t(section.title)} uri={section.icon} />
      {coupon && !others.length && (
        <LinkedPicture
          item={coupon}
          name={t(section.title)}
          locale={locale}
          width={width}
          height={width / 3}
          radius={12}
          style={styles.coupon}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({ block: { marginTop: 16 }, coupon: { marginTop: 8, marginHorizontal: 16 } });
