/*
 * Lays out a coupon as a wide face with the offer and a narrow stub with the action and the expiry
 * date. The price and the coupon's own state are boiled down to one `available` flag, which greys
 * the texts, fades the logo, changes the background and is handed on to `CouponProducts` and
 * `CouponAction`. The remaining action props pass through untouched, so the choice of button stays
 * with `CouponAction`.
 */
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Card } from '@/common/components/Base/Card';
import { DashLine } from '@/common/components/Base/DashLine';
import { Row } from '@/common/components/Base/layout/Row';
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { Datetime } from '@/core/locale/Datetime';
import { useTranslation } from '@/core/locale/useTranslation';
import { wholeAmount } from '@/core/locale/wholeAmount';
import { discountLine, minimumLine } from '../couponTexts';
import { CouponAction, type CouponActionProps } from './CouponAction';
import { CouponProducts } from './CouponProducts';

/**
 * Extends the action's props, so that whatever is not taken out by name below reaches
 * `CouponAction`.
 */
type Props = CouponActionProps & {
  /** The price of the order that it would be used for. */
  price?: number;
  /** Opens its details. */
  onPressCoupon?: () => void;
  isNewCoupon?: boolean;
};

/** The card of every coupon list: what the coupon gives, and on its stub what can be done with it. */
export function CouponComponent({ price, onPressCoupon, isNewCoupon, ...action }: Props) {
  // Both are read from the rest object and not destructured in the signature, because
  // `CouponAction` needs them too.
  const { data, selected } = action;
  const { t } = useTranslation();
  const styles = useStyles();
  const { dividers } = useTheme().color;
  // What the order still lacks: a minimum of 1500 and a price of 1000 give 500, a price of 1600
  // gives -100. Without a price nothing is lacking, but a price of 0 counts as one and lacks the
  // whole minimum. The text below rounds up, so a lack of 0.5 is shown as 1 and not as 0.
  const shortfall = price === undefined ? 0 : data.minimumSpending - price;
  // Reaching the minimum exactly is enough. A coupon that `isOver` stays unavailable at any price,
  // and then no shortfall need be shown.
  const available = shortfall <= 0 && !data.isOver;
  // This is `false` for an available coupon, which a style array skips, so the normal text colour
  // stays.
  const greyed = !available && styles.greyed;
  // Without a handler the face is a plain `View` and does not pose as something to press. The stub
  // lies beside the face and not inside it, so a press on its button does not open the details as
  // well.
  const Face = onPressCoupon ? Touchable : View;
  return (
    <Card
      radiusSize="large"
      testID={`coupon-${data.code}`}
      style={[styles.card, selected && styles.selected, !available && styles.unavailable]}
    >
      <Face {...(onPressCoupon && { onPress: onPressCoupon })} style={styles.face}>
        <Row style={styles.offer}>
          <View style={styles.picture}>
            <CachedImage
              source={{ uri: data.coupon_url }}
              resizeMode="contain"
              style={[styles.logo, !available && styles.faded]}
            />
          </View>
          <View style={styles.texts}>
            <Text weight="bold" style={[styles.discount, greyed]}>
              {discountLine(data)}
            </Text>
            <Text style={[styles.minimum, greyed]}>{minimumLine(data)}</Text>
            {shortfall > 0 && (
              <Text style={[styles.fine, styles.shortfall]}>
                {t('coupon.req.munimun.spending.price', {
                  value: wholeAmount(Math.ceil(shortfall)),
                  unit: t('my.coupon.badge.unit'),
                })}
              </Text>
            )}
          </View>
        </Row>
        <CouponProducts coupon={data} available={available} />
      </Face>
      <View style={[styles.stub, !available && styles.unavailable]}>
        <DashLine type="vertical" color={dividers.defaultBoarder} style={styles.tear} />
        <CouponAction {...action} available={available} />
        <View>
          <Text right style={[styles.fine, greyed]}>{`${t('my.coupon.valid.until.text')}:`}</Text>
          <Text right style={[styles.fine, greyed]}>
            {Datetime.formatToDDMMMYYString(data.expiredAt)}
          </Text>
        </View>
      </View>
      {isNewCoupon && (
        <View role="img" accessibilityLabel={t('coupon.new.tag')} style={styles.tag}>
          <SVGBase xml={ImageManager.commons.tag_new} width={36} height={36} />
        </View>
      )}
    </Card>
  );
}

/**
 * The widths of `face` and `stub` add up to 100%, so change them together. The stub paints its own
 * background over the card's, which is why it repeats the right-hand corners and takes
 * `unavailable` a second time. The `tag` lies over the stub's corner and lets presses through to
 * what is beneath.
 */
const useStyles = themedStyles(({ background, dividers, typography }) => ({
  card: { flexDirection: 'row', minHeight: 112, padding: 0 },
  selected: { boxShadow: `0px 0px 6px ${dividers.complete}` },
  unavailable: { backgroundColor: background.disabled, boxShadow: 'none' },
  face: { width: '68%', justifyContent: 'center', gap: 8, padding: 8 },
  offer: { alignItems: 'center', gap: 8 },
  picture: { width: 64, height: 64 },
  logo: { width: 64, height: 64, borderRadius: 12 },
  faded: { opacity: 0.5 },
  texts: { flex: 1 },
  discount: { fontSize: FontManager.small },
  minimum: { fontSize: FontManager.extraSmall },
  fine: { marginVertical: 0, fontSize: FontManager.extraSmall - 3 },
  shortfall: { color: typography.textError },
  greyed: { color: typography.textDisable },
  stub: {
    width: '32%',
    justifyContent: 'center',
    gap: 6,
    paddingVertical: 10,
    paddingHorizontal: 12,
    borderTopRightRadius: 16,
    borderBottomRightRadius: 16,
    backgroundColor: ColorManager.neutral5,
  },
  tear: { position: 'absolute', top: 0, bottom: 0, left: 0 },
  tag: { position: 'absolute', top: 0, right: 0, pointerEvents: 'none' },
}));
