/*
 * Carries the choice of a coupon from a fresh list to the answer that the caller gets. A chosen
 * card or a typed text ends up in `store.code`; the field's button and the price bar's button both
 * run `check`, which goes back and reports the result when it succeeds. The chosen coupon is local
 * state, while the code and the sheet's flag live in the shared store, which is reset when the
 * screen opens and when it goes.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PullToRefresh } from '@/common/components/Base/layout/PullToRefresh';
import { SafeAreaWrapperContent } from '@/common/components/Base/layout/StyledBoxes';
import { Title } from '@/common/components/Base/Title';
import { MainPriceBar } from '@/common/components/UI/priceBars/MainPriceBar';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { wholeAmount } from '@/core/locale/wholeAmount';
import type { CouponsParams } from '../../routes';
import { CouponComponent } from '../components/card/CouponComponent';
import { CouponDetailModal } from '../components/card/CouponDetailModal';
import { CouponCards } from '../components/list/CouponCards';
import { CouponAvailabilityBar } from '../components/picker/CouponAvailabilityBar';
import { CouponCodeField } from '../components/picker/CouponCodeField';
import type { Coupon } from '../models/Coupon';
import { pickerOrder } from '../models/pickerOrder';

type Props = NativeStackScreenProps<{ Coupons: CouponsParams | undefined }, 'Coupons'>;

/** Where the traveller chooses a coupon for a checkout, or types its code. */
export const CouponsScreen = observer(function CouponsScreen({ navigation, route }: Props) {
  const { CouponUIStore: store } = useStores().AccountProfileStore;
  const { t } = useTranslation();
  // Without a product the id is 0, which turns off the product filter below. The codes in use are
  // checked together with the new one.
  const { price = 0, productID = 0, productTag, code: codesInUse, onSuccess } = route.params ?? {};
  // Holds the coupon and not just its id, so the price bar keeps its amount even if a reload drops
  // the coupon from the list.
  const [chosen, setChosen] = useState<Coupon>();
  useEffect(() => {
    // Not awaited: the reset and the codes in use follow at once, not after the answer.
    void store.setupCoupons(productID);
    store.reset();
    // Comes after the reset, so that the reset cannot undo it.
    store.params_code = codesInUse;
    // A check still on its way raises no alert after this reset.
    return () => store.reset();
  }, [store, productID, codesInUse]);

  // Until this product's list has come, the store holds that of another screen.
  const fitting = store.getCoupons.filter((coupon) => !productID || coupon.isForAny([productID]));
  const collect = ({ code }: Coupon) => store.getCoupon(code, productID, false);
  const closeDetail = () => {
    store.modelsCouponDetail = false;
  };
  // Cards and the sheet's button both end here. An offer with the status "get" is not held yet, so
  // it is collected and not chosen. A second press on the chosen coupon drops it: A, B, B leaves
  // none chosen and the code empty.
  const choose = (coupon: Coupon) => {
    closeDetail();
    if (coupon.status === 'get') return void collect(coupon);
    const next = coupon.id === chosen?.id ? undefined : coupon;
    setChosen(next);
    // Runs before the new code is set, so that it cannot take that one away.
    store.clearInputCode();
    store.code = next?.code ?? '';
  };
  // `silent` decides how a refusal shows: true, from the code field, marks the field; false, from
  // the price bar, raises an alert.
  const check = async (silent: boolean) => {
    // Taken before the wait, as the store's code can change meanwhile and the caller must get the
    // one that was checked.
    const { code } = store;
    const result = await store.checkDiscount(productID, price, silent, productTag);
    // Without a result the picker stays open. The focus test keeps a late answer from going back
    // once more when the traveller has already left.
    if (!result || !navigation.isFocused()) return;
    navigation.goBack();
    onSuccess?.({ code, result, discounted: result.coupon_discounted });
  };
  // An estimate for the price bar; the caller gets the amount of the check instead. Ten per cent
  // of 1999 with a maximum of 150 shows 150.
  const preview = ({ unit, discount, maximumDiscount }: Coupon) =>
    unit === 'BAHT' ? discount : store.calculateDiscount(price, discount, maximumDiscount);

  // The price bar's button needs a chosen coupon, so a typed code goes through the field's own
  // button. The sheet only closes when its coupon is already chosen, because `choose` would drop
  // it.
  return (
    <SafeAreaWrapperContent noneFocus={['top', 'bottom']}>
      <CouponAvailabilityBar dataStore={store} productID={productID} price={price} />
      <View style={styles.entry}>
        <Title type="normal" text={t('coupon.use.code.title')} />
        <CouponCodeField store={store} disabled={!!chosen} onApply={() => check(true)} />
      </View>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        refreshControl={
          <PullToRefresh roomAt={0} refreshing={store.isLoading} onRefresh={() => store.setupCoupons(productID)} />
        }
        contentContainerStyle={styles.list}
      >
        <Title type="normal" text={t('coupon.select.code.title')} style={styles.heading} />
        <CouponCards
          coupons={pickerOrder(fitting, price)}
          renderCoupon={(coupon) =>
            !coupon.isOver && (
              <CouponComponent
                noAlready
                data={coupon}
                price={price}
                selected={coupon.id === chosen?.id}
                onPress={() => choose(coupon)}
                onPressGetCoupon={() => collect(coupon)}
                onPressCoupon={() => store.onPressCoupon(coupon)}
              />
            )
          }
        />
      </ScrollView>
      <MainPriceBar
        dataContent={
          chosen
            ? { value: wholeAmount(-preview(chosen)), currency: 'THB', subValue: t('coupon.one.coupon.select.title') }
            : { subValue: t('coupon.no.apply.code.title') }
        }
        textButton={t('coupon.confirm.button')}
        disabledSubmit={!chosen}
        onSubmit={() => check(false)}
      />
      <CouponDetailModal
        visible={store.modelsCouponDetail}
        couponStore={store}
        price={price}
        onPress={() => (store.selectedCoupon.id === chosen?.id ? closeDetail() : choose(store.selectedCoupon))}
        onClose={closeDetail}
      />
    </SafeAreaWrapperContent>
  );
});

const styles = StyleSheet.create({
  entry: { gap: 8, paddingTop: 16, paddingBottom: 10, paddingHorizontal: 16 },
  list: { paddingBottom: 32 },
  heading: { paddingVertical: 6, paddingHorizontal: 16 },
});
