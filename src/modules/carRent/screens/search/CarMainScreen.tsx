/*
 * Opens car rental with a landing page that holds the search form, an optional promotion strip and
 * a gallery. When it mounts it starts three independent loads: the main store, the car categories
 * and the gallery. While `CarFilterStore.loadingMain` is set, a loading view takes the place of
 * the whole page. `observer` draws the screen again when that flag or the promotion data changes.
 */
import { observer } from 'mobx-react-lite';
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingView } from '@/common/components/Base/loading/LoadingView';
import { UnseenTitle } from '@/common/components/Base/UnseenTitle';
import type { Gallery } from '@/common/components/UI/landing/Gallery';
import { LandingPage } from '@/common/components/UI/landing/LandingPage';
import { useStores } from '@/common/functions/hook/useStores';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { CarAPIManager } from '../../api/CarAPIManager';
import { CarPromotions } from '../../components/search/CarPromotions';
import { CarSearchForm } from '../../components/search/CarSearchForm';
import { useCarStyles } from '../../components/useCarStyles';
import type { CarScreenProps } from '../../routes';

/** Where a search for a car begins. */
export const CarMainScreen = observer(function CarMainScreen({ navigation }: CarScreenProps<'CarMain'>) {
  const { CarMainUIStore, CarFilterStore } = useStores().CarRootStore;
  const { t } = useTranslation();
  const car = useCarStyles();
  const [gallery, setGallery] = useState<readonly Gallery[]>([]);

  // Runs before the first paint, so a `loadingMain` that is set synchronously in here hides the
  // form before it is seen. A gallery request that fails is swallowed, and the page stays with its
  // empty gallery.
  useLayoutEffect(() => {
    void CarMainUIStore.initMainUI();
    void CarFilterStore.initCarCategory();
    CarAPIManager.getCarAdsGalleryAPIRequest().then(setGallery, () => {});
  }, [CarMainUIStore, CarFilterStore]);

  // Stays below the hooks: React needs the same hooks in the same order on every render.
  if (CarFilterStore.loadingMain)
    return (
      <View style={[car.screen, styles.waiting]}>
        <LoadingView type="loading_default" width={300} height={300} />
      </View>
    );
  return (
    <LandingPage gallery={gallery} scrollSpeed={10} onBack={() => navigation.goBack()}>
      <UnseenTitle text={t('home.menu.car_rental')} />
      <CarSearchForm />
      {AppMenuConfigManager.get('carRental.promotion.main').visible && (
        <CarPromotions banners={CarMainUIStore.carPromotionData} />
      )}
    </LandingPage>
  );
});

const styles = StyleSheet.create({ waiting: { alignItems: 'center', justifyContent: 'center' } });
