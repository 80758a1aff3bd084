/*
 * Draws two buttons side by side and hands their presses to the caller; it keeps no state, so
 * clearing and applying the filters is up to the screen that uses it.
 */
import { StyleSheet } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { FixBottomView } from '@/common/components/Base/layout/FixBottomView';
import { useTranslation } from '@/core/locale/useTranslation';

/**
 * `clearText` replaces the translated label unless it is null or undefined, so an empty string
 * would be shown as it is. `isDoneDisabled` affects the done button alone.
 */
type Props = { onClear: () => void; onDone: () => void; clearText?: string; isDoneDisabled?: boolean };

/** The foot of a filter screen. */
export function FilterButtons({ onClear, onDone, clearText, isDoneDisabled }: Props) {
  const { t } = useTranslation();
  return (
    <FixBottomView wrapperStyle={styles.row}>
      <Button
        type="outline"
        size="medium"
        text={clearText ?? t('flight.filter.button.clear.filter')}
        onPress={onClear}
        containerStyle={styles.half}
      />
      <Button
        type="solid"
        size="medium"
        weight="semibold"
        text={t('add.on.button.done')}
        disabled={isDoneDisabled}
        onPress={onDone}
        containerStyle={styles.half}
      />
    </FixBottomView>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  half: { width: '48%' },
});
