/*
 * Lays out the sections of the hotel's page from top to bottom and hands each its part of one
 * content object, along with the loading flag. It decides nothing about them: `Highlight`,
 * `Cleanliness` and `FacilitiesAndServices`, for example, return null by themselves when their
 * part is not visible. Their sheets are not here but in `HotelContentModalHost`.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { MAIN_PADDINGBOTTOM } from '@/core/constants';
import type { ModelHotelContent } from '../../models/content/ModelHotelContent';
import { RemoveLiner } from '../sections/Liner';
import { CheckInOut } from './CheckInOut';
import { Cleanliness } from './Cleanliness';
import { FacilitiesAndServices } from './FacilitiesAndServices';
import { Highlight } from './Highlight';
import { HotelTitle } from './HotelTitle';
import { Landmarks } from './Landmarks';
import { Languages } from './Languages';
import { NearbyTransportation } from './NearbyTransportation';
import { Places } from './Places';
import { Policies } from './Policies';
import type { Loading } from './Section';
import { SHACertified } from './SHACertified';

/** All that the page tells of its hotel, in its order. */
export const HotelSections = memo(function HotelSections({
  content,
  isLoad,
}: Loading & { content: ModelHotelContent }) {
  // The parts are read before any section looks at `isLoad`, so `content` needs its nested
  // objects, such as `highlight` and `localInformation`, during loading as well. `Cleanliness`
  // takes its data from inside `highlight`, yet is a section of its own with its own `isVisible`.
  return (
    <View style={{ paddingBottom: MAIN_PADDINGBOTTOM }}>
      <HotelTitle isLoad={isLoad} hotel={content.hotelInfo} />
      <SHACertified isLoad={isLoad} certificates={content.certificates} />
      <Highlight isLoad={isLoad} highlight={content.highlight} />
      <Cleanliness isLoad={isLoad} cleanliness={content.highlight.cleanlinessInfo} />
      <Places isLoad={isLoad} hotel={content.hotelInfo} />
      <NearbyTransportation isLoad={isLoad} nearByLocation={content.localInformation.nearbyPlacesInfo} />
      <Landmarks isLoad={isLoad} landmarksInfo={content.localInformation.landmarksInfo} />
      <FacilitiesAndServices isLoad={isLoad} facilitiesAndServices={content.facilitiesAndServices} />
      <CheckInOut isLoad={isLoad} timeOfStay={content.timeOfStay} />
      <Policies isLoad={isLoad} policies={content.policies} others={content.notes} />
      <Languages isLoad={isLoad} languageSpoken={content.languageSpoken} />
      <RemoveLiner />
    </View>
  );
});
