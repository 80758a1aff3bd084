import { ImageManager } from '@/common/assets/ImageManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { TextInput, type TextInputProps } from './TextInput';
import { useFromField } from './useFromField';

type Props = Pick<
  TextInputProps,
  'iconLeft' | 'keepPlaceholder' | 'onChangeText' | 'onSubmitEditing' | 'placeholder'
> & {
  value: string;
  /** The cross was pressed, which is there while the field holds something. */
  onClear: () => void;
};

/** Searches while it is typed in. */
export function SearchField({ value, onClear, ...rest }: Props) {
  const { t } = useTranslation();
  const { onRef, fromField } = useFromField();
  return (
    <TextInput
      {...rest}
      onRef={onRef}
      editable
      changeRealtime
      value={value}
      returnKeyType="search"
      iconRight={value ? ImageManager.v2.icon16.Close_16px : undefined}
      iconRightLabel={t('flight.input.clear')}
      iconRightAction={fromField(onClear)}
    />
  );
}
