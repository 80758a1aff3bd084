/*
 * Lists the found cars under a header that moves with the scrolling. The rows, the loading flag
 * and the failure flag come from the list store, which is asked again when the search or a filter
 * changes, and for a further page when the end is reached. Tapping a car stores it as the chosen
 * one and opens the screen of its companies.
 */
import { observer } from 'mobx-react-lite';
import { useCallback, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { shadows } from '@/common/components/Base/theme/shadows';
import { LoadFailed } from '@/common/components/UI/LoadFailed';
import { AnimatedScroll } from '@/common/functions/hook/AnimatedScroll';
import { useInsets } from '@/common/functions/hook/useInsets';
import { useStores } from '@/common/functions/hook/useStores';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { LongList } from '@/platform/views/LongList';
import type { LongListHandle } from '@/platform/views/LongList.types';
import { NotFoundCar } from '../../components/NotFoundCar';
import { CarListHeader, HEADER_HEIGHT } from '../../components/results/CarListHeader';
import { CarModelCard } from '../../components/results/CarModelCard';
import { SkeletonCarCard } from '../../components/results/SkeletonCarCard';
import { useCarStyles } from '../../components/useCarStyles';
import type { CarSeracheModels } from '../../models/results/CarSeracheModels';
import { Car, type CarScreenProps } from '../../routes';

/**
 * Defined outside the component, like WAITING, so that both stay the same object from one render
 * to the next.
 */
const keyOf = ({ listKey }: CarSeracheModels) => listKey;
const WAITING = (
  <>
    {[1, 2, 3, 4, 5].map((place) => (
      <SkeletonCarCard key={place} />
    ))}
  </>
);

/** The cars that a search has found. */
export const CarListScreen = observer(function CarListScreen({ navigation }: CarScreenProps<'CarList'>) {
  const { CarListUIStore: list, CarMainUIStore, CarFilterStore, CarSelectedUIStore } = useStores().CarRootStore;
  const { t } = useTranslation();
  const car = useCarStyles();
  const { top, bottom } = useInsets();
  const { handleScroll, StyleTranslateY, scrollClamp } = AnimatedScroll(HEADER_HEIGHT);
  const rows = useRef<LongListHandle>(null);
  const { searchData } = CarMainUIStore;
  // Reading the search and the filters during the render is what makes the observer draw again on
  // a change; the effect below then sees the new values.
  const { filterTypeCar, filterCompanyCar, flterPrice } = CarFilterStore;

  // biome-ignore lint/correctness/useExhaustiveDependencies: the list is asked with these
  useLayoutEffect(() => {
    // A new question starts a new list, so the rows go back to the top and the header's scroll
    // value returns to 0 with them. Otherwise the offset of the old list would carry over.
    void list.setCarList();
    rows.current?.scrollToTop();
    scrollClamp.value = 0;
  }, [searchData, filterTypeCar, filterCompanyCar, flterPrice]);

  const choose = useCallback(
    (item: CarSeracheModels) => {
      // The car has to be stored first: the next screen gets no params and draws nothing without a
      // chosen car.
      CarSelectedUIStore.chooseCar(item);
      navigation.navigate(Car.CarSelected);
    },
    [CarSelectedUIStore, navigation],
  );
  // Depends only on choose, which is itself memoized, so an ordinary render of the screen hands
  // the list the same function again.
  const renderRow = useCallback((item: CarSeracheModels) => <CarModelCard item={item} onPress={choose} />, [choose]);
  // Used only for an empty list that isn't loading. A failure offers to ask again, while an answer
  // without cars just says so.
  const none = list.hasFailed ? (
    <LoadFailed title={t('carRental.list.failed')} onRetry={() => void list.setCarList()} style={styles.none} />
  ) : (
    <NotFoundCar subtext={t('CarRental.car.notfound')} style={styles.none} />
  );

  // The footer is picked in order. While loading, the five skeletons follow whatever rows there
  // are, so they serve the first page as well as later ones: 0 rows show five skeletons, 10 rows
  // show ten cars and then the skeletons. Once loading is over, 0 rows show the message and 10
  // rows show no footer.
  return (
    <View style={[car.screen, { paddingTop: top }]}>
      <View style={styles.clip}>
        <Animated.View style={[styles.header, StyleTranslateY]}>
          <CarListHeader navigation={navigation} />
        </Animated.View>
        <LongList
          ref={rows}
          rows={list.modelList}
          keyOf={keyOf}
          renderRow={renderRow}
          rowHeight={290}
          footer={list.loading ? WAITING : list.modelList.length === 0 ? none : null}
          onEndReached={() => void list.nextPageCar()}
          onScroll={handleScroll}
          contentContainerStyle={[styles.content, { paddingBottom: bottom + 16 }]}
        />
      </View>
    </View>
  );
});

/**
 * The header lies over the list, so the content starts its height plus 16 further down, or the
 * first car would be covered. The clip hides the part of the header that moves out of the area.
 */
const styles = StyleSheet.create({
  clip: { flex: 1, overflow: 'hidden' },
  header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, ...shadows.bar },
  content: { paddingTop: HEADER_HEIGHT + 16, paddingHorizontal: MAIN_PADDINGHORIZONTAL },
  none: { marginTop: 80 },
});
