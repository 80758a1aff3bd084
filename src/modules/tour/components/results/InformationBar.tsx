/*
 * Shows the searched place and months above the tour list and offers the ways on from there: back,
 * favourites, the month picker and the filter pages. The search store holds the place and months,
 * and only the picker's visibility is local. New months go to the search store first, then the
 * list store searches again. The filter chips leave for the filter screen, telling it which page
 * to open and to return to the list.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { ButtonBack, ButtonRight, HeaderTitle } from '@/common/components/Base/navbar';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { shadows } from '@/common/components/Base/theme/shadows';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { NAVBAR_HEIGHT } from '@/core/constants';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { genSearchMonth } from '../../models/search/TourMonthChoice';
import { Tour, type TourScreenProps } from '../../routes';
import { ModalSelectMonth } from '../search/ModalSelectMonth';
import { TourFilterHeader } from './TourFilterHeader';

/**
 * The parent decides the height and when the lower corners are round; the bar measures nothing
 * itself.
 */
type Props = Pick<TourScreenProps<'TourList'>, 'navigation'> & { height: number; isRounded: boolean };

/** The bar over the tour list: what was searched for, and the ways to change it. */
export const InformationBar = observer(function InformationBar({ navigation, height, isRounded }: Props) {
  const { TourSearchUIStore: form, TourListUIStore } = useStores().TourRootStore;
  const { t } = useTranslation();
  const styles = useStyles();
  const { fillPrimary } = useTheme().color.icon;
  // Closing is left to the picker's onClose; the handler for chosen months doesn't touch this
  // flag.
  const [isChoosingMonths, setChoosingMonths] = useState(false);
  // Read while rendering, so the observer draws the chip and the picker anew when the store's
  // months change.
  const { months } = form.searchedMonths;
  const favourites = {
    icon: ImageManager.v2.icon20.Favorite_20px,
    active: true,
    label: t('navbar.hotel.favoraite'),
    onPress: () => navigation.navigate(Tour.TourFav),
  };
  // The title ignores touches and keeps a margin of 60 on both sides, so a long name doesn't take
  // presses meant for the buttons beside it.
  return (
    <View style={[styles.bar, { height }, isRounded && styles.rounded]}>
      <View style={styles.top}>
        <ButtonBack navigation={navigation} color={fillPrimary} />
        <View pointerEvents="none" style={styles.title}>
          <HeaderTitle title={form.searchWhere?.title || t('tour-all-tour')} />
        </View>
        <ButtonRight items={[favourites]} />
      </View>
      <Touchable hitSlop={8} onPress={() => setChoosingMonths(true)} style={styles.chip}>
        <Text numberOfLines={1} style={styles.months}>
          {genSearchMonth(months, LocaleManager.locale) || t('tour-all-period-time')}
        </Text>
      </Touchable>
      <TourFilterHeader
        onOpen={(activePage) => navigation.navigate(Tour.Filter, { activePage, redirect: { router: Tour.TourList } })}
      />
      <ModalSelectMonth
        isVisible={isChoosingMonths}
        months={months}
        onClose={() => setChoosingMonths(false)}
        onMonthGroupChange={(chosen) => {
          // The months must be in the store before the search starts, or it could run with the old
          // ones. The search isn't awaited; its progress shows through the list store.
          form.setupSearchMonth(chosen);
          void TourListUIStore.searchAgain('search');
        }}
      />
    </View>
  );
});

/**
 * The chip is 28 high with a radius of 14, which makes its ends half circles; the hitSlop of 8
 * above and below brings the touch height to 44. The padding of the rounded bar lies within the
 * given height, so rounding doesn't make the bar taller.
 */
const useStyles = themedStyles(({ background, dividers, typography }) => ({
  bar: {
    justifyContent: 'space-between',
    backgroundColor: background.white,
    ...shadows.bar,
  },
  rounded: { paddingBottom: 8, borderBottomLeftRadius: 12, borderBottomRightRadius: 12 },
  top: { height: NAVBAR_HEIGHT, justifyContent: 'center' },
  title: { flex: 1, marginHorizontal: 60 },
  chip: {
    alignSelf: 'center',
    justifyContent: 'center',
    maxWidth: '90%',
    height: 28,
    marginTop: -6,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 14,
    borderColor: dividers.activeInputBoarder,
  },
  months: { fontSize: FontManager.bage, color: typography.textButton },
}));
