import { observer } from 'mobx-react-lite';
import { ImageManager } from '@/common/assets/ImageManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { wholeAmount } from '@/core/locale/wholeAmount';
import { IconRow } from '@/modules/checkout/components/IconRow';
import { Section } from '@/modules/checkout/components/Section';
import { CouponContainer } from '@/modules/promotion/coupon/components/CouponContainer';

/** Coupons, and for members the points that go with them. */
export const DiscountChoice = observer(function DiscountChoice({ onPoints }: { onPoints: () => void }) {
  const { discounts } = useStores().TourRootStore.TourConfirmationStore;
  const { t } = useTranslation();
  const { icon } = useTheme().color;
  const { icon20, icon24 } = ImageManager.v2;
  const { using, pointToUse } = discounts.kudora;
  const value = wholeAmount(pointToUse);
  return (
    <Section title={t('flight.comfirm.booking.additional.title')}>
      <CouponContainer {...discounts.couponBox} />
      {discounts.hasKudoraPoint && discounts.availableWithKudora && (
        <IconRow
          icon={icon20.Discount_20px}
          iconColor={using ? icon.complete : icon.fillEmpty}
          text={using ? t('common.use.kudora.text', { value }) : t('flight.comfirm.booking.point.placeholder')}
          isDone={using}
          endIcon={icon24.Right_S_24px}
          onPress={onPoints}
        />
      )}
    </Section>
  );
});
