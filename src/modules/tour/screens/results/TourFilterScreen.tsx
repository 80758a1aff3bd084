/*
 * Offers sorting, price, duration and airlines in four tabs, with buttons to clear the choices or
 * to confirm them. The screen holds no choice itself: the tabs get no props, clearing goes to the
 * filter store and confirming starts a new search in the list store. The route says which tab is
 * open at first and where confirming leads.
 */
import { StyleSheet, View } from 'react-native';
import { NewTabView, TabPage } from '@/common/components/Base/tabs/NewTabView';
import { CM } from '@/common/components/Base/theme/CM';
import { FilterButtons } from '@/common/components/UI/filter/FilterButtons';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { AirlinesTabView } from '../../components/filter/AirlinesTabView';
import { DurationTabView } from '../../components/filter/DurationTabView';
import { PriceTabView } from '../../components/filter/PriceTabView';
import { SortTabView } from '../../components/filter/SortTabView';
import type { TourScreenProps } from '../../routes';

/** Orders and narrows the tour list. Choices that are left without "Done" wait for its next search. */
export function TourFilterScreen({ navigation, route }: TourScreenProps<'Filter'>) {
  const { TourFilterUIStore, TourListUIStore } = useStores().TourRootStore;
  const { t } = useTranslation();
  const { activePage, redirect } = route.params;
  const confirm = () => {
    if (!navigation.isFocused()) return; // pressed twice
    // The way back comes first and the search is not awaited, so the traveller does not wait on
    // this screen. A redirect without parameters of its own gets `openLoading`.
    navigation.navigate(redirect.router, redirect.param ?? { openLoading: true });
    void TourListUIStore.searchAgain('filter');
  };
  // The width is divided by the number of tabs: 360 leaves 90 for each. Another `TabPage` needs
  // another divisor.
  return (
    <View style={styles.fill}>
      <NewTabView indexTab={activePage} tabbarWidth={CM.getScreenWidthWithMainPadding() / 4}>
        <TabPage key="sort" tabtitle={t('flight.filter.tab.title.sort')}>
          <SortTabView />
        </TabPage>
        <TabPage key="price" tabtitle={t('flight.filter.tab.title.price')}>
          <PriceTabView />
        </TabPage>
        <TabPage key="time" tabtitle={t('tour.filter.duration')}>
          <DurationTabView />
        </TabPage>
        <TabPage key="airlines" tabtitle={t('flight.filter.tab.title.airlines')}>
          <AirlinesTabView />
        </TabPage>
      </NewTabView>
      <FilterButtons onClear={() => TourFilterUIStore.setClear()} onDone={confirm} />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
