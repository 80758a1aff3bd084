/*
 * Lays out a whole activity: headers floating on top, and below them one scroll view with the
 * pictures, the main facts and the tabs. The scroll position drives the headers through the shared
 * `scroll` object. The list of pages is built once per render and goes to both rows of tabs, and
 * both read and change the index in `tabStore`, so they stay in step. Whatever the parent passes
 * as children comes after the scroll view.
 */
import { observer } from 'mobx-react-lite';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { AnimatedScroll } from '@/common/functions/hook/AnimatedScroll';
import { useInsets } from '@/common/functions/hook/useInsets';
import { NAVBAR_HEIGHT } from '@/core/constants';
import type { ActivityDetail } from '../../models/ActivityDetail';
import { ActivitiesDetailTabs, type DetailPage, detailPages } from './ActivitiesDetailTabs';
import { DetailGallery } from './DetailGallery';
import { DetailHeaders } from './DetailHeaders';
import { MainInfo } from './MainInfo';

type Props = {
  detail: ActivityDetail;
  /**
   * Handed to `detailPages` along with the activity, which builds the pages from the two.
   */
  firstPage: DetailPage;
  /** Holds the tab that is shown. */
  tabStore: { readonly currentTabIndex: number; onChangeTab(index: number): void };
  onBackward: () => void;
  /** Stands under the scrolling content. */
  children?: ReactNode;
};

/** The header fills just before the activity's name comes under it. */
const HEADER_CHANGE = [50, 150] as const;

/** An activity with its headers, pictures and tabs. */
export const DetailFrame = observer(function DetailFrame({ detail, firstPage, tabStore, onBackward, children }: Props) {
  const styles = useStyles();
  const scroll = AnimatedScroll(NAVBAR_HEIGHT, HEADER_CHANGE);
  // Measured height of the scroll view, 0 until the first layout. A layout that reports height 0
  // is skipped, so the last real measure is kept.
  const [room, setRoom] = useState(0);
  const { top } = useInsets();
  const pages = detailPages(firstPage, detail);
  // Wrapped in an arrow so that `onChangeTab` is called on its store and keeps its `this`.
  const onTab = (index: number) => tabStore.onChangeTab(index);
  // The minimum height of a page is what remains of the view below the safe area and the navbar.
  // With a view of 800 and an inset of 44 it is 756 less `NAVBAR_HEIGHT`.
  return (
    <View style={styles.screen}>
      <DetailHeaders
        detail={detail}
        scroll={scroll}
        onBackward={onBackward}
        tabs={pages.map(({ title }) => title)}
        tabIndex={tabStore.currentTabIndex}
        onPressTab={onTab}
      />
      <Animated.ScrollView
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={scroll.handleScroll}
        onLayout={({ nativeEvent: { layout } }) => layout.height && setRoom(layout.height)}
      >
        <DetailGallery images={detail.images} />
        <MainInfo detail={detail} />
        <ActivitiesDetailTabs
          pages={pages}
          currentIndex={tabStore.currentTabIndex}
          onTab={onTab}
          // A short page still scrolls up to the header, whose tabs then lie over its own.
          minHeight={room - top - NAVBAR_HEIGHT}
        />
      </Animated.ScrollView>
      {children}
    </View>
  );
});

const useStyles = themedStyles(({ background }) => ({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: background.white },
}));
