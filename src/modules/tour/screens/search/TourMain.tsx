/*
 * Draws the screen where a tour search is set up: a gallery on top, the place and month fields,
 * then popular routes and promotions. useHomeContent fetches what the server supplies for the
 * current locale and turns it into gallery slides and one catalogue. What the traveller chooses
 * lives in the TourSearchUIStore, so this screen and the place screen share it, and observer
 * redraws the fields when it changes. A press on the search button or on a popular route ends in
 * openList, which empties the old results before it navigates.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useMemo, useState } from 'react';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { Divider } from '@/common/components/Base/Divider';
import { SelectInput } from '@/common/components/Base/inputs/SelectInput';
import { LoadingView } from '@/common/components/Base/loading/LoadingView';
import { Title } from '@/common/components/Base/Title';
import { CM } from '@/common/components/Base/theme/CM';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { LoadFailed } from '@/common/components/UI/LoadFailed';
import { Gallery } from '@/common/components/UI/landing/Gallery';
import { LandingPage } from '@/common/components/UI/landing/LandingPage';
import { SelectCard } from '@/common/components/UI/SelectCard';
import { useStores } from '@/common/functions/hook/useStores';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { TourAPIServices } from '../../api/TourAPIServices';
import { ModalSelectMonth } from '../../components/search/ModalSelectMonth';
import { PopularList } from '../../components/search/PopularList';
import { PromotionList } from '../../components/search/PromotionList';
import { useTourQuery, useTourSearch } from '../../components/useTourQuery';
import { TourCatalogue } from '../../models/search/TourCatalogue';
import { Tour, type TourScreenProps } from '../../routes';

/**
 * Joins two queries into one state for the screen. Both have the locale as their key, so a change
 * of language fetches the texts again.
 */
function useHomeContent() {
  const { locale } = LocaleManager;
  const api = TourAPIServices();
  const banners = useTourQuery(() => api.getTourGalleries(locale), undefined, [locale]);
  // The catalogue below reads the two answers by position, categories first and search list
  // second, so the order of these calls must match its arguments.
  const tables = useTourSearch(() => [api.getTourCategoryList(locale), api.getTourSearchList(locale)], undefined, [
    locale,
  ]);
  // Loading waits for both queries, but only the tables can report a failure, and only while they
  // have no data to show. Banners that fail just leave the gallery empty. Until the tables arrive,
  // TourCatalogue is built from two undefined values and has to cope with them.
  return {
    isLoading: banners.isLoading || tables.isLoading,
    hasFailed: tables.isError && !tables.data,
    // Asks for the banners too, although they never raise hasFailed, so that one press can also
    // bring back a missing gallery.
    retry: () => {
      banners.retry();
      tables.retry();
    },
    gallery: useMemo(() => (banners.data ?? []).map((record) => new Gallery(record)), [banners.data]),
    catalogue: useMemo(() => new TourCatalogue(tables.data?.[0], tables.data?.[1]), [tables.data]),
  };
}

/** Where a tour search starts. The list runs it. */
export const TourMain = observer(function TourMain({ navigation }: TourScreenProps<'TourMain'>) {
  const { TourSearchUIStore: form, TourListUIStore, TourFilterUIStore, TourFavUIStore } = useStores().TourRootStore;
  const { t } = useTranslation();
  const styles = useStyles();
  const { strokeEmpty } = useTheme().color.icon;
  const { icon16, icon20 } = ImageManager.v2;
  const { isLoading, hasFailed, retry, gallery, catalogue } = useHomeContent();
  const { searchMap, categoryList, popular } = catalogue;
  const [isChoosingMonths, setChoosingMonths] = useState(false);
  // React takes what an effect returns for its cleanup function, so void throws away the result of
  // the call.
  useEffect(() => void TourFavUIStore.setupTourFav(), [TourFavUIStore]);

  // The last step of both ways into the list. The route parameters are null, because a chosen
  // place travels in the form store and not in the navigation.
  const openList = () => {
    TourListUIStore.clean();
    form.setSearchWhen(undefined);
    navigation.navigate(Tour.TourList, { where: null, when: null });
  };
  // The focus check has to come before the stores are touched: a second press would otherwise
  // clear them under a list that is already opening.
  const search = () => {
    if (!navigation.isFocused()) return; // pressed twice
    TourFilterUIStore.setClear();
    openList();
  };
  // The place must be set before openList, since navigation starts there. The route's display name
  // serves as the search text.
  const searchRoute = ({ displayName }: { displayName: string }) => {
    if (!navigation.isFocused()) return;
    form.setSearchWhere(displayName);
    openList();
  };

  // This early return has to stay below the hooks, because React needs the same hooks in the same
  // order on each render. The animation is a square of 0.7 of the screen width, so 280 on a screen
  // 400 wide.
  if (isLoading) {
    const side = CM.screenWidth() * 0.7;
    return (
      <View style={styles.loading}>
        <LoadingView type="loading_default" width={side} height={side} />
      </View>
    );
  }
  // A failed load replaces nothing: the form stays usable and LoadFailed appears below it. Popular
  // routes vanish with their heading when there are none, and the promotions depend on the menu
  // configuration. The month dialog stays mounted and is shown by its flag, while the chosen
  // months go straight to the form store.
  return (
    <LandingPage gallery={gallery} headerHeight={290} scrollSpeed={10} onBack={() => navigation.goBack()}>
      <View style={styles.form}>
        <Title level={1} type="iconShadow" icon={icon20.Location_20px} text={t('tour.search.label.select.place')} />
        <SelectInput
          type="normal"
          iconLeft={icon16.Location_16px}
          iconLeftColor={strokeEmpty}
          value={form.searchWhere?.title}
          placeholder={t('tour.search.placeholder.select.place')}
          textInputStyle={!!form.searchWhere && styles.chosen}
          onPress={() => navigation.navigate(Tour.LocationSearch, { searchMap, categoryList })}
        />
        <Title
          isCaption
          type="iconShadow"
          icon={icon20.Calendar_20px}
          text={t('tour.search.label.select.months')}
          style={styles.next}
        />
        <SelectCard
          textTitle={t('tour.search.placeholder.select.months')}
          value={form.whenInterableText()}
          placeholder={t('tour.search.placeholder.select.months.sub')}
          onPress={() => setChoosingMonths(true)}
        />
        <Button type="solid" size="large" text={t('flight.button.search')} onPress={search} style={styles.search} />
        <Divider containerStyle={styles.divider} />
      </View>
      {popular.length > 0 && (
        <View style={styles.block}>
          <Title type="normal" text={t('tour.search.label.popular.route')} style={styles.heading} />
          <PopularList list={popular} onPress={searchRoute} />
        </View>
      )}
      {hasFailed && <LoadFailed title={t('tour.search.failed.title')} onRetry={retry} />}
      {AppMenuConfigManager.get('tour.main.promotion').visible && (
        <View style={styles.block}>
          <Title type="normal" text={t('tour.search.label.promotions')} style={styles.heading} />
          <PromotionList />
        </View>
      )}
      <ModalSelectMonth
        isVisible={isChoosingMonths}
        months={form.searchMonth}
        onClose={() => setChoosingMonths(false)}
        onMonthGroupChange={(chosen) => form.setupSearchMonth(chosen)}
      />
    </LandingPage>
  );
});

/**
 * A block has no side padding of its own, so its list can reach the edges of the screen; the form
 * and the headings bring theirs.
 */
const useStyles = themedStyles(({ background, typography }) => ({
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: background.white },
  form: { gap: 8, paddingHorizontal: MAIN_PADDINGHORIZONTAL },
  chosen: { color: typography.textComplete },
  next: { marginTop: 8 },
  search: { marginTop: 16 },
  divider: { marginTop: 16 },
  block: { marginTop: 24 },
  heading: { marginBottom: 12, paddingHorizontal: MAIN_PADDINGHORIZONTAL },
}));
