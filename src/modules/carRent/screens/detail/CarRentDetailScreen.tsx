import { CarPage } from '../../components/CarPage';
import { CarFacilitiesBlock } from '../../components/detail/CarFacilitiesBlock';
import { CarNotesBlock } from '../../components/detail/CarNotesBlock';
import { CarTermsBlock } from '../../components/detail/CarTermsBlock';

/** The facilities and terms of the chosen car, to look up during its booking. */
export function CarRentDetailScreen() {
  return (
    <CarPage>
      <CarFacilitiesBlock />
      <CarNotesBlock />
      <CarTermsBlock />
    </CarPage>
  );
}
