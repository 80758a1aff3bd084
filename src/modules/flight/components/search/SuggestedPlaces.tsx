/*
 * Shows suggestions as a titled strip of tiles. While the first ones load, empty tiles stand in
 * for them; once there is data it is shown even if loading goes on, so a reload does not blank the
 * strip. A suggestion without a place is left out, as a press would have nothing to hand over.
 */
import { StyleSheet, View } from 'react-native';
import { Strip } from '@/common/components/Base/Strip';
import { Text } from '@/common/components/Base/Text';
import { SuggestSearch } from '@/common/components/UI/SuggestSearch';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import type { AirportSuggest } from '../../models/search/AirportSuggest';
import type { SearchPlace } from '../../models/search/SearchPlace';

type Props = {
  title: string;
  data: readonly AirportSuggest[];
  /** Empty frames hold the room until the places are there. */
  isLoading: boolean;
  onPress: (place: SearchPlace) => void;
};

/**
 * The numbers serve as React keys, and their count is the number of empty tiles.
 */
const FRAMES = [1, 2, 3, 4, 5];

/** A row of places that are worth a flight. */
export function SuggestedPlaces({ title, data, isLoading, onPress }: Props) {
  return (
    <View>
      <Text role="heading" aria-level={2} weight="semibold" style={styles.title}>
        {title}
      </Text>
      <Strip gap={0}>
        {isLoading && !data.length && FRAMES.map((frame) => <SuggestSearch key={frame} />)}
        {data.map(
          ({ id, data: place, ...tile }) =>
            place && (
              <SuggestSearch
                key={id}
                title={tile.title}
                subtitle={tile.subTitle}
                url={tile.image}
                onPress={() => onPress(place)}
              />
            ),
        )}
      </Strip>
    </View>
  );
}

const styles = StyleSheet.create({ title: { marginTop: 16, paddingHorizontal: MAIN_PADDINGHORIZONTAL } });
