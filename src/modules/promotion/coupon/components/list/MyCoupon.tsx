/*
 * Shows the store's available coupons as a list, under a header with their count and a button to
 * the history. Pressing a card writes the coupon and an open flag to the store; the component
 * observes the store, so it renders again with the detail sheet visible. It starts no load itself:
 * the screen around it has to do that.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { Row } from '@/common/components/Base/layout/Row';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Title } from '@/common/components/Base/Title';
import type { TabPageProps } from '@/common/components/Base/tabs/NewTabView';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { CouponComponent } from '../card/CouponComponent';
import { CouponDetailModal } from '../card/CouponDetailModal';
import { CouponList } from './CouponList';

/**
 * Needs nothing from a render, so it stands outside the component. The navigation is looked up at
 * the press, not when the module loads.
 */
const openHistory = () => DeeplinkManager.navigation.navigate(MainStack.CouponsHistory);

/** The member's coupons that are ready to use. */
export const MyCoupon = observer(function MyCoupon(_tab: TabPageProps) {
  const { CouponUIStore: store } = useStores().AccountProfileStore;
  const { t } = useTranslation();
  return (
    <>
      <CouponList
        coupons={store.getAvailableMyCoupon}
        renderHeader={(count) => (
          <Row style={styles.header}>
            <Title type="normal" text={t('coupon.ready.to.use')} />
            <TextStyled size="small" color="textBody" style={styles.count}>{`(${count})`}</TextStyled>
            <Button
              type="clear"
              size="medium"
              text={t('coupon.history.title')}
              icon={ImageManager.v2.icon16.Recent_16px}
              iconsize={16}
              onPress={openHistory}
            />
          </Row>
        )}
        renderCoupon={(coupon) => (
          <CouponComponent
            renderStatus
            data={coupon}
            onPressCoupon={() => {
              // Set before the flag, so the sheet is at no moment open with the coupon of an
              // earlier press.
              store.selectedCoupon = coupon;
              store.modelsMyCouponDetail = true;
            }}
          />
        )}
      />
      <CouponDetailModal
        hideButton
        visible={store.modelsMyCouponDetail}
        couponStore={store}
        onClose={() => {
          // Lowers the flag alone; `selectedCoupon` stays as it is.
          store.modelsMyCouponDetail = false;
        }}
      />
    </>
  );
});

/**
 * `flex: 1` on the count takes the free width and pushes the history button to the far end of the
 * row.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: 6, marginTop: 12, paddingHorizontal: 16 },
  count: { flex: 1 },
});
