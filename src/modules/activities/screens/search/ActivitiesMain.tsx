/*
 * Draws the landing page, with the interest to search for on top and sections of ideas below it.
 * The content arrives in one piece from `loadMainContent`, and its categories are also passed to
 * the filter store for the topbar. A section without entries is mostly left out, and a failure
 * adds a retry below whatever did load.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { Divider } from '@/common/components/Base/Divider';
import { Loading } from '@/common/components/Base/loading/Loading';
import { Title } from '@/common/components/Base/Title';
import { LoadFailed } from '@/common/components/UI/LoadFailed';
import { LandingPage } from '@/common/components/UI/landing/LandingPage';
import { useStores } from '@/common/functions/hook/useStores';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { BannerCarousel } from '../../components/search/BannerCarousel';
import { CategoriesPaginationComponent } from '../../components/search/CategoriesPaginationComponent';
import { InterestCard } from '../../components/search/InterestCard';
import { PopularDestinations } from '../../components/search/PopularDestinations';
import { Section } from '../../components/search/Section';
import { TopDestinations } from '../../components/search/TopDestinations';
import { useQueries } from '../../components/search/useQueries';
import { localeMain } from '../../locale/discovery';
import { loadMainContent } from '../../managers/loadContent';
import type { CategoryPage } from '../../models/content';
import { Activities, type ActivitiesScreenProps } from '../../routes';
import type { TopbarEntry } from '../../stores/results/ActivitiesFilterStore';

/**
 * Serves categories and destinations alike, since all it needs of an item is its link.
 */
const follow = ({ deeplinkUrl }: { deeplinkUrl: string }) => void DeeplinkManager.parse(deeplinkUrl);

/**
 * Joins the pages into one row in their order, so pages of 8 and 3 categories give 11 entries. The
 * category's `value` becomes the entry's title.
 */
const topbarEntries = (pages: readonly CategoryPage[]): readonly TopbarEntry[] =>
  pages.flatMap(({ data }) =>
    data.map(({ key, value, icon }, place) => ({ key, title: value, icon: icon.url, isNotSelect: place > 0 })),
  );

/** The first screen of the product: the search, and ideas for those who do not know what to search for. */
export const ActivitiesMain = observer(function ActivitiesMain({
  navigation,
}: ActivitiesScreenProps<'ActivitiesMain'>) {
  const { mainStore, searchStore, filterStore } = useStores().ActivitiesRootStore;
  const { t } = useTranslation();
  // The callback passes on what other parts need from the loaded content. An empty list of
  // categories is not passed on, so the entries the topbar already has are kept.
  const { content, retry } = useQueries(loadMainContent, ({ categories }) => {
    mainStore.resetInterval();
    if (categories.length) filterStore.setupFilterCategoryTopbar(topbarEntries(categories));
  });
  // The whole page waits for the content, the search form included.
  if (!content) return <Loading />;

  // `hasFailed` can stand beside lists that did arrive, so the sections and the retry may show
  // together. Popular destinations differ from the rest: an empty list still gets its section as
  // long as nothing failed, but not after a failure. The menu setting can hide that section in
  // either case.
  const { gallery, categories, destinations, promotions, populars, hasFailed } = content;
  // Read while rendering, so the card follows a choice made on the interest screen. As long as the
  // title is empty the search button is disabled; once set, the list is opened without a keyword
  // and works from the interest in the store.
  const interest = searchStore.getInterest().title;
  return (
    <LandingPage
      gallery={gallery}
      headerHeight={290}
      stickyHeaderHeight={120}
      onBack={navigation.goBack}
      onChangeHeaderVisibility={(isVisible) => mainStore.setFixedHeaderVisibility(isVisible)}
    >
      <View style={styles.form}>
        <Title
          level={1}
          type="iconShadow"
          icon={ImageManager.v2.icon20.Location_20px}
          text={t(localeMain.interesting)}
        />
        <InterestCard
          value={interest}
          placeholder={t(localeMain.interestingPlaceholder)}
          icon={ImageManager.v2.icon16.Search_16px}
          onPress={() => navigation.navigate(Activities.SearchInterest)}
        />
        <Button
          type="solid"
          size="large"
          text={t(localeMain.searchButton)}
          disabled={!interest}
          onPress={() => navigation.navigate(Activities.List)}
        />
        <Divider containerStyle={styles.divider} />
      </View>
      {categories.length > 0 && (
        <Section title={t(localeMain.categoryTitle)}>
          <CategoriesPaginationComponent data={categories} onPressItem={follow} />
        </Section>
      )}
      {destinations.length > 0 && (
        <Section title={t(localeMain.topDestinations)}>
          <TopDestinations data={destinations} onPressItem={follow} />
        </Section>
      )}
      {promotions.length > 0 && <BannerCarousel data={promotions} />}
      {AppMenuConfigManager.get('activities.popular.destinations').visible && (populars.length > 0 || !hasFailed) && (
        <Section title={t(localeMain.popularDestinations)}>
          <PopularDestinations data={populars} />
        </Section>
      )}
      {hasFailed && <LoadFailed title={t('activities.main.failed.title')} onRetry={retry} />}
    </LandingPage>
  );
});

/**
 * No theme colour is used here, so these styles can be made once for the module instead of in a
 * hook.
 */
const styles = StyleSheet.create({
  form: { gap: 12, paddingHorizontal: MAIN_PADDINGHORIZONTAL },
  divider: { marginTop: 12, marginBottom: 8 },
});
