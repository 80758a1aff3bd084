/*
 * Draws the closing view of a redemption: an illustration, a heading, a framed coupon code where
 * one applies, and a line of help text. The same flag picks the heading and decides whether the
 * frame appears; everything else is fixed, and no state is kept.
 */
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';

/**
 * The flag has three outcomes. True gives the points heading and no frame, false gives the coupon
 * heading with the frame, and undefined gives the coupon heading without it, because the frame
 * tests for exactly false.
 */
export function RedeemSuccess({ isKudoraRedeem, couponCode }: { isKudoraRedeem?: boolean; couponCode?: string }) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View style={styles.view}>
      <SVGBase xml={ImageManager.v2.commons.Redeemed_Illus} width={68} height={68} />
      <TextStyled role="heading" aria-level={1} centered weight="bold" size="remark">
        {t(isKudoraRedeem ? 'kudora.redeem.point.successful.title' : 'kudora.redeem.coupon.successful.title')}
      </TextStyled>
      {isKudoraRedeem === false && (
        <View style={styles.coupon}>
          <TextStyled color="textTextLink">{t('kudora.coupon.code.text.with.colon')}</TextStyled>
          <TextStyled selectable weight="bold" size="header" color="textTextLink">
            {couponCode}
          </TextStyled>
        </View>
      )}
      <TextStyled centered color="textBody">
        {t('kudora.transaction.redeem.useful.info.text')}
      </TextStyled>
    </View>
  );
}

/**
 * The frame has a minimum height, not a fixed one, so it grows when large text needs the room.
 */
const useStyles = themedStyles(({ typography }) => ({
  view: { alignItems: 'center', gap: 16, paddingTop: 40 },
  coupon: {
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 80,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: typography.textTextLink,
  },
}));
