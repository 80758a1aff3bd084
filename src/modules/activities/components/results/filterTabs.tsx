/*
 * Supplies the tabs of the activities filter, each a scrolling page over one part of the shared
 * filterStore. A tab reads its options and the current selection from the store and sends each
 * press or slide straight back through a setter; as an observer it then redraws with the new
 * selection. Nothing chosen is kept in the components, so it does not depend on a tab staying
 * mounted. Only the text of the country search is local.
 */
import { observer } from 'mobx-react-lite';
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SearchField } from '@/common/components/Base/inputs/SearchField';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Title } from '@/common/components/Base/Title';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { Slider } from '@/common/components/UI/filter/Slider';
import { SliderResult } from '@/common/components/UI/filter/SliderResult';
import { useStores } from '@/common/functions/hook/useStores';
import { makeSearch } from '@/common/functions/makeSearch';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { wholeAmount } from '@/core/locale/wholeAmount';
import { OptionRows } from './OptionRows';

const useFilterStore = () => useStores().ActivitiesRootStore.filterStore;

/**
 * With "handled", a tap on a row counts at once while the keyboard is open, instead of only
 * closing it.
 */
const Page = ({ children }: { children: ReactNode }) => (
  <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
    {children}
  </ScrollView>
);

export const CategoryTabView = observer(function CategoryTabView() {
  // The selection is read here, inside the observer, because OptionRows is a plain component and
  // would not notice a change in the store by itself. The same selection goes to every group, and
  // each group ticks just the values it contains.
  const store = useFilterStore();
  const { t } = useTranslation();
  return (
    <Page>
      {store.filterCategoryInfo.map(({ title, data }) => (
        <OptionRows
          key={title}
          title={t(title)}
          options={data}
          chosen={store.filterCategorySelected}
          onPress={(item) => store.setFilterCategorySelected(item)}
        />
      ))}
    </Page>
  );
});

/** The field searches the countries, not the places in them. */
export const PlaceTabView = observer(function PlaceTabView() {
  const store = useFilterStore();
  const { t } = useTranslation();
  const [text, setText] = useState('');
  // Only a country's title is given to the search, so a match keeps the country with all its
  // places. Filtering hides groups but leaves the selection in the store as it is, including
  // places that are out of view.
  const countries = makeSearch(store.filterPlaceInfo, ({ title }) => [title])(text);
  return (
    <Page>
      <View style={styles.search}>
        <SearchField
          value={text}
          onChangeText={setText}
          onClear={() => setText('')}
          placeholder={t('account.menu.list.country')}
          iconLeft={ImageManager.v2.icon20.Search_20px}
        />
      </View>
      {countries.map(({ title, data }) => (
        <OptionRows
          key={title}
          arePlaces
          title={title}
          options={data}
          chosen={store.filterPlaceSelected}
          onPress={(item) => store.setFilterPlaceSelected(item)}
        />
      ))}
    </Page>
  );
});

/**
 * Lets the user narrow the price between two bounds. The slider is controlled: its handles stand
 * where the store's priceRange says, so a move shows only once the setter has changed that range.
 */
export const PriceTabView = observer(function PriceTabView() {
  const store = useFilterStore();
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  const { textComplete } = useTheme().color.typography;
  // The bounds are the ends of the scale, the range is the part chosen within it. With bounds of 0
  // and 5000 and a range of 1000 to 3000, the labels show the first pair while the slider's text
  // and the result under it show the second.
  const [[lower, upper], [from, to]] = [store.priceBounds, store.priceRange];
  const unit = t('my.coupon.badge.unit');
  const title = t('tour.price.range');
  // Used twice, as the slider's text and as the visible result, so both say the same. The
  // parameter named range in onValueChange is another thing: the new pair of numbers, which hides
  // this string there.
  const range = `${wholeAmount(from)} - ${wholeAmount(to)}+ THB`;
  return (
    <Page>
      <Title type="normal" text={title} />
      <TextStyled size="bage" color="textBody">
        {t('activity.minimum.to.maximum.price')}
      </TextStyled>
      <View style={styles.bounds}>
        <TextStyled size="extraSmall">{`${wholeAmount(lower)} ${unit}`}</TextStyled>
        <TextStyled size="extraSmall">{`${wholeAmount(upper)}+ ${unit}`}</TextStyled>
      </View>
      <View style={styles.slider}>
        <Slider
          label={title}
          text={range}
          min={lower}
          max={upper}
          value={[from, to]}
          sliderWidth={width - 100}
          onValueChange={(range) => store.setFilterPriceSelected(range)}
        />
        <SliderResult color={textComplete}>{range}</SliderResult>
      </View>
    </Page>
  );
});

/**
 * Passes isOneOf, which groups the rows as radio buttons; replacing the earlier choice is left to
 * the store's setter. Only the first group of the sort options is shown, and if there is none yet,
 * the heading stands over an empty list.
 */
export const SortTabView = observer(function SortTabView() {
  const store = useFilterStore();
  const { t } = useTranslation();
  return (
    <Page>
      <OptionRows
        title={t('hotel.filter.sort.page')}
        options={store.filterSortInfo[0]?.data ?? []}
        chosen={store.filterSortSelected}
        onPress={(item) => store.setFilterSortSelected(item)}
        isOneOf
      />
    </Page>
  );
});

/**
 * Works like the sort tab, from the first group alone, but without isOneOf, so the rows are
 * announced as separate check boxes and several may be ticked.
 */
export const DurationTabView = observer(function DurationTabView() {
  const store = useFilterStore();
  const { t } = useTranslation();
  return (
    <Page>
      <OptionRows
        title={t('activity.filter.title.duration')}
        options={store.filterDurationInfo[0]?.data ?? []}
        chosen={store.filterDurationSelected}
        onPress={(item) => store.setFilterDurationSelected(item)}
      />
    </Page>
  );
});

const styles = StyleSheet.create({
  page: { padding: MAIN_PADDINGHORIZONTAL, paddingTop: 4 },
  search: { marginBottom: 16 },
  bounds: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 24 },
  slider: { alignItems: 'center', gap: 8 },
});
