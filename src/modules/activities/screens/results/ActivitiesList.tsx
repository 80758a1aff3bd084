import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useRef } from 'react';
import { Platform, View } from 'react-native';
import { PullToRefresh } from '@/common/components/Base/layout/PullToRefresh';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { SkeletonHotelCardList } from '@/common/components/UI/placeholders/SkeletonHotelCard';
import { AnimatedScroll } from '@/common/functions/hook/AnimatedScroll';
import { useInsets } from '@/common/functions/hook/useInsets';
import { useStores } from '@/common/functions/hook/useStores';
import { MAIN_PADDINGBOTTOM } from '@/core/constants';
import { LongList } from '@/platform/views/LongList';
import type { LongListHandle } from '@/platform/views/LongList.types';
import { NotFoundActivities } from '../../components/NotFoundActivities';
import { ActivitiesCard } from '../../components/results/ActivitiesCard';
import { ActivitiesListHeader, HEADER_HEIGHT } from '../../components/results/ActivitiesListHeader';
import type { ModelActivitiesList } from '../../models/ModelActivitiesList';
import { Activities, type ActivitiesScreenProps } from '../../routes';

/** A browser's refresh button gets a row of its own: over the first card it would hide the picture count. */
const [SPINNER_TOP, CONTENT_TOP] = Platform.OS === 'web' ? [108, 146] : [126, 126];
const keyOf = ({ activityId }: ModelActivitiesList) => activityId;

/** The activities that match the traveller's interest, or the keyword of a link. */
export const ActivitiesList = observer(function ActivitiesList({
  navigation,
  route,
}: ActivitiesScreenProps<'ActivitiesList'>) {
  const { ActivitiesRootStore, AuthStore } = useStores();
  const { listStore } = ActivitiesRootStore;
  const { isAuthenticated } = AuthStore;
  const { keyword, date } = route.params ?? {};
  const styles = useStyles();
  const scroll = AnimatedScroll(HEADER_HEIGHT);
  const list = useRef<LongListHandle>(null);

  useEffect(() => void listStore.open({ keyword, date }), [listStore, keyword, date]);

  const isEmpty = listStore.ativities.length === 0;
  useEffect(() => {
    if (!isEmpty) return;
    list.current?.scrollToTop();
    scroll.scrollClamp.value = 0;
  }, [isEmpty, scroll.scrollClamp]);

  const open = useCallback((id: string) => navigation.navigate(Activities.Detail, { id }), [navigation]);
  const renderRow = useCallback(
    (row: ModelActivitiesList) => <ActivitiesCard activitie={row} isAuthenticated={isAuthenticated} onPress={open} />,
    [isAuthenticated, open],
  );
  return (
    <View style={[styles.screen, { paddingTop: useInsets().top }]}>
      <ActivitiesListHeader navigation={navigation} scroll={scroll} />
      <LongList
        ref={list}
        rows={listStore.ativities}
        keyOf={keyOf}
        renderRow={renderRow}
        rowHeight={370}
        onScroll={scroll.handleScroll}
        onEndReached={() => void listStore.nextPageActivity()}
        contentContainerStyle={styles.content}
        refreshControl={
          <PullToRefresh
            refreshing={listStore.isRefresh}
            onRefresh={() => void listStore.handlerRefresh()}
            progressViewOffset={SPINNER_TOP}
          />
        }
        footer={
          <>
            {listStore.isShowSkeleton && <SkeletonHotelCardList />}
            {isEmpty && listStore.status === 'succeeded' && <NotFoundActivities style={styles.none} />}
          </>
        }
      />
    </View>
  );
});

const useStyles = themedStyles(({ background }) => ({
  screen: { flex: 1, backgroundColor: background.white },
  content: { paddingTop: CONTENT_TOP, paddingBottom: MAIN_PADDINGBOTTOM },
  none: { marginTop: '30%' },
}));
