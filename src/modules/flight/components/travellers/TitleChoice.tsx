/*
 * Shows a row of titles to pick from, with an alert below it while a required choice is missing.
 * It keeps no selection of its own: the parent passes `selectedIndex` in, and a press only reports
 * back, so the bar follows once the parent renders again with the new number.
 */
import { View } from 'react-native';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { SegmentControlBar } from '@/common/components/UI/SegmentControlBar';
import { useTranslation } from '@/core/locale/useTranslation';

type Item = { readonly value: number; readonly label: string; readonly disabled: boolean };
type Props = {
  titles: readonly Item[];
  /** -1 for none. */
  selectedIndex: number;
  /**
   * Gets the pressed item's `value`, so a parent that feeds it back as `selectedIndex` must number
   * the items by position.
   */
  onSelect: (index: number) => void;
  /** It was not chosen, and has to be. */
  isMissing: boolean;
};

/** "Mr, Mrs, Ms" */
export function TitleChoice({ titles, selectedIndex, onSelect, isMissing }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View>
      <SegmentControlBar
        data={titles}
        selectedIndex={selectedIndex}
        itemWidth={72}
        onSelect={({ value }) => onSelect(value)}
      />
      {isMissing && (
        <Text role="alert" style={styles.error}>
          {t('passenger.form.passenger.title.error.message')}
        </Text>
      )}
    </View>
  );
}

const useStyles = themedStyles(({ typography }) => ({
  error: { marginVertical: 0, fontSize: FontManager.extraSmall, color: typography.textError },
}));
