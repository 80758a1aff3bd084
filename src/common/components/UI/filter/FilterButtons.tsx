import { StyleSheet } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { FixBottomView } from '@/common/components/Base/layout/FixBottomView';
import { useTranslation } from '@/core/locale/useTranslation';

/** The foot of a filter screen. */
export function FilterButtons({ onClear, onDone }: { onClear: () => void; onDone: () => void }) {
  const { t } = useTranslation();
  return (
    <FixBottomView wrapperStyle={styles.row}>
      <Button
        type="outline"
        size="medium"
        text={t('flight.filter.button.clear.filter')}
        onPress={onClear}
        containerStyle={styles.half}
      />
      <Button
        type="solid"
        size="medium"
        weight="semibold"
        text={t('add.on.button.done')}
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
