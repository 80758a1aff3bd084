/*
 * Offers the filters for price, car type and company in three tabs, with buttons to clear and to
 * apply them. The filter store is prepared when the screen opens, and applying calls its done
 * before going to the list.
 */
import { useLayoutEffect } from 'react';
import { View } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { FixBottomView } from '@/common/components/Base/layout/FixBottomView';
import { NewTabView, TabPage } from '@/common/components/Base/tabs/NewTabView';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { CarTypePage, CompanyPage, PricePage } from '../../components/results/filterPages';
import { useCarStyles } from '../../components/useCarStyles';
import { Car, type CarScreenProps } from '../../routes';

/** Narrows the list by price, car type and company. */
export function CarFilterScreen({ navigation, route }: CarScreenProps<'CarFilter'>) {
  const { CarFilterStore: filter } = useStores().CarRootStore;
  const { t } = useTranslation();
  const car = useCarStyles();

  // The void makes the effect return undefined, since React would take any other result for a
  // cleanup function.
  useLayoutEffect(() => void filter.initFilter(), [filter]);

  const apply = () => {
    if (!navigation.isFocused()) return; // a second tap
    // The list gets no params: it reads the filter fields from this same store and asks for its
    // cars again when they change. So done has to come before the navigation.
    filter.done();
    navigation.navigate(Car.CarList);
  };
  // The params are optional, and without activePage the first tab is left to NewTabView. Clearing
  // keeps the screen open and doesn't call done.
  return (
    <View style={car.screen}>
      <NewTabView indexTab={route.params?.activePage}>
        <TabPage key="price" tabtitle={t('car.rental.filterType1')}>
          <PricePage />
        </TabPage>
        <TabPage key="type" tabtitle={t('car.rental.filterType2')}>
          <CarTypePage />
        </TabPage>
        <TabPage key="company" tabtitle={t('car.rental.filterType3')}>
          <CompanyPage />
        </TabPage>
      </NewTabView>
      <FixBottomView wrapperStyle={car.row}>
        <Button
          type="outline"
          size="medium"
          text={t('flight.filter.button.clear.filter')}
          onPress={() => filter.clearFilter()}
          containerStyle={car.fill}
        />
        <Button type="solid" size="medium" text={t('flight.button.done')} onPress={apply} containerStyle={car.fill} />
      </FixBottomView>
    </View>
  );
}
