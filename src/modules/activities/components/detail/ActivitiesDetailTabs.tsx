import { type ReactNode, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { NewTabView, TabPage } from '@/common/components/Base/tabs/NewTabView';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { MAIN_PADDINGBOTTOM, MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { localeDetail } from '../../locale/discovery';
import type { ActivityDetail } from '../../models/ActivityDetail';
import { ActivitiesReviews } from './tabs/ActivitiesReviews';
import { Conditions } from './tabs/Conditions';
import { Description } from './tabs/Description';
import { Location } from './tabs/Location';
import { Suggestions } from './tabs/Suggestions';

export interface DetailPage {
  /** A label key. */
  readonly title: string;
  readonly content: ReactNode;
}

/** The first page, and the others as far as they are switched on. */
export function detailPages(first: DetailPage, detail: ActivityDetail): readonly DetailPage[] {
  const { tab } = localeDetail;
  const others = [
    { menu: 'activities.description', title: tab.description, content: <Description detail={detail} /> },
    { menu: 'activities.conditions', title: tab.conditions, content: <Conditions detail={detail} /> },
    { menu: 'activities.location', title: tab.location, content: <Location detail={detail} /> },
    { menu: 'activities.reviews', title: tab.reviews, content: <ActivitiesReviews /> },
    { menu: 'activities.suggestions', title: tab.suggestions, content: <Suggestions /> },
  ];
  return [first, ...others.filter(({ menu }) => AppMenuConfigManager.get(menu).visible)];
}

const TAB_BAR_HEIGHT = 62;

type Props = {
  pages: readonly DetailPage[];
  currentIndex: number;
  onTab: (index: number) => void;
  minHeight: number;
};

/** Pages side by side need to be given a height: they take that of the one on show. */
export function ActivitiesDetailTabs({ pages, currentIndex, onTab, minHeight }: Props) {
  const [heights, setHeights] = useState<Readonly<Record<number, number>>>({});
  const { t } = useTranslation();
  const measure = (index: number, { nativeEvent: { layout } }: LayoutChangeEvent) => {
    // A browser reports no size for what another screen covers.
    if (layout.height) setHeights((held) => ({ ...held, [index]: Math.ceil(layout.height) }));
  };
  return (
    <NewTabView
      lazy
      currentIndexTab={currentIndex}
      setIndex={onTab}
      tabbarWidth={110}
      style={{ height: Math.max(minHeight, TAB_BAR_HEIGHT + (heights[currentIndex] ?? 0)) }}
    >
      {pages.map(({ title, content }, index) => (
        <TabPage key={title} tabtitle={t(title)}>
          <View onLayout={(event) => measure(index, event)} style={styles.page}>
            {content}
          </View>
        </TabPage>
      ))}
    </NewTabView>
  );
}

// Laid over its place, a page is as tall as its content, whatever height the tabs have at the moment.
const styles = StyleSheet.create({
  page: {
    position: 'absolute',
    left: 0,
    right: 0,
    paddingHorizontal: MAIN_PADDINGHORIZONTAL,
    paddingBottom: MAIN_PADDINGBOTTOM,
  },
});
