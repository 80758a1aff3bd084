/*
 * Lists found places as rows and passes the pressed one to the caller. Rows are keyed by their
 * index, so they must not come to hold state of their own. The source mark depends on the first
 * place alone, so a list should come from one source. `isNotFound` is a separate flag: an empty
 * list by itself shows no message.
 */
import { StyleSheet } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { NotFound } from '@/common/components/UI/NotFound';
import { PlaceRow } from '@/common/components/UI/PlaceRow';
import { dismissOnDrag } from '@/common/functions/dismissOnDrag';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import type { HotelPlace } from '../../models/search/HotelPlace';

type Props = { places: readonly HotelPlace[]; isNotFound: boolean; onPress: (place: HotelPlace) => void };

/**
 * Keys are a type, or a type and a feature joined by a hyphen. Lookups heed case, hence the two
 * spellings for airports.
 */
const IconMaping = new Map<string, keyof typeof ImageManager.v2.icon16>([
  ['Property', 'Hotel_16px'],
  ['Region', 'Location_Fill_16px'],
  ['Location-Airport', 'Airplane_16px'],
  ['location-Airport', 'Airplane_16px'],
]);
/**
 * Tries the joined key, then the type, then the pin: "Region" with "City" misses "Region-City" and
 * finds "Region".
 */
const iconOf = ({ type = '', featuresType }: HotelPlace) =>
  ImageManager.v2.icon16[IconMaping.get(`${type}-${featuresType}`) ?? IconMaping.get(type) ?? 'Pin_16px'];

/** The places that fit what was typed. */
export function PlaceResults({ places, isNotFound, onPress }: Props) {
  return (
    <ScrollViewWapper
      useInsetBottom
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={dismissOnDrag}
      style={styles.list}
    >
      {places.map((place, index) => (
        <PlaceRow
          key={String(index)}
          icon={iconOf(place)}
          title={place.name}
          subTitle={place.regionADMName}
          onPress={() => onPress(place)}
        />
      ))}
      {places[0]?.source === 'google' && <SVGBase xml={ImageManager.v2.commons.Google_p} style={styles.source} />}
      {isNotFound && <NotFound />}
    </ScrollViewWapper>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: MAIN_PADDINGHORIZONTAL },
  source: { alignSelf: 'flex-end', marginTop: 12 },
});
