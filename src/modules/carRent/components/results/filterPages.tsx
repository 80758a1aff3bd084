/*
 * Holds the three pages of the car filter: price range, car types and companies. They keep no
 * state of their own: each reads CarFilterStore and sends every change back through its methods,
 * and the observer then redraws the page. The types and companies share a row that selects all of
 * them, and single entries are addressed by their index in the store's lists.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { CheckBox } from '@/common/components/Base/inputs/CheckBox';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { fingersOnly } from '@/common/components/Base/Touchable';
import { CM } from '@/common/components/Base/theme/CM';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { Slider } from '@/common/components/UI/filter/Slider';
import { SliderResult } from '@/common/components/UI/filter/SliderResult';
import { HairlineDivider } from '@/common/components/UI/HairlineDivider';
import { LoadFailed } from '@/common/components/UI/LoadFailed';
import { useStores } from '@/common/functions/hook/useStores';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { wholeAmount } from '@/core/locale/wholeAmount';
import { CarPriceManager } from '../../managers/CarPriceManager';
import { FittedImage } from '../FittedImage';
import { CarTypeCard } from '../search/CarTypeCard';
import { useCarStyles } from '../useCarStyles';

/**
 * The scrolling frame shared by the pages, so that their padding is the same.
 */
const Page = ({ children }: { children: ReactNode }) => (
  <ScrollViewWapper contentContainerStyle={styles.page}>{children}</ScrollViewWapper>
);

/**
 * A heading with a box for "all". It holds no state: the value comes from the store, and the press
 * has to change it there.
 */
function AllRow({ title, value, onPress }: { title: string; value: boolean; onPress: () => void }) {
  const { t } = useTranslation();
  const car = useCarStyles();
  return (
    <View style={car.row}>
      <Title type="normal" text={title} style={car.fill} />
      <CheckBox text={t('car.rental.Main9')} value={value} onPress={onPress} />
    </View>
  );
}

/**
 * Lets the user narrow the price between the lowest and the highest amount. The slider is
 * controlled: its two values come from the store and return there through setPrice.
 */
export const PricePage = observer(function PricePage() {
  const { CarFilterStore: filter, CarListUIStore } = useStores().CarRootStore;
  const { t } = useTranslation();
  const { typography } = useTheme().color;
  const car = useCarStyles();
  // No range is known yet, so there is nothing to draw. The check stands after the hooks, which
  // must run in the same order on each render.
  if (!filter.temPrice) return null;
  // minPrice and maxPrice are the ends of the slider; value1 and value2 are the chosen part
  // between them.
  const { minPrice, maxPrice, value1, value2 } = filter.temPrice;
  // Serves as the slider's text and as the result below it: values of 500 and 900 give "500 - 900"
  // and then the currency code. Inside onValueChange the same name means the slider's new values,
  // not this text.
  const range = `${wholeAmount(value1)} - ${wholeAmount(value2)} ${CarListUIStore.currencyCode ?? ''}`;
  return (
    <Page>
      <Title type="normal" text={t('hotel.filter.price.page')} />
      <Text style={car.body}>
        {t('hotel.filter.price.page2', { context: CarPriceManager.checkIsPerDay() ? 'carDay' : 'car' })}
      </Text>
      <View style={styles.bounds}>
        <Text>{wholeAmount(minPrice)}</Text>
        <Text>{wholeAmount(maxPrice)}</Text>
      </View>
      <View style={styles.slider}>
        <Slider
          label={t('hotel.filter.price.page')}
          text={range}
          min={minPrice}
          max={maxPrice}
          value={[value1, value2]}
          sliderWidth={CM.screenWidth() - 64}
          onValueChange={(range) => filter.setPrice(range)}
        />
        <SliderResult color={typography.textComplete}>{range}</SliderResult>
      </View>
    </Page>
  );
});

/**
 * Shows the car types as a grid, three to a row. carCategory and carCategorySelect are read by the
 * same index, so their order must agree.
 */
export const CarTypePage = observer(function CarTypePage() {
  const { CarFilterStore: filter } = useStores().CarRootStore;
  const { t } = useTranslation();
  // Rounded down so that three cards and two gaps fit: a width of 343 gives 106, and 3 x 106 + 24
  // = 342. With 107 it would be 345, and the third card would wrap.
  const width = Math.floor((CM.getScreenWidthWithMainPadding() - 2 * GAP) / 3);
  return (
    <Page>
      <AllRow
        title={t('carRental.car.filter1')}
        value={filter.checkCategoryAll()}
        onPress={() => filter.checkBoxCategory()}
      />
      <View style={styles.grid}>
        {filter.carCategory.map((type, index) => (
          <CarTypeCard
            key={type.key}
            type={type}
            width={width}
            isChosen={!!filter.carCategorySelect[index]}
            onPress={() => filter.checkBoxSelected(index)}
          />
        ))}
      </View>
    </Page>
  );
});

/**
 * Lists the companies with a box each. When loading them has failed, the whole page gives way to a
 * message with a retry.
 */
export const CompanyPage = observer(function CompanyPage() {
  const { CarFilterStore: filter } = useStores().CarRootStore;
  const { t } = useTranslation();
  const car = useCarStyles();
  // Stands after the hooks for the same reason as in PricePage. void drops the promise, so the
  // outcome shows only through the store.
  if (filter.hasFailed)
    return <LoadFailed title={t('carRental.companies.failed')} onRetry={() => void filter.loadCompanies()} />;
  return (
    <Page>
      <AllRow
        title={t('carRental.car.filter2')}
        value={filter.checkCompanyAll()}
        onPress={() => filter.setAllCompany()}
      />
      {filter.temCompony.map(({ companyCode, companyLogo, text, isChecked }, index) => {
        // Shared by the row and its box, so a touch on either switches the same company. The
        // innermost pressable takes the touch, so it does not switch twice.
        const tap = () => filter.checkCompanySelected(index);
        return (
          <View key={companyCode}>
            <Pressable {...fingersOnly} onPress={tap} style={[car.row, styles.company]}>
              <FittedImage uri={companyLogo} width={48} height={25} radius={4} />
              <Text weight="semibold" style={[car.fill, isChecked && car.complete]}>
                {text}
              </Text>
              <CheckBox value={isChecked} onPress={tap} accessibilityLabel={text} />
            </Pressable>
            <HairlineDivider />
          </View>
        );
      })}
    </Page>
  );
});

/**
 * Used in the card width and in the grid style alike; if the two differed, the sum for three cards
 * would no longer hold.
 */
const GAP = 12;

const styles = StyleSheet.create({
  page: { padding: MAIN_PADDINGHORIZONTAL },
  bounds: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 24, paddingHorizontal: 8 },
  slider: { alignItems: 'center', gap: 8 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP, marginTop: 16 },
  company: { gap: 12, minHeight: 56 },
});
