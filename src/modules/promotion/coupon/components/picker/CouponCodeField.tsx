/*
 * Binds a text field to the code in the coupon store. The text is kept there and not here, so the
 * screen's check reads the code that was typed. After a failed check the apply button goes and an
 * icon that clears the code appears; the message differs between a refused code and a check
 * without an answer.
 */
import { observer } from 'mobx-react-lite';
import { ImageManager } from '@/common/assets/ImageManager';
import { InputTextModeEnum } from '@/common/components/Base/inputs/InputTextModeEnum';
import { TextInput } from '@/common/components/Base/inputs/TextInput';
import { useFromField } from '@/common/components/Base/inputs/useFromField';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { useTranslation } from '@/core/locale/useTranslation';
import type { CouponUIStore } from '../../stores/CouponUIStore';

type Props = { store: CouponUIStore; disabled: boolean; onApply: () => void };

/** Where a code is typed. It rests while a coupon of the list is chosen. */
export const CouponCodeField = observer(function CouponCodeField({ store, disabled, onApply }: Props) {
  const { t } = useTranslation();
  const { icon } = useTheme().color;
  // Read while rendering, so that the observer follows both.
  const { code, codeError } = store;
  const { onRef, fromField } = useFromField();
  return (
    <TextInput
      onRef={onRef}
      editable={!disabled}
      changeRealtime
      accessibilityLabel={t('coupon.use.code.title')}
      placeholder={t('coupon.use.code.placeholder')}
      value={disabled ? '' : code}
      onChangeText={(text) => {
        // While a coupon is chosen, the store's code belongs to it, and the emptied field must not
        // overwrite it. A repeat of the same text must not clear an error that still applies.
        if (disabled || text === store.code) return;
        store.codeError = false;
        store.code = text;
      }}
      iconLeft={ImageManager.v2.icon20.coupon_20px}
      iconLeftColor={icon.disable}
      buttonRight={!codeError}
      buttonRightText={t('coupon.apply.code.button')}
      buttonRightAction={fromField(onApply)}
      iconRight={code && codeError ? ImageManager.v2.icon20.Close_20px : undefined}
      iconRightLabel={t('coupon.component.remove', { value: code })}
      iconRightAction={fromField(() => store.clearInputCode())}
      mode={codeError ? InputTextModeEnum.ERROR : InputTextModeEnum.NORMAL}
      errorMessage={t(store.isUnchecked ? 'load.failed.message' : 'coupon.use.code.error')}
    />
  );
});
