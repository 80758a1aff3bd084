/*
 * Converts between a place with a stay and the flat record that the search service takes.
 * `criteriaOf` fills gaps with defaults, so it works even without a place, and `placeOf` rebuilds
 * a place from such a record.
 */
import type { Id } from '@/core/network/Fields';
import { readStay, type Stay } from '../DataSearchHotel';
import { type HotelPlace, readPlace } from './HotelPlace';

/** A place and a stay, as the search service takes them. */
export interface HotelSearchCriteria extends Stay {
  readonly id: Id;
  readonly countryCode: string;
  readonly featuresType: string;
  /**
   * Filled from the same place id as `id`.
   */
  readonly placeId: Id;
  readonly regionId: Id;
  readonly placeName: string;
  readonly placeType: string;
  readonly locationPoint: { readonly lat: number | ''; readonly long: number | '' };
  readonly languageCode: string;
  readonly source: string;
}

export const criteriaOf = (place: HotelPlace | undefined, stay: Stay): HotelSearchCriteria => ({
  id: place?.id ?? '',
  countryCode: place?.countryCode ?? '',
  featuresType: place?.featuresType ?? '',
  placeId: place?.id ?? '',
  regionId: place?.regionADM1Id ?? '',
  placeName: place?.name ?? '',
  placeType: place?.type || 'Property',
  ...readStay(stay),
  locationPoint: { lat: place?.lat || '', long: place?.lon || '' },
  languageCode: place?.languageCode ?? '',
  source: place?.source ?? '',
});

/**
 * Fields with the same name pass through the spread; the renamed ones are set after it. Region
 * names and `regionADM2Id` are not part of the criteria and do not survive the round trip.
 */
export const placeOf = (criteria: Partial<HotelSearchCriteria>): HotelPlace =>
  readPlace({
    ...criteria,
    name: criteria.placeName,
    type: criteria.placeType,
    regionADM1Id: criteria.regionId,
    lat: criteria.locationPoint?.lat,
    lon: criteria.locationPoint?.long,
  });
