/*
 * Narrows the given coupons to the chosen products and shows them in a scrolling list that can be
 * pulled to refresh. The choice lives here, while loading and refreshing belong to the store, so a
 * refresh keeps the chips as they are.
 */
import { observer } from 'mobx-react-lite';
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PullToRefresh } from '@/common/components/Base/layout/PullToRefresh';
import { useInsets } from '@/common/functions/hook/useInsets';
import { useStores } from '@/common/functions/hook/useStores';
import { TABBAR_HEIGHT } from '@/core/constants';
import type { Coupon } from '../../models/Coupon';
import { CouponCards } from './CouponCards';
import { CouponFilterConfig } from './CouponFilterConfig';
import { CouponProductFilter } from './CouponProductFilter';

type Props = {
  coupons: readonly Coupon[];
  renderCoupon: (coupon: Coupon) => ReactNode;
  /** The products that have a chip. */
  filterList?: readonly number[];
  /** Stands between chips and list; gets the number of coupons on show. */
  renderHeader?: (count: number) => ReactNode;
};

/** Coupons under a bar of product chips that narrows them. */
export const CouponList = observer(function CouponList(props: Props) {
  const { coupons, renderCoupon, filterList = CouponFilterConfig.productTypeFilter, renderHeader } = props;
  const { CouponUIStore: store } = useStores().AccountProfileStore;
  const { bottom } = useInsets();
  // The list of chips is also the first choice, but only on the first render: a later `filterList`
  // changes the chips and not what is selected.
  const [selected, setSelected] = useState<readonly number[]>(filterList);
  // Filtered before the header is drawn, so the count it gets matches the cards below it. The
  // bottom padding of the scroll view then keeps the last card clear of the tab bar.
  const shown = coupons.filter((coupon) => coupon.isForAny(selected));
  return (
    <View style={styles.page}>
      <CouponProductFilter filterList={filterList} selected={selected} onSelect={setSelected} />
      {renderHeader?.(shown.length)}
      <ScrollView
        showsVerticalScrollIndicator={false}
        refreshControl={<PullToRefresh refreshing={store.isLoading} onRefresh={() => store.refresh()} />}
        contentContainerStyle={{ paddingBottom: bottom + TABBAR_HEIGHT + 32 }}
      >
        <CouponCards coupons={shown} renderCoupon={renderCoupon} />
      </ScrollView>
    </View>
  );
});

const styles = StyleSheet.create({ page: { flex: 1 } });
