/*
 * Heads the screens of results with the place of pick-up, the searched dates and, unless noFilter
 * is set, a bar of filter chips. The dates open the search form through useTopForm, and the chips
 * lead to the filter screen. Everything shown is read from the car stores, so a new search or
 * filter updates the header without props.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { ButtonBack, HeaderTitle } from '@/common/components/Base/navbar';
import { Tag } from '@/common/components/Base/Tag';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { Filter } from '@/common/components/UI/filter/Filter';
import { useStores } from '@/common/functions/hook/useStores';
import { NAVBAR_HEIGHT } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { Car } from '../../routes';
import { useTopForm } from './useTopForm';

/**
 * The 72 is what lies below the bar: the dates take 32 of it (36 high, drawn up by 4), which
 * leaves 40 for the filter. Keep it in step with the styles below.
 */
export const HEADER_HEIGHT = 72 + NAVBAR_HEIGHT;

type Props = { navigation: { pop: () => void }; noFilter?: boolean };

/** What was searched for; its dates open the form again. */
export const CarListHeader = observer(function CarListHeader({ navigation, noFilter }: Props) {
  const { CarMainUIStore, CarListUIStore } = useStores().CarRootStore;
  const { startTime, endTime } = CarMainUIStore.fullTimeCar;
  const { icon } = useTheme().color;
  const styles = useStyles();
  // The hook also brings the form back when the screen regains focus, so it must run on each
  // render and not inside the press.
  const openForm = useTopForm();
  return (
    <View style={styles.header}>
      <View style={styles.bar}>
        <View style={styles.title}>
          <HeaderTitle title={CarMainUIStore.searched?.pickUp.title} />
        </View>
        <ButtonBack navigation={navigation} color={icon.fillPrimary} />
      </View>
      <Tag
        testID="searched-dates"
        text={`${startTime} - ${endTime}`}
        disabled={CarListUIStore.loading}
        onPress={openForm}
        containerStyle={styles.dates}
        style={styles.datesPill}
        textStyle={styles.datesText}
      />
      {!noFilter && <CarListFilterBar />}
    </View>
  );
});

/**
 * An observer of its own, so a change in the filter store redraws the chips and not the whole
 * header.
 */
const CarListFilterBar = observer(function CarListFilterBar() {
  const { CarListUIStore: list, CarFilterStore: filter } = useStores().CarRootStore;
  const { t } = useTranslation();
  // The order matters: a chip's index is sent as activePage, so price opens page 0, the car type
  // page 1 and the company page 2.
  const chips = [
    { value: t('car.rental.filterType1'), isInfomation: filter.isInfomation.price },
    { value: t('car.rental.filterType2'), isInfomation: filter.checkCategoryAll() },
    { value: t('car.rental.filterType3'), isInfomation: filter.isInfomation.compony },
  ];
  // While the list cannot be filtered, a press does nothing.
  const open = (activePage: number) => {
    if (list.canBeFiltered) DeeplinkManager.navigation.navigate(Car.CarFilter, { activePage });
  };
  return (
    <Filter
      loading={list.loading}
      totalValue={list.modelCount}
      filterList={chips.map((chip, page) => ({ ...chip, onPress: () => open(page) }))}
    />
  );
});

const useStyles = themedStyles(({ background, typography }) => ({
  header: { backgroundColor: background.white },
  bar: { height: NAVBAR_HEIGHT, justifyContent: 'center' },
  title: { height: '100%', paddingHorizontal: 60 },
  // High enough for a finger: it is the only way to another search.
  datesPill: { height: 30 },
  datesText: { color: typography.textPrimary },
  dates: { height: 36, marginTop: -4, alignSelf: 'center', alignItems: 'center' },
}));
