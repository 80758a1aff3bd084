/*
 * Draws one row for each place in the order given, and a press hands that place back to onPress.
 */
import { memo } from 'react';
import { ImageManager } from '@/common/assets/ImageManager';
import { PlaceRow } from '@/common/components/UI/PlaceRow';
import { cityAndCountry, type SearchPlace } from '../../models/search/SearchPlace';

type Props = { data: readonly SearchPlace[]; onPress: (place: SearchPlace) => void };

/** The places chosen lately. */
export const AirportRecentItem = memo(function AirportRecentItem({ data, onPress }: Props) {
  // The code alone is the React key, so data should hold each code once; here nothing tells a city
  // from an airport.
  return data.map((place) => (
    <PlaceRow
      key={place.code}
      icon={ImageManager.v2.icon20.Refresh_20px}
      title={`${place.code} - ${cityAndCountry(place)}`}
      onPress={() => onPress(place)}
    />
  ));
});
