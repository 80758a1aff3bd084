import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { InputTextModeEnum } from '@/common/components/Base/inputs/InputTextModeEnum';
import { TextInput } from '@/common/components/Base/inputs/TextInput';
import { FixBottomView } from '@/common/components/Base/layout/FixBottomView';
import { MainLayout } from '@/common/components/Base/layout/MainLayout';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { SafeAreaWrapperContent } from '@/common/components/Base/layout/StyledBoxes';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import type { CouponsParams } from '../../routes';

type Props = NativeStackScreenProps<{ Coupons: CouponsParams | undefined }, 'Coupons'>;

/** Where the traveller types a coupon code for a checkout. */
export const CouponsScreen = observer(function CouponsScreen({ navigation, route }: Props) {
  const { CouponUIStore: store } = useStores().AccountProfileStore;
  const { t } = useTranslation();
  const { price = 0, productID = 0, productTag, code: codesInUse, onSuccess } = route.params ?? {};
  useEffect(() => {
    store.reset();
    store.params_code = codesInUse;
    return () => store.reset();
  }, [store, codesInUse]);

  const apply = async () => {
    const { code } = store;
    const result = await store.checkDiscount(productID, price, productTag);
    if (!result || !navigation.isFocused()) return;
    navigation.goBack();
    onSuccess?.({ code, result, discounted: result.coupon_discounted });
  };
  return (
    <SafeAreaWrapperContent noneFocus={['top', 'bottom']}>
      <ScrollViewWapper keyboardShouldPersistTaps="handled">
        <MainLayout>
          <TextInput
            editable
            changeRealtime
            useUpperCase
            title={t('coupon.use.code.title')}
            placeholder={t('coupon.use.code.placeholder')}
            iconLeft={ImageManager.v2.icon20.coupon_20px}
            value={store.code}
            onChangeText={(text) => {
              store.codeError = false;
              store.code = text.trim();
            }}
            mode={store.codeError ? InputTextModeEnum.ERROR : InputTextModeEnum.NORMAL}
            errorMessage={t('coupon.use.code.error')}
          />
        </MainLayout>
      </ScrollViewWapper>
      <FixBottomView>
        <Button type="solid" size="large" text={t('coupon.apply.code.button')} disabled={!store.code} onPress={apply} />
      </FixBottomView>
    </SafeAreaWrapperContent>
  );
});
