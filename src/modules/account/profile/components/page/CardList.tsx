/*
 * Wraps a tab's cards in a padded scroll view and, if a refresh function is given, adds pull to
 * refresh. Its only state is whether a refresh is running.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PullToRefresh } from '@/common/components/Base/layout/PullToRefresh';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';

type Props = { refresh?: () => Promise<unknown>; children: ReactNode };

/** The scrolling body of a tab. */
export function CardList({ refresh, children }: Props) {
  const [refreshing, setRefreshing] = useState(false);
  const onRefresh = () => {
    setRefreshing(true);
    // The spinner stops whether the promise resolves or fails. Without refresh the whole chain is
    // skipped, including finally, and no refresh control is shown.
    void refresh?.().finally(() => setRefreshing(false));
  };
  return (
    <ScrollViewWapper
      useInsetBottom
      showsVerticalScrollIndicator={false}
      refreshControl={refresh && <PullToRefresh refreshing={refreshing} onRefresh={onRefresh} />}
    >
      <View style={styles.cards}>{children}</View>
    </ScrollViewWapper>
  );
}

const styles = StyleSheet.create({ cards: { paddingVertical: 16, paddingHorizontal: MAIN_PADDINGHORIZONTAL } });
