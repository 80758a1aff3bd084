/*
 * Lists the coupon codes of a checkout and lets the member add or remove them. It keeps no list of
 * its own: the coupons come in as props, every change goes out whole through onCouponChange, and
 * the owner must pass the new list back for it to show. Adding happens on the coupon screen, which
 * gets a callback; removing happens here, with a new check by the store when other discounts may
 * change. Both paths end in one function that works out the total, the codes and the use of
 * points.
 */
import { Fragment, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { Card } from '@/common/components/Base/Card';
import { Divider } from '@/common/components/Base/Divider';
import { Row } from '@/common/components/Base/layout/Row';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { OneAtATime } from '@/core/state/OneAtATime';
import type { CouponsParams } from '../../routes';
import { type AppliedCoupon, codeOrCodes } from '../models/AppliedCoupon';

type Props = {
  /**
   * Kept in the order in which they were added, since a discount can depend on the codes before
   * it.
   */
  coupons?: readonly AppliedCoupon[];
  /** The codes as the checkout keeps them. */
  code?: string | readonly string[];
  price: number;
  productID: number;
  productTag?: string;
  /**
   * Gets the complete new list each time, not the difference.
   */
  onCouponChange: (
    coupons: readonly AppliedCoupon[] | undefined,
    discount: number,
    code: string | readonly string[],
    /** Whether points may be spent as well. */
    allowsPoints: boolean,
  ) => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The coupons of a checkout. The checkout keeps them. */
export function CouponContainer({ coupons = [], onCouponChange, containerStyle, ...product }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { icon } = useTheme().color;
  const { CouponUIStore: store } = useStores().AccountProfileStore;
  // Held in state so that all renders share one runner; one made on each render would know nothing
  // of a removal under way.
  const [removal] = useState(() => new OneAtATime());

  const report = (list: readonly AppliedCoupon[]) => {
    // Handled apart because the sum below would be right for an empty list but the points would
    // not: some() gives false there, while a checkout without coupons allows them.
    if (list.length === 0) return onCouponChange(undefined, 0, '', true);
    const discount = list.reduce((sum, coupon) => sum + coupon.discount, 0);
    // One coupon that allows points is enough, even beside others that do not.
    const allowsPoints = list.some(({ availableWithKudora }) => availableWithKudora);
    // One code goes out as a string, several as a list: 'family', then ['family', 'HELLO500'].
    onCouponChange(list, discount, codeOrCodes(list.map(({ code }) => code)), allowsPoints);
  };
  const add: CouponsParams['onSuccess'] = ({ code, result }) => {
    // The last entry of the answer is taken as the result for the code just added.
    const checked = result.coupons.at(-1);
    // An empty answer, a blank code or one already listed changes nothing. This keeps the codes
    // unique, which the rows' keys and the removal by code rely on.
    if (!checked || !code.trim() || coupons.some((coupon) => coupon.code === code)) return;
    const { coupon_discounted: discount, availableWithKudora } = checked;
    report([...coupons, { code, discount, using: true, availableWithKudora }]);
  };
  // What a code takes off depends on the codes before it.
  const remove = (code: string) =>
    removal.run(async () => {
      const rest = coupons.filter((coupon) => coupon.code !== code);
      const { productID, price, productTag } = product;
      // The last coupon has none after it, so the others keep their discounts and no call is
      // needed. Otherwise the rest is checked again: at a price of 600, A takes 500 and B the
      // remaining 100, but B alone may take its full 300.
      report(coupons.at(-1)?.code === code ? rest : await store.recheck(rest, productID, price, productTag));
    });
  const openPicker = () => {
    // Carries the price, the product and the codes already applied, so the coupon screen can check
    // a new code together with them.
    const params: CouponsParams = { ...product, onSuccess: add };
    DeeplinkManager.navigation.navigate(MainStack.Coupons, params);
  };
  return (
    <Card radiusSize="large" style={containerStyle}>
      <Row style={styles.title}>
        <SVGBase
          xml={ImageManager.v2.icon16.coupon_16px}
          width={16}
          height={16}
          color={coupons.length > 0 ? icon.fillPrimary : icon.fillEmpty}
        />
        <Text role="heading" aria-level={2} weight="semibold">
          {t('flight.comfirm.booking.coupon.placeholder')}
        </Text>
      </Row>
      {coupons.map(({ code }) => (
        <Fragment key={code}>
          <Row style={styles.coupon}>
            <Text numberOfLines={1} style={styles.code}>
              {code}
            </Text>
            <Touchable
              accessibilityLabel={t('coupon.component.remove', { value: code })}
              onPress={() => remove(code)}
              style={styles.remove}
            >
              <SVGBase xml={ImageManager.v2.icon20.Close_20px} />
            </Touchable>
          </Row>
          <Divider />
        </Fragment>
      ))}
      <Button
        type="outline"
        size="small"
        text={t('coupon.component.add.more.coupon')}
        onPress={openPicker}
        containerStyle={styles.button}
      />
    </Card>
  );
}

const useStyles = themedStyles(({ typography }) => ({
  title: { alignItems: 'center', gap: 6 },
  coupon: { alignItems: 'center', marginTop: 4 },
  code: { flex: 1, paddingHorizontal: 8, color: typography.textComplete },
  remove: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  button: { marginTop: 8 },
}));
