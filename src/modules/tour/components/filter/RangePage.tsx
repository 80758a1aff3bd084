/*
 * Lays out one slider page: heading, caption, the two bounds as text, then the slider with the
 * chosen range written out. It holds no state: the caller passes the bounds and the choice, and
 * gets each change through onChange.
 */
import { View } from 'react-native';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { RangeChoice } from '@/common/components/UI/filter/RangeChoice';
import { wholeAmount } from '@/core/locale/wholeAmount';
import type { Range } from '../../stores/results/TourFilterUIStore';
import { FilterPage } from './FilterPage';

type Props = {
  title: string;
  caption: string;
  bounds: Range;
  chosen?: Range;
  onChange: (range: Range) => void;
  /** What follows the numbers: of the lower bound, of the upper one, and of the chosen range. */
  units: readonly [low: string, high: string, chosen: string];
};

/** A page of the filter with one slider. */
export function RangePage({ title, caption, bounds, chosen = bounds, onChange, units }: Props) {
  const styles = useStyles();
  // With equal bounds, such as [5, 5], the slider gets undefined in their place, though both
  // labels still show. With nothing chosen the bounds count as the choice, so [1, 30] is written
  // as both amounts joined by a dash, followed by the third unit.
  const [min, max] = bounds;
  return (
    <FilterPage>
      <Title type="normal" text={title} />
      <Text style={styles.caption}>{caption}</Text>
      <View style={styles.bounds}>
        <Text>{wholeAmount(min) + units[0]}</Text>
        <Text>{wholeAmount(max) + units[1]}</Text>
      </View>
      <RangeChoice
        label={title}
        bounds={min < max ? bounds : undefined}
        value={chosen}
        onChange={onChange}
        text={chosen.map(wholeAmount).join(' - ') + units[2]}
        isDefault={false}
      />
    </FilterPage>
  );
}

const useStyles = themedStyles(({ typography }) => ({
  caption: { marginTop: 4, color: typography.textBody },
  bounds: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 20 },
}));
