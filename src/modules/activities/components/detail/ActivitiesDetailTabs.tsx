import { type ReactNode, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { NewTabView, TabPage } from '@/common/components/Base/tabs/NewTabView';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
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

/** Pages side by side need a height of their own: at least this, and that of the tallest one seen. */
const LEAST_HEIGHT = 5000;
const TAB_BAR_ROOM = 100;

type Props = { pages: readonly DetailPage[]; currentIndex: number; onTab: (index: number) => void };

export function ActivitiesDetailTabs({ pages, currentIndex, onTab }: Props) {
  const [tallest, setTallest] = useState(LEAST_HEIGHT);
  const { t } = useTranslation();
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setTallest((held) => Math.max(held, Math.ceil(layout.height)));
  return (
    <NewTabView
      lazy
      currentIndexTab={currentIndex}
      setIndex={onTab}
      tabbarWidth={110}
      style={{ height: tallest + TAB_BAR_ROOM }}
    >
      {pages.map(({ title, content }) => (
        <TabPage key={title} tabtitle={t(title)}>
          <View onLayout={measure} style={styles.page}>
            {content}
          </View>
        </TabPage>
      ))}
    </NewTabView>
  );
}

const styles = StyleSheet.create({ page: { padding: MAIN_PADDINGHORIZONTAL, paddingTop: 0 } });
