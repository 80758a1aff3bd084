/*
 * Lists the departures that aren't full in a popup, one pressable row each, and marks the one
 * whose periodID equals selected. A press hands the periodID to the caller, who holds the choice
 * and also has to close the popup, since a press on a row doesn't call onClose.
 */
import { chosenState } from '@/common/components/Base/chosenState';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { CM } from '@/common/components/Base/theme/CM';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { Popup } from '@/common/components/UI/Popup';
import { useTranslation } from '@/core/locale/useTranslation';
import type { TourPeriod } from '../../../models/detail/TourPeriod';

type Props = {
  visible: boolean;
  onClose: () => void;
  items: readonly TourPeriod[];
  /**
   * If it is undefined or belongs to a full departure, no row is marked.
   */
  selected?: string;
  /** Writes a departure's dates. */
  textOf: (period: TourPeriod) => string;
  /**
   * Called for the row already chosen as well, so the same id can come twice.
   */
  onSelectItem: (periodID: string) => void;
};

/** The departures that have seats. */
export function SelectperiodModal({ items, selected, textOf, onSelectItem, ...popup }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  // Filtering comes before the rows are counted, so place numbers only the shown ones. If the
  // first departure is full, the second gets place 0 and thus no dividing line above it.
  const open = items.filter(({ isFull }) => !isFull);
  return (
    <Popup
      {...popup}
      label={t('tour.choose.time.to.travel.text')}
      containerStyle={{ maxHeight: CM.screenHeight() * 0.6 }}
    >
      <ScrollViewWapper contentContainerStyle={styles.list}>
        {open.map((period, place) => (
          <Touchable
            key={period.periodID}
            {...chosenState(period.periodID === selected)}
            onPress={() => onSelectItem(period.periodID)}
            style={[styles.row, place > 0 && styles.parted]}
          >
            <Text centered weight="semibold" style={period.periodID === selected ? styles.chosen : styles.other}>
              {textOf(period)}
            </Text>
          </Touchable>
        ))}
      </ScrollViewWapper>
    </Popup>
  );
}

const useStyles = themedStyles(({ background, typography }) => ({
  list: { padding: 16 },
  row: { paddingVertical: 12 },
  parted: { borderTopWidth: 2, borderColor: background.disabled },
  chosen: { color: typography.textComplete },
  other: { color: typography.textDisable },
}));
