import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { type CarouselHandle, CarouselView } from '@/common/components/Base/CarouselView';
import { MAIN_PADDINGHORIZONTAL, MAIN_PADDINGHORIZONTAL_LR } from '@/core/constants';
import type { Reservation } from '../models/booking/Reservation';
import type { SearchResult } from '../models/results/SearchResult';
import { JourneyDirectionEnum } from '../models/trip/JourneyDirectionEnum';
import { FlightDetailCard } from './FlightDetailCard';

type Props = {
  reservation?: Reservation;
  /** `index` is the leg's journey in the reservation. */
  onPress?: (offer: SearchResult, leg: JourneyDirectionEnum, index: number) => void;
  /** The booking has expired: the cards are grey and take no touches. */
  isExpiration?: boolean;
  style?: StyleProp<ViewStyle>;
  setRef?: (carousel: CarouselHandle) => void;
  onSnapItem?: (index: number) => void;
};

/** The flights of a reservation, a card for each leg. Lies in a padded body and runs over its edges. */
export function FlightDetailList({ reservation, onPress, isExpiration, style, setRef, onSnapItem }: Props) {
  const { width } = useWindowDimensions();
  if (!reservation) return null;
  const { legOneJourneySearchResult: there, legTwoJourneySearchResult: back } = reservation;
  const cardWidth = width - MAIN_PADDINGHORIZONTAL_LR;
  return (
    <View style={[styles.list, style]}>
      <CarouselView
        data={[there, back].filter((offer) => offer !== null && offer !== undefined)}
        sliderWidth={width}
        itemWidth={cardWidth}
        inactiveSlideScale={0.96}
        usePagination
        setRef={setRef}
        onSnapItem={onSnapItem}
        contentContainerCustomStyle={styles.room}
        renderItem={({ item, index }) => (
          <FlightDetailCard
            item={item}
            leg={index === 0 ? JourneyDirectionEnum.DEPARTURE : JourneyDirectionEnum.RETURN}
            width={cardWidth}
            isExpiration={isExpiration}
            onPress={onPress && !isExpiration ? (offer, leg) => onPress(offer, leg, index) : undefined}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { marginHorizontal: -MAIN_PADDINGHORIZONTAL },
  room: { paddingVertical: 8 }, // room for the cards' shadow
});
