/*
 * Draws the offers of a leg as a long list of cards. `useResultList` supplies the offers under a
 * filter and tells whether they are ready; `useSteadyOffers` turns them into the rows to draw,
 * together with the list's ref and the handlers for touches and for reaching the start. While
 * there are no rows, the footer shows the skeleton or the caller's `empty`. Handlers and styles
 * are memoized, because the inner list skips a render only if its props are the same objects.
 */
import { type ComponentProps, memo, type ReactElement, useCallback, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useInsets } from '@/common/functions/hook/useInsets';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { LongList } from '@/platform/views/LongList';
import type { SearchResult } from '../../models/results/SearchResult';
import type { JourneyDirectionEnum } from '../../models/trip/JourneyDirectionEnum';
import { FlightResultCard } from './FlightResultCard';
import { SkeletonFightCard } from './SkeletonFightCard';
import { useResultList } from './useResultList';
import { useSteadyOffers } from './useSteadyOffers';

type Card = ComponentProps<typeof FlightResultCard>;

type Props = Pick<Card, 'isAuthen' | 'onPress' | 'onPressDetail' | 'onPressPromo'> & {
  leg: JourneyDirectionEnum;
  /** Names the filter that this list is under. */
  filterKey: string;
  /** The key of the chosen offer. */
  selectedKey?: string;
  /** Room for what lies over the start of the list. */
  paddingTop: number;
  onScroll: ComponentProps<typeof LongList>['onScroll'];
  header?: ReactElement | null;
  /** Shown when there are no offers. */
  empty: ReactElement;
};

/**
 * Fixes the row type before `memo`, which would otherwise lose the type parameter. It is made
 * once, outside the component; made during a render it would be a new component type each time and
 * the list would start over.
 */
const Offers = memo(LongList<SearchResult>);
/**
 * The same key tells rows apart and marks the chosen card, so it has to be unique within a list.
 */
const keyOf = ({ bookingKey }: SearchResult) => bookingKey;
const CARD_HEIGHT = 196;
/**
 * One element for the whole module, so passing it again does not count as a changed prop.
 */
const WAITING = <SkeletonFightCard />;

/** The offers of a leg. It may hold thousands, and grow while it is read. */
export const ResultList = memo(function ResultList(props: Props) {
  const { leg, filterKey, selectedKey, paddingTop, onScroll, header, empty, ...card } = props;
  const { isAuthen, onPress, onPressDetail, onPressPromo } = card;
  const { offers, isReady } = useResultList(leg, filterKey);
  const { drawn, list, onStartReached, touches } = useSteadyOffers(offers);
  // A new choice gives a new function, and this is how the memoized list learns that it has to
  // draw its rows again.
  const renderRow = useCallback(
    (offer: SearchResult) => (
      <FlightResultCard
        data={offer}
        isSelected={offer.bookingKey === selectedKey}
        isAuthen={isAuthen}
        onPress={onPress}
        onPressDetail={onPressDetail}
        onPressPromo={onPressPromo}
      />
    ),
    [selectedKey, isAuthen, onPress, onPressDetail, onPressPromo],
  );
  const { bottom } = useInsets();
  const content = useMemo(() => [styles.content, { paddingTop, paddingBottom: bottom + 16 }], [paddingTop, bottom]);
  // Looks at `offers`, while the footer below depends on `drawn`. If 12 offers have arrived but
  // none is drawn yet, the skeleton stays and `empty` does not flash up.
  const instead = isReady && offers.length === 0 ? empty : WAITING;
  return (
    <View {...touches} style={styles.list}>
      <Offers
        ref={list}
        rows={drawn}
        keyOf={keyOf}
        renderRow={renderRow}
        rowHeight={CARD_HEIGHT}
        header={header}
        footer={drawn.length === 0 ? instead : null}
        onStartReached={onStartReached}
        onScroll={onScroll}
        contentContainerStyle={content}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingHorizontal: MAIN_PADDINGHORIZONTAL },
});
