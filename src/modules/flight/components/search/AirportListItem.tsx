/*
 * Flattens the places of a search result into pressable rows. A city gives its own row and then
 * one indented row for each of its airports; a place of another type gives a single row. A press
 * hands the place of that very row to onPress, so the caller gets either a city or an airport and
 * must tell them apart by type.
 */
import { memo } from 'react';
import { ImageManager } from '@/common/assets/ImageManager';
import { PlaceRow } from '@/common/components/UI/PlaceRow';
import { useTranslation } from '@/core/locale/useTranslation';
import { AirportTypeEnum } from '../../models/search/AirportTypeEnum';
import { cityAndCountry, type SearchPlace } from '../../models/search/SearchPlace';

type Props = { data: readonly SearchPlace[]; onPress: (place: SearchPlace) => void };
type Row = { place: SearchPlace; isIndented?: boolean };

/** The places found: single airports, and cities with their airports under them. */
export const AirportListItem = memo(function AirportListItem({ data, onPress }: Props) {
  const { t } = useTranslation();
  const { Airplane_16px, Location_Fill_16px } = ImageManager.v2.icon16;
  // The order of data is kept. A city with two airports followed by a lone airport gives four
  // rows: the city, its two indented airports, the lone one.
  const rows = data.flatMap((place): readonly Row[] =>
    place.type === AirportTypeEnum.city
      ? [{ place }, ...place.airports.map((airport) => ({ place: airport, isIndented: true }))]
      : [{ place }],
  );
  return rows.map(({ place, isIndented }) => {
    const isCity = place.type === AirportTypeEnum.city;
    const title = cityAndCountry(place);
    return (
      <PlaceRow
        // An airport may be listed twice: under its city, and by itself.
        key={[place.type, place.code, isIndented].join()}
        isIndented={isIndented}
        icon={isCity ? Location_Fill_16px : Airplane_16px}
        title={title}
        subTitle={isCity ? t('search.airport.all.airports.in', { name: title }) : `${place.code} - ${place.name}`}
        onPress={() => onPress(place)}
      />
    );
  });
});
