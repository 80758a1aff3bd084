/*
 * Turns a list of filter options into rows of check boxes under a title. It holds no selection: a
 * row is ticked when its value is found in chosen, and a press hands the row's item to the parent,
 * which has to pass back a new chosen.
 */
import { Fragment } from 'react';
import { View } from 'react-native';
import { Divider } from '@/common/components/Base/Divider';
import { CheckBox } from '@/common/components/Base/inputs/CheckBox';
import { Title } from '@/common/components/Base/Title';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import type { FilterItem, FilterOption } from '../../models/FilterOptions';

type Props = {
  title: string;
  options: readonly FilterOption[];
  chosen: readonly FilterItem[];
  onPress: (item: FilterItem) => void;
  /** The titles are places, not label keys, and a place is chosen by its title. */
  arePlaces?: boolean;
  /** Only one can be chosen. */
  isOneOf?: boolean;
};

/** A heading over options that are ticked. */
export function OptionRows({ title, options, chosen, onPress, arePlaces, isOneOf }: Props) {
  const styles = useStyles();
  const { t } = useTranslation();
  return (
    <View {...(isOneOf && { role: 'radiogroup', 'aria-label': title })} style={styles.group}>
      <Title type="normal" text={title} />
      {options.map((option, place) => {
        // A place has no ready item to use, so one is made from its title on each render; other
        // options bring their own.
        const item = arePlaces ? { type: 'place', value: option.title } : option.value;
        // Compared by value and not by identity, since a place's item is a new object each time.
        // The type is not looked at, so values must differ within the list passed as chosen.
        const isChosen = chosen.some(({ value }) => value === item.value);
        // The title serves as key, so it must be unique within one group. The divider stands
        // before each row but the first, which leaves none at the end.
        return (
          <Fragment key={option.title}>
            {place > 0 && <Divider />}
            <CheckBox
              isOneOf={isOneOf}
              text={arePlaces ? option.title : t(option.title)}
              value={isChosen}
              onPress={() => onPress(item)}
              containerStyle={styles.row}
              textStyle={[styles.text, isChosen && styles.chosen]}
            />
          </Fragment>
        );
      })}
    </View>
  );
}

const useStyles = themedStyles(({ typography }) => ({
  group: { marginBottom: 16 },
  row: { flexDirection: 'row-reverse', alignItems: 'center', paddingVertical: 14 },
  text: { flex: 1, marginLeft: 0, fontSize: FontManager.textSmall },
  chosen: { color: typography.textComplete },
}));
