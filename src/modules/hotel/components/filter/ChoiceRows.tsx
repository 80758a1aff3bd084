/*
 * Draws one row for each entry, with a box, a text and a divider, and holds no state: what is
 * ticked comes in with the entries. A press goes back as the row's position, so the caller has to
 * look it up in the same list, in the same order. With a radioLabel the rows become a radio group.
 */
import { View } from 'react-native';
import { CheckBox } from '@/common/components/Base/inputs/CheckBox';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { HairlineDivider } from '@/common/components/UI/HairlineDivider';
import { useTranslation } from '@/core/locale/useTranslation';
import type { FilterEntry } from '../../models/results/sorterAndFilter';

/**
 * The textKey is the React key too, so it must be unique within the list.
 */
type Entry = Pick<FilterEntry, 'isChecked' | 'text' | 'textKey' | 'isTranslation'>;
type Props = {
  entries: readonly Entry[];
  onPress: (position: number) => void;
  /** Names the choice, where only one row can be chosen. */
  radioLabel?: string;
};

/** Orders, facilities or types, each with a box to tick. */
export function ChoiceRows({ entries, onPress, radioLabel }: Props) {
  // Translates the textKey, except where isTranslation says that the text can be shown as it is.
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View {...(radioLabel && { role: 'radiogroup', 'aria-label': radioLabel })}>
      {entries.map(({ isChecked, text, textKey, isTranslation }, position) => (
        <View key={textKey}>
          <CheckBox
            isOneOf={!!radioLabel}
            value={isChecked}
            text={isTranslation ? text : t(textKey)}
            onPress={() => onPress(position)}
            containerStyle={styles.row}
            textStyle={[styles.label, isChecked && styles.chosen]}
          />
          <HairlineDivider />
        </View>
      ))}
    </View>
  );
}

const useStyles = themedStyles(({ typography }) => ({
  row: { flexDirection: 'row-reverse', justifyContent: 'space-between', minHeight: 52 },
  label: { marginLeft: 0, color: typography.textBody },
  chosen: { color: typography.textComplete },
}));
