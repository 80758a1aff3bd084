import { FlashList, type ListRenderItem } from '@shopify/flash-list';
import { type ComponentProps, memo, type ReactElement, useCallback } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import type { JourneyDirectionEnum } from '../../models/JourneyDirectionEnum';
import type { SearchResult } from '../../models/SearchResult';
import { useResultList } from '../useResultList';
import { FlightResultCard } from './FlightResultCard';
import { SkeletonFightCard } from './SkeletonFightCard';
import { useSteadyOffers } from './useSteadyOffers';

type Card = ComponentProps<typeof FlightResultCard>;

type Props = Pick<Card, 'isAuthen' | 'onPress' | 'onPressDetail' | 'onPressPromo'> & {
  leg: JourneyDirectionEnum;
  /** Of the chosen offer. */
  selectedKey?: string;
  /** Room for what lies over the start of the list. */
  paddingTop: number;
  onScroll: ComponentProps<typeof FlashList>['onScroll'];
  header?: ReactElement | null;
  /** In place of offers when there are none. */
  empty: ReactElement;
};

// On phones the header follows the list beside the app's own code, which only an animated list can tell it.
const List = (Platform.OS === 'web' ? FlashList : Animated.createAnimatedComponent(FlashList)) as typeof FlashList;

const keyOf = ({ bookingKey }: SearchResult) => bookingKey;
/** As many cards as a screen shows are drawn in one go. */
const FIRST_DRAWN = { initialDrawBatchSize: 6 };
/** `useSteadyOffers` sees to it that nothing moves. */
const STILL = { disabled: true };

/** The offers of a leg. It may hold thousands, and grow while it is read. */
export const ResultList = memo(function ResultList(props: Props) {
  const { leg, selectedKey, paddingTop, onScroll, header, empty, ...card } = props;
  const { isAuthen, onPress, onPressDetail, onPressPromo } = card;
  const { offers, isReady } = useResultList(leg);
  const { drawn, isFilling, list, onStartReached, touches } = useSteadyOffers(offers);
  const renderItem: ListRenderItem<SearchResult> = useCallback(
    ({ item }) => (
      <FlightResultCard
        key={item.bookingKey} // never another offer's card: a finger may lie on it
        data={item}
        isSelected={item.bookingKey === selectedKey}
        {...{ isAuthen, onPress, onPressDetail, onPressPromo }}
      />
    ),
    [selectedKey, isAuthen, onPress, onPressDetail, onPressPromo],
  );
  return (
    <View {...touches} style={styles.list}>
      <List
        ref={list}
        data={drawn}
        keyExtractor={keyOf}
        renderItem={renderItem}
        ListHeaderComponent={header}
        ListFooterComponent={isReady && !isFilling ? null : SkeletonFightCard}
        ListEmptyComponent={isReady && offers.length === 0 ? empty : null}
        onStartReached={onStartReached}
        onStartReachedThreshold={0.02}
        maintainVisibleContentPosition={STILL}
        onScroll={onScroll}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        drawDistance={150}
        overrideProps={FIRST_DRAWN}
        contentContainerStyle={[styles.content, { paddingTop }]}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingHorizontal: MAIN_PADDINGHORIZONTAL, paddingBottom: 16 },
});
