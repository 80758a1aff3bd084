/*
 * Draws the coupons of one section as a strip of linked pictures. The content comes from
 * `HomeManager` by way of `useSection`, and each picture is sized from the screen width left
 * inside the main padding.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Strip } from '@/common/components/Base/Strip';
import { CM } from '@/common/components/Base/theme/CM';
import { useTranslation } from '@/core/locale/useTranslation';
import { HomeManager } from '../../managers/HomeManager';
import { BlockHeader } from '../BlockHeader';
import { LinkedPicture } from '../LinkedPicture';
import { useSection } from '../useSection';

type Props = { locale: string; style?: StyleProp<ViewStyle> };

export const CouponBlock = memo(function CouponBlock({ locale, style }: Props) {
  const { t } = useTranslation();
  const section = useSection(HomeManager.fetchContentCoupon);
  if (!section) return null;
  // Both sizes derive from this width: at 336, a coupon is 336 / 1.12 = 300 wide and 336 / 3 = 112
  // high. A coupon is narrower than the padded width, which leaves room beside it in the strip.
  // The pictures carry no text of their own here, so the section title plus a number from 1 tells
  // them apart by name.
  const width = CM.getScreenWidthWithMainPadding();
  return (
    <View style={[styles.block, style]}>
      <BlockHeader title={t(section.title)} uri={section.icon} />
      <Strip gap={8} style={styles.coupons}>
        {section.content.map((item, index) => (
          <LinkedPicture
            key={String(index)}
            item={item}
            name={`${t(section.title)} ${index + 1}`}
            locale={locale}
            width={width / 1.12}
            height={width / 3}
            radius={12}
          />
        ))}
      </Strip>
    </View>
  );
});

const styles = StyleSheet.create({ block: { marginTop: 16 }, coupons: { marginTop: 8 } });
