/*
 * Builds the tab pages, measures each one and sets the tab view's height from the page in view.
 * Each page's onLayout stores its height under its label key, and the next render looks up the
 * current page's height there. The caller owns the current index and hears of changes through
 * onTab, while the shown month is held here and handed to the price page.
 */
import { observer } from 'mobx-react-lite';
import type { ComponentProps } from 'react';
import { useState } from 'react';
import { View } from 'react-native';
import { NewTabView, TabPage } from '@/common/components/Base/tabs/NewTabView';
import { CM } from '@/common/components/Base/theme/CM';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import type { TourPackage } from '../../models/detail/TourPackage';
import { PriceInfo, useShownMonth } from './PriceInfo';
import { TourConditions } from './TourConditions';
import { PICTURES_HEIGHT } from './TourPictures';
import { TourProgram } from './TourProgram';

type Props = Pick<ComponentProps<typeof TourProgram>, 'onOpenPlan'> & {
  tour: TourPackage;
  isReadOnly: boolean;
  /**
   * Counts the pages present: 0 is the price page, or the programme when isReadOnly leaves the
   * price page out.
   */
  currentIndex: number;
  onTab: (index: number) => void;
  onPeriod: (periodID: string) => void;
};

/** The row of tabs, and room under a page. */
const AROUND_PAGE = 62 + 16;

/** The pages of a tour's detail. They do not scroll: the one in view gives its height to the screen, which does. */
export const TourDetailTabs = observer(function TourDetailTabs(props: Props) {
  const { tour, isReadOnly, currentIndex, onTab, onPeriod, onOpenPlan } = props;
  const { TourDetail } = useStores().TourRootStore;
  const { t } = useTranslation();
  const [month, setMonth] = useShownMonth(tour);
  // Keyed by label key and not by index, so a height stays with its page when the price page comes
  // or goes.
  const [heights, setHeights] = useState<Readonly<Record<string, number>>>({});
  // The order of the entries is the order of the tabs. Spreading false adds nothing, which is how
  // the price page drops out.
  const pages = Object.entries({
    ...(!isReadOnly && {
      'tour.detail.price.information': <PriceInfo tour={tour} month={month} onMonth={setMonth} onPeriod={onPeriod} />,
    }),
    'tour.detail.programs': <TourProgram tour={tour} onOpenPlan={onOpenPlan} />,
    'tour.detail.conditions': <TourConditions remarks={tour.remarks} />,
    // The operator has no reviews yet.
    'tour.detail.reviews': null,
  });
  // A short page still gets this height: a screen of 800 gives (800 + 290) / 1.8, rounded to 606.
  // A page of 500 needs 578 and gets 606; one of 1000 gets 1078.
  const least = Math.round((CM.screenHeight() + PICTURES_HEIGHT) / 1.8);
  // A page not yet measured counts as 0 and so gets the least height. The empty reviews page stays
  // there, because a height of 0 is never stored.
  const shown = heights[pages[currentIndex]?.[0] ?? ''] ?? 0;
  return (
    <NewTabView
      currentIndexTab={currentIndex}
      setIndex={onTab}
      swipeEnabled={TourDetail.swipeEnabled}
      tabbarWidth={CM.getScreenWidthWithMainPadding() / pages.length}
      style={{ height: Math.max(least, shown + AROUND_PAGE) }}
    >
      {pages.map(([title, page]) => (
        <TabPage key={title} tabtitle={t(title)}>
          {/* A browser gives no height to what another screen covers. */}
          <View
            onLayout={({ nativeEvent: { layout } }) =>
              layout.height && setHeights((known) => ({ ...known, [title]: layout.height }))
            }
          >
            {page}
          </View>
        </TabPage>
      ))}
    </NewTabView>
  );
});
