/*
 * Opens the results for the route's keyword and date, and leads from a result to its detail page.
 * One scroll object, made for the header's height, is shared by the header and the list, so that
 * both work from the same position.
 */
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useRef } from 'react';
import { View } from 'react-native';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { AnimatedScroll } from '@/common/functions/hook/AnimatedScroll';
import { useInsets } from '@/common/functions/hook/useInsets';
import { useStores } from '@/common/functions/hook/useStores';
import type { LongListHandle } from '@/platform/views/LongList.types';
import { ActivitiesItem } from '../../components/results/ActivitiesItem';
import { ActivitiesListHeader, HEADER_HEIGHT } from '../../components/results/ActivitiesListHeader';
import { Activities, type ActivitiesScreenProps } from '../../routes';

/** The activities that match the traveller's interest, or the keyword of a link. */
export const ActivitiesList = observer(function ActivitiesList({
  navigation,
  route,
}: ActivitiesScreenProps<'ActivitiesList'>) {
  const { listStore } = useStores().ActivitiesRootStore;
  const { keyword, date } = route.params ?? {};
  const styles = useStyles();
  const scroll = AnimatedScroll(HEADER_HEIGHT);
  const list = useRef<LongListHandle>(null);

  // A link that reaches the open screen with another keyword or date starts the search again.
  // Without parameters both are undefined, and the store is still opened.
  useEffect(() => void listStore.open({ keyword, date }), [listStore, keyword, date]);

  const isEmpty = listStore.ativities.length === 0;
  useEffect(() => {
    // Going back to the top while the list is empty lets the next results start at the first row,
    // not at the offset the old ones were left at.
    if (!isEmpty) return;
    list.current?.scrollToTop();
    scroll.scrollClamp.value = 0;
  }, [isEmpty, scroll.scrollClamp]);

  // Keeps the same function between redraws, so the list does not get a new `onPress` each time.
  const open = useCallback((id: string) => navigation.navigate(Activities.Detail, { id }), [navigation]);
  return (
    <View style={[styles.screen, { paddingTop: useInsets().top }]}>
      <ActivitiesListHeader navigation={navigation} scroll={scroll} />
      <ActivitiesItem ref={list} handleScroll={scroll.handleScroll} onPress={open} />
    </View>
  );
});

const useStyles = themedStyles(({ background }) => ({ screen: { flex: 1, backgroundColor: background.white } }));
