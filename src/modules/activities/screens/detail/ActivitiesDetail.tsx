/*
 * Shows one activity in two forms: a page to book from, and a read-only page for a package that
 * was booked. Both load through `useOpening`, fall back to `NoActivity` while there is no detail,
 * and then pass the detail to their page. Each gives `useOpening` its own store for the open tab,
 * so changing tabs in one does not move the other.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { Loading } from '@/common/components/Base/loading/Loading';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { LoadFailed } from '@/common/components/UI/LoadFailed';
import { Navbar } from '@/common/components/UI/landing/Navbar';
import { useStores } from '@/common/functions/hook/useStores';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { BookableActivity } from '../../components/detail/BookableActivity';
import { DeadEnd } from '../../components/detail/DeadEnd';
import { DetailFrame } from '../../components/detail/DetailFrame';
import { PackageDetail } from '../../components/detail/tabs/PackageDetail';
import { type LoadedActivity, useActivityDetail } from '../../components/detail/useActivityDetail';
import { localeDetail } from '../../locale/discovery';
import { find_package } from '../../models/ActivityPackage';
import type { ActivitiesParams, ActivitiesScreenProps } from '../../routes';

type Props<Route extends keyof ActivitiesParams> = ActivitiesScreenProps<Route>;

/** Loads an activity and its heart, and starts on the first tab. */
function useOpening(id: string | undefined, tabStore: { onChangeTab(index: number): void }) {
  const { favoritesStore } = useStores().ActivitiesRootStore;
  useEffect(() => {
    // Without an id there is no activity to open, so neither the hearts nor the tab are touched.
    if (!id) return;
    void favoritesStore.setupActivitiesFavorites();
    tabStore.onChangeTab(0);
    // The tab index lives in a store that outlasts the page. Putting it back on leaving, or when
    // the id changes, keeps the next activity from opening on the tab last used.
    return () => tabStore.onChangeTab(0);
  }, [id, favoritesStore, tabStore]);
  return useActivityDetail(id);
}

/**
 * Asks for no more than `goBack`, so both screens can pass their own navigation although their
 * route types differ.
 */
type NoActivityProps = LoadedActivity & { navigation: Pick<Props<'ActivitiesDetail'>['navigation'], 'goBack'> };

/** Whoever came from a booking under way must find back to it. */
function NoActivity({ isLoading, retry, navigation }: NoActivityProps) {
  const styles = useStyles();
  const { fillPrimary } = useTheme().color.icon;
  const { t } = useTranslation();
  // Loading is checked first, so neither message shows while an answer is under way. After that, a
  // `retry` means that loading can be tried again; without one the page is a dead end, and the
  // navbar is the way out.
  if (isLoading) return <Loading />;
  return (
    <View style={styles.screen}>
      <Navbar backwardIconColor={fillPrimary} onBackward={navigation.goBack} />
      <View style={styles.centre}>
        {retry ? (
          <LoadFailed title={t('activities.detail.failed.title')} onRetry={retry} />
        ) : (
          <DeadEnd title={t(localeDetail.invalidData)} />
        )}
      </View>
    </View>
  );
}

/** The page of one activity. */
export function ActivitiesDetail({ navigation, route }: Props<'ActivitiesDetail'>) {
  const { detailStore, mainStore } = useStores().ActivitiesRootStore;
  const { id, date } = route.params ?? {};
  // Whatever the hook returns besides `detail`, such as `isLoading` and `retry`, goes on to
  // `NoActivity` unchanged.
  const { detail, ...opening } = useOpening(id, detailStore);
  // Runs again when a link changes the date of a page that is already open, and does not wait for
  // the detail to load.
  useEffect(() => mainStore.takeDetailDate(date), [mainStore, date]);
  if (!detail) return <NoActivity {...opening} navigation={navigation} />;
  return <BookableActivity detail={detail} navigation={navigation} />;
}

/** The same page for what was booked. It leaves the stores of a booking under way as they are. */
export function ActivitiesDetailReadOnly({ navigation, route }: Props<'ActivitiesDetail_Readonly'>) {
  const { detailReadOnlyStore } = useStores().ActivitiesRootStore;
  const { id, date, selectedPackageId } = route.params;
  const { detail, ...opening } = useOpening(id, detailReadOnlyStore);
  if (!detail) return <NoActivity {...opening} navigation={navigation} />;
  // The package is looked up in the loaded activity, so this has to stay below the check on
  // `detail`.
  const booked = find_package(detail.packages, selectedPackageId);
  const content = <PackageDetail item={booked} day={date} usualType={detail.cancellationPolicy.type} />;
  return (
    <DetailFrame
      detail={detail}
      firstPage={{ title: localeDetail.tab.packageDetail, content }}
      tabStore={detailReadOnlyStore}
      onBackward={navigation.goBack}
    />
  );
}

/**
 * `centre` takes up the height left under the navbar, which puts the message in the middle of the
 * rest.
 */
const useStyles = themedStyles(({ background }) => ({
  screen: { flex: 1, backgroundColor: background.white },
  centre: { flex: 1, justifyContent: 'center', padding: MAIN_PADDINGHORIZONTAL },
}));
