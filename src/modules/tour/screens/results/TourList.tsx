/*
 * Shows the tours of a search as a long list under a bar that reacts to scrolling. The outer
 * component passes the link's parameters to the list store before the first paint and owns the bar
 * with its animation; the inner one draws the rows and their loading, failed and empty states from
 * that store. Because only the inner one reads the rows, a new page of tours does not redraw the
 * outer one. Scrolling is reported upwards to the animation, while paging, retry and refresh go
 * straight to the store.
 */
import { observer } from 'mobx-react-lite';
import type { ComponentProps } from 'react';
import { useCallback, useEffect, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { PullToRefresh } from '@/common/components/Base/layout/PullToRefresh';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { LoadFailed } from '@/common/components/UI/LoadFailed';
import { AnimatedScroll } from '@/common/functions/hook/AnimatedScroll';
import { useInsets } from '@/common/functions/hook/useInsets';
import { useStores } from '@/common/functions/hook/useStores';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { NAVBAR_HEIGHT } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { ownLayer } from '@/platform/screen/ownLayer';
import { LongList } from '@/platform/views/LongList';
import type { LongListHandle } from '@/platform/views/LongList.types';
import { NotFoundTour } from '../../components/NotFoundTour';
import { CompactHeader } from '../../components/results/CompactHeader';
import { InformationBar } from '../../components/results/InformationBar';
import { SkeletonList } from '../../components/results/SkeletonList';
import { TourCard } from '../../components/results/TourCard';
import type { TourListItem } from '../../models/results/TourListItem';
import { Tour, type TourScreenProps } from '../../routes';

const BAR_HEIGHT = 72 + NAVBAR_HEIGHT;
/**
 * Kept outside the component, so that the list gets the same function on every render.
 */
const keyOf = ({ tourID }: TourListItem) => tourID;

/** The tours of a search, under a bar that makes way when they are scrolled. */
export const TourList = observer(function TourList({ navigation, route: { params } }: TourScreenProps<'TourList'>) {
  const { TourRootStore, AuthStore } = useStores();
  const { TourListUIStore, TourFavUIStore } = TourRootStore;
  const styles = useStyles();
  const { top } = useInsets();
  // Guests get a taller bar while a banner is configured. If NAVBAR_HEIGHT were 56, the bar would
  // grow from 128 to 144 and the room kept free above the rows from 128 to 168, so a change to one
  // number calls for a look at the other.
  const isTall = !AuthStore.isAuthenticated && !!ConfigurationManager.get('promotion.sigin.banner.image.hotel');
  const height = BAR_HEIGHT + (isTall ? 16 : 0);
  const scroll = AnimatedScroll(height);
  const open = useCallback((tour_id: string) => navigation.navigate(Tour.Detail, { tour_id }), [navigation]);

  // Every link brings parameters of its own, also one that names the same place again.
  useLayoutEffect(() => TourListUIStore.open(params?.where, params?.when), [TourListUIStore, params]);
  useEffect(() => void TourFavUIStore.setupTourFav(), [TourFavUIStore]);

  // The bars lie over the list, which keeps clear of them through `inset`. `box-none` lets a touch
  // beside them reach the rows, and the compact header takes no touches at all. Their box is 8
  // higher than the bar and clips whatever moves out of it.
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <View pointerEvents="box-none" style={[styles.bars, { top, height: height + 8 }]}>
        <Animated.View pointerEvents="none" style={[styles.bar, scroll.StyleSeachDrop]}>
          <CompactHeader />
        </Animated.View>
        <Animated.View style={[styles.bar, scroll.StyleOpacity, scroll.StyleTranslateY]}>
          <InformationBar navigation={navigation} height={height} isRounded={isTall} />
        </Animated.View>
      </View>
      <TourItem
        barHeight={height}
        inset={BAR_HEIGHT + (isTall ? 40 : 0)}
        onScroll={scroll.handleScroll}
        onOpen={open}
      />
    </View>
  );
});

type TourItemProps = Pick<ComponentProps<typeof LongList>, 'onScroll'> & {
  /**
   * Places the refresh spinner below the bar, which would otherwise cover it.
   */
  barHeight: number;
  /** The room of the bar. */
  inset: number;
  /**
   * Should keep its identity between renders, since `renderRow` is rebuilt with it.
   */
  onOpen: (tourID: string) => void;
};

const TourItem = observer(function TourItem({ barHeight, inset, onScroll, onOpen }: TourItemProps) {
  const { TourRootStore, AuthStore } = useStores();
  const { TourListUIStore: list } = TourRootStore;
  const { bottom } = useInsets();
  const { t } = useTranslation();
  const isMember = AuthStore.isAuthenticated;
  const isEmpty = list.tourListInfo.length === 0;
  const view = useRef<LongListHandle>(null);
  // Depends on the emptiness and not on the rows, so a further page leaves the position alone.
  // When a new search empties the list, it goes back to the top, and the next results are not met
  // halfway down.
  useEffect(() => {
    if (isEmpty) view.current?.scrollToTop();
  }, [isEmpty]);
  // Stays the same function until the sign-in state or `onOpen` changes, so the list is not given
  // a new renderer with each page.
  const renderRow = useCallback(
    (tour: TourListItem) => <TourCard tour={tour} isMember={isMember} onOpen={onOpen} />,
    [isMember, onOpen],
  );
  // An empty list is reported as such only once `total` is known; before that, no rows may just
  // mean no answer yet. Reaching the end is passed on each time without a check here, so it is up
  // to the store to deal with repeated calls.
  return (
    <LongList
      ref={view}
      rows={list.tourListInfo}
      keyOf={keyOf}
      renderRow={renderRow}
      rowHeight={410}
      header={<View style={{ height: inset }} />}
      footer={
        <View style={{ paddingBottom: bottom + 16 }}>
          {list.isShowSkeleton && <SkeletonList />}
          {list.hasFailed && <LoadFailed title={t('tour.list.failed.title')} onRetry={() => void list.retry()} />}
          {isEmpty && list.total !== undefined && <NotFoundTour marginTop={100} />}
        </View>
      }
      onScroll={onScroll}
      onEndReached={() => void list.nextPageTours()}
      refreshControl={
        <PullToRefresh
          refreshing={list.isRefresh}
          onRefresh={() => list.handlerRefresh()}
          progressViewOffset={barHeight}
        />
      }
    />
  );
});

const useStyles = themedStyles(({ background }) => ({
  screen: { flex: 1, backgroundColor: background.white },
  bars: { position: 'absolute', left: 0, right: 0, zIndex: 2, overflow: 'hidden' },
  bar: { ...ownLayer, position: 'absolute', top: 0, left: 0, right: 0 },
}));
