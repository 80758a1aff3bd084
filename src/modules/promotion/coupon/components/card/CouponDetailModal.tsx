/*
 * Shows the coupon that the store has selected in a sheet: cover, discount card, products, expiry,
 * and then the facts one under another. The status decides the label of the footer button, and for
 * a held coupon the price decides whether it can be pressed. A maximum discount of 0 leaves out
 * its line, and an empty cover address falls back to a stock picture. Pressing and closing are
 * left to the caller through `onPress` and `onClose`.
 */
import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { PlainCard } from '@/common/components/Base/Card';
import { DashLine } from '@/common/components/Base/DashLine';
import { MainLayout } from '@/common/components/Base/layout/MainLayout';
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';
import { ImageContain } from '@/common/components/Base/pictures/ImageContain';
import { TitledSheet } from '@/common/components/Base/sheets/TitledSheet';
import { Text } from '@/common/components/Base/Text';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { HtmlText } from '@/common/components/UI/html/HtmlText';
import { TextFormatUtil } from '@/core/locale/TextFormatUtil';
import { useTranslation } from '@/core/locale/useTranslation';
import { ServiceURLs } from '@/core/network/ServiceURLs';
import type { Coupon } from '../../models/Coupon';
import type { CouponUIStore } from '../../stores/CouponUIStore';
import { discountLine, inBaht } from '../couponTexts';
import { CouponFact } from './CouponFact';
import { CouponProducts } from './CouponProducts';

type Props = {
  visible: boolean;
  couponStore: CouponUIStore;
  /**
   * The same handler serves the use and the get label, so a caller that can show both has to tell
   * them apart by the coupon's status.
   */
  onPress?: () => void;
  onClose: () => void;
  /** The price of the order that the coupon would be used for. */
  price?: number;
  /**
   * Leaves out the whole footer, for places where the details are only to be read.
   */
  hideButton?: boolean;
};

const STOCK_COVER = `${ServiceURLs.assets}/coupon/islands_noon.png`;

/** The store's selected coupon in full. Several screens share its flags, so only the one in front shows it. */
export const CouponDetailModal = observer(function CouponDetailModal(props: Props) {
  const { visible, couponStore, onPress, onClose, price, hideButton } = props;
  const { t } = useTranslation();
  // Losing focus hides the sheet without calling `onClose`, so the flag stays as it was and the
  // sheet shows again if the screen returns to the front with it still set.
  const isFocused = useIsFocused();
  const coupon = couponStore.selectedCoupon;
  // Only "available" counts as held; with any other status the button reads get and the price
  // plays no part.
  const isHeld = coupon.status === 'available';
  // With a minimum of 1500 a price of 1000 disables the button and 1500 does not. A missing price
  // and a price of 0 both skip the check, unlike on the card, where 0 is compared like any other
  // price.
  const isOutOfReach = isHeld && !!price && price < coupon.minimumSpending;
  return (
    <TitledSheet
      visible={visible && isFocused}
      onClose={onClose}
      title={t('coupon.detail.header')}
      footer={
        !hideButton && (
          <Button
            type="solid"
            size="large"
            text={t(isHeld ? 'coupon.button.use' : 'coupon.button.get')}
            disabled={coupon.received || isOutOfReach}
            onPress={onPress}
          />
        )
      }
    >
      <View style={styles.cover}>
        <ImageContain uri={coupon.cover_url || STOCK_COVER} />
      </View>
      <MainLayout style={styles.facts}>
        <DiscountCard coupon={coupon} />
        <CouponProducts coupon={coupon} available />
        <TextStyled color="textBody">
          {`${t('my.coupon.valid.until.title')} : `}
          <Text>{TextFormatUtil.dateTimeFormat(coupon.expiredAt)}</Text>
        </TextStyled>
        <CouponFact title={t('coupon.reward.title')} text={coupon.description} />
        <CouponFact title={t('coupon.minimum.spend.title')} text={inBaht(coupon.minimumSpending)} />
        {coupon.maximumDiscount !== 0 && (
          <CouponFact title={t('coupon.minimum.discount.title')} text={inBaht(coupon.maximumDiscount)} />
        )}
        <CouponFact title={t('Term & Condition :')}>
          {coupon.condition ? <HtmlText html={coupon.condition} /> : null}
        </CouponFact>
      </MainLayout>
    </TitledSheet>
  );
});

/**
 * Fills the card only for the units "BAHT" and "%". With another unit the frame stays empty but
 * keeps its height, so the facts below do not move.
 */
function DiscountCard({ coupon }: { coupon: Coupon }) {
  const { dividers } = useTheme().color;
  return (
    <PlainCard style={styles.card}>
      {(coupon.unit === 'BAHT' || coupon.unit === '%') && (
        <>
          <CachedImage source={{ uri: coupon.coupon_url }} resizeMode="contain" style={styles.logo} />
          <DashLine type="vertical" color={dividers.defaultBoarder} style={styles.tear} />
          <TextStyled weight="bold" size="remark" style={styles.discount}>
            {discountLine(coupon)}
          </TextStyled>
        </>
      )}
    </PlainCard>
  );
}

/**
 * Shared by the card, its dashed line and the least height of the cover, which have to agree for
 * the overlap to work.
 */
const CARD_HEIGHT = 64;

/**
 * The card's top margin is 35 - 64 = -29, which pulls it up towards the cover. The cover's minimum
 * height keeps room for that while its picture has no size yet.
 */
const styles = StyleSheet.create({
  cover: { minHeight: CARD_HEIGHT },
  facts: { gap: 16 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    height: CARD_HEIGHT,
    marginTop: 35 - CARD_HEIGHT,
    padding: 0,
    borderRadius: 16,
  },
  logo: { width: 32, height: 32, margin: 16, borderRadius: 8 },
  tear: { height: CARD_HEIGHT },
  discount: { flex: 1, paddingHorizontal: 16 },
});
