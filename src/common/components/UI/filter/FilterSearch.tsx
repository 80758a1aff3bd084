/*
 * Draws a search field whose text belongs to the caller: typing and the clear button both report
 * through `onChangeText`, and the field shows whatever `value` comes back. The clear button is
 * drawn even when there is nothing to clear.
 */
import { ImageManager } from '@/common/assets/ImageManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { TextInput } from '../../Base/inputs/TextInput';
import { useFromField } from '../../Base/inputs/useFromField';
import { Text } from '../../Base/Text';
import { Touchable } from '../../Base/Touchable';
import { FontManager } from '../../Base/theme/FontManager';
import { themedStyles } from '../../Base/theme/themedStyles';

type Props = { value: string; onChangeText: (text: string) => void };

/** Narrows the rows of a filter page while it is typed in. */
export function FilterSearch({ value, onChangeText }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  // One call supplies both halves: `onRef` goes to the field and `fromField` wraps the press of
  // the button inside it, so they have to stay together.
  const { onRef, fromField } = useFromField();
  return (
    <TextInput
      onRef={onRef}
      editable
      changeRealtime
      value={value}
      onChangeText={onChangeText}
      placeholder={t('flight.input.placeholder.search')}
      iconLeft={ImageManager.v2.icon16.Search_16px}
      componentRight={
        <Touchable hitSlop={12} onPress={fromField(() => onChangeText(''))}>
          <Text style={[styles.clear, !!value && styles.canClear]}>{t('flight.filter.button.clear.text')}</Text>
        </Touchable>
      }
    />
  );
}

/**
 * `canClear` comes later in the style list, so it overrides the colour alone and keeps the font
 * size.
 */
const useStyles = themedStyles(({ typography }) => ({
  clear: { fontSize: FontManager.extraSmall, color: typography.textBody },
  canClear: { color: typography.textPrimary },
}));
