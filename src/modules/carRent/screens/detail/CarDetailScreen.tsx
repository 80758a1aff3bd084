/*
 * Shows the chosen car with its facilities, notes and terms, above a price bar. The blocks get no
 * props here, and submitting the bar calls the selected-car store.
 */
import { observer } from 'mobx-react-lite';
import { useStores } from '@/common/functions/hook/useStores';
import { CarPage } from '../../components/CarPage';
import { CarDetail } from '../../components/detail/CarDetail';
import { CarFacilitiesBlock } from '../../components/detail/CarFacilitiesBlock';
import { CarNotesBlock } from '../../components/detail/CarNotesBlock';
import { CarTermsBlock } from '../../components/detail/CarTermsBlock';
import { CarPriceBar } from '../../components/price/CarPriceBar';
import { useCarAlone } from '../../components/price/useCarAlone';

/** The chosen car, before its booking begins. */
export const CarDetailScreen = observer(function CarDetailScreen() {
  const { CarSelectedUIStore } = useStores().CarRootStore;
  useCarAlone();
  // The screen passes no car and doesn't navigate itself: what follows a tap is decided inside
  // carRentalSelectedCar.
  return (
    <CarPage footer={<CarPriceBar onSubmit={() => CarSelectedUIStore.carRentalSelectedCar()} />}>
      <CarDetail />
      <CarFacilitiesBlock />
      <CarNotesBlock />
      <CarTermsBlock />
    </CarPage>
  );
});
