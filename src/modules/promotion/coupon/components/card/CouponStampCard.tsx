/*
 * Draws a coupon with its badges, logo, discount, minimum and expiry, and ends the row in a button
 * or a stamp. `mode` is looked at first: in "able_to_keep" the button shows until the coupon is
 * kept, and a stamp chosen by `keptStamp` follows. In any other mode the stamp comes from the
 * status alone. Keeping goes through the store by the coupon's code, with `useCollect` showing the
 * result ahead of the answer.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Badge } from '@/common/components/Base/Badge';
import { Button } from '@/common/components/Base/Button';
import { Row } from '@/common/components/Base/layout/Row';
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';
import { Text } from '@/common/components/Base/Text';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { TextFormatUtil } from '@/core/locale/TextFormatUtil';
import { useTranslation } from '@/core/locale/useTranslation';
import type { Coupon } from '../../models/Coupon';
import { buttonName, discountLine } from '../couponTexts';
import { useCollect } from './useCollect';

type Props = {
  coupon: Coupon;
  /** With "able_to_keep" it has a button that collects the coupon. */
  mode?: string;
  /**
   * Comes last in the row of badges, after the limited badge and the product badges.
   */
  extraBadgeView?: ReactNode;
};

/**
 * Holds only the statuses with a stamp of their own; the rest fall back to the available stamp. A
 * "kept" coupon therefore reads as available, but in the body colour, since the green of
 * `textComplete` asks for the exact status "available".
 */
const STAMPS = new Map([
  ['Used', 'my.coupon.stemp.used'],
  ['expired', 'my.coupon.stemp.expired'],
]);

/** A coupon in a plain frame, ending in a stamp or in the button that keeps it. */
export function CouponStampCard({ coupon, mode, extraBadgeView }: Props) {
  const { CouponUIStore: store } = useStores().AccountProfileStore;
  const { t } = useTranslation();
  const styles = useStyles();
  // The answer of `getCoupon` decides whether the stamp stays: a false one brings the button back
  // for another try. The flag lives in this card alone and starts as false again when the card is
  // mounted anew.
  const [isKept, keep] = useCollect(() => store.getCoupon(coupon.code));
  const { status } = coupon;
  // Looks at the mode and not at the status, so a list that passes this mode offers the button for
  // whatever coupon it renders.
  const canKeep = mode === 'able_to_keep';
  // Seen only after a press in the keeping mode: a coupon with status "check" then gets the check
  // stamp, any other the saved one.
  const keptStamp = status === 'check' ? 'my.coupon.stemp.check' : 'my.coupon.stemp.saved';
  return (
    <Row style={styles.frame}>
      <View style={styles.offer}>
        <Row style={styles.badges}>
          {coupon.isLimitNumberActivate && <Badge value={t('my.coupon.badge.limited')} mode="subtraction" />}
          {coupon.type.map(({ id, default_text }) => (
            <Badge key={id} value={default_text} mode="primaryRight" />
          ))}
          {extraBadgeView}
        </Row>
        <Row style={styles.facts}>
          <CachedImage source={{ uri: coupon.coupon_url }} resizeMode="contain" style={styles.logo} />
          <View style={styles.lines}>
            <Text weight="bold">{discountLine(coupon)}</Text>
            <Badge
              mode="disabled"
              value={`${t('my.coupon.badge.min')} ${coupon.minimumSpending} ${t('my.coupon.badge.unit')}`}
            />
            <TextStyled size="bage">
              {`${t('my.coupon.valid.until.text')}: ${TextFormatUtil.dateTimeFormat4(coupon.expiredAt)}`}
            </TextStyled>
          </View>
        </Row>
      </View>
      {canKeep && !isKept ? (
        <Button
          type="clear"
          size="medium"
          text={t('my.coupon.button.get')}
          accessibilityLabel={buttonName(t('my.coupon.button.get'), coupon)}
          onPress={keep}
        />
      ) : (
        <TextStyled weight="bold" color={canKeep || status === 'available' ? 'textComplete' : 'textBody'}>
          {t(canKeep ? keptStamp : (STAMPS.get(status) ?? 'my.coupon.stemp.available'))}
        </TextStyled>
      )}
    </Row>
  );
}

/**
 * `offer` and `lines` take the space that is left, so a long discount text wraps instead of
 * pushing the button or stamp out of the frame.
 */
const useStyles = themedStyles(({ background, border }) => ({
  frame: {
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: border,
    backgroundColor: background.white,
  },
  offer: { flex: 1, gap: 8 },
  badges: { flexWrap: 'wrap', gap: 4 },
  facts: { alignItems: 'center', gap: 8 },
  logo: { width: 64, height: 64 },
  lines: { flex: 1, alignItems: 'flex-start', gap: 2 },
}));
