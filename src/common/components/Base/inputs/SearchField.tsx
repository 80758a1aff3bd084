import { ImageManager } from '@/common/assets/ImageManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { TextInput, type TextInputProps } from './TextInput';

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
  return (
    <TextInput
      {...rest}
      editable
      changeRealtime
      value={value}
      returnKeyType="search"
      iconRight={value ? ImageManager.v2.icon16.Close_16px : undefined}
      iconRightLabel={t('flight.input.clear')}
      iconRightAction={onClear}
    />
  );
}
