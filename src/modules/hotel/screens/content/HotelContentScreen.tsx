/*
 * Shows a hotel's photos, sections and nearby hotels under two headers that change places while
 * scrolling. `HotelContentScreen` turns the route's parameters into a key, so that `HotelPage` is
 * mounted anew for another hotel or stay. On mounting, the page has `HotelContentMapStore`
 * initialize the hotel's state, and on closing has it cleaned. In between it renders from the
 * bundle of `useHotelScreen`: a failed status gives a retry or a not-found page, everything else
 * the full page.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useEffectEvent } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { Inert } from '@/common/components/Base/layout/Inert';
import { SafeAreaWrapperContent } from '@/common/components/Base/layout/StyledBoxes';
import { shadows } from '@/common/components/Base/theme/shadows';
import { LoadFailed } from '@/common/components/UI/LoadFailed';
import { NotFound } from '@/common/components/UI/NotFound';
import { useStores } from '@/common/functions/hook/useStores';
import { MAIN_PADDINGBOTTOM } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { HotelContentModalHost } from '../../components/content/HotelContentModalHost';
import { HotelContentPromotion } from '../../components/content/HotelContentPromotion';
import { HotelImages } from '../../components/content/HotelImages';
import { HotelNearbyList } from '../../components/content/HotelNearbyList';
import { HotelSections } from '../../components/content/HotelSections';
import { NavigationBar } from '../../components/content/NavigationBar';
import { HotelInformationBar } from '../../components/HotelInformationBar';
import { PageCard } from '../../components/sections/PageCard';
import { useHotelParams, useHotelScreen } from '../../hook/useHotelScreen';
import { useReady } from '../../hook/useReady';
import { useShareHotelWith } from '../../hook/useShareHotelWith';
import { useStickyTop } from '../../hook/useStickyTop';

/** One hotel. With `isNoSelectRooms`, as a booking opens it, only to be read: no stay, no price, no other hotels. */
export function HotelContentScreen() {
  // The key is text, so criteria with equal content in a new object keep the page. A change of
  // `title` or `isNoSelectRooms` alone doesn't remount it either.
  const { hotelId, searchId, criteria } = useHotelParams();
  // A link to another hotel or stay gives the open page new parameters: it then starts afresh.
  return <HotelPage key={JSON.stringify([hotelId, searchId, criteria])} />;
}

/** The hotel has its stores for as long as this page is open. */
function useInitializeScreen() {
  const { hotelId, searchId, criteria: criteriaSearch, isNoSelectRooms } = useHotelParams();
  const { HotelContentMapStore: hotels } = useStores().HotelRootStore;
  // As an effect event it reads the current parameters without making them dependencies; new
  // criteria arrive with a new key anyway.
  const open = useEffectEvent(() => hotels.initializeScreen({ hotelId, searchId, criteriaSearch, isNoSelectRooms }));
  // The effect runs after the first render, so `HotelPage` has to cope with a state that isn't
  // initialized yet.
  useEffect(() => {
    open();
    return () => hotels.clean(hotelId);
  }, [hotels, hotelId]);
}

const HotelPage = observer(function HotelPage() {
  useInitializeScreen();
  const { hotelId, searchId, title, isNoSelectRooms } = useHotelParams();
  const bundle = useHotelScreen();
  const { HotelContentStore, HotelRoomListSearchUiStore, criteria } = bundle;
  const { status, hotelContent } = HotelContentStore;
  const { t } = useTranslation();
  const { isReady } = useReady();
  const { handleScroll, styleNavTop, styleNavTopImage, isScrolled } = useStickyTop();
  // Until the content has arrived, the title from the route gives the bar and the share function a
  // name.
  const hotel = status === 'succeeded' ? hotelContent.hotelInfo : { hotelName: title };
  const onShare = useShareHotelWith(criteria ?? { hotelId, searchId }, hotel, title);
  // With the content there but `isReady` false, a normal page still counts as loading, while one
  // opened with `isNoSelectRooms` is done. Pending content means loading for both.
  const isLoad = status === 'pending' || !(isReady || isNoSelectRooms);

  // One element for two places: alone above the error page, and as the header that appears after
  // scrolling. Without the search store it offers no stay to change.
  const topBar = (
    <HotelInformationBar
      titleLines={2}
      isOverTitle={status !== 'failed'}
      onShare={onShare}
      storeSearch={isNoSelectRooms ? undefined : HotelRoomListSearchUiStore}
      style={shadows.card}
    />
  );
  // This return has to stay below all hooks, which React needs in the same order at every render.
  // A retry is offered only if the request went unanswered.
  if (status === 'failed')
    return (
      <SafeAreaWrapperContent noneFocus={['top', 'bottom']}>
        {topBar}
        {HotelContentStore.isUnanswered ? (
          <LoadFailed title={t('hotel.failed.page')} onRetry={() => bundle.tryAgain()} />
        ) : (
          <NotFound />
        )}
      </SafeAreaWrapperContent>
    );
  // Both headers are always mounted, and `isScrolled` makes exactly one of them inert; the hidden
  // one would otherwise still take presses and focus. `box-none` lets touches beside the buttons
  // through to the photos.
  return (
    <SafeAreaWrapperContent noneFocus={['top', 'bottom']}>
      <Inert inert={isScrolled} pointerEvents="box-none" style={styles.overPage}>
        <NavigationBar styleNavTopImage={styleNavTopImage} onShare={onShare} />
      </Inert>
      <Inert inert={!isScrolled} style={styles.overPage}>
        <Animated.View style={styleNavTop}>{topBar}</Animated.View>
      </Inert>
      <Animated.ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={handleScroll}
      >
        <HotelImages images={hotelContent.hotelInfo.popularImages} isLoad={isLoad} />
        <PageCard style={isNoSelectRooms && styles.end}>
          <HotelSections content={hotelContent} isLoad={isLoad} />
          <HotelContentPromotion />
          {!isLoad && !isNoSelectRooms && <HotelNearbyList />}
        </PageCard>
      </Animated.ScrollView>
      <HotelContentModalHost isLoad={isLoad} />
    </SafeAreaWrapperContent>
  );
});

/**
 * The headers lie outside the layout flow, so the photos begin at the very top, beneath them.
 */
const styles = StyleSheet.create({
  overPage: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  end: { paddingBottom: MAIN_PADDINGBOTTOM },
});
