/*
 * Lets the user choose extras for the selected car and goes on to the confirmation. The lists, the
 * quantities and the amount in the footer live in the add-on store; the screen passes changes to
 * it and, as an observer, renders again when they take effect.
 */
import { observer } from 'mobx-react-lite';
import { useLayoutEffect } from 'react';
import { View } from 'react-native';
import { Title } from '@/common/components/Base/Title';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { CarAddOnItem } from '../../components/booking/CarAddOnItem';
import { CarPage } from '../../components/CarPage';
import { CarPriceBar } from '../../components/price/CarPriceBar';
import { Car, type CarScreenProps } from '../../routes';

/** One navigation set is enough. */
const NAVIGATION = 'NVS';

/** The second step: coverages and equipment. */
export const CarAddOnScreen = observer(function CarAddOnScreen({ navigation }: CarScreenProps<'CarAddOn'>) {
  const { CarAddOnUIStore: store, CarDetailUIStore } = useStores().CarRootStore;
  const { t } = useTranslation();

  // A layout effect runs before the first frame is painted, so what the stores set here is in
  // place when the screen appears.
  useLayoutEffect(() => {
    store.setState();
    CarDetailUIStore.setInit();
  }, [store, CarDetailUIStore]);

  // An empty list shows no heading. `index` tells the store which item changes, so the rows must
  // keep the store's order, unfiltered.
  const section = (list: 'coverages' | 'equipments', title: string) =>
    store[list].length > 0 && (
      <View>
        <Title type="normal" text={title} />
        {store[list].map((item, index) => (
          <CarAddOnItem
            key={item.key + item.title}
            item={item}
            checkBox={list === 'coverages' || item.key === NAVIGATION}
            disableMax={store.maxAddons}
            onChange={(quantity) => store.setQuantity(list, index, quantity)}
          />
        ))}
      </View>
    );

  return (
    <CarPage
      step={1}
      footer={<CarPriceBar value={store.getAmount} onSubmit={() => navigation.navigate(Car.CarComfirm)} />}
    >
      {section('coverages', t('carRental.Insurance'))}
      {section('equipments', t('carRental.Equipment'))}
    </CarPage>
  );
});
