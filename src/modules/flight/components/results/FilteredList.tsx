import { observer } from 'mobx-react-lite';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { ResultList } from './ResultList';
import { useFrontFilter } from './useFrontFilter';

type Props = Omit<ComponentProps<typeof ResultList>, 'filterKey'>;

/** The list of a leg: a new one, from its start, for every other filter. */
export const FilteredList = observer(function FilteredList(props: Props) {
  const { FlightFilterStore: filter } = useStores().FlightRootStore;
  const styles = useStyles();
  const front = useFrontFilter(props.leg);
  const behind = filter.appliedKey(props.leg); // keeps its place, for who gives the new choices up
  return [...new Set([behind, front])].map((key) => (
    <View key={key} style={styles.sheet}>
      <ResultList {...props} filterKey={key} />
    </View>
  ));
});

const useStyles = themedStyles(({ background }) => ({
  // Opaque also so that a browser scrolls it by itself, however busy the page is.
  sheet: { ...StyleSheet.absoluteFill, backgroundColor: background.white },
}));
