/*
 * Shows a picture with a bold title and a message below it, both texts taken from the
 * translations.
 */
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { useTranslation } from '@/core/locale/useTranslation';

/** Stands in a list without coupons. */
export function NoCoupons() {
  const { t } = useTranslation();
  return (
    <View style={styles.block}>
      <SVGBase xml={ImageManager.commons.coupon_acc} />
      <TextStyled centered weight="bold" size="small">
        {t('coupon.no.coupon.title')}
      </TextStyled>
      <TextStyled centered color="textBody">
        {t('coupon.no.coupon.message')}
      </TextStyled>
    </View>
  );
}

/**
 * `alignItems` centres the blocks in the column; the texts also ask for `centered`, which matters
 * once a message wraps over several lines.
 */
const styles = StyleSheet.create({ block: { alignItems: 'center', gap: 8, padding: 32 } });
