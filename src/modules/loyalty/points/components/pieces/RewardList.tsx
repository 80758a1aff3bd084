/*
 * Wraps a FlatList for reward cards with pull-to-refresh, spacing and a view for the empty case.
 * The caller owns the items, the loading flag and the way to reload, and supplies the card itself.
 * When there are no items, the failure text decides between an error with a retry and the plain
 * empty notice. Pulling down and retrying run the same callback.
 */
import type { ReactNode } from 'react';
import { FlatList, View } from 'react-native';
import { PullToRefresh } from '@/common/components/Base/layout/PullToRefresh';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { LoadFailed } from '@/common/components/UI/LoadFailed';
import { TABBAR_HEIGHT } from '@/core/constants';
import { NoResult } from './NoResult';

type Props<Item> = {
  /**
   * An id may occur more than once, since the key joins it with the position: id 7 at places 0 and
   * 3 gives "7:0" and "7:3". The price is that items which move get a new key and are mounted
   * afresh.
   */
  items: readonly Item[];
  /**
   * Returns the bare card. The list adds the margins around it.
   */
  renderItem: (item: Item) => ReactNode;
  refreshing: boolean;
  /**
   * Also serves as the retry of the failure view, so it must be able to start a load from nothing.
   */
  onRefresh: () => void;
  /** The label key of the empty list's title. */
  emptyTitle?: string;
  /** What to say of a list that did not load. */
  failure?: string;
};

/** Cards on light grey, clear of the tab bar. */
export function RewardList<Item extends { id: string | number }>(props: Props<Item>) {
  const { items, renderItem, refreshing, onRefresh, emptyTitle, failure } = props;
  // The failure is shown through the empty view alone: if items are still there, they stay on
  // screen without it.
  const styles = useStyles();
  return (
    <FlatList
      data={items}
      keyExtractor={({ id }, index) => `${id}:${index}`}
      renderItem={({ item }) => <View style={styles.item}>{renderItem(item)}</View>}
      ListEmptyComponent={
        failure ? <LoadFailed title={failure} onRetry={onRefresh} /> : <NoResult title={emptyTitle} />
      }
      refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={onRefresh} />}
      showsVerticalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
}

/**
 * The bottom padding lets the last card scroll clear of the tab bar. Each item adds 8 above and
 * below, so cards stand 16 apart and the first one starts 16 from the top.
 */
const useStyles = themedStyles(({ background }) => ({
  list: { flex: 1, backgroundColor: background.whiteOverlay },
  content: { paddingTop: 8, paddingBottom: TABBAR_HEIGHT },
  item: { paddingHorizontal: 16, paddingVertical: 8 },
}));
