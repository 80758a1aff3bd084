/*
 * Shows the two ways to lower the price as fields that look like inputs but only open a picker.
 * What was picked is read from the confirm store, so the observer redraws a field once its picker
 * has changed the store. Configuration decides which fields exist.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SelectInput } from '@/common/components/Base/inputs/SelectInput';
import { Title } from '@/common/components/Base/Title';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { useStores } from '@/common/functions/hook/useStores';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { moneyText } from '@/core/locale/moneyText';
import { useTranslation } from '@/core/locale/useTranslation';
import { useCarStyles } from '../useCarStyles';

/** One coupon, or one points option. */
export const CarDiscountFields = observer(function CarDiscountFields() {
  const { CarComfirmUIStore: store } = useStores().CarRootStore;
  const { discounts, coupon, kudoraPoint } = store;
  const { t } = useTranslation();
  const { icon } = useTheme().color;
  const car = useCarStyles();
  const hasCoupon = AppMenuConfigManager.get('car.booking.coupon').visible;
  // Points need both the menu setting and a points option for this car.
  const hasPoints = AppMenuConfigManager.get('car.booking.kudora').visible && discounts.hasKudoraPoint;
  // With neither field the title would stand alone, so the whole block goes. The return comes
  // after the hooks, whose order must stay the same in each render.
  if (!hasCoupon && !hasPoints) return null;

  // Gives both fields one look: a filled value colours the icon and text, while an empty string
  // leaves the placeholder and a pale icon. A points discount of 0 is passed as an empty string
  // for that reason.
  const holding = (value: string) => ({
    value,
    iconLeftColor: value ? icon.fillPrimary : icon.fillEmpty,
    textInputStyle: !!value && car.complete,
  });
  const points = moneyText(kudoraPoint.discount);
  return (
    <View style={styles.fields}>
      <Title type="normal" text={t('car.comfirm.booking.additional.title')} />
      {hasCoupon && (
        <SelectInput
          type="medium"
          {...holding(coupon.code)}
          iconLeft={ImageManager.v2.icon16.coupon_16px}
          placeholder={t('car.comfirm.booking.coupon.placeholder')}
          onPress={discounts.pickCoupon}
        />
      )}
      {hasPoints && (
        <SelectInput
          type="medium"
          {...holding(kudoraPoint.discount > 0 ? t('car.kudora.use', { value: points }) : '')}
          iconLeft={ImageManager.v2.icon20.Discount_20px}
          placeholder={t('car.comfirm.booking.point.placeholder')}
          onPress={() => {
            // Only raises the flag in the store; whatever watches it has to show the points
            // options.
            store.visibleKudoraPoint = true;
          }}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({ fields: { gap: 12 } });
