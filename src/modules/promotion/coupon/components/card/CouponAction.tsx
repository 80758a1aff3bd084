/*
 * Decides from a coupon's status what stands on its stub: a stamp, a get button, a note that it is
 * collected, a use or cancel button, or nothing. The checks run in a fixed order, with the stamp
 * first, so `renderStatus` wins over every handler. The press on get goes through `useCollect`,
 * which swaps the button for the note before the answer is in.
 */
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import type { Coupon } from '../../models/Coupon';
import { buttonName } from '../couponTexts';
import { useCollect } from './useCollect';

export type CouponActionProps = {
  data: Coupon;
  /** It is the one chosen in a checkout. */
  selected?: boolean;
  /** Uses it, or takes that back. */
  onPress?: () => void;
  /** Collects it, and tells whether that worked. */
  onPressGetCoupon?: () => Promise<boolean>;
  /** The get button stays after a press. */
  noAlready?: boolean;
  /** A stamp in place of any button. */
  renderStatus?: boolean;
};

const { coupon_available, coupon_used, coupon_expired } = ImageManager.commons;
/**
 * The keys are matched letter for letter, capital included: "Used" finds its stamp, "used" would
 * not.
 */
const stamps = new Map([
  ['get', coupon_available],
  ['available', coupon_available],
  ['Used', coupon_used],
  ['expired', coupon_expired],
]);

/** The button or the stamp on a coupon's stub. */
export function CouponAction(props: CouponActionProps & { available: boolean }) {
  const { data, selected, onPress, onPressGetCoupon, noAlready, renderStatus, available } = props;
  const { t } = useTranslation();
  const styles = useStyles();
  // This stands above the early returns because hooks must run in the same order on every render,
  // even when a stamp is all that is drawn.
  const [isCollected, collect] = useCollect(onPressGetCoupon);

  if (renderStatus) return <SVGBase xml={stamps.get(data.status)} style={styles.stamp} />;
  // Without a handler a "get" coupon falls through to the status check below and shows nothing.
  // `available` is not consulted here, so a coupon can be collected while the order is still too
  // small for it.
  if (data.status === 'get' && onPressGetCoupon)
    return isCollected && !noAlready ? (
      <Text weight="semibold" centered style={styles.collected}>
        {t('coupon.already')}
      </Text>
    ) : (
      <StubButton coupon={data} type="solid" text={t('coupon.button.get')} onPress={collect} />
    );
  if (data.status !== 'available' && data.status !== 'kept') return null;
  return (
    <StubButton
      coupon={data}
      type={selected ? 'outline' : 'solid'}
      text={t(selected ? 'coupon.button.cancel' : 'coupon.button.use')}
      disabled={!available}
      onPress={onPress}
    />
  );
}

type StubButtonProps = {
  coupon: Coupon;
  type: 'solid' | 'outline';
  text: string;
  disabled?: boolean;
  onPress?: () => void;
};

/**
 * The coupon is split off for the accessible name, and the rest of the props go to `Button` as
 * they are.
 */
function StubButton({ coupon, ...button }: StubButtonProps) {
  const styles = useStyles();
  return (
    <Button
      {...button}
      size="medium"
      accessibilityLabel={buttonName(button.text, coupon)}
      style={styles.button}
      textStyle={styles.label}
    />
  );
}

const useStyles = themedStyles(({ typography }) => ({
  stamp: { alignSelf: 'flex-end' },
  button: { paddingHorizontal: 4 },
  label: { marginHorizontal: 0, fontSize: FontManager.bage },
  collected: { minHeight: 40, paddingTop: 10, fontSize: FontManager.extraSmall, color: typography.textButton },
}));
