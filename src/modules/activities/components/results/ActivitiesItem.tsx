/*
 * Shows the found activities in a long list that is fed by the list store. Reaching the end asks
 * the store for the next page, and pulling down asks it for a refresh. What is not a row goes into
 * the footer: placeholders while loading, a failure with a retry, or the message that nothing was
 * found.
 */
import { observer } from 'mobx-react-lite';
import { type ComponentProps, type Ref, useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { PullToRefresh } from '@/common/components/Base/layout/PullToRefresh';
import { LoadFailed } from '@/common/components/UI/LoadFailed';
import { SkeletonHotelCardList } from '@/common/components/UI/placeholders/SkeletonHotelCard';
import { useStores } from '@/common/functions/hook/useStores';
import { MAIN_PADDINGBOTTOM } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { LongList } from '@/platform/views/LongList';
import type { LongListHandle } from '@/platform/views/LongList.types';
import type { ModelActivitiesList } from '../../models/ModelActivitiesList';
import { NotFoundActivities } from '../NotFoundActivities';
import { ActivitiesCard } from './ActivitiesCard';

/**
 * Room kept free at the top for what lies over the list. It goes into both the top padding, 108 +
 * 18 = 126, and the offset of the refresh indicator, so the two move together.
 */
const BARS_HEIGHT = 108;
/**
 * Kept outside the component, so that the list gets the same function on every render.
 */
const keyOf = ({ activityId }: ModelActivitiesList) => activityId;

type Props = {
  ref?: Ref<LongListHandle>;
  handleScroll: ComponentProps<typeof LongList>['onScroll'];
  onPress: (activityId: string) => void;
};

/** The found activities, page by page. */
export const ActivitiesItem = observer(function ActivitiesItem({ ref, handleScroll, onPress }: Props) {
  const { ActivitiesRootStore, AuthStore } = useStores();
  const { listStore } = ActivitiesRootStore;
  // Read here, during the observer's own render, so that signing in or out redraws the list. A
  // read inside renderRow would depend on where LongList calls it.
  const { isAuthenticated } = AuthStore;
  const { t } = useTranslation();
  // Also chooses the title of a failure: without rows the list as a whole did not load, with rows
  // it was a further page.
  const isEmpty = listStore.ativities.length === 0;
  // Stays the same function until the sign-in state or the handler changes, so other renders, such
  // as those for a new page, give the cards no new props.
  const renderRow = useCallback(
    (row: ModelActivitiesList) => (
      <ActivitiesCard activitie={row} isAuthenticated={isAuthenticated} onPress={onPress} />
    ),
    [isAuthenticated, onPress],
  );
  // The message that nothing was found needs an empty list, the status 'succeeded' and no failure,
  // all at once. So it does not show during the first load, nor beside the retry of a failed
  // search.
  return (
    <LongList
      ref={ref}
      rows={listStore.ativities}
      keyOf={keyOf}
      renderRow={renderRow}
      rowHeight={370}
      onScroll={handleScroll}
      onEndReached={() => void listStore.nextPageActivity()}
      contentContainerStyle={styles.content}
      refreshControl={
        <PullToRefresh
          refreshing={listStore.isRefresh}
          onRefresh={() => void listStore.handlerRefresh()}
          progressViewOffset={BARS_HEIGHT}
        />
      }
      footer={
        <>
          {listStore.isShowSkeleton && <SkeletonHotelCardList />}
          {listStore.hasFailed && (
            <LoadFailed
              title={t(isEmpty ? 'activities.list.failed.title' : 'activities.list.failed.more')}
              onRetry={() => void listStore.retry()}
            />
          )}
          {isEmpty && listStore.status === 'succeeded' && !listStore.hasFailed && (
            <NotFoundActivities style={styles.none} />
          )}
        </>
      }
    />
  );
});

/**
 * A percentage margin is measured against the parent's width, at the top as well, so 30% does not
 * depend on the height of the screen.
 */
const styles = StyleSheet.create({
  content: { paddingTop: BARS_HEIGHT + 18, paddingBottom: MAIN_PADDINGBOTTOM },
  none: { marginTop: '30%' },
});
